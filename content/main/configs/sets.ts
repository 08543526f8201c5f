import { textCfg } from '@content/texts';
import type { Tables } from '@/player/tables/Tables';
import { ageLockSpendCfg, MAX_LEVELS, MAX_LEVELS_D } from './ages';
import { cardLevelConsumption, cardsCfg, raffleConsumeCfg, slotCfg, summonLevel } from './cards';
import { adsLimitCfg, payPointCfg, subGameCfg, systemOpenCfg, worldOpenCfg } from './features';
import { bossGearLevelCfg, gearCfg, gearLevelCfg, gearParameterCfg, gearType, guideCfg, pointerCfg } from './gears';
import { goodsCfg } from './goods';
import { bases, oldGrowth } from './growth';
import { bossCfg, bossLevelCfg, copyLevelCfg, enemyCfg, levelCfg, newCopyLevelCfg1 } from './levels';
import { paramsCfg } from './params';
import {
  afkRewardsCfg,
  dayTaskCfg,
  giftCfg,
  luckySpinCfg,
  medicineCfg,
  medLevelCfg,
  signCfg,
  taskCfg,
} from './rewards';
import { skillLevelConsumption, skillsCfg } from './skills';
import { soldierCfg, soldierLevelCfg, soldierResTime, soldierUpgrades } from './soldiers';
import { accelerateFightCfg, appShopCfg, appShopCfgD, shopCfg } from './store';
import { storyCfg, storyMissionCfg } from './story';
import { dynamicsCfg } from './walkers';

export type Group = 'B' | 'D';

/** The gear board's tables and most of the main world's, in the order of `emVentrelGameDataKeys`. */
export const gearSet = (google: boolean) =>
  ({
    ...(google && { ADSLimitCfg: adsLimitCfg }),
    AFKRewardsCfg: afkRewardsCfg,
    AgeLockSpendCfg: ageLockSpendCfg(MAX_LEVELS),
    SoldierCfg: soldierCfg,
    SoldierLevelCfg: soldierLevelCfg,
    BossCfg: bossCfg,
    BossLevelCfg: bossLevelCfg,
    BossGearCfg: [],
    BossGearLevelCfg: bossGearLevelCfg,
    CardsCfg: cardsCfg,
    CardLevelConsumption: cardLevelConsumption,
    SummonLevel: summonLevel,
    RaffleConsumeCfg: raffleConsumeCfg,
    SlotCfg: slotCfg,
    DynamicsCfg: dynamicsCfg,
    EnemyCfg: enemyCfg,
    GearCfg: gearCfg,
    PointerCfg: pointerCfg,
    GearType: gearType,
    GearLevelCfg: gearLevelCfg,
    giftCfg,
    GoodsCfg: goodsCfg,
    GuideCfg: guideCfg,
    ...bases,
    TextCfg: textCfg(),
    LevelCfg: levelCfg,
    MedicineCfg: medicineCfg,
    MedLevelCfg: medLevelCfg,
    NewCopyLevelCfg1: newCopyLevelCfg1,
    PayPointCfg: payPointCfg,
    SystemOpenCfg: systemOpenCfg,
    GearParameterCfg: gearParameterCfg,
    WorldOpenCfg: worldOpenCfg,
    SeGameSortCfg: subGameCfg.map(({ id, sort }) => ({ id, sort })),
    AppShopCfg: appShopCfg,
    AccelerateFightCfg: accelerateFightCfg,
    signCfg,
    SoldierResTime: soldierResTime,
    StoryMissionCfg: storyMissionCfg,
    StoryCfg: storyCfg,
    SubGameCfg: subGameCfg,
    LuckySpinCfg: luckySpinCfg,
  }) satisfies Partial<Tables>;

/** What the test groups see in place of the gear set's tables. */
export function gearVariant(group: Group, google: boolean) {
  const store = { AppShopCfg: group === 'D' ? appShopCfgD : appShopCfg, AccelerateFightCfg: accelerateFightCfg };
  if (google) return store;
  return {
    AgeLockSpendCfg: ageLockSpendCfg(group === 'D' ? MAX_LEVELS_D : MAX_LEVELS),
    SoldierCfg: soldierCfg,
    SoldierLevelCfg: soldierLevelCfg,
  };
}

export const mainSet = () =>
  ({
    ...oldGrowth,
    AFKRewardsCfg: afkRewardsCfg,
    AgeLockSpendCfg: ageLockSpendCfg(MAX_LEVELS),
    BossLevelCfg: bossLevelCfg,
    CardsCfg: cardsCfg,
    paramsCfg,
    TaskCfg: taskCfg,
    DayTaskCfg: dayTaskCfg,
    CopyLevelCfg: copyLevelCfg,
    SkillsCfg: skillsCfg,
    SkillLevelConsumption: skillLevelConsumption,
    ShopCfg: shopCfg,
    Soldier1Cfg: soldierUpgrades(1),
    Soldier2Cfg: soldierUpgrades(2),
    Soldier3Cfg: soldierUpgrades(3),
  }) satisfies Partial<Tables>;

/**
 * The main set's tables of a test group. Only what it tests differs: the groups' offers and limits live in code, so
 * the numbers stay those of everybody until a test asks for others.
 */
export function mainVariant(group: Group) {
  if (group === 'D') return { paramsCfg };
  const ownBases = Object.entries(bases).filter(([name]) => name in oldGrowth);
  return { ...oldGrowth, ...Object.fromEntries(ownBases), paramsCfg, SoldierCfg: soldierCfg, BossCfg: bossCfg };
}
