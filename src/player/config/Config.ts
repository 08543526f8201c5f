/*
 * Gathers the main world's fixed tables: its screens, sounds, event names, host app names and
 * general settings. A screen is asked for by its numeric id, and the table of screens turns that
 * id into a prefab, a layer and a bundle through `screen`. Sounds work the other way round, as
 * their table is built from the enum, so a new clip needs only a new member. Everything is
 * computed once when the module loads, from constants of the framework and the platform.
 */
import { ABTestType, type AudioCnfTable, OrderLayer, type UICnfTable } from '@/framework';
import { MAIN_CACHE } from '@/platform';
import { screen } from './screen';

/** The main world's screens. */
export enum UIID {
  /** Stands for no screen, where one is opened from outside any. */
  UINONE = -1,
  /**
   * The members that follow count up from this 0, so `UITop` is 1 and `UITips` is 2. A member put
   * in the middle shifts the numbers after it; the rows of `UICF` move along because they are
   * keyed by member and not by number.
   */
  UIHome = 0,
  UITop,
  UITips,
  UITouch,
  UIGuide,
  UIGameResult,
  UIGameResultNew,
  UIAgeInfo,
  UISetting,
  UIPause,
  UILock,
  UITipsTimeLine,
  UIBusinessDiam,
  UIBusinessGold,
  UIDesktop,
  UISideBoard,
  UIMedicinalInfo,
  UIVideoTime,
  UIOffLineNew,
  UIExclusive,
  UICacheExample,
  UIRealName,
  UIGameExist,
  UILottery,
  UILotteryReward,
  UIDrawCardInfo,
  UILotteryLevel,
  UICardBuff,
  UISkillInfo,
  UISkillLottery,
  UIReportTop,
  UIReport,
  UIOffLine,
  UIMainLine,
  UIMainLinePop,
  UIDungeonSel,
  UIDungeonBossSel,
  UIDungeonResult,
  UIVentrelTurntable,
  UIVentrelSet,
  UIGM,
  UIGM1,
  UIGMBoss,
  UIScore,
  UISpeedUp,
  UIStore,
  UIselectLang,
  UIPassForever,
}

/**
 * Layers are taken apart here so that rows can name them briefly and add small offsets to them, as
 * `UITop` does with `pop2 + 10`.
 */
const { main, pop, pop2, tip, touch, guide } = OrderLayer;
/**
 * Fixes the bundle for the main world's rows. `screen` takes the root node's name from what
 * follows the last slash, so 'pop/VentrelTurntable' gives 'VentrelTurntable' even though the id is
 * `UIVentrelTurntable`, and a path without a slash, such as 'UIRealName', is used whole.
 */
const row = (prefab: string, zIndex: number, showTop = false) => screen('prefabs', prefab, zIndex, showTop);

/**
 * A new id needs a row here as well; `UINONE` has none because it stands for no screen. `UITop`
 * has a higher z index than the other `pop2` rows, and than the `pop2 + 8` rows of `UIVentrelCF`.
 */
export const UICF: UICnfTable = {
  [UIID.UIHome]: row('ui/UIHome', main, true),
  [UIID.UITop]: row('ui/UITop', pop2 + 10, true),
  [UIID.UITips]: row('ui/UITips', tip, true),
  [UIID.UITouch]: row('ui/UITouch', touch, true),
  [UIID.UIGuide]: row('ui/UIGuide', guide, true),
  [UIID.UIGameResult]: row('ui/UIGameResult', pop),
  [UIID.UIGameResultNew]: row('ui/UIGameResultNew', pop),
  [UIID.UIAgeInfo]: row('ui/UIAgeInfo', pop2),
  [UIID.UISetting]: row('ui/UISetting', pop2),
  [UIID.UIPause]: row('ui/UIPause', pop),
  [UIID.UILock]: row('tips/UILock', pop),
  [UIID.UITipsTimeLine]: row('tips/UITipsTimeLine', pop),
  [UIID.UIBusinessDiam]: row('business/UIBusinessDiam', pop2),
  [UIID.UIBusinessGold]: row('business/UIBusinessGold', pop2),
  [UIID.UIDesktop]: row('business/UIDesktop', pop),
  [UIID.UISideBoard]: row('business/UISideBoard', pop2),
  [UIID.UIMedicinalInfo]: row('business/UIMedicinalInfo', pop),
  [UIID.UIVideoTime]: row('business/UIVideoTime', pop),
  [UIID.UIOffLineNew]: row('business/UIOffLineNew', pop),
  [UIID.UIExclusive]: row('business/UIExclusive', pop),
  [UIID.UICacheExample]: row('ui/UICacheExample', touch),
  [UIID.UIRealName]: row('UIRealName', main),
  [UIID.UIGameExist]: row('UIGameExist', touch),
  [UIID.UILottery]: row('card/UILottery', pop),
  [UIID.UILotteryReward]: row('card/UILotteryReward', pop),
  [UIID.UIDrawCardInfo]: row('card/UIDrawCardInfo', pop),
  [UIID.UILotteryLevel]: row('card/UILotteryLevel', pop),
  [UIID.UICardBuff]: row('card/UICardBuff', pop),
  [UIID.UISkillInfo]: row('card/UISkillInfo', pop),
  [UIID.UISkillLottery]: row('card/UISkillLottery', pop),
  [UIID.UIReportTop]: row('ui/UIReportTop', pop2, true),
  [UIID.UIReport]: row('ui/UIReport', pop2, true),
  [UIID.UIOffLine]: row('pop/UIOffLine', pop, true),
  [UIID.UIMainLine]: row('pop/UIMainLine', pop2, true),
  [UIID.UIMainLinePop]: row('pop/UIMainLinePop', pop, true),
  [UIID.UIDungeonSel]: row('pop/UIDungeonSel', pop, true),
  [UIID.UIDungeonBossSel]: row('pop/UIDungeonBossSel', pop, true),
  [UIID.UIDungeonResult]: row('pop/UIDungeonResult', pop, true),
  [UIID.UIVentrelTurntable]: row('pop/VentrelTurntable', pop, true),
  [UIID.UIVentrelSet]: row('ui/UIVentrelSet', pop2),
  [UIID.UIGM]: row('pop/UIGM', pop2, true),
  [UIID.UIGM1]: row('pop/UIGM1', pop2, true),
  [UIID.UIGMBoss]: row('pop/UIGMBoss', pop2, true),
  [UIID.UIScore]: row('ui/UIScore', pop2, true),
  [UIID.UISpeedUp]: row('ui/UISpeedUp', pop2, true),
  [UIID.UIStore]: row('ui/UIStore', pop2, true),
  [UIID.UIselectLang]: row('ui/UIselectLang', pop2),
  [UIID.UIPassForever]: row('ui/UIPassForever', pop2),
};

