/** Names of the framework's events on the event bus. */
export enum BaseEventName {
  Loading = 'Loading',
  OpenUI = 'openUi',
  CloseUI = 'CloseUI',
  ShowTopUI = 'ShowTopUI',
  /** With false every touch is swallowed until it is sent with true. */
  blocktouch = 'blocktouch',
  /** With true when the player begins to wait for something that he opened, with false when that is over. */
  Waiting = 'Waiting',
  onShow = 'onShow',
  onHide = 'onHide',
  RefreshReport = 'onRefreshReport',
  ClearData = 'ClearData',
  AdShowFrequency = 'AdShowFrequency',
  /** The player has chosen another language. */
  Language = 'Language',
}

/** Sent with true when all progress is about to be wiped, with false when the wipe was refused. */
export const CLEARDATA = 'CLEARDATA';

/** The values name the columns of the text table; the Chinese text itself is the key of its row. */
export enum LanguageType {
  zh = 'zh',
  zh_tw = 'zh_tw',
  en = 'en',
  jp = 'jp',
}

/** The lowest z-order of each screen layer. Small games use plain numbers up to 8001 between `pop2` and `tip`. */
export enum OrderLayer {
  main = 0,
  pop = 100,
  pop2 = 300,
  tip = 8200,
  touch = 8400,
  guide = 8600,
  Log = 8800,
}

/** The loading steps; each value is the percentage shown when the step begins. */
export enum LoadingProcess {
  StartLoading = 10,
  ExcelCfg = 30,
  PlayerCfg = 50,
  OtherCfg = 75,
  EndLoading = 90,
}

/** How an edition chooses the player's test group on a platform. */
export enum ABTestType {
  NO_AB = 0,
  AB_Test = 1,
  ABD_Test = 2,
  A_fixed = 3,
  B_fixed = 4,
  D_fixed = 5,
}

export enum ABD_ENV {
  DEV = 0,
  PRO = 1,
}
