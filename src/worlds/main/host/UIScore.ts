/*
 * Turns a choice of stars into a thank-you or a visit to the store's page. A star and the button
 * both end in `rate`, which notes the answer and closes the screen after a moment. `isTouch` locks
 * both ways after the first answer; closing without one writes nothing.
 */
import { type Label, type Node, tween } from '@/engine';
import { BaseUI, CacheUtils, services } from '@/framework';
import { SdkMgr } from '@/platform';

/** So many stars lead to the store's page. */
const GOOD = 4;
const RATED = 'score';

/** Asks how the player likes the game, once. */
export class UIScore extends BaseUI {
  close!: Node;
  YesBtn!: Node;
  /** Five stars; the first child of each is the lit one. */
  scoreLayout!: Node;
  SeLabel!: Label;
  /**
   * The button pressed without a star counts as one star.
   */
  score = 1;
  isTouch = false;
  private callback: (() => void) | undefined;

  override init(callback?: () => void): void {
    super.init();
    this.callback = callback;
  }

  override onClose(): void {
    this.callback?.();
  }

  override start(): void {
    for (const place of [this.close, this.node.getChildByName('bg')!]) place.on('touchend', this.closeUI, this);
    this.YesBtn.on('click', this.rate, this);
    for (const [i, star] of this.scoreLayout.children.entries()) star.on('touchend', () => this.choose(i), this);
  }

  private choose(last: number): void {
    if (this.isTouch) return;
    this.score = last + 1;
    for (const [i, star] of this.scoreLayout.children.entries()) {
      // The third star has `last` 2: the score is 3, and stars 0 to 2 light up and swell 0.05
      // seconds apart.
      star.children[0].active = i <= last;
      if (i <= last)
        tween(star)
          .delay(0.05 * i)
          .to(0.08, { scale: 1.25 })
          .to(0.12, { scale: 1 }, { easing: 'backOut' })
          .start();
    }
    this.rate();
  }

  private rate(): void {
    if (this.isTouch) return;
    // The screen stays open for up to a second more, in which further taps must not rate again.
    this.isTouch = true;
    CacheUtils.saveData(RATED, '1');
    const isGood = this.score >= GOOD;
    if (isGood) SdkMgr.getInstance().score();
    else services.tip('【已收到反馈，谢谢评价~】');
    this.scheduleOnce(() => this.closeUI(), isGood ? 0.1 : 1);
  }
}
