import type { BuffRow, DoorRow, ShooterTableSet } from '../shooter/rules/rows';
import { findRow, ShooterTables } from '../shooter/rules/ShooterTables';
import { emBALLBundles } from './BALL_Configs';

export interface TowerRound extends DoorRow {
  /** Hit points of the group's box. */
  dragonHp: number;
}

/** Weights of the places in the row, by the number of heroes. */
export interface BuffOddsRow {
  charAmount: number;
  buff1Odds: number;
  buff2Odds: number;
  buff3Odds: number;
}

/** Whom a hero may bring along: "id,weight|id,weight". */
export interface MateOddsRow {
  characterID: number;
  mateOdds: string;
}

export interface DragonBallRow {
  /** A value of `ballID`. */
  dragonBallID: number;
  dragonBallName: string;
  dragonBallImage: string;
  playerGetPara1: number;
  playerGetPara2: number;
  dragonGetPara1: number;
  dragonGetPara2: number;
  playerGetDes: string;
  dragonGetDes: string;
  /** "player": the heroes feel it; else the serpent. */
  playerEffect: string;
  dragonEffect: string;
}

export interface DragonBallShowRow {
  /** Seconds of the balls' clock. */
  showTime: number;
  /** Places ahead of the head. */
  distance: number;
  dragonBallHp: number;
}

export interface TowerTables extends ShooterTableSet {
  levelCfg: readonly TowerRound[];
  buffTypeCfg: readonly BuffRow[];
  buffOddsCfg: readonly BuffOddsRow[];
  mateOddsCfg: readonly MateOddsRow[];
  dragonBallCfg: readonly DragonBallRow[];
  dragonBallShowCfg: readonly DragonBallShowRow[];
}

/** The serpent tower's tables. */
export class BALL_DataMgr extends ShooterTables<TowerTables> {
  protected readonly bundles = emBALLBundles;

  getBuffByKey(key: string): BuffRow | undefined {
    return findRow(this.data?.buffTypeCfg, 'buffType', key);
  }
  getMateOddsCfgByID(id: number): MateOddsRow | undefined {
    return findRow(this.data?.mateOddsCfg, 'characterID', id);
  }
  getBuffOddsCfgByAmount(amount: number): BuffOddsRow | undefined {
    return findRow(this.data?.buffOddsCfg, 'charAmount', amount);
  }
  getDragonBallCfg(): readonly DragonBallRow[] {
    return this.data?.dragonBallCfg ?? [];
  }
  getDragonBallCfgBYid(id: number): DragonBallRow | undefined {
    return findRow(this.getDragonBallCfg(), 'dragonBallID', id);
  }
  getDragonBallShowCfg(): readonly DragonBallShowRow[] {
    return this.data?.dragonBallShowCfg ?? [];
  }
}
