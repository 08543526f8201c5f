import type { BaseRow, CoinRow, DiamondRow, FoodRow } from '@/player/tables/rows';
import { AGES } from './assets';
import { baseHp, baseLevels, basePrice, decimals, round, strength } from './curves';

/** Level tables have no price on their last row. */
export const rows = <T>(levels: number, row: (level: number) => T, price: (level: number) => number) =>
  Array.from({ length: levels }, (_, i) => ({
    level: i + 1,
    ...row(i + 1),
    ...(i + 1 < levels && { spend: price(i + 1) }),
  }));

/** `name1`, `name2` … */
export const perAge = <N extends string, T>(name: N, ages: number, table: (age: number) => T) =>
  Object.fromEntries(Array.from({ length: ages }, (_, i) => [`${name}${i + 1}`, table(i + 1)])) as Record<
    `${N}${number}`,
    T
  >;

export const bases = perAge('base', AGES, (age): BaseRow[] =>
  rows(
    baseLevels(age),
    (level) => ({ hp: baseHp(age, level) }),
    (level) => basePrice(age, level),
  ),
);

/** What the first seven ages raise with gold where food is grown: the battle without gears. */
const OLD_AGES = 7;
const dearer = (age: number) => 3 ** (age - 1);

export const food = perAge('food', OLD_AGES, (age): FoodRow[] =>
  rows(
    age < OLD_AGES ? 100 : 130,
    (level) => ({ speed: decimals((0.18 + 0.02 * (level - 1)) * (1 + 0.5 * (age - 1))) }),
    (level) => round(8 * dearer(age) * 1.09 ** (level - 1)),
  ),
);

export const oldGrowth = {
  ...food,
  ...perAge('base', OLD_AGES, (age): BaseRow[] =>
    rows(
      21,
      (level) => ({ hp: decimals(2 * strength.perAge ** (age - 1) * (1 + 0.5 * (level - 1))) }),
      (level) => round(20 * dearer(age) * 1.4 ** (level - 1)),
    ),
  ),
  ...perAge('coin', OLD_AGES, (age): CoinRow[] =>
    rows(
      11,
      (level) => ({ coinAdd: 10 * (level - 1) }),
      (level) => round(60 * dearer(age) * 1.7 ** (level - 1)),
    ),
  ),
  ...perAge('diamond', OLD_AGES, (age): DiamondRow[] =>
    rows(
      10,
      (level) => ({ diamondLost: 5 * level }),
      (level) => round(80 * dearer(age) * 1.8 ** (level - 1)),
    ),
  ),
};
