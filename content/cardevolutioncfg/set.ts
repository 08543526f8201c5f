import { Feature } from '@/player/config/rowIds';
import { AGE_TEXTS } from '../configs/ages';
import { baseName, landscapeName } from '../configs/assets';
import { cardLevelConsumption, cardsCfg, raffleConsumeCfg, slotCfg, summonLevel } from '../configs/cards';
import { Goods } from '../configs/goods';
import { giftCfg, luckySpinCfg, medicineCfg, medLevelCfg, signCfg } from '../configs/rewards';
import {
  AGES,
  agePrice,
  base,
  baseHp,
  coinAdd,
  diamondLost,
  facilityPrice,
  food,
  foodSpeed,
  LEVELS,
  LINES,
  SMALL_LEVELS,
} from './curves';
import { bossLevelCfg, cardBosses, levelCfg, newCopyLevelCfg1 } from './levels';
import { soldierCfg, soldierResTime } from './soldiers';
import { storyCfg, storyMissionCfg } from './story';

const ageLockSpendCfg = Array.from({ length: LINES }, (_, i) => ({
  line: i + 1,
  MAXLevel: LEVELS,
  ages: AGE_TEXTS.slice(0, AGES).map(([name, time, info, again], index) => ({
    line: i + 1,
    age: index + 1,
    name,
    spend: agePrice(index + 1),
    sprDown: baseName(index + 1),
    sprTop: '',
    bg: landscapeName(index + 1),
    time,
    info: (i && again) || info,
    InitialFool: food.atStart,
  })),
}));

/** `food1`, `food2` … The top level has no price. */
function perAge<T>(what: 'food' | 'base' | 'coin' | 'diamond', levels: number, row: (age: number, level: number) => T) {
  const table = (age: number) =>
    Array.from({ length: levels }, (_, i) => ({
      level: i + 1,
      ...row(age, i + 1),
      ...(i + 1 < levels && { spend: facilityPrice(what, age, i + 1) }),
    }));
  return Object.fromEntries(Array.from({ length: AGES }, (_, i) => [`${what}${i + 1}`, table(i + 1)]));
}

/** Ids as in the code's list of this world's parameters. */
const parameters = {
  4: 25, // meat at a battle's start
  8: 0, // gold and
  9: 0, // diamonds of a new player
  10: 2, // free entries into each dungeon a day
  11: 10, // seconds for a revive
  12: 1, // revives in a battle
  13: 30, // meat in the first battle
  21: [2, 45], // videos for food in a battle, and the seconds between
  22: 30, // seconds of food that one brings
};

/** Nothing costs meat here, so that the wheel pays gold instead. */
const wheel = luckySpinCfg.map((sector) =>
  sector.Type === Goods.Meat ? { ...sector, Type: Goods.Coin, Num: 50 * sector.Num } : sector,
);

/** The level after which a feature opens. */
const open = {
  [Feature.Dungeons]: 4,
  [Feature.Cards]: 2,
  [Feature.Soldiers]: 0,
  [Feature.Wheel]: 0,
  [Feature.Potions]: 0,
  [Feature.SignIn]: 0,
  [Feature.Story]: 3,
  [Feature.BossDungeon]: 6,
};

export const cardSet = () => ({
  AFKRewardsCfg: [],
  ...perAge('food', food.levels, (_, level) => ({ speed: foodSpeed(level) })),
  ...perAge('base', base.levels, (age, level) => ({ hp: baseHp(age, level) })),
  ...perAge('coin', SMALL_LEVELS, (_, level) => ({ coinAdd: coinAdd(level) })),
  ...perAge('diamond', SMALL_LEVELS, (_, level) => ({ diamondLost: diamondLost(level) })),
  AgeLockSpendCfg: ageLockSpendCfg,
  BossLevelCfg: bossLevelCfg,
  CardsCfg: cardsCfg,
  CardLevelConsumption: cardLevelConsumption,
  SummonLevel: summonLevel,
  RaffleConsumeCfg: raffleConsumeCfg,
  SlotCfg: slotCfg,
  CopyLevelCfg: [],
  DayTaskCfg: [],
  giftCfg,
  LevelCfg: levelCfg,
  MedicineCfg: medicineCfg,
  MedLevelCfg: medLevelCfg,
  NewCopyLevelCfg1: newCopyLevelCfg1,
  PayPointCfg: [
    { id: 1, value: 400 },
    { id: 2, value: 100 },
    { id: 3, value: 300 },
    { id: 4, value: 100 },
    { id: 7, value: 5 },
    { id: 9, value: 1 },
  ],
  SystemOpenCfg: Object.entries(open).map(([id, value]) => ({ id: Number(id), value })),
  GearParameterCfg: Object.fromEntries(
    Object.entries(parameters).map(([id, value]) => [id, { id: Number(id), value }]),
  ),
  ShopCfg: [],
  signCfg,
  SkillsCfg: [],
  SkillLevelConsumption: [],
  Soldier1Cfg: [],
  Soldier2Cfg: [],
  Soldier3Cfg: [],
  SoldierCfg: soldierCfg,
  BossCfg: cardBosses,
  SoldierResTime: soldierResTime,
  StoryMissionCfg: storyMissionCfg,
  StoryCfg: storyCfg,
  TaskCfg: [],
  LuckySpinCfg: wheel,
});
