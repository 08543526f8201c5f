import { AdType, Platform, SdkMgr } from '@/platform';
import {
  DataMgr,
  EvoluBundelName,
  EvoluParamsType,
  EvoTaskType,
  emVentrelUIID,
  LimitedVideo,
  mainWorld,
  PlayerMgr,
  TrackId,
  UIID,
} from '@/player';
import type { WorldVideo } from '../shared/PlayedWorld';
import type { WorldProfile } from '../shared/WorldProfile';
import { playDailyVideo } from './playDailyVideo';

const { BYTEDANCE, WEB_LINK, GOOGLE, EDITOR } = Platform;

interface MainScreens {
  readonly store?: UIID;
  /** Sells the pass that makes videos unnecessary. */
  readonly pass?: UIID;
  readonly speedUp?: UIID;
  readonly games?: emVentrelUIID;
  readonly milestones?: UIID;
  /** Asks for a rating. */
  readonly score?: UIID;
  readonly report?: UIID;
}

const LIMITS: Partial<Record<WorldVideo, LimitedVideo>> = {
  dungeon: LimitedVideo.Dungeon,
  gold: LimitedVideo.Gold,
  diamonds: LimitedVideo.Diamonds,
  speedUp: LimitedVideo.SpeedUp,
};

/** The main world. A screen that is built gets its line in `screens`, and its button appears. */
export const mainProfile: WorldProfile & { readonly screens: MainScreens } = {
  get player() {
    return PlayerMgr.getInstance();
  },
  get tables() {
    return DataMgr.getInstance();
  },
  events: mainWorld.events,
  screens: {
    home: UIID.UIHome,
    lock: UIID.UILock,
    ages: UIID.UIAgeInfo,
    travel: UIID.UITipsTimeLine,
    dungeon: UIID.UIDungeonSel,
    bossDungeon: UIID.UIDungeonBossSel,
    settings: UIID.UIVentrelSet,
    store: UIID.UIStore,
    pass: UIID.UIPassForever,
    speedUp: UIID.UISpeedUp,
    games: emVentrelUIID.UIMoreGame,
    goldOffer: UIID.UIBusinessGold,
    diamondOffer: UIID.UIBusinessDiam,
  },
  art: {
    homes: EvoluBundelName.EvoluMap,
    postcards: { bundle: 'prefabs', folder: 'ages/' },
    bosses: EvoluBundelName.EvoluTroopBoss,
  },
  landscapes: { bundle: EvoluBundelName.EvoluMap, still: '', moving: 'animap/' },
  videos: {
    speedUp: [TrackId.accelerate, TrackId.accelerate_X],
    gold: [TrackId.supplement_coin, TrackId.supplement_coin_X],
    diamonds: [TrackId.supplement_diamond, TrackId.supplement_diamond_X],
    result: [TrackId.settlement_double, TrackId.settlement_double_X],
    dungeon: [TrackId.copy_increase, TrackId.copy_increase_X],
  },
  playVideo(what, watched, failed) {
    const limit = LIMITS[what];
    if (limit === undefined) SdkMgr.getInstance().playVideo(AdType.AdFreeTime, watched, failed);
    else playDailyVideo(limit, watched, failed);
  },
  onSpeedUp: () => PlayerMgr.getInstance().addTask(EvoTaskType.Task09),
  onStepPaid: () => PlayerMgr.getInstance().addTask(EvoTaskType.Task10),
  onEvolved: () => PlayerMgr.getInstance().addTask(EvoTaskType.Task07),
  get dungeonOpenings() {
    return DataMgr.getInstance().getParamsNumbers(EvoluParamsType.UnlockDungeonTimeline);
  },
  hints: ['把两个相同的齿轮合在一起，士兵会更强！', '让强化齿轮挨着士兵齿轮，出兵更快！', '先守住基地，再攒大兵反攻！'],
  settings: {
    codeHosts: [BYTEDANCE, WEB_LINK],
    language: { hosts: [GOOGLE, EDITOR], screen: UIID.UIselectLang },
    testers: [emVentrelUIID.UIGMVentrel, 0],
    wipeHosts: [WEB_LINK],
  },
};
