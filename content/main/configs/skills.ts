import type { CostRow, SkillRow } from '@/player/tables/rows';

/** Battle skills by id; the values are what the battle does with them at each level. */
const SKILLS: [name: string, info: string, first: number, step: number][] = [
  ['冰冻', '敌人冻成冰棍', 3, 0.5],
  ['大力', '下一名士兵变成大个子', 1, 0.25],
  ['陨石', '天上掉石头', 0.3, 0.05],
  ['狂暴', '士兵红着脸往前冲', 0.5, 0.1],
  ['击退', '请敌人退后几步', 0.08, 0.02],
  ['替身', '派一个稻草人去挨打', 3, 1],
  ['冲击波', '士兵跺一跺脚', 1.5, 0.3],
];
export const SKILL_LEVELS = 8;

export const skillsCfg: readonly SkillRow[] = SKILLS.map(([name, info, first, step], i) => ({
  id: i + 1,
  name,
  info,
  icon: `skill${i + 1}`,
  ...Object.fromEntries(
    Array.from({ length: SKILL_LEVELS }, (_, l) => [`level${l + 1}`, Number((first + step * l).toFixed(2))]),
  ),
}));

/** Copies for the next level; none at the top. */
export const skillLevelConsumption: readonly CostRow[] = [2, 3, 5, 8, 12, 18, 25, 0].map((cons, i) => ({
  id: i + 1,
  level: i + 1,
  ...(cons && { cons }),
}));
