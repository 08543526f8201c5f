import { engine } from '@/engine';
import { emMoveType, type GearBoard, type Offer } from '@/gearboard';
import type { WorldBattle } from '@/lane';
import { enemyStats, ownStats } from '@/lane/rules/worldTroops';
import { enumVentrelGearType } from '@/player';
import type { Style } from './styles';
import type { GearWorld } from './World';

const { Soldier, Strong, Pointer } = enumVentrelGearType;

/** Who strikes from behind a wall strikes so many times as often. */
const RANGE = 2.6;
/** How much hit points count beside blows, and how much more or less against nobody but archers or heavy ones. */
const WALL = { share: 0.4, archers: 0.2, heavy: -0.2 };
/** What one firing of a tool gear is worth, in soldiers of the first type. */
const TOOLS: Readonly<Record<number, number>> = { 10: 2, 11: 3, 12: 3, 13: 4, 14: 3, 15: 6, 16: 3 };
/** Who doesn't weigh buys a strength gear for so many soldier gears. */
const SOLDIERS_PER_STRENGTH = 2;

/** What a player does while the shop is open. */
export class Hands {
  /** Things done in this visit. */
  acts = 0;
  /** All gears that were ever offered. */
  readonly seen = new Set<number>();
  private readonly board: GearBoard;
  /** By soldier type. */
  private readonly soldiers: { hp: number; blows: number }[];
  private readonly wall: number;

  constructor(
    { board, lane }: GearWorld,
    private readonly style: Style,
    battle: WorldBattle,
  ) {
    this.board = board;
    this.soldiers = board.soldiers.soldiers.map(({ roleCfg }) => {
      const stats = roleCfg && ownStats(lane, roleCfg.id, () => 0);
      return { hp: stats?.hp ?? 0, blows: (stats?.attack ?? 0) * (stats?.shoots ? RANGE : 1) };
    });
    this.wall = wallAgainst(battle);
  }

  /** A visit to the shop. */
  visit(): void {
    this.acts = 0;
    this.look();
    for (let i = 0; i < 20; i++) {
      if (this.style.merges) this.tidy();
      if (!this.buyOne() && !this.tryAnother()) return;
      this.acts++;
    }
  }

  look(): void {
    for (const offer of this.board.shop.showList) if (offer) this.seen.add(offer.cfg.ID);
  }

  private offer(slot: number): Offer | null {
    return this.board.shop.showList[slot - 1] ?? null;
  }

  /** On a gear of its kind the offer merges. */
  buy(slot: number, cell: number): boolean {
    const { board } = this;
    const offer = this.offer(slot);
    if (!offer || offer.isVideo) return false;
    const gear = board.createGear(offer.cfg.ID);
    gear.shopItemId = slot;
    if (board.grid.getMoveType(gear, cell) === emMoveType.BackToOrigin || !board.shop.pay(slot)) return false;
    board.drop(gear, cell);
    return true;
  }

  private buyOne(): boolean {
    const meat = this.board.level.getGearMuscle();
    const slots = [1, 2, 3].filter((slot) => {
      const offer = this.offer(slot);
      return offer && !offer.isVideo && offer.price <= meat;
    });
    if (this.style.weighs) return this.buyBest(slots);
    if (!this.style.merges) return slots.some((slot) => this.tapPrice(slot));
    const isWanted = (slot: number) => this.wants(this.offer(slot)!);
    return slots.filter(isWanted).some((slot) => this.joinPair(slot) || this.tapPrice(slot));
  }

  /** The game finds a cell for it. */
  private tapPrice(slot: number): boolean {
    const cell = this.board.grid.findBestGrid();
    return cell !== undefined && this.buy(slot, cell);
  }

  private joinPair(slot: number): boolean {
    const { cfg } = this.offer(slot)!;
    if (cfg.Type === Soldier && engine.random() < 0.5) return false;
    const cell = this.partnerOf(cfg.ID);
    return cell !== undefined && this.buy(slot, cell);
  }

