import { Feature, PayPoint } from '@/player/config/rowIds';
import { cardLevelConsumption, cardsCfg, raffleConsumeCfg, slotCfg, summonLevel } from '../configs/cards';
import { Goods, goodsCfg } from '../configs/goods';
import { luckySpinCfg, medicineCfg, medLevelCfg } from '../configs/rewards';
import { ageLines, parameterRows, valueRows } from '../configs/sideLines';
import { BagCfg, BlockCfg, BlockShopCfg, LevelUpCfg, RougeBuffCfg } from './board';
import { bosses, levelCfg, newCopyLevelCfg } from './levels';
import { bases, enemyCfg, soldierCfg, soldierLevelCfg, soldierResTime } from './soldiers';
import { storyCfg, storyMissionCfg } from './story';

/** Ids as in the code's list of this world's parameters. */
const parameters = {
  1: 25, // meat at a battle's start
  3: 0, // gold and
  4: 0, // diamonds of a new player
  5: 2, // free entries into each dungeon a day
  6: 10, // seconds for a revive
  7: 1, // revives in a battle
  8: 30, // meat in the first battles
};

const payPoints = {
  [PayPoint.Gold]: 400,
  [PayPoint.Diamonds]: 100,
  [PayPoint.SpeedUpSeconds]: 300,
  [PayPoint.ReviveFreeze]: 5,
};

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

/** One sector gives points, which buy what the next battle's levels offer. */
const POINTS = { at: 6, count: 8 };
const wheel = luckySpinCfg.map((sector) =>
  sector.id === POINTS.at ? { ...sector, Type: Goods.Points, Num: POINTS.count, Var_UP: 1.01 } : sector,
);

export const blockSet = () => ({
  AFKRewardsCfg: [],
  AgeLockSpendCfg: ageLines(),
  SoldierCfg: soldierCfg,
  SoldierLevelCfg: soldierLevelCfg,
  AgeCfg: [],
  BagCfg,
  BlockCfg,
  BlockShopCfg,
  ...bosses,
  BossGearCfg: [],
  BossGearLevelCfg: [],
  CardsCfg: cardsCfg,
  CardLevelConsumption: cardLevelConsumption,
  SummonLevel: summonLevel,
  RaffleConsumeCfg: raffleConsumeCfg,
  SlotCfg: slotCfg,
  EnemyCfg: enemyCfg,
  GoodsCfg: goodsCfg,
  ...bases,
  LevelCfg: levelCfg,
  MedicineCfg: medicineCfg,
  MedLevelCfg: medLevelCfg,
  NewCopyLevelCfg: newCopyLevelCfg,
  PayPointCfg: valueRows(payPoints),
  SystemOpenCfg: valueRows(open),
  GearParameterCfg: parameterRows(parameters),
  RougeBuffCfg,
  LevelUpCfg,
  SoldierResTime: soldierResTime,
  StoryMissionCfg: storyMissionCfg,
  StoryCfg: storyCfg,
  LuckySpinCfg: wheel,
});
