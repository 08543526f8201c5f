import type { TimeLineRow } from '@/player/tables/rows';
import { baseName, landscapeName } from './assets';
import { agePrice } from './curves';
import { LEVELS } from './levels';

/** Name, when it was, and what a guide would say of it: on the first visit, and when history repeats itself. */
export const AGE_TEXTS: [name: string, time: string, info: string, again: string][] = [
  ['石器时代', '公元前10000年', '什么都能用棒子解决', '又是石头。这次更圆了'],
  ['古代帝国', '公元前100年', '条条大路通食堂', '罗马又不是一天吃完的'],
  ['中世纪', '公元1200年', '头盔很帅，就是看不见路', '换了新桶，还是看不见'],
  ['火药时代', '公元1700年', '先开炮，再问是谁', '这次记得带上耳塞'],
  ['现代', '公元1950年', '战壕里禁止乱扔口香糖', '口香糖还粘在那里'],
  ['太空时代', '公元2300年', '没人听见你打嗝', '外星人说好久不见'],
  ['海底时代', '公元3000年', '下雨天再也不用收衣服', ''],
  ['天空时代', '公元4000年', '掉下去的东西不负责', ''],
  ['发条时代', '公元5000年', '睡前别忘了上发条', ''],
  ['水晶时代', '公元7000年', '请勿用手触摸邻居', ''],
  ['梦境时代', '昨天晚上', '上课睡觉终于合法了', ''],
  ['传说时代', '很久很久以前', '后来大家都说是真的', ''],
];

/** Lines of twelve ages; all others have six. */
const LONG_LINES = [1, 5, 9, 13];
const LINES = 15;
const maxLevel = (levels: Record<number, number>) => (line: number) => levels[line] ?? 41;

/** Highest level of the lines that differ from 41, and the same for test group D. */
export const MAX_LEVELS = { 1: LEVELS, 5: 97, 6: LEVELS, 9: LEVELS, 13: LEVELS };
export const MAX_LEVELS_D = { ...MAX_LEVELS, 5: LEVELS, 6: 41 };

export const ageLockSpendCfg = (levels: Record<number, number>) =>
  Array.from({ length: LINES }, (_, i): TimeLineRow => {
    const line = i + 1;
    const ages = AGE_TEXTS.slice(0, LONG_LINES.includes(line) ? 12 : 6);
    return {
      line,
      MAXLevel: maxLevel(levels)(line),
      ages: ages.map(([name, time, info, again], index) => ({
        line,
        age: index + 1,
        name,
        spend: agePrice[index]!,
        sprDown: baseName(index + 1),
        sprTop: '',
        bg: landscapeName(index + 1),
        time,
        info: (line > 1 && again) || info,
      })),
    };
  });
