import { round } from '@content/main/configs/curves';
import { agePrice, LEVELS_PER_AGE } from '@content/main/configs/sideLines';

/** Every knob of the block world's strength; the board's are in `board.ts`, the waves in `levels.ts`. */

export const soldier = {
  /** Melee, ranged, heavy, in the first age. */
  hp: [90, 30, 620],
  attack: [15, 23, 50],
  /** Seconds between two that come by themselves. */
  cycle: [3.5, 8, 14],
  /** From age to age, and from level to level. */
  perAge: 2.6,
  perLevel: 1.06,
  levels: 10,
};
const grown = (first: number, age: number, level: number) =>
  Math.round(first * soldier.perAge ** (age - 1) * soldier.perLevel ** (level - 1));
export const soldierHp = (age: number, type: number, level = 1) => grown(soldier.hp[type - 1]!, age, level);
export const soldierAttack = (age: number, type: number, level = 1) => grown(soldier.attack[type - 1]!, age, level);

export const base = { hp: 2200, perLevel: 0.1, levels: 12 };
export const baseHp = (age: number, level: number) =>
  Math.round(base.hp * soldier.perAge ** (age - 1) * (1 + base.perLevel * (level - 1)));

/** From level to level: over the levels of an age as much as the next one makes up for. */
const ENEMY_GROWTH = soldier.perAge ** (1 / LEVELS_PER_AGE);
/** How strong a level's enemies are beside the soldiers of the first age, before its character counts. */
export const enemyStrength = (level: number) => ENEMY_GROWTH ** (level - 1);

/** Whoever has just learned to chain blocks meets weaker enemies. */
const MERCY = [1, 1, 1, 0.36, 0.45, 0.5, 0.6, 0.64, 0.8, 1.03, 1, 1.03, 0.78, 0.88, 0.95, 0.75, 0.9, 0.83];
/** Before the last levels no new age makes up for their growth. */
const LATE = { from: 32, share: 0.8 };
export const mercy = (level: number) => MERCY[level - 1] ?? (level >= LATE.from ? LATE.share : 1);

/** Shares of the price of leaving an age: the second level of each soldier and of the base, and how they grow. */
const share = { soldier: [0.018, 0.022, 0.028], soldierGrowth: 1.25, base: 0.015, baseGrowth: 1.3 };
export const prices = {
  soldier: (age: number, type: number, level: number) =>
    round(agePrice(age) * share.soldier[type - 1]! * share.soldierGrowth ** (level - 1)),
  base: (age: number, level: number) => round(agePrice(age) * share.base * share.baseGrowth ** (level - 1)),
};
