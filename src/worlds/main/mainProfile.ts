/*
 * Describes the main world in one object: its screens, art, video tracks, story, hints and
 * settings. UIHome and the small classes that set it as their world take their data from here. The
 * player and the tables sit behind getters, so their managers are asked at each access and not
 * when this module loads. Videos go through playVideo, which chooses between a daily limit and a
 * direct call to the SDK.
 */
import { AdType, Platform, SdkMgr } from '@/platform';
import {
  DataMgr,
  EvoluBundelName,
  EvoluParamsType,
  edition,
  emVentrelUIID,
  GameConfig,
  LimitedVideo,
  mainWorld,
  PlayerMgr,
  TrackId,
  UIID,
} from '@/player';
import type { TestedWorld } from '../shared/debug/TestedWorld';
import type { WorldVideo } from '../shared/PlayedWorld';
import { taskReports } from '../shared/taskReports';
import type { WorldProfile } from '../shared/WorldProfile';
import { MainBoard } from './gears/MainBoard';
import { playDailyVideo } from './playDailyVideo';

const { BYTEDANCE, WEB_LINK, GOOGLE, EDITOR } = Platform;

/**
 * Optional screens may be missing, and code that opens one has to allow for undefined. The card
 * gift is required.
 */
interface MainScreens {
  /**
   * UIHome leads its store button here or to the pass, and holds the speed-up while this screen is
   * open.
   */
  readonly store?: UIID;
  /** Sells the pass that makes videos unnecessary. */
  readonly pass?: UIID;
  /**
   * Without it, UIHome falls back to the inherited way of speeding up.
   */
  readonly speedUp?: UIID;
  readonly games?: emVentrelUIID;
  /**
   * Its button opens by the level in the tables and has news while milestones are due.
   */
  readonly milestones?: UIID;
  /** Asks for a rating. */
  readonly score?: UIID;
  readonly report?: UIID;
  /** Shows cards that were given. */
  readonly cardGift: UIID;
  /**
   * UIHome offers this and the side bar only where its offers report hasBars.
   */
  readonly shortcut?: UIID;
  readonly sideBar?: UIID;
  readonly feedGift?: UIID;
}

/**
 * Kinds of video that have a daily limit. Cards and slots name the same one, so a change to that
 * limit touches both; a kind left out here is played without playDailyVideo.
 */
const LIMITS: Partial<Record<WorldVideo, LimitedVideo>> = {
  dungeon: LimitedVideo.Dungeon,
  card: LimitedVideo.Cards,
  slot: LimitedVideo.Cards,
  gold: LimitedVideo.Gold,
  diamonds: LimitedVideo.Diamonds,
  speedUp: LimitedVideo.SpeedUp,
};

/** The main world. A screen that is built gets its line in `screens`, and its button appears. */
export const mainProfile: WorldProfile & TestedWorld & { readonly player: PlayerMgr; readonly screens: MainScreens } = {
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
    potions: emVentrelUIID.UIVentrelMedicine,
    sign: emVentrelUIID.UISign,
    wheel: UIID.UIVentrelTurntable,
    idle: UIID.UIOffLine,
    mission: UIID.UIMainLinePop,
    story: UIID.UIMainLine,
    milestones: UIID.UIVideoTime,
    score: UIID.UIScore,
    report: UIID.UIReport,
    shortcut: UIID.UIDesktop,
    sideBar: UIID.UISideBoard,
    feedGift: UIID.UIExclusive,
    draw: UIID.UILottery,
    cardGift: UIID.UILotteryReward,
    card: UIID.UIDrawCardInfo,
    chances: UIID.UILotteryLevel,
    bonuses: UIID.UICardBuff,
    goldOffer: UIID.UIBusinessGold,
    diamondOffer: UIID.UIBusinessDiam,
  },
  art: {
    homes: EvoluBundelName.EvoluMap,
    postcards: { bundle: 'prefabs', folder: 'ages/' },
    bosses: EvoluBundelName.EvoluTroopBoss,
    cards: EvoluBundelName.EvoluCardIcon,
    heads: EvoluBundelName.EvoluIcon,
  },
  landscapes: { bundle: EvoluBundelName.EvoluMap, still: '', moving: 'animap/' },
  videos: {
    speedUp: [TrackId.accelerate, TrackId.accelerate_X],
    gold: [TrackId.supplement_coin, TrackId.supplement_coin_X],
    diamonds: [TrackId.supplement_diamond, TrackId.supplement_diamond_X],
    result: [TrackId.settlement_double, TrackId.settlement_double_X],
    dungeon: [TrackId.copy_increase, TrackId.copy_increase_X],
    card: [TrackId.card_once, TrackId.card_once_X],
    slot: [TrackId.card_unlock, TrackId.card_unlock_X],
    wheel: [TrackId.wheel, TrackId.wheel_X],
    potion: [TrackId.medicine, TrackId.medicine_X],
    sign: [TrackId.daily_double, TrackId.daily_double_X],
    idle: [TrackId.offline_double, TrackId.offline_double_X],
    idleCap: [TrackId.offline_ceiling, TrackId.offline_ceiling_X],
  },
  // A 'slot' video finds LimitedVideo.Cards and goes to playDailyVideo, while a kind without an
  // entry goes straight to the SDK. Both ways get the same two callbacks.
  playVideo(what, watched, failed) {
    const limit = LIMITS[what];
    // Compared with undefined and not just tested for truth, since an enum member may be 0 and
    // would then lose its limit.
    if (limit === undefined) SdkMgr.getInstance().playVideo(AdType.AdFreeTime, watched, failed);
    else playDailyVideo(limit, watched, failed);
  },
  storagePrefix: GameConfig.AppCacheName,
  story: {
    // A getter, so the edition is asked when the pause is needed: 0.1 with a store, 1 without.
    get pause() {
      return edition.hasStore() ? 0.1 : 1;
    },
    reports: [TrackId.plot_start_X, TrackId.plot_receive_X],
  },
  supplies: { meat: { name: '获得肌肉:', add: (amount) => MainBoard.getInstance().level.addGearMuscle(amount) } },
  ...taskReports((task) => PlayerMgr.getInstance().addTask(task)),
  // Read from the tables at each access, so this module can load before the tables have their
  // data.
  get dungeonOpenings() {
    return DataMgr.getInstance().getParamsNumbers(EvoluParamsType.UnlockDungeonTimeline);
  },
  hints: ['把两个相同的齿轮合在一起，士兵会更强！', '让强化齿轮挨着士兵齿轮，出兵更快！', '先守住基地，再攒大兵反攻！'],
  settings: {
    codeHosts: [BYTEDANCE, WEB_LINK],
    language: { hosts: [GOOGLE, EDITOR], screen: UIID.UIselectLang },
    testers: [emVentrelUIID.UIGMVentrel, 0],
    wipeHosts: [WEB_LINK],
    namelessHosts: [GOOGLE],
  },
};
