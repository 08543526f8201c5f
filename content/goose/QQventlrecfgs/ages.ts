import { baseName, landscapeName } from '@content/main/configs/assets';
import { agePrice } from '@content/main/configs/curves';
import type { TimeLineRow } from '@/player/tables/rows';

/** Name, hour, and what a guide would say of it. All history of the geese takes place on one afternoon. */
const AGES: [name: string, time: string, info: string][] = [
  ['池塘时代', '9:00', '历史从一粒面包屑开始'],
  ['鹅国时代', '10:30', '我们救过一座城，每天都提'],
  ['面包皮时代', '12:00', '剑越放越硬'],
  ['胡椒时代', '13:30', '打喷嚏算误伤友军'],
  ['公园时代', '15:00', '请勿投喂？说谁呢'],
  ['吐司时代', '17:30', '宇宙总是黄油那面朝下'],
];
const LINES = 15;
export const MAX_LEVEL = 41;

export const ageLockSpendCfg: readonly TimeLineRow[] = Array.from({ length: LINES }, (_, i) => ({
  line: i + 1,
  MAXLevel: MAX_LEVEL,
  ages: AGES.map(([name, time, info], age) => ({
    line: i + 1,
    age: age + 1,
    name,
    spend: agePrice[age]!,
    sprDown: baseName(age + 1),
    sprTop: '',
    bg: landscapeName(age + 1),
    time,
    info,
  })),
}));
