import type { Node } from '@/engine';
import { enumVentrelGearType, enumVentrelPointerCfg, type GearRow } from '@/player';
import type { GearTables } from '../GearWorld';
import { emGearSkewState, emGridBornState, emRotationDir } from '../VentrelGameStu';
import { speedAfter, timeFor, turnedAfter } from './turning';

const QUARTER = 90;
export const NO_LIMIT = 16777215;
/** Energies per step are rounded in the table; whole numbers of steps are meant to fill a gear. */
const ROUNDING = 0.002;
/** Energy of a new tool. */
const CHARGED = 0.6;

/** One gear: what it is, how it turns and what it has gathered. */
export class VentrelGearCtrlData {
  cfg!: GearRow;
  /** The cell, counted from 0; -1 while the gear is an offer. */
  gridIndex = -1;
  /** Degrees, counter-clockwise. At rest a multiple of its step. */
  angle = 0;
  /** Degrees per second. */
  angleSpeed = 0;
  maxAngleSpeed = 0;
  angleAcc = 0;
  /** A pointer's speed after it struck a gear. */
  angleColliderSpeed = 0;
  gearAngleSpeedStep = QUARTER;
  rotationDir = emRotationDir.Clockwise;
  /** Degrees to the end of the running step, 0 at rest. */
  rotationAngle = 0;
  /** Full at 1. */
  energyValue = 0;
  /** What linked strength gears add to the energy of each step. */
  strongValue = 0;
  bornState = emGridBornState.Normal;
  skewState = emGearSkewState.None;
  isDrageMove = false;
  /** Outputs left. */
  limitMaxSoldierNum = NO_LIMIT;
  isOutSoldierFull = false;
  /** The shop's slot while the gear is dragged out of it, 0 on the board. */
  shopItemId = 0;
  /** What shows the gear. */
  node: Node | null = null;

  /** Steps that were asked for while another one ran. */
  private waiting: emRotationDir[] = [];

  constructor(readonly gearType: enumVentrelGearType) {}

  static create(cfg: GearRow, tables: GearTables, angle = 0): VentrelGearCtrlData {
    const gear = new VentrelGearCtrlData(cfg.Type);
    gear.cfg = cfg;
    gear.limitMaxSoldierNum = cfg.SoldierMaxNum ?? NO_LIMIT;
    gear.angle = angle;
    if (gear.isPointer) {
      gear.angleSpeed = gear.maxAngleSpeed = tables.getAngleSpeed(enumVentrelPointerCfg.PointerAngleSpeed);
      gear.angleAcc = tables.getAngleSpeed(enumVentrelPointerCfg.PointAcceleration);
      gear.angleColliderSpeed = tables.getAngleSpeed(enumVentrelPointerCfg.PointColliderInitAngleSpeed);
      gear.rotationAngle = ((angle % QUARTER) + QUARTER) % QUARTER || QUARTER;
    } else {
      gear.angleSpeed = gear.maxAngleSpeed = tables.getAngleSpeed(enumVentrelPointerCfg.GearAngleSpeed);
      gear.gearAngleSpeedStep = tables.getAngleSpeed(enumVentrelPointerCfg.GearAngleSpeedStep);
    }
    // A new soldier gear is ready: its first step sends the first soldier. A new tool doesn't let one wait for long.
    if (cfg.Type === enumVentrelGearType.Soldier) gear.energyValue = Math.max(0, 1 - gear.energyPerStep);
    else if (cfg.Type === enumVentrelGearType.Tool) gear.energyValue = CHARGED;
    return gear;
  }

  get isPointer(): boolean {
    return this.gearType === enumVentrelGearType.Pointer;
  }

  /** Soldier and tool gears fill up and put something out. */
  get isProducer(): boolean {
    return this.gearType === enumVentrelGearType.Soldier || this.gearType === enumVentrelGearType.Tool;
  }

  /** Strength gears that wait for their video strengthen nothing yet. */
  get isStrength(): boolean {
    return this.gearType === enumVentrelGearType.Strong && this.bornState !== emGridBornState.Video;
  }

  get strength(): number {
    return this.cfg.EffectValue ?? 0;
  }

  isCanMerge(): boolean {
    return this.bornState === emGridBornState.Normal;
  }

  /** Whether dropping this gear on the other one makes a better one. */
  mergesWith(other: VentrelGearCtrlData): boolean {
    return (
      other !== this && this.isCanMerge() && other.isCanMerge() && !!this.cfg.CRB && this.cfg.CRB === other.cfg.CRB
    );
  }

