import { checkGearSet } from '@content/main/configs/checks';
import { gearSet } from '@content/main/configs/sets';
import { strollers } from '@content/main/configs/walkers';
import { inAllLanguages } from '@content/texts';
import type { Checks } from '@tools/build/types';
import type { Tables } from '@/player/tables/Tables';
import { ageLockSpendCfg } from '../ages';
import { cardsCfg } from '../cards';
import { gearCfg } from '../gears';
import { levelCfg } from '../levels';
import { storyCfg, storyMissionCfg } from '../story';
import { HEADS, TALK } from '../talk';
import { bossCfg, bossLevelCfg, SOLDIER_COUNT, soldierCfg, soldierResTime } from '../units';
import { words } from '../words';

const AGES = 6;
/** The last daily dungeon whose enemies are of the last age. */
const DAILY_LEVELS = 28;

/** The main world's numbers where the geese have no own. */
function gooseSet() {
  const {
    ADSLimitCfg: _limits,
    AppShopCfg: _shop,
    AccelerateFightCfg: _speedUp,
    SeGameSortCfg: _games,
    TextCfg: _texts,
    WorldOpenCfg: _worlds,
    ...tables
  } = gearSet(true);
  return {
    ...tables,
    DynamicsCfg: strollers(TALK, HEADS),
    AgeLockSpendCfg: ageLockSpendCfg,
    SoldierCfg: soldierCfg,
    SoldierLevelCfg: tables.SoldierLevelCfg.filter(({ Age }) => Age <= AGES),
    EnemyCfg: tables.EnemyCfg.slice(0, SOLDIER_COUNT),
    SoldierResTime: soldierResTime,
    BossCfg: bossCfg,
    BossLevelCfg: bossLevelCfg,
    CardsCfg: cardsCfg,
    GearCfg: gearCfg,
    StoryMissionCfg: storyMissionCfg,
    StoryCfg: storyCfg,
    LevelCfg: levelCfg,
    WordsCfg: inAllLanguages(words),
    NewCopyLevelCfg1: tables.NewCopyLevelCfg1.slice(0, DAILY_LEVELS),
  } satisfies Partial<Tables>;
}

export default { GameJsonCfg: gooseSet };

const ART = {
  map: 'QQmap',
  bosses: 'QQTroopBoss',
  icons: 'QQicon',
  cards: 'QQcardIcon',
  gears: 'QQventrelimgs',
  voices: 'QQaudio',
  landscapes: ['QQmap', ''],
};
export const checks: Checks = (content) => checkGearSet(content, 'QQventlrecfgs', ART);
