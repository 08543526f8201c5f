/*
 * Shows and pays the diamonds that gathered while the player was away, once plainly or doubled
 * after a video. A timer reads idleReward each second into time and diaNum, and the buttons pay
 * what diaNum then holds. Both buttons end in pay, which works once per screen: isPaid stops the
 * refreshing and a second payment, the reward is booked first, and the burp and the closing
 * follow.
 */
import { Button, type Label, type Node, type RichText, type Skeleton, tween } from '@/engine';
import { AudioMgr, BaseUI, labelOf, services, TimeUtils, Utils } from '@/framework';
import { AudioId, TextConfig } from '@/player';
import { type PlayedWorld, watchVideo } from '../PlayedWorld';
import { askForReminder } from './askForReminder';
import { IDLE_SPEED, idleReward, takeIdle } from './idle';

/** Of the first diamonds, compared with a full heap. */
const SMALL = 0.6;

const LIMIT = '时间上限：{0}小时';

/** Diamonds for the time away. The chest was to guard them, and fell asleep. */
export abstract class IdleReward extends BaseUI {
  /** No gold is paid. */
  ndItemGold!: Node;
  ndItemDiamond!: Node;
  labTime!: RichText;
  labSpeed!: Label;
  labLimit!: Label;
  btnClose!: Node;
  btnGet!: Node;
  btnVideo!: Node;
  gulp!: Skeleton;
  /** What he lies on; it grows with the time. */
  heap!: Node;
  snore!: Node;
  time = 0;
  /**
   * Whole diamonds at the last refresh; at 10 an hour, 359 seconds give 0 and 360 give 1.
   */
  diaNum = 0;
  private isPaid = false;

  protected abstract readonly world: PlayedWorld;

  override start(): void {
    this.ndItemGold.active = false;
    this.labSpeed.text = Utils.StringFormat(this.T(TextConfig.Tips42), IDLE_SPEED);
    this.btnClose.on('click', this.closeUI, this);
    this.btnGet.on('click', () => this.hasReward() && this.pay(1), this);
    this.btnVideo.on('click', () => this.hasReward() && watchVideo(this.world, 'idle', () => this.pay(2)), this);
    // While there is nothing, they look disabled and say so.
    for (const { node } of this.buttons) node.on('touchend', () => this.diaNum > 0 || this.hasReward(), this);
    this.refresh();
    this.schedule(this.refresh, 1);
  }

  private get buttons(): Button[] {
    return [this.btnGet, this.btnVideo].map((node) => node.getComponent(Button)!);
  }

  private refresh(): void {
    // Paying starts the count anew, so a later refresh would take the heap away while he still
    // burps.
    if (this.isPaid) return;
    const { time, cap, diamonds } = idleReward(this.world);
    this.time = time;
    this.diaNum = diamonds;
    this.heap.active = diamonds > 0;
    // Half of the cap gives 0.6 + 0.4 * 0.5 = 0.8. With a cap of 0 the division is NaN, and the
    // heap stays at SMALL.
    this.heap.scale = SMALL + (1 - SMALL) * (time / cap || 0);
    for (const button of this.buttons) button.interactable = diamonds > 0;
    this.labTime.text = Utils.StringFormat(this.T(TextConfig.Tips41), TimeUtils.SecondToHours(time));
    this.labLimit.text = Utils.StringFormat(this.T(LIMIT), cap / 3600);
    labelOf(this.ndItemDiamond, 'labNum').text = Utils.numberFomat(diamonds);
  }

  private hasReward(): boolean {
    if (this.isPaid) return false;
    this.refresh();
    if (this.diaNum <= 0) services.tip(TextConfig.Tips47);
    return this.diaNum > 0;
  }

  private pay(times: number): void {
    if (this.isPaid) return;
    this.isPaid = true;
    // The video may end after the screen is gone; the diamonds are still paid, just without a
    // place to fly from.
    takeIdle(this.world, times * this.diaNum, this.isValid ? this.gulp.node.worldPosition : undefined);
    askForReminder(this.world.player.getTrackData());
    if (!this.isValid) return;
    AudioMgr.getInstance().playEffectFree(AudioId.burp);
    this.snore.active = false;
    this.gulp.setAnimation(0, 'burp');
    this.gulp.addAnimation(0, 'sleep', true);
    tween(this.node)
      .delay(0.5)
      .call(() => this.closeUI())
      .start();
  }
}