  /** The level's own gears are part of the riddle, and a gear behind a video isn't the player's yet. */
  isCanMove(): boolean {
    return this.bornState === emGridBornState.Normal;
  }

  isUsefulGridGear(): boolean {
    return true;
  }

  getGearSkewState(): emGearSkewState {
    return this.skewState;
  }

  // ---------------------------------------------------------------------------------------------- turning

  /** Goes on with the running step for at most `dt` seconds and returns what is left of them at its end. */
  updateAngle(dt: number, speedMul: number): number {
    if (this.isRotationCompleted() || speedMul <= 0) return 0;
    const pace = speedMul * (1 + this.waiting.length);
    const time = dt * pace;
    const needed = timeFor(this.rotationAngle, this);
    if (time < needed) {
      const turned = turnedAfter(time, this);
      if (this.isPointer) this.angleSpeed = speedAfter(time, this);
      this.rotationAngle -= turned;
      this.angle -= this.rotationDir * turned;
      return 0;
    }
    if (this.isPointer) this.angleSpeed = speedAfter(needed, this);
    this.land();
    return (time - needed) / pace;
  }

  isRotationCompleted(): boolean {
    return this.rotationAngle === 0;
  }

  /** A pointer at the end of a quarter turn: a blow takes its speed, the empty air doesn't. */
  setPointerColliderGear(hit: boolean): void {
    if (hit) this.angleSpeed = this.angleColliderSpeed;
    this.rotationAngle = this.gearAngleSpeedStep;
  }

  /** One step more; it waits for the one that runs, which then hurries. */
  startStep(direction: emRotationDir): void {
    if (!this.isRotationCompleted()) {
      this.waiting.push(direction);
      return;
    }
    this.rotationDir = direction;
    this.rotationAngle = this.gearAngleSpeedStep;
  }

  /** The next step that waits, if there is one. */
  nextStep(): void {
    const direction = this.waiting.shift();
    if (direction !== undefined) this.startStep(direction);
  }

  /** A gear that is put beside a turning one falls in with it. */
  joinStep(neighbour: VentrelGearCtrlData | null): void {
    if (this.isPointer) return;
    this.stop();
    if (!neighbour || neighbour.isRotationCompleted()) return;
    const opposite = (direction: emRotationDir) => -direction as emRotationDir;
    this.rotationDir = opposite(neighbour.rotationDir);
    this.rotationAngle = neighbour.rotationAngle;
    this.angle -= this.rotationDir * (this.gearAngleSpeedStep - this.rotationAngle);
    this.waiting = neighbour.waiting.map(opposite);
  }

  /** Ends the running step where it would have ended, and forgets the others. */
  private stop(): void {
    this.waiting = [];
    if (!this.isRotationCompleted()) this.land();
  }

  /** At the end of a step, exactly. */
  private land(): void {
    const { gearAngleSpeedStep: step } = this;
    const angle = this.angle - this.rotationDir * this.rotationAngle;
    this.angle = (Math.round(angle / step) * step) % 360;
    this.rotationAngle = 0;
  }

  // ---------------------------------------------------------------------------------------------- energy

  /** What one step gives. */
  get energyPerStep(): number {
    return (this.cfg.EnergyPerStep ?? 0) * (1 + this.strongValue);
  }

  isCanAddEnergy(): boolean {
    return this.isProducer && this.bornState !== emGridBornState.Video && !this.isDrageMove && !this.isOutSoldierFull;
  }

  addEnergy(): void {
    this.energyValue += this.energyPerStep;
    const whole = Math.round(this.energyValue);
    if (whole > 0 && Math.abs(this.energyValue - whole) < ROUNDING) this.energyValue = whole;
  }

  isFullEnergy(): boolean {
    return this.energyValue >= 1 && !this.isOutSoldierFull;
  }

  /** One output's energy is gone; what a step gave beyond it counts for the next one, so that each bit of strength pays. */
  resetEnergy(): void {
    this.energyValue = Math.max(0, this.energyValue - 1);
  }

  /** Tools wear out. */
  useOutput(): void {
    if (this.gearType === enumVentrelGearType.Tool) this.addLimitNum();
  }

  /** One output less. */
  addLimitNum(): void {
    this.limitMaxSoldierNum--;
    if (this.limitMaxSoldierNum <= 0) this.isOutSoldierFull = true;
  }
}
