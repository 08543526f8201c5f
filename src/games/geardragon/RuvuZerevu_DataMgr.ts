import type { GearRow } from '@/player';
import type { ShooterTableSet } from '../shooter/rules/rows';
import { findRow, ShooterTables } from '../shooter/rules/ShooterTables';
import { emRuvuZerevuBundles } from './RuvuZerevu_Configs';

export interface DragonRound {
  round: number;
  dragonHp: number;
  dragonEXP: number;
  /** "box_01": the shop; "box_02": three cards. */
  treasureType: string;
  /** The pool of what it gives; 0 for nothing. */
  buffType: number;
}

export interface AgeRow {
  age: number;
  /** Experience that leads to the next one. */
  spend: number;
  name: string;
  /** Multiplies the soldiers' attack. */
  AttributeMarkup: number;
}

export interface FighterRow {
  age: number;
  /** Kind, from 1 on. */
  SoldType: number;
  atk: number;
  /** Blows before he is spent. */
  hp: number;
  name1: string;
}

/** A gear, by the id of its type: `ID` is its kind, which a merged gear keeps. */
export interface DragonGearRow extends GearRow {
  readonly TypeId: number;
  /** What the shop writes on it. */
  readonly Energy: string;
}

/** `id` is 10000 + 100 × what it raises + a number; "icon" and "buffCopy" have a column for each age. */
export interface CardRow {
  id: number;
  buffQuality: string;
  buffParametric: number;
  [column: string]: string | number;
}

interface PoolRow {
  id: number;
  buffPool: readonly number[];
}

export interface BondRow {
  /** Of the age. */
  mateID: number;
  mateCDtime: number;
  /** Seconds, or blows. */
  matePara: number;
  /** Damage in attacks of all soldier gears together. */
  mateSkillATK: number;
}

export interface DragonTables extends Omit<ShooterTableSet, 'mateCfg'> {
  levelCfg: readonly DragonRound[];
  AgeLockSpendCfg: readonly { ages: readonly AgeRow[] }[];
  EnemyCfg: readonly FighterRow[];
  GearCfg: readonly DragonGearRow[];
  GearParameterCfg: readonly { id: number; enumKey: string; value: number | string }[];
  GearPool: readonly PoolRow[];
  buffTypeCfg: readonly CardRow[];
  buffPoolCfg: readonly PoolRow[];
  mateCfg: readonly BondRow[];
}

/** The gear dragon's tables. */
export class RuvuZerevu_DataMgr extends ShooterTables<DragonTables & ShooterTableSet> {
  protected readonly bundles = emRuvuZerevuBundles;

  getGearById(type: number): DragonGearRow | undefined {
    return findRow(this.data?.GearCfg, 'TypeId', type);
  }
  getParameterByID(id: number): number {
    return Number(findRow(this.data?.GearParameterCfg, 'id', id)?.value ?? 0);
  }
  /** How likely each age is on a new gear, in a given age. */
  getArrByAge(age: number): number[] {
    const row = findRow(this.data?.GearParameterCfg, 'enumKey', `EvolvePoolProbability${age}`);
    return String(row?.value ?? 1)
      .split(',')
      .map(Number);
  }
  getAgeCfgById(age: number): AgeRow | undefined {
    return findRow(this.data?.AgeLockSpendCfg[0]?.ages, 'age', age);
  }
  getAtkCfgByIdAndAge(age: number, kind: number): FighterRow | undefined {
    return this.data?.EnemyCfg.find((row) => row.age === age && row.SoldType === kind);
  }
  getBuffById(id: number): CardRow | undefined {
    return findRow(this.data?.buffTypeCfg, 'id', id);
  }
  getBuffPoolById(id: number): PoolRow | undefined {
    return findRow(this.data?.buffPoolCfg, 'id', id);
  }
  getChilunBuffPoolById(id: number): PoolRow | undefined {
    return findRow(this.data?.GearPool, 'id', id);
  }
  getJiBanById(age: number): BondRow | undefined {
    return findRow(this.data?.mateCfg as readonly BondRow[] | undefined, 'mateID', age);
  }
}
