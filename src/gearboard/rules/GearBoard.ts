import { OVCMRandom, OVCMSingleBase } from '@/framework';
import { enumVentrelGearType } from '@/player';
import type { GearVideo, GearWorld } from '../GearWorld';
import { emGridBornState, emMoveType } from '../VentrelGameStu';
import { GearMachine } from './GearMachine';
import { GearShop } from './GearShop';
import { VentrelGearCtrlData } from './VentrelGearCtrlData';
import { VentrelGridMgr } from './VentrelGridMgr';
import { SOLDIER_GEARS, VentrelLevelDataMgr } from './VentrelLevelDataMgr';
import type { emGridDirection } from './VentrelMapGrids';
import type { VentrelSoldierData } from './VentrelSoldierData';
import { VentrelSoldierMgr } from './VentrelSoldierMgr';

/** What a soldier gear adds to the cap of its soldiers, where its row doesn't say it. */
const SOLDIER_SHARE = 5;

/** Hears what happens on the board. */
export interface GearListener {
  /** A gear has come by itself, not from the player's hand. */
  added?(gear: VentrelGearCtrlData): void;
  /** A pointer has ended a quarter turn; `struck` is the gear that it faces. */
  pointed?(pointer: VentrelGearCtrlData, direction: emGridDirection | null, struck: VentrelGearCtrlData | null): void;
  /** A gear got the energy of a step. */
  charged?(gear: VentrelGearCtrlData): void;
  /** A full gear put something out. */
  produced(gear: VentrelGearCtrlData): void;
}

/**
 * The rules of a gear board: all that a player or a simulation can do with it. Each world has one, a subclass that names
 * its world. Cells are counted from 0.
 */
export abstract class GearBoard extends OVCMSingleBase {
  abstract readonly world: GearWorld;
  readonly grid: VentrelGridMgr = new VentrelGridMgr();
  readonly soldiers: VentrelSoldierMgr = new VentrelSoldierMgr(this);
  readonly level: VentrelLevelDataMgr = new VentrelLevelDataMgr(this);
  readonly shop: GearShop = new GearShop(this);
  readonly machine: GearMachine = new GearMachine(this);
  /** Whoever shows the battle that runs now. */
  listener: GearListener | null = null;

  // ---------------------------------------------------------------------------------------------- a battle

  /** A battle begins: empty cells, then the gears that its row puts on them. */
  open(listener: GearListener): void {
    this.listener = listener;
    this.grid.init();
    for (const [id, cell] of this.level.getGears()) this.addGear(id, cell - 1, emGridBornState.LevelConfig);
    this.updateStrongValues();
  }

  close(): void {
    this.grid.clear();
    this.level.endClear();
  }

  // ---------------------------------------------------------------------------------------------- gears

  createGear(id: number, angle = 0): VentrelGearCtrlData {
    const { tables } = this.world;
    const cfg = tables.getGearCfg(id);
    if (!cfg) throw new Error(`there is no gear ${id}`);
    return VentrelGearCtrlData.create(cfg, tables, angle);
  }

  /** Puts a new gear on a free cell. */
  addGear(id: number, cell: number, bornState = emGridBornState.Normal, angle = 0): void {
    const gear = this.createGear(id, angle);
    gear.bornState = bornState;
    this.grid.place(gear, cell);
    if (bornState === emGridBornState.Normal) this.addMaxSoldierNum(gear);
    this.listener?.added?.(gear);
  }

  /** Puts a new gear on any free cell; false when there is none. */
  addSomewhere(id: number, bornState = emGridBornState.Normal): boolean {
    const cells = this.grid.findEmptyGrids();
    const cell = cells[OVCMRandom.randomInt(0, cells.length)];
    if (cell !== undefined) this.addGear(id, cell, bornState);
    return cell !== undefined;
  }

  /** A gear that waits for its video; where its cell is taken it waits on another one. */
  addVideoGear(id: number, cell: number): void {
    if (!(id > 0 && cell >= 0) || !this.grid.gridMap) return;
    if (this.grid.getGear(cell)) this.addSomewhere(id, emGridBornState.Video);
    else this.addGear(id, cell, emGridBornState.Video);
  }

