import {
  emGridBornState,
  emMoveType,
  GearMachine,
  mainGears,
  type Offer,
  ShopOffers,
  VentrelGearCtrlData,
  VentrelGridMgr,
  VentrelLevelDataMgr,
} from '@/gearboard';
import { enumVentrelGearParameterCfg } from '@/player';

const { ShopRefreshNum, LevelUPMeatReward } = enumVentrelGearParameterCfg;

/** The gear board and its shop as hands use them, without a picture. Cells are counted from 0. */
export class Board {
  readonly grid = VentrelGridMgr.getInstance();
  readonly level = VentrelLevelDataMgr.getInstance();
  readonly machine: GearMachine;
  offers: (Offer | null)[] = [];
  /** All gears that were offered since the shop opened. */
  readonly shown = new Set<number>();
  private readonly shop = new ShopOffers(mainGears, this.level);

  constructor(produced: (gear: VentrelGearCtrlData) => void) {
    this.machine = new GearMachine(this.grid, this.level, { produced });
  }

  /** A battle begins: what the level has put on the board. */
  open(): void {
    this.grid.init();
    for (const [gear, cell] of this.level.getGears()) this.add(gear, cell - 1, emGridBornState.LevelConfig);
    this.link();
  }

  close(): void {
    this.grid.clear();
    this.level.endClear();
  }

  private add(id: number, cell: number, bornState = emGridBornState.Normal): void {
    const gear = VentrelGearCtrlData.create(mainGears.tables.getGearCfg(id)!, mainGears.tables);
    gear.bornState = bornState;
    this.grid.place(gear, cell);
  }

  /** Works out who strengthens whom. */
  private link(): void {
    for (const gear of this.grid.getGears()) {
      if (gear.isProducer) gear.strongValue = this.grid.findStrongLinksValue(gear.gridIndex);
    }
  }

  get meat(): number {
    return this.level.getGearMuscle();
  }

  // ---------------------------------------------------------------------------------------------- the shop

  /** `first`: the battle begins. All later visits come with a board level, and with meat. */
  openShop(first: boolean): void {
    this.shown.clear();
    this.show(this.level.getShopRandomGears());
    if (!first) this.level.addGearMuscle(mainGears.tables.getParamCfgValue(LevelUPMeatReward, 10));
  }

  /** The given gears, or a draw. */
  show(gears?: readonly number[]): void {
    this.offers = this.shop.fill(gears);
    for (const offer of this.offers) if (offer) this.shown.add(offer.cfg.ID);
  }

  get refreshPrice(): number {
    return mainGears.tables.getParamCfgValue(ShopRefreshNum, 10);
  }

  refresh(): void {
    if (this.level.subGearMuscle(this.refreshPrice) >= 0) this.show();
  }

  canBuy(offer: Offer | null): offer is Offer {
    return !!offer && !offer.isVideo && offer.price <= this.meat;
  }

  /** On a gear of its kind the offer merges. */
  buy(slot: number, cell: number): boolean {
    const offer = this.offers[slot];
    if (!offer || !this.canBuy(offer)) return false;
    const gear = VentrelGearCtrlData.create(offer.cfg, mainGears.tables);
    const move = this.grid.getMoveType(gear, cell);
    if (move === emMoveType.BackToOrigin) return false;
    this.level.subGearMuscle(offer.price);
    this.offers[slot] = null;
    this.drop(gear, cell, move);
    return true;
  }

  /** Drags a gear of the board to another cell. */
  move(from: number, to: number): void {
    const gear = this.grid.getGear(from);
    if (!gear?.isCanMove()) return;
    const move = this.grid.getMoveType(gear, to);
    if (move !== emMoveType.BackToOrigin) this.drop(gear, to, move);
  }

  private drop(gear: VentrelGearCtrlData, cell: number, move: emMoveType): void {
    const target = this.grid.getGear(cell);
    if (move === emMoveType.Merge && target) {
      this.grid.remove(gear);
      target.cfg = mainGears.tables.getGearCfg(target.cfg.CRB!)!;
    } else this.grid.place(gear, cell);
    this.link();
  }

  // ---------------------------------------------------------------------------------------------- trying things out

  /** What `worth` says of the board after a purchase; nothing changes. */
  preview(offer: Offer, cell: number, worth: () => number): number {
    const target = this.grid.getGear(cell);
    const gear = VentrelGearCtrlData.create(offer.cfg, mainGears.tables);
    const old = target?.cfg;
    this.drop(gear, cell, target ? emMoveType.Merge : emMoveType.MoveToNewPos);
    const value = worth();
    if (target) target.cfg = old!;
    else this.grid.remove(gear);
    this.link();
    return value;
  }

  /** Cells with a gear into which this one would merge. */
  matches(id: number, except = -1): number[] {
    return this.grid
      .getGears()
      .filter((gear) => gear.cfg.ID === id && gear.cfg.CRB && gear.isCanMerge() && gear.gridIndex !== except)
      .map((gear) => gear.gridIndex);
  }
}
