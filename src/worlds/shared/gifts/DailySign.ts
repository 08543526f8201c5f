import { engine, type Node, Sprite, type SpriteFrame, tween } from '@/engine';
import { AudioMgr, BaseUI, labelOf, services, Utils } from '@/framework';
import { SdkMgr } from '@/platform';
import { AudioId, enumVentrelGoodsCfg } from '@/player';
import { watchVideo } from '../PlayedWorld';
import type { GiftWorld } from './GiftWorld';
import { supplyOf } from './payGoods';
import { signDay, signRewards } from './signIn';

const DAYS = 7;
/** Pictures of goods, in the order of the prefab. */
const GOODS = [enumVentrelGoodsCfg.Coin, enumVentrelGoodsCfg.Diamond, enumVentrelGoodsCfg.Meat];
/** Seconds until the reward leaves the bitten day. */
const SWALLOWED = 0.2;
/** Seconds in which a double tap is over. */
const DOUBLE = 0.3;

/** Seven days, each with a reward, once a day; a video doubles it, and another one brings the next day as well. */
export abstract class DailySign extends BaseUI {
  btnClose!: Node;
  btnGet!: Node;
  btnGetDouble!: Node;
  btnGetOnceMore!: Node;
  ndLayout!: Node;
  ndSignTag!: Node;
  rwdIconImgs: SpriteFrame[] = [];
  private closed: (() => void) | undefined;

  protected abstract readonly world: GiftWorld;

  override init(closed?: () => void): void {
    super.init();
    this.closed = closed;
  }

  override onClose(): void {
    this.closed?.();
  }

  override start(): void {
    this.btnClose.on('click', this.closeUI, this);
    this.btnGet.on('click', () => this.sign.todayIsSevenSigned() || this.onSignHandler(1), this);
    this.btnGetDouble.on('click', () => this.watch('sign', 2), this);
    this.btnGetOnceMore.on('click', () => this.watch('signMore', 1), this);
    this.addEvent(this.world.events.UpOtherView, this.refresh);
    this.initSigns();
    this.refresh();
  }

  private get sign() {
    return this.world.player.getSignData();
  }

  private cell(day: number): Node | null {
    return this.node.getChildByPath(`root/days/${day}`);
  }

  private watch(video: 'sign' | 'signMore', times: number): void {
    const now = engine.now();
    watchVideo(this.world, video, () => this.onSignHandler(times, now));
  }

  /** Signs today, or the extra day if today is signed, and pays it so many times. `now`: when the player asked for it. */
  onSignHandler(times: number, now?: number): void {
    const { world } = this;
    const place = (day: number) => (this.isValid ? this.cell(day)?.getChildByName('icon')?.worldPosition : undefined);
    const signed = signDay(world, times, place, now);
    if (!signed) return;
    if (supplyOf(world, signed.reward[0])) services.tip('获得奖励成功');
    if (!this.isValid) return;
    this.bite(signed.day);
    this.updateButtons();
    // It comes under the finger: whoever taps twice wants no video.
    this.btnGetOnceMore.pauseTouches();
    this.scheduleOnce(() => this.btnGetOnceMore.resumeTouches(), DOUBLE);
  }

  private refresh(): void {
    this.updateSigns();
    this.updateButtons();
  }

  initSigns(): void {
    for (const [i, [kind, amount]] of signRewards(this.world).entries()) {
      const cell = this.cell(i + 1);
      if (!cell) continue;
      cell.getChildByName('icon')!.getComponent(Sprite)!.frame = this.rwdIconImgs[GOODS.indexOf(kind)];
      labelOf(cell, 'text').text = `x${Utils.numberFomat(amount)}`;
    }
  }

  /** Marks the days up to this one as taken, and the one that can be taken now. */
  updateSigns(day = this.sign.getSevenSignDay()): void {
    const isSigned = this.sign.todayIsSevenSigned();
    // After the seventh day it begins again.
    const taken = isSigned ? day : day % DAYS;
    for (let i = 1; i <= DAYS; i++) {
      const cell = this.cell(i)!;
      for (const name of ['getted', 'shade']) cell.getChildByName(name)!.active = i <= taken;
      cell.getChildByName('glow')!.active = !isSigned && i === taken + 1;
    }
  }

  updateButtons(): void {
    const { sign } = this;
    const isSigned = sign.todayIsSevenSigned();
    const canHaveMore = isSigned && !sign.isGetSevenMoreOneDay();
    this.btnGet.active = this.btnGetDouble.active = !isSigned;
    this.ndSignTag.active = isSigned;
    this.btnGetOnceMore.active = canHaveMore;
    this.ndSignTag.x = canHaveMore ? this.btnGetDouble.x : 0;
  }

  /** A piece of the calendar is gone. */
  private bite(day: number): void {
    const cell = this.cell(day);
    if (!cell) return;
    this.updateSigns(day);
    const [hole, shade, crumbs] = ['getted', 'shade', 'crumbs'].map((name) => cell.getChildByName(name)!);
    AudioMgr.getInstance().playEffectFree(AudioId.crunch);
    SdkMgr.getInstance().shark();
    tween(cell).to(0.06, { scale: 0.92 }, { easing: 'quadOut' }).to(0.14, { scale: 1 }, { easing: 'backOut' }).start();
    tween(hole).set({ scale: 0.4 }).to(0.06, { scale: 1 }, { easing: 'quadOut' }).start();
    tween(shade).set({ opacity: 0 }).delay(SWALLOWED).to(0.2, { opacity: 120 }).start();
    crumbs.active = true;
    for (const [i, crumb] of crumbs.children.entries()) {
      const way = { x: crumb.x + (i - 2) * 22, y: crumb.y + 26 - 6 * i };
      tween(crumb)
        .to(0.12, way, { easing: 'quadOut' })
        .to(0.23, { x: way.x + (i - 2) * 8, y: way.y - 130, opacity: 0 }, { easing: 'quadIn' })
        .start();
    }
  }
}
