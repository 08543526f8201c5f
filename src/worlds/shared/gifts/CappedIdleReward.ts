/*
 * Turns the idle seconds handed to init() into diamonds and pays them once, doubled after a video.
 * Both pay buttons pass hasReward() first and end in pay(), which guards with isPaid, saves and
 * closes. The add button runs apart from that: its video raises the stored cap level and redraws
 * the labels, while time and the reward on offer stay the same.
 */
import type { Label, Node, RichText } from '@/engine';
import { BaseUI, CacheUtils, services, TimeUtils, Utils } from '@/framework';
import { EvoluParamsType, TextConfig } from '@/player';
import { type PlayedWorld, watchVideo } from '../PlayedWorld';
import { askForReminder } from './askForReminder';

/** Pays a time that it is given. Videos raise the cap for good. */
export abstract class CappedIdleReward extends BaseUI {
  btnAdd!: Node;
  btnGet!: Node;
  btnVideo!: Node;
  btnClose!: Node;
  labMax!: RichText;
  labTime!: RichText;
  labNum!: Label;
  time = 0;
  private isPaid = false;

  protected abstract readonly world: PlayedWorld;

  override init(seconds: number): void {
    super.init();
    this.time = seconds;
  }

  override start(): void {
    this.btnClose.on('click', this.closeUI, this);
    this.btnAdd.on('click', () => watchVideo(this.world, 'idleCap', () => this.extend()), this);
    this.btnGet.on('click', () => this.hasReward() && this.pay(1), this);
    this.btnVideo.on('click', () => this.hasReward() && watchVideo(this.world, 'idle', () => this.pay(2)), this);
    this.upView();
  }

  /**
   * Speed is diamonds an hour, and fractions are dropped: 5400 seconds at a speed of 5 make 7.5,
   * so 7.
   */
  private get diamonds(): number {
    const [speed] = this.world.tables.getParamsNumbers(EvoluParamsType.OfflineNewBaoReward);
    return Math.floor((this.time * speed) / 3600);
  }

  private extend(): void {
    this.world.player.getDailyData().addNewOffLineTime();
    if (this.isValid) this.upView();
  }

  upView(): void {
    const { tables, player } = this.world;
    const [base, step, most] = tables.getParamsNumbers(EvoluParamsType.OfflineNewTime);
    // With base 8, step 2 and most 12, level 1 gives 10. Level 3 would give 14 but stops at 12;
    // then the add button hides and the other text is used.
    const cap = Math.min(most, base + step * player.getDailyData().getNewOffLineTime().level);
    const isFull = cap >= most;
    this.btnAdd.active = !isFull;
    this.labMax.text = Utils.StringFormat(this.T(isFull ? TextConfig.Name29 : TextConfig.Name28), cap, step);
    this.labTime.text = Utils.StringFormat(this.T(TextConfig.Name27), TimeUtils.SecondToHours(this.time));
    this.labNum.text = Utils.numberFomat(this.diamonds);
  }

  private hasReward(): boolean {
    // The tip is for an empty reward only; once paid, further clicks are ignored in silence.
    if (!this.isPaid && this.diamonds <= 0) services.tip(TextConfig.Tips47);
    return !this.isPaid && this.diamonds > 0;
  }

  private pay(times: number): void {
    // Checked again because a video started earlier can end after the plain button has already
    // paid.
    if (this.isPaid) return;
    this.isPaid = true;
    // The rounded amount is multiplied, so double is exactly twice what the label says: 7 becomes
    // 14, even if the time was worth 7.5.
    this.world.player.getUserData().addDiamondNum(times * this.diamonds);
    CacheUtils.flush();
    askForReminder(this.world.player.getTrackData());
    if (this.isValid) this.closeUI();
  }
}
