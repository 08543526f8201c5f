import type { ShooterTableSet } from '../shooter/rules/rows';
import { findRow, ShooterTables } from '../shooter/rules/ShooterTables';
import { emHUGEBundles } from './huge_configs';

/** Pools of cards that are added while a hero is in the party: 1, 4, 6, 7, 8 and 11, in this order. */
export interface HeroPools {
  buff1?: string;
  buff2?: string;
  buff3?: string;
  buff4?: string;
  buff5?: string;
  buff6?: string;
}

/** A part of one of the king's lives. */
export interface FeastRound extends HeroPools {
  round: number;
  /** Its life, from 1 on. */
  BossHpType: number;
  BossHp: number;
  /** A chest hangs at its end: the pools of the three cards. */
  BossBox?: string;
  /** A heart hangs at its end: the share of the party's hit points that it heals. */
  BloodPack?: number;
  /** How hard he strikes afterwards. */
  BossAtt: number;
  BossCoefficient: number;
}

export interface FlyBoxRow extends HeroPools {
  /** 1 for the first. */
  dragonBall: number;
  showTime: number;
  dragonBallHp: number;
  FlyBox: string;
}

export interface GiftRow {
  /** 10000 + 100 × what it does + its number. */
  id: number;
  buffQuality: number;
  icon1?: string;
  buffCopy1: string;
  buffParametric: number;
}

export interface FeastTables extends ShooterTableSet {
  levelCfg: readonly FeastRound[];
  buffType: readonly GiftRow[];
  buffPool: readonly { id: number; buffPool: readonly number[] }[];
  FlyBoxCfg: readonly FlyBoxRow[];
}

/** The boss game's tables. */
export class HUGE_DataMgr extends ShooterTables<FeastTables> {
  protected readonly bundles = emHUGEBundles;

  getBuffById(id: number): GiftRow | undefined {
    return findRow(this.data?.buffType, 'id', id);
  }
  getBuffPoolById(id: number): readonly number[] | undefined {
    return findRow(this.data?.buffPool, 'id', id)?.buffPool;
  }
  getFlyBoxCfg(): readonly FlyBoxRow[] {
    return this.data?.FlyBoxCfg ?? [];
  }
  getFlyBoxCfgById(number: number): FlyBoxRow | undefined {
    return findRow(this.getFlyBoxCfg(), 'dragonBall', number);
  }
  /** A pair of numbers that is written as text. */
  getPair(id: number): [number, number] {
    const [one = 0, other = 0] = String(this.data?.basicParaCfg[id]?.para ?? '')
      .split(',')
      .map(Number);
    return [one, other];
  }
}
