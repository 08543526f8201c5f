import type { Label, Node } from '@/engine';
import { BaseUI, CacheUtils } from '@/framework';

/** Gives what is short for a rewarded video. How much is settled when the offer opens. */
export abstract class VideoOffer extends BaseUI {
  labNum!: Label;
  btnClose!: Node;
  btnVideo!: Node;
  private isWatching = false;

  /** How much there is, as the player reads it. */
  protected abstract readonly amountText: string;
  protected abstract playVideo(watched: () => void, failed: () => void): void;
  /** Reports the video and pays. */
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
    this.playVideo(watched, failed);
  }
}

/** Grows with the highest level that was reached. */
export const goldOffer = (base: number, level: number): number => Math.round(base * 1.2 ** (level - 1) * 1.5);
