import type { BuffType, DragonUnit, RSDTables } from '@/games/swords/RSDGameData';

/**
 * Numbers of the dragon in pyjamas. `npm run simulate -- --game swords` plays them: a beginner beats the first dragon in
 * the first or second try, a good player meets the fifth.
 */

/** One entry for each evening. */
const basicParaCfg: RSDTables['basicParaCfg'] = {
  1: { enumKey: 'basicASPD', para: 0.8 },
  2: { enumKey: 'collectionTime', para: '35,30,30,30,30' },
  3: { enumKey: 'basicATK', para: 10 },
  5: { enumKey: 'basicHP', para: 100 },
  6: { enumKey: 'weaponryEndurance', para: 20 },
  7: { enumKey: 'travelSpeed', para: 4 },
  8: { enumKey: 'dragonMoveSpeed', para: 100 },
  9: { enumKey: 'dragonBasicATK', para: 25 },
  10: { enumKey: 'basicCrit', para: 0.05 },
  11: { enumKey: 'critDamage', para: 2 },
  12: { enumKey: 'treeExperiences', para: '1,2,3,4,5' },
  13: { enumKey: 'treeDurability', para: '2,3,4,5,6' },
  14: { enumKey: 'quake', para: 0 },
  15: { enumKey: 'dragonMoveAmni', para: 0 },
  16: { enumKey: 'speedPlusTimes', para: 1 },
  17: { enumKey: 'randomDropNumber', para: '2,3,4,5,6' },
  18: { enumKey: 'randomDropProb', para: 0.05 },
};

/** Nobody gets further in one run. */
const LEVELS = 300;
const characterLevelCfg = Array.from({ length: LEVELS }, (_, i) => {
  const Level = i + 1;
  return {
    Level,
    requiredExp: Math.round(4 + 1.5 * Level + 0.08 * Level * Level),
    rewardNum: 2 + Math.floor(Level / 6),
  };
});

interface Evening {
  units: number;
  /** Hit points of the first piece: it bursts at a touch, so that everybody sees what happens then. */
  first: number;
  /** Those of the next third, which reaches the middle first: whoever only waits there for it runs out of swords. */
  front?: number;
  from: number;
  to: number;
  /** Pieces from one gift to the next. */
  gifts: number;
}
/** Long dragons need weak pieces in front, for they take longer to arrive than to curl up. */
const EVENINGS: readonly Evening[] = [
  { units: 20, first: 60, front: 900, from: 420, to: 120, gifts: 5 },
  { units: 40, first: 60, front: 1500, from: 800, to: 300, gifts: 8 },
  { units: 80, first: 60, from: 500, to: 2300, gifts: 10 },
  { units: 100, first: 60, from: 1200, to: 7500, gifts: 10 },
  { units: 100, first: 60, from: 2500, to: 18000, gifts: 10 },
];
const THIRD = 0.35;
/** The first gift comes with this piece. */
const FIRST_GIFT = 3;

function hitPoints({ units, first, front, from, to }: Evening, i: number): number {
  const way = (i - 1) / (units - 1);
  if (i === 1) return first;
  return front && way < THIRD ? front : Math.round((from + (to - from) * way) / 5) * 5;
}

/** How to hit, what to hit with, how to feel; once in each later dragon a great gift is among them. */
function treasure({ gifts }: Evening, point: number, i: number): Pick<DragonUnit, 'treasureType'> {
  if (i % gifts !== FIRST_GIFT) return {};
  return { treasureType: point > 1 && i === FIRST_GIFT + 2 * gifts ? '1,2,4' : '1,2,3' };
}

const levelCfg = EVENINGS.flatMap((evening, e) =>
  Array.from({ length: evening.units }, (_, u): DragonUnit => {
    const [point, i] = [e + 1, u + 1];
    const id = 3000000 + 1000 * e + i;
    return { id, point, dragonHp: hitPoints(evening, i), dragonExp: e ? point : 2, ...treasure(evening, point, i) };
  }),
);

const gift = (
  id: number,
  buffName: string,
  buffCopy: string,
  buffParametric: number,
  icon: string,
  qualityBezel: string,
): BuffType => ({ id, buffName, buffCopy, buffParametric, icon, qualityBezel });
const buffTypeCfg = [
  gift(10001, '大力气', '伤害+', 3, 'power', 'epic'),
  gift(10101, '转圈圈', '转速+', 0.1, 'spin', 'rare'),
  gift(10201, '一桶木剑', '木剑+', 8, 'swords', 'common'),
  gift(10301, '创可贴', '武器耐久+', 4, 'plaster', 'rare'),
  gift(10401, '长高高', '木剑大小+', 0.2, 'large', 'rare'),
  gift(10501, '好运气', '暴击率+', 0.1, 'luck', 'rare'),
  gift(10601, '更好运', '暴击伤害+', 0.5, 'luckier', 'common'),
  gift(10701, '一堆木头', '木头+', 0.25, 'wood', 'common'),
  gift(10801, '兔子拖鞋', '跑步速度+', 0.1, 'fast', 'common'),
  gift(10901, '热可可', '体力+', 0.5, 'awake', 'common'),
  gift(11001, '双胞胎', '木剑×', 2, 'double', 'legendary'),
  gift(12001, '金木剑', '伤害×', 1.5, 'gold', 'legendary'),
];
const buffPoolCfg = [
  { id: 1, buffPool: [10001, 10101, 10501, 10601] },
  { id: 2, buffPool: [10201, 10301, 10401] },
  { id: 3, buffPool: [10701, 10801, 10901] },
  { id: 4, buffPool: [11001, 12001] },
];

export const bedtime: RSDTables = {
  ...{ basicParaCfg, characterLevelCfg, levelCfg, buffTypeCfg, buffPoolCfg },
  characterCfg: [{ characterID: 1 }],
};