  private partnerOf(id: number): number | undefined {
    return this.board.grid.findPartner(this.board.createGear(id));
  }

  /** Soldiers, some strength for them, and now and then a tool. */
  private wants({ cfg }: Offer): boolean {
    if (cfg.Type === Soldier || cfg.Type === Pointer) return true;
    if (cfg.Type !== Strong) return engine.random() < 0.5;
    const gears = this.board.grid.getGears();
    const soldiers = gears.filter(({ gearType }) => gearType === Soldier).length;
    return soldiers >= SOLDIERS_PER_STRENGTH * (1 + gears.filter(({ isStrength }) => isStrength).length);
  }

  // ---------------------------------------------------------------------------------------------- weighing

  /** What the army of a minute can do against this level's enemies. */
  private readonly strength = (): number => {
    const { grid, machine } = this.board;
    const [fighter] = this.soldiers;
    let [hp, blows] = [0, 0];
    for (const gear of grid.getGears()) {
      if (!gear.isProducer || gear.isOutSoldierFull) continue;
      const outputs = machine.outputsPerMinute(gear);
      const soldier = this.soldiers[(this.board.soldierOf(gear)?.soldierId ?? 0) - 1];
      const number = outputs * (soldier ? 1 : (TOOLS[gear.cfg.ID] ?? 0));
      hp += number * (soldier ?? fighter!).hp;
      blows += number * (soldier ?? fighter!).blows;
    }
    return hp ** this.wall * blows ** (1 - this.wall);
  };

  /** The purchase that adds most for its price. */
  private buyBest(slots: readonly number[]): boolean {
    const { board, strength } = this;
    const now = strength();
    let best = { gain: 0, slot: 0, cell: -1 };
    for (const slot of slots) {
      const offer = this.offer(slot)!;
      const free = board.grid.findBestGrid();
      for (const cell of [this.partnerOf(offer.cfg.ID), free]) {
        if (cell === undefined) continue;
        const gain = (this.preview(offer, cell) - now) / offer.price;
        if (gain > best.gain) best = { gain, slot, cell };
      }
    }
    return best.slot > 0 && this.buy(best.slot, best.cell);
  }

  /** How strong the army would be after a purchase; nothing changes. */
  private preview(offer: Offer, cell: number): number {
    const { board } = this;
    const target = board.grid.getGear(cell);
    const old = target?.cfg;
    const gear = board.createGear(offer.cfg.ID);
    board.drop(gear, cell);
    const value = this.strength();
    if (target) target.cfg = old!;
    else board.grid.remove(gear);
    board.updateStrongValues();
    return value;
  }

  private tryAnother(): boolean {
    const { level, shop } = this.board;
    if (!this.style.refreshes || level.getGearMuscle() < shop.refreshPrice + 10) return false;
    shop.refresh();
    this.look();
    return true;
  }

  // ---------------------------------------------------------------------------------------------- tidying up

  /** Merges gears that stand on the board already: strength always, soldiers when room runs short. */
  private tidy(): void {
    const { board } = this;
    for (const gear of board.grid.getGears()) {
      const isFull = board.grid.findEmptyGrids().length < 2;
      if (!gear.isCanMove() || (gear.cfg.Type !== Strong && !isFull)) continue;
      const cell = board.grid.findPartner(gear);
      if (cell === undefined) continue;
      board.drop(gear, cell);
      this.acts++;
      this.tidy();
      return;
    }
  }
}

/** Everybody sees what kind of enemies a level sends. */
function wallAgainst({ world, troopList }: WorldBattle): number {
  const hp = [0, 0, 0];
  for (const { list } of troopList)
    for (const { id, num } of list) {
      const stats = enemyStats(world, id, null);
      if (stats) hp[stats.kind - 1]! += num * stats.hp;
    }
  const all = hp[0]! + hp[1]! + hp[2]!;
  return all ? WALL.share + (WALL.archers * hp[1]! + WALL.heavy * hp[2]!) / all : WALL.share;
}
