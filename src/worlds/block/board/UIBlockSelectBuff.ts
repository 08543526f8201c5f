/*
 * Draws three buffs and sends the chosen ones out as a `SelectBuff` event, then closes and calls
 * back whoever opened the window. A buff is paid for with the points of the level or, where they
 * fall short, with a video. A new offer and taking all three go through a video too. Each route
 * ends in `take` except the refresh, which draws again and stays open. `isWatching` and `isclose`
 * keep a second touch from starting another purchase.
 */
import { color, type Label, type Node, Sprite, type SpriteFrame } from '@/engine';
import { BaseUI, labelOf, Utils } from '@/framework';
import { AdType, SdkMgr } from '@/platform';
import { TrackId } from '@/player';
import { BlockSquaresPlayerMgr } from '../BlockSquaresPlayerMgr';
import { BlockSquareLevelDataMgr } from '../battle/BlockSquareLevelDataMgr';
import { blockWorld } from '../blockWorld';
import type { RougeBuffRow } from '../config/rows';
import { drawBuffs } from './rules/drawBuffs';

/** Words by quality. */
const COLOURS = ['#bdbdbd', '#76f25a', '#c747f6', '#ff9535'].map(color);
const WHITE = 0xffffff;
const TOO_DEAR = color('#f85454');
/**
 * Each pair is spread into the arguments of `trackVideo`, so a new way to watch needs both ids
 * here.
 */
const REPORTS = {
  refresh: [TrackId.block_buff_refresh, TrackId.block_buff_refresh_X],
  one: [TrackId.block_buff_obtain, TrackId.block_buff_obtain_X],
  all: [TrackId.block_buff_all, TrackId.block_buff_all_X],
} as const;

/** A new level of the battle: one of three buffs for its points, or for a video. The battle waits. */
export class UIBlockSelectBuff extends BaseUI {
  /** Frames by quality. */
  qualityImgs: SpriteFrame[] = [];
  /** "item_1" to "item_3". */
  ndItemList!: Node;
  btnRefresh!: Node;
  btnBuyAll!: Node;
  btnClose!: Node;
  lblScore!: Label;
  selectBuffs: readonly RougeBuffRow[] = [];
  private onClosed: () => void = () => {};
  /**
   * True from the start of a video until one of its two callbacks; `buy` and `watch` do nothing
   * meanwhile.
   */
  private isWatching = false;

  override init(onClosed: () => void): void {
    super.init();
    this.onClosed = onClosed;
  }

  override onLoad(): void {
    this.ndItemList.children.forEach((item, i) => {
      item.getChildByName('btn')!.on('touchend', () => this.buy(i), this);
    });
    this.btnRefresh.on('touchend', () => this.watch('refresh', () => this.calculateBuff()), this);
    this.btnBuyAll.on('touchend', () => this.watch('all', () => this.take(this.selectBuffs)), this);
    this.btnClose.on('touchend', this.closeUI, this);
  }

  override start(): void {
    this.calculateBuff();
  }

  override onClose(): void {
    // The callback is swapped for an empty one before it runs, so it is called once even if
    // closing is reported again.
    const { onClosed } = this;
    this.onClosed = () => {};
    onClosed();
  }

  private get level(): BlockSquareLevelDataMgr {
    return BlockSquareLevelDataMgr.getInstance();
  }

  // ---------------------------------------------------------------------------------------------- the offer

  calculateBuff(): void {
    // The buffs taken so far go into the draw, so a refresh in the same battle starts from the
    // same map.
    this.selectBuffs = drawBuffs(blockWorld.tables.getData().RougeBuffCfg, this.level.buffSelectMaps);
    this.ndItemList.children.forEach((item, i) => {
      this.showBuff(item, this.selectBuffs[i]);
    });
    this.updateBuyInfos();
  }

  private showBuff(item: Node, { quality, Img, Price, BuffShow, Value }: RougeBuffRow): void {
    const frame = item.getChildByName('iconbg')!;
    // Quality counts from 1, the arrays from 0: quality 3 takes the frame and the colour at index
    // 2.
    frame.getComponent(Sprite)!.frame = this.qualityImgs[quality - 1];
    const icon = frame.getChildByName('icon')!.getComponent(Sprite)!;
    // The picture loads later. Without this, a refreshed offer would show the icon of the previous
    // buff until then.
    icon.frame = null;
    this.loadSpriteFrame('blocksquaregrids', `buffsicons/${Img}`, (picture) => {
      icon.frame = picture;
    });
    const words = labelOf(item, 'lblDesc');
    words.text = Utils.StringFormat(this.T(BuffShow), Value);
    words.color = COLOURS[quality - 1];
    this.priceOf(item).text = Utils.numberFomat(Price);
  }

  private priceOf(item: Node): Label {
    return labelOf(item, 'btn/layout/text');
  }

  /** What the points don't pay for costs a video. */
  updateBuyInfos(): void {
    const score = this.level.getScore();
    const isPaid = this.selectBuffs.map(({ Price }) => Price <= score);
    this.lblScore.text = String(score);
    this.ndItemList.children.forEach((item, i) => {
      item.getChildByPath('btn/layout/video')!.active = !isPaid[i];
      this.priceOf(item).color = isPaid[i] ? WHITE : TOO_DEAR;
    });
    // Each price is compared with the score by itself, not their sum: prices of 10, 20 and 30 show
    // the button at 30 points. Taking all costs a video and no points.
    this.btnBuyAll.active = isPaid.every(Boolean);
    // Alone it stands in the middle.
    this.btnRefresh.x = this.btnBuyAll.active ? -this.btnBuyAll.x : 0;
  }

  // ---------------------------------------------------------------------------------------------- taking

  private buy(i: number): void {
    if (this.isWatching || this.isclose) return;
    const buff = this.selectBuffs[i];
    // `subScore` decides and pays in one step; the video is the way out when it refuses.
    if (this.level.subScore(buff.Price)) {
      this.sendEvent(blockWorld.events.UpdateGameScore);
      this.take([buff]);
    } else this.watch('one', () => this.take([buff]));
  }

  private take(buffs: readonly RougeBuffRow[]): void {
    this.sendEvent(blockWorld.events.SelectBuff, buffs);
    this.closeUI();
  }

  private watch(what: keyof typeof REPORTS, watched: () => void): void {
    if (this.isWatching || this.isclose) return;
    const over = (): void => {
      this.isWatching = false;
    };
    // The lock is released first, so it can't stay shut when the window has gone during the video.
    // Only then is the video reported and the reward given.
    const done = (): void => {
      over();
      if (!this.isValid || this.isclose) return;
      BlockSquaresPlayerMgr.getInstance().trackVideo(...REPORTS[what]);
      watched();
    };
    // Set before the player is called: a callback that came at once would otherwise clear the flag
    // too early and leave the window locked.
    this.isWatching = true;
    SdkMgr.getInstance().playVideo(AdType.AdFreeTime, done, over);
  }
}
