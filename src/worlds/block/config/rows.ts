import type { Row, Tables } from '@/player';

/** What lies on the board: toys that make soldiers, toys with a skill, locked bags. */
export enum BlockType {
  Soldier = 1,
  Skill,
  Bag,
}

type Point = readonly [x: number, y: number];

export interface BlockRow {
  readonly ID: number;
  readonly Type: BlockType;
  /** Pictures: awake, asleep, at work. */
  readonly Img: string;
  readonly grayImg: string;
  readonly actionImg: string;
  /** More soldiers in each cycle, or the strength of the skill. */
  readonly EffectValue: number;
  /** The chance that they come. */
  readonly Odds: number;
  /** Covered cells, top row first. */
  readonly OccPos: readonly (readonly number[])[];
  readonly textPos?: Point;
  readonly meatPos?: Point;
  readonly shopScale: number;
}
export interface BagRow {
  readonly ID: number;
  /** Its row of `BlockCfg`. */
  readonly BlockType: number;
  /** Cells, counted from 1. */
  readonly BlockPos: readonly number[];
  readonly MeatConsume: number;
}
export interface BlockShopRow {
  /** Price of a battle's first toy, and how it grows with each. */
  readonly MeatNum: number;
  readonly TimeMuValue: number;
}
/** What a new level of a battle may give. */
export interface RougeBuffRow {
  readonly ID: number;
  readonly Weight: number;
  /** How often it may be taken in a battle. */
  readonly SC: number;
  /** 1 to 4. */
  readonly quality: number;
  readonly Img: string;
  readonly Price: number;
  readonly BuffShow: string;
  readonly Value: number;
  /** 1 works at once, 2 is a toy for the shop, 3 lasts. */
  readonly BuffType: 1 | 2 | 3;
}
export interface LevelUpRow {
  readonly Level: number;
  /** Experience to the next level; none on the last. */
  readonly REXP?: number;
  readonly AutoEXP: number;
}

export interface BlockTables extends Tables {
  readonly AgeCfg: readonly Row[];
  readonly BagCfg: readonly BagRow[];
  readonly BlockCfg: readonly BlockRow[];
  readonly BlockShopCfg: readonly BlockShopRow[];
  readonly NewCopyLevelCfg: Tables['BossLevelCfg'];
  readonly RougeBuffCfg: readonly RougeBuffRow[];
  readonly LevelUpCfg: readonly LevelUpRow[];
}