/** Sounds of the main world; each value is the path of the clip. */
export enum AudioId {
  click = 'click',
  gold = 'gold',
  zuanshi = 'zuanshi',
  zhandou = 'zhandou',
  won = 'won',
  lost = 'lost',
  fightBGM = 'fightBGM',
  base = 'base',
  crack = 'crack',
  bossLands = 'bossLands',
  bossFalls = 'bossFalls',
  lastWave = 'lastWave',
  heartbeat = 'heartbeat',
  refused = 'refused',
  taskDone = 'taskDone',
  legendary = 'legendary',
  allOut = 'allOut',
  leveup = 'leveup',
  step = 'step',
  recruit = 'recruit',
  chuanyue = 'chuanyue',
  daziji = 'daziji',
  yunshi = 'yunshi',
  wave = 'wave',
  gust = 'gust',
  freeze = 'freeze',
  rage = 'rage',
  GearCrash = 'GearCrash',
  /**
   * Member and value differ in case here. The clip's path and its key in `AudioCF` are both the
   * value, 'place'.
   */
  Place = 'place',
  creak = 'creak',
  burp = 'burp',
  smallBurp = 'smallBurp',
  crunch = 'crunch',
  gulp = 'gulp',
  Trip = 'Trip',
  winSlot = 'winSlot',
  clickSlot = 'clickSlot',
  singleSlot = 'singleSlot',
  completeOneSlot = 'completeOneSlot',
  goldCatch = 'goldCatch',
  goldBoom = 'goldBoom',
  goldDive = 'goldDive',
  goldCollect = 'goldCollect',
}

/** Heard again and again. */
const OFTEN: readonly AudioId[] = [AudioId.gold, AudioId.GearCrash, AudioId.Place, AudioId.daziji, AudioId.smallBurp];

/**
 * Keys are the enum's values, so `AudioCF[AudioId.gold]` is { path: 'gold', bundle: 'audio',
 * varies: true }, while `click`, which isn't in `OFTEN`, gets `varies: false`. Two members with
 * the same value would share one entry.
 */
export const AudioCF: AudioCnfTable = Object.fromEntries(
  Object.values(AudioId).map((path) => [path, { path, bundle: 'audio', varies: OFTEN.includes(path) }]),
);

/** Currencies are sent with the amount, whether it was gained, and the place on the screen that it comes from. */
export enum EventName {
  RefreshGold = 'RefreshGold',
  RefreshDiamond = 'RefreshDiamond',
  RefreshAd = 'RefreshAd',
  RefreshBluePotion = 'RefreshBluePotion',
  RefreshRedPotion = 'RefreshRedPotion',
  showText = 'showText',
  guideEnd = 'guideEnd',
}

/** The apps that can host the ByteDance edition, as they name themselves. */
export enum ByteAppName {
  Toutiao = 'Toutiao',
  Douyin = 'Douyin',
  news_article_lite = 'news_article_lite',
  live_stream = 'live_stream',
  XiGua = 'XiGua',
  PPX = 'PPX',
  douyin_lite = 'douyin_lite',
  live_stream_lite = 'live_stream_lite',
  novel_fm = 'novel_fm',
  novelapp = 'novelapp',
}

/** What a host passes when the game comes to the front. */
export type OnShowOptions = Record<string, never>;

/**
 * With the two separators below, a cell '1,2;3,4' holds two items of two numbers each. `as const`
 * makes the fields read-only for the type checker alone; the object isn't frozen at run time.
 */
export const GameConfig = {
  /** Prefix of every storage key but the goose world's. */
  AppCacheName: MAIN_CACHE,
  WebCacheName: 'Ventrel:',
  /** Between the items of a list in one table cell, and inside an item. */
  splitCount: ';',
  splitNum: ',',
  /** Bundles to load at the start. */
  PreBundle: [],
  /** Each record decides for itself; so do the editions about their test groups. */
  ecrypt: false,
  abTestType: ABTestType.ABD_Test,
  BlackView: true,
} as const;
