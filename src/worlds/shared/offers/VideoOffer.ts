import type { Label, Node } from '@/engine';
import { BaseUI, CacheUtils } from '@/framework';
import { type PlayedWorld, watchVideo } from '../PlayedWorld';

/** Gives what is short for a rewarded video. How much is settled when the offer opens. */
export abstract class VideoOffer extends BaseUI {
  labNum!: Label;
  btnClose!: Node;
  btnVideo!: Node;
  private isWatching = false;

  protected abstract readonly world: PlayedWorld;
  protected abstract readonly goods: 'gold' | 'diamonds';
  /** How much there is, as the player reads it. */
  protected abstract readonly amountText: string;
  protected abstract pay(): void;

  override start(): void {
    this.labNum.text = `x${this.amountText}`;
    this.btnClose.on('click', this.closeUI, this);
    this.btnVideo.on('click', this.watch, this);
  }

  private watch(): void {
    if (this.isWatching) return;
    this.isWatching = true;
    const watched = (): void => {
      this.pay();
      CacheUtils.flush();
      if (this.isValid) this.closeUI();
    };
    const failed = (): void => {
      this.isWatching = false;
    };
    watchVideo(this.world, this.goods, watched, failed);
  }
}
