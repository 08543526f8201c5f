import { type Node, type TouchEvent, tween } from '@/engine';
import { BaseCtrl } from '@/framework';
import { type CardFace, ChoiceCard } from './ChoiceCard';

/** A finger that goes further is no tap. */
const TAP = 24;
/** Seconds after which cards are heard: they come while a thumb is busy with something else. */
const DEAF = 0.5;

/**
 * Three cards over a game that stands still; the first one tapped counts. A game says what is drawn, how a card looks,
 * what it does, and how play goes on.
 */
export abstract class ChoicePage<Row> extends BaseCtrl {
  /** "choice1" to "choice3". */
  choices: Node[] = [];
  ansItem: Row[] = [];
  isClicked = false;
  private isDeaf = true;

  protected abstract face(row: Row): CardFace;
  protected abstract setbuff(row: Row): void;
  /** The page is gone a moment later. */
  protected abstract goOn(): void;

  /** The cards are filled from the next frame on. */
  protected offer(draw: () => readonly Row[]): void {
    this.choices = [1, 2, 3].map((i) => this.node.getChildByName(`choice${i}`)!);
    for (const card of this.choices) tween(card).set({ scale: 0 }).to(0.2, { scale: 1 }, { easing: 'backOut' }).start();
    this.scheduleOnce(() => {
      this.isDeaf = false;
    }, DEAF);
    this.scheduleOnce(() => {
      this.ansItem = [...draw()];
      this.choices.forEach((node, i) => {
        const row = this.ansItem[i];
        node.active = row !== undefined;
        if (row === undefined) return;
        node.getComponent(ChoiceCard)!.show(this.face(row));
        // Whoever is still pushing his heroes has chosen nothing.
        const isTap = (touch?: TouchEvent) => !(touch && Math.abs(touch.x - touch.startX) > TAP);
        node.on('touchend', (touch?: TouchEvent) => isTap(touch) && this.choose(node, row), this);
      });
      // Nothing to choose must not hold the game.
      if (!this.ansItem.length) this.close();
    });
  }

  private choose(card: Node, row: Row): void {
    if (this.isClicked || this.isDeaf) return;
    this.isClicked = true;
    tween(card)
      .to(0.1, { scale: 0.85 })
      .to(0.1, { scale: 1.05 })
      .delay(0.5)
      .call(() => this.close())
      .start();
    this.setbuff(row);
  }

  private close(): void {
    this.goOn();
    this.node.destroy();
  }
}
