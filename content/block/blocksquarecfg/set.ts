import {
  CARDS,
  cardLevelConsumption,
  cardTable,
  raffleConsumeCfg,
  slotCfg,
  summonLevel,
} from '@content/main/configs/cards';
import { parameterRows } from '@content/main/configs/gears';
import { Goods, goodsCfg } from '@content/main/configs/goods';
import { luckySpinCfg, medicineCfg, medLevelCfg } from '@content/main/configs/rewards';
import { ageLines, sideParameters, valueRows } from '@content/main/configs/sideLines';
import { Feature, PayPoint } from '@/player/config/rowIds';
import { enumBlockSquareGearParameterCfg } from '@/worlds/block/config/BlockSquareGameEnumData';
import type { BlockTables } from '@/worlds/block/config/rows';
import { BagCfg, BlockCfg, BlockShopCfg, LevelUpCfg, RougeBuffCfg } from './board';
import { bosses, levelCfg, newCopyLevelCfg } from './levels';
import { bases, enemyCfg, soldierCfg, soldierLevelCfg, soldierResTime } from './soldiers';
import { storyCfg, storyMissionCfg } from './story';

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

export const blockSet = () =>
  ({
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
    CardsCfg: cardTable(CARDS),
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
    GearParameterCfg: parameterRows(enumBlockSquareGearParameterCfg, sideParameters),
    RougeBuffCfg,
    LevelUpCfg,
    SoldierResTime: soldierResTime,
    StoryMissionCfg: storyMissionCfg,
    StoryCfg: storyCfg,
    LuckySpinCfg: wheel,
  }) satisfies Partial<BlockTables>;
