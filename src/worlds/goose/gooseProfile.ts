import { Platform } from '@/platform';
import { EvoluParamsType, EvoTaskType, TrackId } from '@/player';
import type { WorldProfile } from '../shared/WorldProfile';
import { QQUIID } from './config/QQConfig';
import { QQEvoluBundelName } from './config/QQEvoluEnum';
import { gooseWorld } from './gooseWorld';
import { QQDataMgr } from './QQDataMgr';
import { QQPlayerMgr } from './QQPlayerMgr';

/** The goose world: the main world's older sister, with a people of its own. */
export const gooseProfile: WorldProfile = {
  get player() {
    return QQPlayerMgr.getInstance();
  },
  get tables() {
    return QQDataMgr.getInstance();
  },
  events: gooseWorld.events,
  screens: {
    home: QQUIID.UIHome,
    lock: QQUIID.UILock,
    ages: QQUIID.UIAgeInfo,
    travel: QQUIID.UITipsTimeLine,
    dungeon: QQUIID.UIDungeonSel,
    bossDungeon: QQUIID.UIDungeonBossSel,
    settings: QQUIID.UIVentrelSet,
    goldOffer: QQUIID.UIBusinessGold,
    diamondOffer: QQUIID.UIBusinessDiam,
  },
  art: {
    homes: QQEvoluBundelName.EvoluMap,
    postcards: { bundle: QQEvoluBundelName.EvoluMap, folder: 'ages/' },
    bosses: QQEvoluBundelName.EvoluTroopBoss,
  },
  landscapes: { bundle: QQEvoluBundelName.EvoluMap, still: '' },
  videos: {
    speedUp: [TrackId.ee_accelerate, TrackId.ee_accelerate_X],
    gold: [TrackId.ee_supplement_coin, TrackId.ee_supplement_coin_X],
    diamonds: [TrackId.ee_supplement_diamond, TrackId.ee_supplement_diamond_X],
    result: [TrackId.ee_settlement_double, TrackId.ee_settlement_double_X],
    dungeon: [TrackId.ee_copy_increase, TrackId.ee_copy_increase_X],
  },
  onSpeedUp: () => QQPlayerMgr.getInstance().addTask(EvoTaskType.Task09),
  onStepPaid: () => QQPlayerMgr.getInstance().addTask(EvoTaskType.Task10),
  onEvolved: () => QQPlayerMgr.getInstance().addTask(EvoTaskType.Task07),
  get dungeonOpenings() {
    return QQDataMgr.getInstance().getParamsNumbers(EvoluParamsType.UnlockDungeonTimeline);
  },
  hints: ['把两个相同的齿轮合在一起，士兵会更强！', '让强化齿轮挨着士兵齿轮，出兵更快！', '先守住基地，再攒大兵反攻！'],
  settings: { codeHosts: [Platform.BYTEDANCE, Platform.WEB_LINK], wipeHosts: [Platform.WEB_LINK] },
};
