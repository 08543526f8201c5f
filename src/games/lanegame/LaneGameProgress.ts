import { EventMgr, OVCMSingleBase } from '@/framework';
import { EvoluCampType } from '@/player';
import type { LaneGameEvents } from './LaneGameProfile';
import type { LaneGameTables } from './LaneGameTables';
import type { ExpRow, GameLevelRow } from './rows';

/** The last level's bar never fills. */
const NEVER = 0xffffff;
const LINE = 1;

export enum emDiceState {
  Pause = 1,
  Playing = 2,
}

/** How far a battle has come besides what stands on the lane: its level, experience, waves, meat. */
export abstract class LaneGameProgress extends OVCMSingleBase {
  data: GameLevelRow | null = null;
  DiceExpCfg: ExpRow | null = null;
  DiceExp = 0;
  waveNum = 0;
  maxWaveNum = 0;
  muscle = 0;
  _state = emDiceState.Playing;
  /** The battle whose ages count. */
  ages: { readonly ourSideBaseID: number; readonly enemyBaseID: number } = { ourSideBaseID: 1, enemyBaseID: 1 };

  protected abstract readonly tables: LaneGameTables;
  protected abstract readonly events: Pick<LaneGameEvents, 'UpdateExp' | 'UpdateDiceMuscle'>;

  init(): void {
    this.waveNum = this.maxWaveNum = this.DiceExp = 0;
    this._state = emDiceState.Playing;
    this.DiceExpCfg = this.tables.getExpLevelCfg(1);
  }

  loadData(level: number): void {
    this.data = this.tables.getLevelCfgById(level);
  }

  getWave(): number {
    return this.waveNum;
  }

  addWave(): void {
    this.waveNum++;
  }

  setMaxWaveNum(count: number): void {
    this.maxWaveNum = count;
  }

  addDiceExp(amount: number): void {
    this.DiceExp += amount;
    this.send(this.events.UpdateExp);
  }

  getExpRate(): number {
    return Math.min(Math.max(this.DiceExp / (this.DiceExpCfg?.REXP || NEVER), 0), 1);
  }

  isCanUpgrade(): boolean {
    return this.getExpRate() >= 1;
  }

  /** What was gathered beyond the need is lost. */
  upgradeExp(): void {
    this.DiceExpCfg = this.tables.getExpLevelCfg((this.DiceExpCfg?.Level ?? 0) + 1) ?? this.DiceExpCfg;
    this.DiceExp = 0;
    this.send(this.events.UpdateExp, 0);
  }

  setMuscle(amount: number): void {
    this.muscle = amount;
  }

  getDiceMuscle(): number {
    return this.muscle;
  }

  addDiceMuscle(amount: number, worldPos?: unknown): void {
    this.muscle += amount;
    this.send(this.events.UpdateDiceMuscle, worldPos);
  }

  /** What is left; -1, and nothing is spent, if there isn't enough. */
  subDiceMuscle(amount: number): number {
    if (this.muscle < amount) return -1;
    this.muscle -= amount;
    this.send(this.events.UpdateDiceMuscle);
    return this.muscle;
  }

  /** How much the age of a side's base strengthens who comes out of it. */
  getHard(camp: EvoluCampType): number {
    const { ourSideBaseID, enemyBaseID } = this.ages;
    const age = camp === EvoluCampType.OurSide ? ourSideBaseID : enemyBaseID;
    return this.tables.getTimeLineAgeCfg(LINE, age)?.AttributeMarkup ?? 1;
  }

  private send(event: string | undefined, ...values: unknown[]): void {
    if (event) EventMgr.getInstance().emit(event, ...values);
  }
}
