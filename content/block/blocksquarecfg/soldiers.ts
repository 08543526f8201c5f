import { soldierId } from '@content/main/configs/assets';
import { gold } from '@content/main/configs/curves';
import { perAge, rows } from '@content/main/configs/growth';
import { AGES } from '@content/main/configs/sideLines';
import {
  levelsOfSoldiers,
  soldierResTime as mainArt,
  soldierCfg as mainSoldiers,
} from '@content/main/configs/soldiers';
import type { BaseRow, EnemyRow, SoldierRow } from '@/player/tables/rows';
import { base, baseHp, prices, soldier, soldierAttack, soldierHp } from './curves';

const SOLDIERS = soldierId(AGES, 3);

/** The main world's people, with their own strength here. */
export const soldierCfg: readonly SoldierRow[] = mainSoldiers.slice(0, SOLDIERS).map((row) => ({
  ...row,
  hp: soldierHp(row.age, row.SoldType),
  atk: soldierAttack(row.age, row.SoldType),
  cd: soldier.cycle[row.SoldType - 1],
  soldierType: [row.ATKType],
}));

export const soldierLevelCfg = levelsOfSoldiers(AGES, () => soldier.levels, soldierHp, soldierAttack, prices.soldier);

/** Experience and meat of one kill by soldier type. */
const DROPS = [2, 3, 6];
/** Enemies have the ids and figures of the soldiers; a level multiplies their strength. */
export const enemyCfg: readonly EnemyRow[] = soldierCfg.map(({ id, age, SoldType, hp, atk }) => ({
  id,
  Age: age,
  SoldType,
  hp,
  atk,
  gold: gold.perKill[SoldType - 1]!,
  exp: DROPS[SoldType - 1]!,
  muscle: DROPS[SoldType - 1]!,
  point: [1, 2, 4][SoldType - 1]!,
}));

export const soldierResTime = Object.fromEntries(
  Object.entries(mainArt).map(([cycle, { id, SoldierResCfg }]) => [
    cycle,
    { id, SoldierResCfg: SoldierResCfg.slice(0, SOLDIERS) },
  ]),
);

/** `base1`, `base2` … */
export const bases = perAge('base', AGES, (age): BaseRow[] =>
  rows(
    base.levels,
    (level) => ({ hp: baseHp(age, level) }),
    (level) => prices.base(age, level),
  ),
);
