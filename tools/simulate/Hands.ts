import { engine } from '@/engine';
import { type Offer, SOLDIER_GEARS, VentrelSoldierMgr } from '@/gearboard';
import { ownStats } from '@/lane/rules/worldTroops';
import { enumVentrelGearType } from '@/player';
import { mainLaneWorld } from '@/worlds/main/battle/mainLane';
import type { Board } from './Board';
import type { Style } from './styles';

const { Soldier, Strong, Pointer } = enumVentrelGearType;

/** Shooters behind a wall decide battles: one does the work of so many others as strong. */
const RANGE = 2.6;
/** What walls add to the blows, and shooters to the wall. */
const SIDE_JOB = 0.2;
/** What one firing of a tool gear is worth, in soldiers of the first type. */
const TOOLS: Readonly<Record<number, number>> = { 10: 2, 11: 3, 12: 3, 13: 4, 14: 3, 15: 6, 16: 3 };
/** Who doesn't weigh buys a strength gear for so many soldier gears. */
const SOLDIERS_PER_STRENGTH = 2;

/** What a player does while the shop is open. */
export class Hands {
  /** Things done in this visit. */
  acts = 0;
  /** By soldier type. */
  private readonly soldiers: { shoots: boolean; worth: number }[];

  constructor(
    private readonly board: Board,
    private readonly style: Style,
  ) {
    this.soldiers = VentrelSoldierMgr.getInstance().soldiers.map(({ roleCfg }) => {
      const stats = roleCfg && ownStats(mainLaneWorld, roleCfg.id, () => 0);
      return { shoots: !!stats?.shoots, worth: stats ? Math.sqrt(stats.hp * stats.attack) : 0 };
    });
  }

  /** A visit to the shop. */
  shop(): void {
    this.acts = 0;
    for (let i = 0; i < 20; i++) {
      if (this.style.merges) this.tidy();
      if (!this.buyOne() && !this.tryAnother()) return;
      this.acts++;
    }
  }

  private buyOne(): boolean {
    const { board } = this;
    const slots = [0, 1, 2].filter((slot) => board.canBuy(board.offers[slot]));
    if (this.style.weighs) return this.buyBest(slots);
    if (!this.style.merges) return slots.some((slot) => this.tapPrice(slot));
    const isWanted = (slot: number) => this.wants(board.offers[slot]!);
    return slots.filter(isWanted).some((slot) => this.joinPair(slot) || this.tapPrice(slot));
  }

  /** The game finds a cell for it. */
  private tapPrice(slot: number): boolean {
    const cell = this.board.grid.findBestGrid();
    return cell !== undefined && this.board.buy(slot, cell);
  }

  private joinPair(slot: number): boolean {
    const { board } = this;
    const { cfg } = board.offers[slot]!;
    if (cfg.Type === Soldier && engine.random() < 0.5) return false;
    const [cell] = board.matches(cfg.ID);
    return cell !== undefined && board.buy(slot, cell);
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

  /** What the army of a minute can do. */
  private readonly strength = (): number => {
    const { grid, machine } = this.board;
    let [wall, shooters, tools] = [0, 0, 0];
    for (const gear of grid.getGears()) {
      if (!gear.isProducer || gear.isOutSoldierFull) continue;
      const outputs = machine.outputsPerMinute(gear);
      const soldier = this.soldiers[gear.cfg.ID - SOLDIER_GEARS - 1];
      if (!soldier) tools += outputs * (TOOLS[gear.cfg.ID] ?? 0);
      else if (soldier.shoots) shooters += outputs * soldier.worth * RANGE;
      else wall += outputs * soldier.worth;
    }
    const army = Math.sqrt((wall + SIDE_JOB * shooters) * (shooters + SIDE_JOB * wall));
    return army + tools * (this.soldiers[0]?.worth ?? 0);
  };

  /** The purchase that adds most for its price. */
  private buyBest(slots: readonly number[]): boolean {
    const { board, strength } = this;
    const now = strength();
    let best = { gain: 0, slot: -1, cell: -1 };
    for (const slot of slots) {
      const offer = board.offers[slot]!;
      const free = board.grid.findBestGrid();
      for (const cell of [...board.matches(offer.cfg.ID).slice(0, 1), ...(free === undefined ? [] : [free])]) {
        const gain = (board.preview(offer, cell, strength) - now) / offer.price;
        if (gain > best.gain) best = { gain, slot, cell };
      }
    }
    return best.slot >= 0 && board.buy(best.slot, best.cell);
  }

  private tryAnother(): boolean {
    const { board, style } = this;
    if (!style.refreshes || board.meat < board.refreshPrice + 10) return false;
    board.refresh();
    return true;
  }

  // ---------------------------------------------------------------------------------------------- tidying up

  /** Merges gears that stand on the board already: strength always, soldiers when room runs short. */
  private tidy(): void {
    const { board } = this;
    for (const gear of board.grid.getGears()) {
      const isFull = board.grid.findEmptyGrids().length < 2;
      if (!gear.isCanMove() || (gear.cfg.Type !== Strong && !isFull)) continue;
      const [cell] = board.matches(gear.cfg.ID, gear.gridIndex);
      if (cell === undefined) continue;
      board.move(gear.gridIndex, cell);
      this.acts++;
      this.tidy();
      return;
    }
  }
}
