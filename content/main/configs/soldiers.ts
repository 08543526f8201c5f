import type { SoldierLevelRow, SoldierRow, SoldierUpgradeRow } from '@/player/tables/rows';
import { AGES, ageOf, CYCLES, slotOf, soldierArt, soldierId, soldierName } from './assets';
import { isGun, soldierAttack, soldierHp, soldierLevels, soldierPrice, unlockPrice } from './curves';

/** By id; later art cycles put a rank before the name. */
export const SOLDIERS = [
  '大棒哥',
  '扔石妹',
  '恐龙骑手',
  '军团兵',
  '尼罗河射手',
  '战象',
  '铁桶骑士',
  '绿林射手',
  '长枪骑兵',
  '火枪剑客',
  '高帽卫兵',
  '海盗大炮',
  '战壕铲兵',
  '泡泡糖炮手',
  '暴躁坦克',
  '星际剑士',
  '电视机器人',
  '外星机甲',
  '剑鱼潜水员',
  '章鱼帽娃',
  '茶壶船长',
  '竹蜻蜓剑客',
  '雷云奶奶',
  '母鸡热气球',
  '闹钟卫士',
  '布谷炮手',
  '仓鼠飞轮',
  '晶须矮人',
  '钻戒女士',
  '石巨人保姆',
  '枕头战士',
  '数羊人',
  '狂奔的床',
  '石中剑勇士',
  '青蛙巫师',
  '骑龙公主',
];
export const RANKS = ['', '资深', '精英', '皇家'];

export const soldierCfg = SOLDIERS.map((name, i): SoldierRow => {
  const id = i + 1;
  const age = ageOf(id);
  const slot = slotOf(id);
  return {
    id,
    age,
    ATKType: slot === 2 || isGun(age, slot) ? 2 : 1,
    SoldType: slot,
    ...Object.fromEntries(RANKS.map((rank, cycle) => [`name${cycle + 1}`, rank + name])),
    spend: unlockPrice(age, slot),
    atk: soldierAttack(age, slot),
    hp: soldierHp(age, slot),
    evolve: age < AGES ? soldierId(age + 1, slot) : 0,
    hpAdd: 0,
    needFood: [10, 15, 30][slot - 1],
    prefab: soldierName(id),
    icon: soldierName(id),
    QualityBack: slot,
    ...(id === 1 && { void: soldierName(id) }),
    void1: soldierName(id),
  };
});

const slots = [1, 2, 3];
const columns = <N extends string>(name: N, value: (slot: number) => number) =>
  Object.fromEntries(slots.map((slot) => [name + slot, value(slot)])) as Record<`${N}${1 | 2 | 3}`, number>;

type OfLevel = (age: number, slot: number, level: number) => number;

/** Ordered by age. The top level has no price. */
export const levelsOfSoldiers = (
  ages: number,
  levels: (age: number) => number,
  hp: OfLevel,
  attack: OfLevel,
  price: OfLevel = soldierPrice,
): SoldierLevelRow[] =>
  Array.from({ length: ages }, (_, i) => i + 1).flatMap((Age) =>
    Array.from({ length: levels(Age) }, (_, i) => i + 1).map((Level) => ({
      Age,
      Level,
      ...columns('ATK', (slot) => attack(Age, slot, Level)),
      ...columns('HP', (slot) => hp(Age, slot, Level)),
      ...(Level < levels(Age) && columns('Price', (slot) => price(Age, slot, Level))),
    })),
  );

export const soldierLevelCfg = levelsOfSoldiers(AGES, soldierLevels, soldierHp, soldierAttack);

/** By art cycle, which is how time lines ask for it. */
export const soldierResTime = Object.fromEntries(
  Array.from({ length: CYCLES }, (_, i) => [
    i + 1,
    { id: i + 1, SoldierResCfg: SOLDIERS.map((_, soldier) => soldierArt(soldier + 1, i + 1)) },
  ]),
);

/** Attributes bought with diamonds: tiers of ten levels, type = attribute + 4 × tier. */
const ATTRIBUTES = [
  { name: '攻击', add: 0.02 },
  { name: '生命', add: 0.02 },
  { name: '暴击', add: 0.005 },
  { name: '闪避', add: 0.004 },
];
const TIERS = 3;
const TIER_LEVELS = 10;
export const soldierUpgrades = (slot: number): SoldierUpgradeRow[] =>
  Array.from({ length: TIERS }, (_, tier) =>
    ATTRIBUTES.flatMap(({ name, add }, attribute) =>
      Array.from({ length: TIER_LEVELS }, (_, i) => ({
        type: attribute + 1 + ATTRIBUTES.length * tier,
        level: i + 1,
        name,
        addValue: Number((add * (tier + 1)).toFixed(4)),
        price: 10 * slot * (tier + 1) * (i + 1),
      })),
    ),
  ).flat();
