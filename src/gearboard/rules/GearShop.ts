import { engine, type Vec2 } from '@/engine';
import { Utils } from '@/framework';
import type { GearRow } from '@/player';
import type { GearBoard } from './GearBoard';

export interface Offer {
  readonly cfg: GearRow;
  /** Meat. */
  readonly price: number;
  /** A rewarded video pays for it instead. */
  readonly isVideo: boolean;
  /** The present level has brought the gear into the game. */
  readonly isNew: boolean;
}

const SLOTS = 3;
const PLAIN_OFFER = [6, 2, -1];

/** What the board's shop sells and takes. Slots are counted from 1. */
export class GearShop {
  showList: (Offer | null)[] = [];
  /** A lesson has begun with this visit: nothing but its own offer can be had. */
  isLesson = false;
  /** Meat for a board level, due when the player sees the shop. */
  private reward = 0;

  constructor(protected readonly board: GearBoard) {}

  /** `first`: the battle begins; all later visits come with a board level, and with meat. */
  open(first: boolean): void {
    const { level, world } = this.board;
    this.payReward();
    if (!first) this.reward = world.tables.getParam('LevelUPMeatReward', 10);
    const lesson = this.nextLesson(first);
    this.isLesson = !!lesson;
    this.fill(lesson ?? level.getShopRandomGears());
    if (lesson) return;
    for (const [gear = 0, cell = 0] of level.getPayGears()) this.board.addVideoGear(gear, cell - 1);
    this.board.updateStrongValues();
  }

  /** The offer of the tutorial's next step. Taps on a button that were due before this opening are over. */
  private nextLesson(first: boolean): readonly number[] | undefined {
    const { player, tables } = this.board.world;
    if (!player.isInGuideGameShop()) return undefined;
    const guide = player.getGearGuideData();
    // A battle that ended too early has left the lesson half done.
    if (first) guide.resetGuideData();
    for (let step = guide.getGameShopGuideID(); step > 0; step = guide.getGameShopGuideID()) {
      const row = tables.getGuideCfg(step);
      if (row?.ShopGears) return row.ShopGears;
      guide.saveGuide(step);
    }
    return undefined;
  }

  /** `from`: where the meat is seen to come from. */
  payReward(from?: Vec2): void {
    const { reward } = this;
    this.reward = 0;
    if (reward > 0) this.board.level.addGearMuscle(reward, from);
  }

  /** The battle has ended: what was due isn't any more. */
  dropReward(): void {
    this.reward = 0;
  }

  // ---------------------------------------------------------------------------------------------- buying

  get refreshPrice(): number {
    return this.board.world.tables.getParam('ShopRefreshNum', 10);
  }

  /** A new draw for meat; false when there isn't enough. */
  refresh(): boolean {
    const isPaid = this.board.level.subGearMuscle(this.refreshPrice) >= 0;
    if (isPaid) this.fill();
    return isPaid;
  }

  /** Pays for an offer with meat; one that is paid for already costs nothing more. */
  pay(slot: number): boolean {
    const offer = this.showList[slot - 1];
    if (offer && this.board.level.subGearMuscle(offer.price) < 0) return false;
    this.take(slot);
    return true;
  }

  /** It is paid for. */
  take(slot: number): void {
    this.showList[slot - 1] = null;
  }

  /** A video was watched for meat. */
  payMeat(from: Vec2): void {
    const { level } = this.board;
    level.addGearMuscle(level.getBuyMuscleValue(), from);
    level.addVideoMuscleNum();
  }

  // ---------------------------------------------------------------------------------------------- offers

  /** The given gears, or a draw by the weights of the board's level; an id without a row leaves its slot empty. */
  fill(gears?: readonly number[]): void {
    const ids = gears ?? this.draw();
    const offers = Array.from({ length: SLOTS }, (_, slot) => this.offer(ids[slot] ?? 0));
    this.showList = gears ? offers : this.withVideo(offers);
  }

  private offer(gear: number): Offer | null {
    const cfg = this.board.world.tables.getGearCfg(gear);
    return cfg ? { cfg, price: this.calculatePrice(cfg), isVideo: false, isNew: this.isNew(cfg) } : null;
  }

  private isNew({ OpenLevel }: GearRow): boolean {
    const user = this.board.world.player.getUserData();
    return OpenLevel > 1 && user.getTimeLineNum() === 1 && user.getLevelMax() === OpenLevel;
  }

  calculatePrice(gear: GearRow): number {
    return gear.Price;
  }

  private draw(): number[] {
    const { level, world } = this.board;
    const open = (level.gearExpCfg?.Gears ?? []).filter(([gear]) => this.isOpen(gear));
    if (open.length === 0) {
      const usual = world.tables.getParam('DefaultShopGear', PLAIN_OFFER);
      return usual.map((gear) => level.realGear(gear));
    }
    return Array.from({ length: SLOTS }, () => {
      const { gear } = Utils.weight_rand(open.map(([id, weight]) => ({ gear: id, weight })));
      return level.realGear(gear);
    });
  }

  /** In the first time line the gears are introduced one by one. */
  private isOpen(gear: number): boolean {
    const { player, tables } = this.board.world;
    const user = player.getUserData();
    const from = tables.getGearCfg(gear)?.OpenLevel ?? 0;
    return user.getTimeLineNum() > 1 || user.getLevelMax() >= from;
  }

  /** Now and then the dearest offer costs a video instead of meat. */
  private withVideo(offers: (Offer | null)[]): (Offer | null)[] {
    if (engine.random() >= (this.board.level.gearExpCfg?.VideoOdds ?? 0)) return offers;
    const dearest = Math.max(...offers.map((offer) => offer?.price ?? 0));
    const slot = offers.findIndex((offer) => offer?.price === dearest);
    return offers.map((offer, i) => (offer && i === slot ? { ...offer, isVideo: true } : offer));
  }
}
