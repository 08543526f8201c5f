import type { VentrelSoldierData } from '@/gearboard';

/** Seconds between two soldiers who wait to leave. */
const PAUSE = 0.1;

/** One of the three windows beside the board: at the end of each of its cycles soldiers leave. */
export class BlockProducer {
  /** Tags of the blocks that are chained to it, in the order in which they were found. */
  blockLinks: readonly number[] = [];
  /** Seconds left in this cycle. */
  cdTime = 0;
  /** Soldiers who wait to leave. */
  sendSoldierNum = 0;
  sendSoldierTime = PAUSE;
  /** More soldiers for every cycle. */
  buffSoldierNum = 0;
  /** The share by which it works faster. */
  reduceCDTime = 0;
  private soldier: VentrelSoldierData | undefined;

  constructor(
    /** The soldier type, counted from 1. */
    readonly type: number,
    /** The cell beside it, where chains begin. */
    readonly nearGridIndex: number,
  ) {}

  /** A battle begins; its first soldier comes a whole cycle later. */
  setSoldierData(soldier: VentrelSoldierData | undefined): void {
    this.endClear();
    this.soldier = soldier;
    this.resetCD();
  }

  getSoldierData(): VentrelSoldierData | undefined {
    return this.soldier;
  }

  get isUnlocked(): boolean {
    return !!this.soldier?.isUseful;
  }

  /** Seconds. */
  get cycle(): number {
    return (this.soldier?.roleCfg?.cd ?? 0) / (1 + this.reduceCDTime);
  }

  /** How much of the cycle is still to come, 0 to 1. */
  get rest(): number {
    return this.cycle > 0 ? Math.min(1, Math.max(0, this.cdTime / this.cycle)) : 0;
  }

  resetCD(): void {
    this.cdTime = this.cycle;
  }

  get isCDTimeDown(): boolean {
    return this.cdTime <= 0;
  }

  updateDeltaTime(dt: number): void {
    this.cdTime -= dt;
    if (this.sendSoldierNum > 0) this.sendSoldierTime -= dt;
  }

  addSoldierNum(count: number): void {
    this.sendSoldierNum += count;
    this.resetSendSoldierTime();
  }

  resetSendSoldierTime(): void {
    this.sendSoldierTime = PAUSE;
  }

  /** The next who waits may go. */
  get isSoldierDue(): boolean {
    return this.sendSoldierNum > 0 && this.sendSoldierTime <= 0;
  }

  endClear(): void {
    this.resetSendSoldierTime();
    this.sendSoldierNum = this.buffSoldierNum = this.reduceCDTime = 0;
    this.blockLinks = [];
  }
}
