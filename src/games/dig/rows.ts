import type { LaneGameRows, UnitRow } from '../lanegame/rows';
import type { DigItemColor, DigItemType } from './rules/ores';

/** A unit of either side; ours are bought. */
export interface DigUnitRow extends UnitRow {
  /** Food. */
  readonly ConsumeGold: number;
  /** Seconds until the next one can be bought. */
  readonly needTime: number;
  readonly icon: string;
  readonly prefab: string;
}

export interface OreRow {
  readonly id: number;
  readonly type: DigItemType;
  readonly color: DigItemColor;
  /** Lowest and highest value. */
  readonly OreParametric: string;
  readonly icon1: string;
  readonly Scale: number;
}

/** The ground of a level. Its layers have numbers from 1 on. */
export interface MiningRow {
  readonly id: number;
  /** Top and bottom. */
  readonly [depth: `Depth${number}`]: string | undefined;
  readonly [count: `DepthNum${number}`]: number | undefined;
  /** Ores with their weights. */
  readonly [ores: `DepthOre${number}`]: string | undefined;
}

export interface DigRows extends LaneGameRows {
  readonly EnemyCfg: readonly DigUnitRow[];
  readonly Mining: readonly MiningRow[];
  readonly Ore: readonly OreRow[];
}
