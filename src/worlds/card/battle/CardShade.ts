import { Component, type Node, stopTweens, tween } from '@/engine';

const RISE = 6;

/** Lies on a card that can't be paid. When it goes, the card rises and shines. */
export class CardShade extends Component {
  card!: Node;
  light!: Node;
  private rest = 0;

  override onLoad(): void {
    this.rest = this.card.y;
  }

  override onEnable(): void {
    this.lift(false);
  }

  override onDisable(): void {
    // The whole hand may have gone.
    if (this.card.activeInHierarchy) this.lift(true);
  }

  private lift(isPlayable: boolean): void {
    this.light.active = isPlayable;
    stopTweens(this.card);
    tween(this.card)
      .to(0.12, { y: this.rest + (isPlayable ? RISE : 0) }, { easing: 'quadOut' })
      .start();
  }
}
