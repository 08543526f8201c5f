import { basePrice, soldierPrice, unlockPrice } from '../configs/curves';
import { LEVELS_PER_AGE } from '../configs/sideLines';

/** Every knob of the block world's strength; the board's are in `board.ts`, the waves in `levels.ts`. */

export const soldier = {
  /** Melee, ranged, heavy, in the first age. */
  hp: [90, 30, 620],
  attack: [15, 23, 50],
  /** Seconds between two that come by themselves. */
  cycle: [6, 8, 14],
  /** From age to age, and from level to level. */
  perAge: 2.6,
  perLevel: 1.06,
  levels: 10,
};
const grown = (first: number, age: number, level: number) =>
  Math.round(first * soldier.perAge ** (age - 1) * soldier.perLevel ** (level - 1));
export const soldierHp = (age: number, type: number, level = 1) => grown(soldier.hp[type - 1]!, age, level);
export const soldierAttack = (age: number, type: number, level = 1) => grown(soldier.attack[type - 1]!, age, level);

export const base = { hp: 1000, perLevel: 0.1, levels: 12 };
export const baseHp = (age: number, level: number) =>
  Math.round(base.hp * soldier.perAge ** (age - 1) * (1 + base.perLevel * (level - 1)));

/** From level to level: over the levels of an age as much as the next one makes up for. */
const ENEMY_GROWTH = soldier.perAge ** (1 / LEVELS_PER_AGE);
/** How strong a level's enemies are beside the soldiers of the first age, before its character counts. */
export const enemyStrength = (level: number) => ENEMY_GROWTH ** (level - 1);

/** Prices are those of the main world, whose levels pay as much. */
export const prices = { soldier: soldierPrice, base: basePrice, recruit: unlockPrice };
