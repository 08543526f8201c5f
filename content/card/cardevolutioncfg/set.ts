import { cardLevelConsumption, raffleConsumeCfg, slotCfg, summonLevel } from '@content/main/configs/cards';
import { parameterRows } from '@content/main/configs/gears';
import { perAge, rows } from '@content/main/configs/growth';
import { giftCfg, inDiamonds, luckySpinCfg, medicineCfg, medLevelCfg, signCfg } from '@content/main/configs/rewards';
import { AGES, ageLines, sideParameters, valueRows } from '@content/main/configs/sideLines';
import { Feature, PayPoint } from '@/player/config/rowIds';
import type { Tables } from '@/player/tables/Tables';
import { enumCardEvolutionGearParameterCfg } from '@/worlds/card/config/CardEvolutionGameEnumData';
import { cardsCfg } from './cards';
import { base, baseHp, coinAdd, diamondLost, facilityPrice, food, foodSpeed, SMALL_LEVELS } from './curves';
import { bosses, levelCfg, newCopyLevelCfg1 } from './levels';
import { soldierCfg, soldierResTime } from './soldiers';
import { storyCfg, storyMissionCfg } from './story';

const facility = <T>(
  what: 'food' | 'base' | 'coin' | 'diamond',
  levels: number,
  row: (level: number, age: number) => T,
) =>
  perAge(what, AGES, (age) =>
    rows(
      levels,
      (level) => row(level, age),
      (level) => facilityPrice(what, age, level),
    ),
  );

const parameters = {
  ...sideParameters,
  /** Videos for food in a battle, and the seconds between. */
  OneCoolTime: [2, 45],
  /** Seconds of food that one brings. */
  LookVideoFood: 30,
};

const wheel = luckySpinCfg.map((sector) => {
  const [Type, Num] = inDiamonds([sector.Type, sector.Num]);
  return { ...sector, Type, Num };
});
const signIn = signCfg.map(({ id, adward }) => ({ id, adward: inDiamonds(adward) }));

const payPoints = {
  [PayPoint.Gold]: 400,
  [PayPoint.Diamonds]: 100,
  [PayPoint.SpeedUpSeconds]: 300,
  [PayPoint.SideBar]: 100,
  [PayPoint.ReviveFreeze]: 5,
  [PayPoint.Bubbles]: 1,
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

export const cardSet = () =>
  ({
    AFKRewardsCfg: [],
    ...facility('food', food.levels, (level) => ({ speed: foodSpeed(level) })),
    ...facility('base', base.levels, (level, age) => ({ hp: baseHp(age, level) })),
    ...facility('coin', SMALL_LEVELS, (level) => ({ coinAdd: coinAdd(level) })),
    ...facility('diamond', SMALL_LEVELS, (level) => ({ diamondLost: diamondLost(level) })),
    AgeLockSpendCfg: ageLines({ InitialFool: food.atStart }),
    ...bosses,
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
    PayPointCfg: valueRows(payPoints),
    SystemOpenCfg: valueRows(open),
    GearParameterCfg: parameterRows(enumCardEvolutionGearParameterCfg, parameters),
    ShopCfg: [],
    signCfg: signIn,
    SkillsCfg: [],
    SkillLevelConsumption: [],
    Soldier1Cfg: [],
    Soldier2Cfg: [],
    Soldier3Cfg: [],
    // The enemies behind the player's soldiers lack what only buying needs.
    SoldierCfg: soldierCfg as Tables['SoldierCfg'],
    SoldierResTime: soldierResTime,
    StoryMissionCfg: storyMissionCfg,
    StoryCfg: storyCfg,
    TaskCfg: [],
    LuckySpinCfg: wheel,
  }) satisfies Partial<Tables>;
