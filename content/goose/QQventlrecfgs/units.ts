import { CYCLES, soldierName } from '@content/main/configs/assets';
import { bossCfg as mainBosses, bossLevelCfg as mainBossLevels } from '@content/main/configs/levels';
import { soldierCfg as mainSoldiers, RANKS } from '@content/main/configs/soldiers';
import type { BossRow, DungeonRow, SoldierArtRow, SoldierRow } from '@/player/tables/rows';

/** By id: melee, ranged and heavy of each age. */
export const SOLDIERS = [
  ...['芦苇妈妈', '抛蛙手', '蜗牛骑师'],
  ...['面包盾兵', '号角元老', '木头大鹅'],
  ...['法棍骑士', '鹅医生', '蛋勺炮手'],
  ...['独眼船长', '牛角包皇帝', '肉汁船'],
  ...['停车牌鹅', '音响小子', '购物车狂飙'],
  ...['航天鹅', '蛋壳新兵', '吐司机甲'],
];
export const SOLDIER_COUNT = SOLDIERS.length;
/** White geese, then black-necked ones, and again. */
const BREEDS = 2;

/** As strong as the main world's people. */
export const soldierCfg: readonly SoldierRow[] = SOLDIERS.map((name, i) => ({
  ...mainSoldiers[i]!,
  ...Object.fromEntries(RANKS.map((_, cycle) => [`name${cycle + 1}`, name])),
}));

function art(id: number, cycle: number): SoldierArtRow {
  const folder = `TimeLine${((cycle - 1) % BREEDS) + 1}`;
  const name = soldierName(id);
  return {
    id,
    bundle: 'QQTroop',
    path: 'soldier',
    preform: name,
    iconInfo: ['QQicon', `${folder}/`],
    iconName: name,
    gearIconInfo: ['QQicon', `${folder}/`],
    gearIconName: name,
    spineRes: ['QQTroopAni', `${folder}/${name}/${name}`],
  };
}
export const soldierResTime = Object.fromEntries(
  Array.from({ length: CYCLES }, (_, i) => [
    i + 1,
    { id: i + 1, SoldierResCfg: SOLDIERS.map((_, soldier) => art(soldier + 1, i + 1)) },
  ]),
);

export const BOSSES = ['“鹅”先生', '枕头大王', '小黄鸭', '雷鹅大神', '篮子的主人'];
/** Every other rung of the main world's ladder. */
const rung = (boss: number) => 2 * boss;

export const bossCfg: readonly BossRow[] = BOSSES.map((name, i) => ({
  ...mainBosses[rung(i)]!,
  id: i + 1,
  name,
  prefab: `boss${i + 1}`,
  icon: `boss${i + 1}`,
}));
export const bossLevelCfg: readonly DungeonRow[] = BOSSES.map((_, i) => ({
  ...mainBossLevels[rung(i)]!,
  id: i + 1,
  name: `1-${i + 1}`,
  battle1: `${i + 1},1`,
}));