  /** Its video was watched: the gear is the player's. */
  freeVideoGear(gear: VentrelGearCtrlData): void {
    gear.bornState = emGridBornState.Normal;
    this.grid.removeVideoGearIndex(gear.gridIndex);
    this.addMaxSoldierNum(gear);
    this.updateStrongValues();
  }

  /** Puts an offer or a gear of the board on a free cell, or into a gear of its kind; says what has become of it. */
  drop(gear: VentrelGearCtrlData, cell: number, required = -1, onlyOffers = false): emMoveType {
    const { grid } = this;
    const move = grid.getMoveType(gear, cell, required, onlyOffers);
    if (move === emMoveType.BackToOrigin) return move;
    if (gear.shopItemId > 0) this.addMaxSoldierNum(gear);
    gear.shopItemId = 0;
    if (move === emMoveType.Merge) {
      grid.remove(gear);
      this.mergeUpgrade(grid.getGear(cell)!);
    } else grid.place(gear, cell);
    this.updateStrongValues();
    return move;
  }

  private mergeUpgrade(gear: VentrelGearCtrlData): void {
    gear.cfg = this.world.tables.getGearCfg(gear.cfg.CRB ?? 0) ?? gear.cfg;
  }

  /** Returns the meat that it brings. */
  sell(gear: VentrelGearCtrlData): number {
    this.grid.remove(gear);
    this.subMaxSoldierNum(gear);
    this.updateStrongValues();
    return gear.cfg.SellPrice ?? 0;
  }

  // ---------------------------------------------------------------------------------------------- strength and output

  /** Links have changed: who strengthens whom? */
  updateStrongValues(): void {
    for (const gear of this.grid.getGears()) {
      if (gear.isProducer) gear.strongValue = gear.bornState === emGridBornState.Video ? 0 : this.strengthOf(gear);
    }
  }

  /** What a step gives a gear beyond its own energy. */
  protected strengthOf(gear: VentrelGearCtrlData): number {
    return this.grid.findStrongLinksValue(gear.gridIndex);
  }

  /** A step has filled a gear: one output for each whole unit of energy, the rest stays. */
  release(gear: VentrelGearCtrlData): void {
    while (gear.isFullEnergy()) {
      gear.resetEnergy();
      gear.useOutput();
      this.listener?.produced(gear);
    }
  }

  /** Who comes out of a soldier gear. */
  soldierOf({ cfg }: VentrelGearCtrlData): VentrelSoldierData | undefined {
    return cfg.Type === enumVentrelGearType.Soldier ? this.soldiers.getSoldierData(cfg.ID - SOLDIER_GEARS) : undefined;
  }

  /** A rewarded video was watched. */
  trackVideo(video: GearVideo, isLevel: boolean): void {
    const { player, videos } = this.world;
    player.trackVideo(...videos[video][isLevel ? 0 : 1]);
  }

  // ---------------------------------------------------------------------------------------------- caps

  private addMaxSoldierNum({ cfg }: VentrelGearCtrlData): void {
    const { Type, GearLevel, SoldierMaxNum = SOLDIER_SHARE } = cfg;
    if (Type === enumVentrelGearType.Soldier) this.soldiers.addMaxNum(GearLevel, SoldierMaxNum);
  }

  private subMaxSoldierNum({ cfg }: VentrelGearCtrlData): void {
    const { Type, GearLevel, SoldierMaxNum = SOLDIER_SHARE } = cfg;
    if (Type === enumVentrelGearType.Soldier) this.soldiers.subMaxNum(GearLevel, SoldierMaxNum);
  }

  /** Where soldiers are limited, a soldier gear rests while as many live as may. */
  checkFull(gear: VentrelGearCtrlData): void {
    const { Type, GearLevel } = gear.cfg;
    if (Type === enumVentrelGearType.Soldier) gear.isOutSoldierFull = this.soldiers.isFull(GearLevel);
  }
}
