import { COMMON_PARAMETERS } from '@/player';

/** Parameters of the games' tables. */
export const GameParameter = {
  ...COMMON_PARAMETERS,
  /** Seconds for which the machine rests. */
  DiceCD: 17,
  /** Weights of a free throw, and of three bosses, homes, skills. */
  DrawingRules: 18,
  /** Throws between two of each. */
  DiceLeopardMin: 19,
  /** Meat for a spin. */
  SlotConsume: 20,
  /** Turns of the first reel, more turns for each further one, seconds for a turn. */
  SpinCircle: 21,
  SpinAddCircleNum: 22,
  SpinSingleCircleTime: 23,
  /** The last reel when two are alike: quick turns, slow turns, seconds for those. */
  SpecialNormalCircle: 24,
  SpecialSlowCircle: 25,
  SpecialTotalTime: 26,
} as const;

/** What three alike a throw may be drawn for: places in the lists of weights and pauses, where 0 is the free throw. */
export const BOSS = 1;
export const HOME = 2;
