import { decimals, round } from '@content/main/configs/curves';
import { agePrice, LEVELS_PER_AGE } from '@content/main/configs/sideLines';

/** Every knob of the card world's balance. Turn one, run `npm run simulate -- --game card`, play. */

// ------------------------------------------------------------------------------------------------ strength

export const soldier = {
  /** Melee, ranged, heavy, in the first age. */
  hp: [117, 30, 660],
  attack: [18, 20, 62],
  food: [4, 6, 13],
  /** From age to age. */
  perAge: 2.6,
};
const grown = (first: number, age: number) => Math.round(first * soldier.perAge ** (age - 1));
export const soldierHp = (age: number, type: number) => grown(soldier.hp[type - 1]!, age);
export const soldierAttack = (age: number, type: number) => grown(soldier.attack[type - 1]!, age);

export const food = {
  atStart: 10,
  /** A second; each level adds a share of the first. */
  speed: 2,
  perLevel: 0.1,
  levels: 16,
};
export const foodSpeed = (level: number) => decimals(food.speed * (1 + food.perLevel * (level - 1)));

export const base = { hp: 1000, perLevel: 0.15, levels: 16 };
export const baseHp = (age: number, level: number) => round(grown(base.hp, age) * (1 + base.perLevel * (level - 1)), 3);

export const enemy = {
  /** Beside the own soldiers of the first age. */
  start: 0.23,
  /** From level to level: over the levels of an age as much as the next one makes up for. */
  growth: soldier.perAge ** (1 / LEVELS_PER_AGE),
  /** Who has just learned to buy meets less. */
  mercy: [1, 0.9, 0.8, 0.75, 0.75, 0.7, 0.8, 0.9],
};
export const enemyStrength = (level: number) =>
  enemy.start * enemy.growth ** (level - 1) * (enemy.mercy[level - 1] ?? 1);

// ------------------------------------------------------------------------------------------------ gold

/** A won battle pays with its kills and the enemy base. */
export const gold = { fromBase: 0.2, perKill: [1, 1.5, 4] };

/** Shares of the next age's price: the soldiers of the age, and the second level of each facility with its growth. */
export const prices = {
  recruit: [0, 0.08, 0.18],
  food: [0.03, 1.22],
  base: [0.02, 1.25],
  coin: [0.05, 1.5],
  diamond: [0.04, 1.5],
} as const;
export const recruitPrice = (age: number, type: number) => round(agePrice(age) * prices.recruit[type - 1]!);
export const facilityPrice = (what: 'food' | 'base' | 'coin' | 'diamond', age: number, level: number) =>
  round(agePrice(age) * prices[what][0] * prices[what][1] ** (level - 1));

/** Per cent: more gold after a battle, and the chance that a heavy enemy leaves a diamond. */
export const coinAdd = (level: number) => 5 * (level - 1);
export const diamondLost = (level: number) => 5 * level;
export const SMALL_LEVELS = 10;
