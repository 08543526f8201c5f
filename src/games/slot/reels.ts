import type { LaneGameTables } from '../lanegame/LaneGameTables';
import { GameParameter } from '../lanegame/parameters';
import { Face, type Faces } from '../lanegame/rules/Throw';
import type { Bet } from './SlotEvoluGameData';

export interface ReelTimes {
  /** Turns of the first reel, and more turns for each further one. */
  readonly spinCircle: number;
  readonly spinAddCircleNum: number;
  /** Seconds for a turn. */
  readonly spinSingleCircleTime: number;
  /** The last reel when two are alike: quick turns, slow ones, and seconds that the slow ones are made of. */
  readonly specialNormalCircle: number;
  readonly specialSlowCircle: number;
  readonly specialTotalTime: number;
}

export const reelTimes = (tables: LaneGameTables): ReelTimes => ({
  spinCircle: tables.getParamCfgValue(GameParameter.SpinCircle),
  spinAddCircleNum: tables.getParamCfgValue(GameParameter.SpinAddCircleNum),
  spinSingleCircleTime: tables.getParamCfgValue(GameParameter.SpinSingleCircleTime),
  specialNormalCircle: tables.getParamCfgValue(GameParameter.SpecialNormalCircle),
  specialSlowCircle: tables.getParamCfgValue(GameParameter.SpecialSlowCircle),
  specialTotalTime: tables.getParamCfgValue(GameParameter.SpecialTotalTime),
});

export const CELLS = 4;

/** The last reel takes its time when the first two are alike. */
export const isSlow = ([first, second]: Faces): boolean => first === second;

/** Whether that is worth some sweat: a home, a crown, or a meal larger than the smallest one. */
export const isThrilling = ([first]: Faces, bet: Bet): boolean => bet > 1 || first === Face.Home || first === Face.Boss;

/** Steps of the slow turns, each longer than the one before. */
export function slowSteps({ specialSlowCircle, specialTotalTime }: ReelTimes): number[] {
  const count = CELLS * specialSlowCircle;
  return Array.from({ length: count }, (_, i) => {
    const late = 1 - (1 - i / count) ** 2;
    return (specialTotalTime / count) * (1 + 2 * late);
  });
}

/** A reel that has stopped swings into its place: way in heights of a cell, seconds, easing. */
export const BOUNCE = [
  [-0.5, 0.3, 'sineOut'],
  [0.45, 0.21, 'quadOut'],
  [-0.1, 0.06, 'sineInOut'],
  [0.15, 0.03, 'sineIn'],
] as const;
/** Between the bounce and the result. */
export const BREATH = 0.3;

const sum = (list: readonly number[]): number => list.reduce((total, one) => total + one, 0);

/** From the tap until the last reel has stopped. */
export function spinSeconds(tables: LaneGameTables, faces: Faces): number {
  const times = reelTimes(tables);
  if (!isSlow(faces)) return (times.spinCircle + 2 * times.spinAddCircleNum) * times.spinSingleCircleTime;
  const quick = times.specialNormalCircle * times.spinSingleCircleTime;
  return quick + sum(slowSteps(times)) + sum(BOUNCE.map(([, seconds]) => seconds)) + BREATH;
}
