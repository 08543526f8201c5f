import { type Label, type Node, type Particles, tween, type VirtualList } from '@/engine';
import { AudioMgr, BaseUI, Utils } from '@/framework';
import { type AgeRow, AudioId, EvoluParameter, TextConfig } from '@/player';
import { AgeCard } from './AgeCard';
import type { AgeWorld } from './AgeWorld';
import { swell } from './swell';

/** Seconds. */
const LOOK_BACK = 0.1;
const WAY = 1;
const HALF = 0.5;
const SETTLES = 0.2;
/** How far beside the age before the list begins. */
const BESIDE = 5;
/** Degrees a second. */
const TURN = 10;

/** The ages of the present time line. After a step forward it shows the way from the old age to the new one. */
export abstract class AgeList extends BaseUI {
  btnClose!: Node;
  /** The title. */
  labTimeLine!: Label;
  labLine!: Label;
  ndList!: VirtualList;
  /** Light and confetti for an age that has just been reached. */
  rays!: Node;
  confetti!: Particles;

  /** The player has just evolved, or has just come into this time line. */
  isEvo = false;
  isNewLine = false;
  curTimeLine = 1;
  curTimeAge = 1;
  maxTimeLine = 1;
  maxAge = 1;
  timeLineAges: readonly AgeRow[] = [];
  /** Index of an age whose great moment is still to come. */
  private awaited = -1;

  protected abstract readonly world: AgeWorld;

  override init(isEvo = false, isNewLine = false): void {
    super.init();
    this.isEvo = isEvo;
    this.isNewLine = isNewLine;
  }

  override start(): void {
    const { tables, player } = this.world;
    const user = player.getUserData();
    this.btnClose.on('click', this.closeUI, this);
    this.curTimeLine = user.getTimeLineNum();
    this.curTimeAge = user.getAgeNum();
    this.maxTimeLine = tables.getTimeLineMax();
    this.maxAge = tables.getTimeLimeAgeMax(this.curTimeLine);
    this.timeLineAges = user.getTimeLineCfg().ages;
    this.labLine.text = Utils.StringFormat(this.T(TextConfig.Name34), this.curTimeLine);
    const current = this.curTimeAge - 1;
    const isNews = (this.isEvo && current > 0) || this.isNewLine;
    if (isNews) this.awaited = current;
    this.ndList.renderItem = (item, index) => this.onRenderListItem(item, index);
    this.ndList.numItems = this.timeLineAges.length;
    this.ndList.node.on('scroll-ended', this.settle, this);
    if (this.isEvo && current > 0) this.follow(current);
    else {
      this.scrollTo(current, 0);
      if (isNews) this.scheduleOnce(this.reveal, HALF);
    }
  }

  onRenderListItem(item: Node, index: number): void {
    const { curTimeAge, curTimeLine, maxTimeLine, maxAge, awaited } = this;
    const row = this.timeLineAges[index]!;
    const isReached = row.age <= curTimeAge && index !== awaited;
    // Before another time line the last age has a way on, too.
    const hasNext = index < (curTimeLine < maxTimeLine ? maxAge : maxAge - 1);
    const hasPrevious = index > 0;
    const links = [
      hasNext,
      hasPrevious,
      hasNext && curTimeAge > row.age,
      hasPrevious && curTimeAge >= row.age,
    ] as const;
    item.getComponent(AgeCard)!.show(this.world, row, isReached, links);
  }

  /** Where the list has to be for an item to stand at its beginning; `false` if there is no such item. */
  getItemPos1(index: number): { x: number; y: number } | false {
    const place = this.ndList.getItemPos(index);
    return place ? { x: place.left - this.ndList.padLeft, y: 0 } : false;
  }

  private scrollTo(index: number, seconds: number, beside = 0, attenuated = true): void {
    const place = this.getItemPos1(index);
    if (place) this.ndList.scrollToOffset({ x: place.x + beside }, seconds, attenuated);
  }

  /** The list comes to rest with an age in its middle. A touch doesn't end the way to a new one. */
  private settle(): void {
    const { awaited, ndList } = this;
    const second = this.getItemPos1(1);
    if (second) this.scrollTo(awaited < 0 ? Math.round(ndList.offset.x / second.x) : awaited, SETTLES);
  }

  private card(index: number): AgeCard | undefined {
    return this.ndList.getItemByListId(index)?.getComponent(AgeCard) ?? undefined;
  }

  /** The old age sinks, and the way to the new one lights up. */
  private follow(current: number): void {
    this.scrollTo(current - 1, 0, BESIDE);
    this.scheduleOnce(() => {
      this.scrollTo(current, WAY, 0, false);
      this.card(current - 1)?.lead(2, 0, HALF);
      this.card(current)?.lead(3, HALF, HALF);
      this.card(current - 1)?.sink();
      this.scheduleOnce(this.reveal, WAY);
    }, LOOK_BACK);
  }

  private readonly reveal = (): void => {
    const index = this.awaited;
    this.awaited = -1;
    this.ndList.updateItem(index);
    this.card(index)?.rise();
    this.confetti.play();
    if (this.isNewLine) swell(this.labLine.node.parent!);
    this.rays.active = true;
    tween(this.rays).set({ scale: 0 }).to(HALF, { scaleX: 1, scaleY: 1 }, { easing: 'quadOut' }).start();
    AudioMgr.getInstance().playEffectFree(AudioId.leveup, EvoluParameter.EffectVolume);
  };

  override update(dt: number): void {
    this.rays.angle += TURN * dt;
  }
}
