import type { HomeRow, Tables } from '@/player';

// The tables that the small games on the lane bring, with the columns that are read.

/** An age of either base. Who comes out of it is as many times as strong as in the first one. */
export interface GameAgeRow extends HomeRow {
  readonly Hp: number;
  readonly AttributeMarkup: number;
}

/** How a unit looks and fights; its position is the unit's id. Two units may share a figure. */
export interface FigureRow {
  /** Of the figure. */
  readonly id: number;
  readonly SoldType: number;
  /** 2 shoots. */
  readonly ATKType: number;
  readonly void1: string;
}

/** What a unit of either side is made of; its position is the unit's id. */
export interface UnitRow {
  readonly id: number;
  readonly hp: number;
  readonly atk: number;
  readonly exp: number;
  /** Meat. */
  readonly muscle?: number;
}

export interface GuestRow {
  readonly id: number;
  readonly prefab: string;
  readonly icon: string;
  readonly hp: number;
  readonly atk: number;
}

/** What a throw pays: `NumSHowTime` of the three show the face `Type`. */
export interface ResultRow {
  readonly ID: number;
  readonly Type: number;
  readonly NumSHowTime: number;
  readonly EffectValue: number;
}

export interface ExpRow {
  readonly Level: number;
  /** Experience that leads to the next level. */
  REXP?: number;
  readonly AutoEXP?: number;
  readonly PayMeat?: number;
}

export interface GameLevelRow {
  readonly id: number;
  /** Age of the enemy's base. */
  readonly base: number;
  /** Seconds until the next level; none on the last one. */
  readonly EvolveTime?: number;
  readonly [time: `time${number}`]: number | undefined;
  readonly [units: `battle${number}`]: string | undefined;
}

export interface GiftRow {
  readonly id: number;
  /** From 1 on. */
  readonly buffQuality: number;
  /** 1: `buffParametric` is a number, else a share. */
  readonly buffType: number;
  readonly buffParametric: number;
  /** Gifts that add up or are used up have one. */
  readonly time?: number;
  readonly [column: string]: unknown;
}

export interface LaneGameRows {
  readonly AgeLockSpendCfg: readonly { readonly line: number; readonly ages: readonly GameAgeRow[] }[];
  readonly SoldierCfg: readonly FigureRow[];
  readonly SoldierLevelCfg?: readonly { readonly Age: number; readonly Level: number }[];
  readonly BossCfg: readonly GuestRow[];
  readonly buffTypeCfg: Readonly<Record<number, GiftRow>>;
  readonly buffPoolCfg: Readonly<Record<number, { readonly buffPool: readonly number[] }>>;
  readonly EnemyCfg: readonly UnitRow[];
  readonly DiceCfg: readonly ResultRow[];
  readonly DiceLevelCfg: readonly ExpRow[];
  /** The weight of each face in a free throw. */
  readonly DiceParameters: readonly { readonly ID: number; readonly DiceWeight: number }[];
  readonly LevelCfg: readonly GameLevelRow[];
  readonly DiceParameterCfg: Readonly<Record<string, { readonly value: unknown }>>;
  readonly SoldierResTime: Tables['SoldierResTime'];
}
