import { Boost, type Hero } from './Hero';
import type { CharacterRow } from './rows';

/** One way through a gate: a boost for a hero, or somebody new. */
export interface DoorSide {
  hero?: Hero;
  newcomer?: CharacterRow;
  type: Boost;
  addType: number;
  addNum: number;
  /** What it gives, after the hero's name. */
  word: string;
}

export const BOOSTS: Readonly<Record<string, Boost>> = {
  speedPlus: Boost.speed,
  ATKplus: Boost.power,
  ATKmul: Boost.power,
  penetratePlus: Boost.penetration,
  bulletPlus: Boost.bullets,
  critPlus: Boost.crit,
  skillMul: Boost.skill,
};

/** "+5", "+20%", "×1.5", "×50%". */
export const valueText = ({ addType, addNum }: DoorSide): string =>
  (addType === 1 ? '+' : '×') + (addNum < 1 ? `${100 * addNum}%` : addNum);

/** A gate with two ways through comes down; the heroes take the side they stand under. */
export class Door {
  /** Its pictures are not there yet. */
  lock = true;

  constructor(
    readonly sides: readonly [DoorSide, DoorSide],
    public y: number,
  ) {}
}
