import { type Label, type Sprite, tween } from '@/engine';
import { BaseCtrl } from '@/framework';

/** How far a run got, in words, and as a share of the whole way where that has an end. */
export interface Reached {
  words: string;
  share?: number;
}

/** First the screen is there, then it fills. */
const FILLS = { after: 0.4, seconds: 0.9 };

/** Tells it at the end of a run: almost there makes one want to come back. */
export class ReachedBar extends BaseCtrl {
  bar!: Sprite;
  words!: Label;

  show({ words, share = 0 }: Reached): void {
    this.node.active = true;
    this.words.text = words;
    tween(this.bar)
      .set({ fillRange: 0 })
      .delay(FILLS.after)
      .to(FILLS.seconds, { fillRange: share }, { easing: 'quadOut' })
      .start();
  }
}
