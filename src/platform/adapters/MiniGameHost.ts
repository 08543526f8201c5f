export interface HostError {
  errMsg?: string;
  code?: number;
  errCode?: number;
}

/** How a mini-game host answers a request: by one of these. */
export interface Answers<T = unknown> {
  success?(result: T): void;
  fail?(error: HostError): void;
}

export interface SystemInfo {
  /** The app that hosts the game. */
  appName?: string;
  platform?: string;
  /** Of the host's own library. */
  SDKVersion?: string;
  platformVersionCode?: number;
  screenWidth?: number;
  screenHeight?: number;
  windowWidth?: number;
  windowHeight?: number;
}

export interface LaunchOptions {
  scene?: string | number;
  query?: Record<string, string | undefined>;
  extra?: { appId?: string };
  /** JSON, when an advertisement has led here. */
  ad_params?: string;
  feed_game_scene?: number;
  feed_card?: number;
}

/** How the host brought the game to the front. */
export interface ShowOptions extends LaunchOptions {
  launch_from?: string;
  location?: string;
}

export interface AdResult {
  isEnded?: boolean;
  /** Videos that were watched in a row. */
  count?: number;
  showFrequency?: number;
}

type AdListener = (result?: AdResult & HostError, text?: unknown) => void;
type OnOff<Event extends string> = { [name in `${'on' | 'off'}${Event}`]?: (listener: AdListener) => void };

/** A video, a banner or any other advertisement. */
export interface HostAd extends OnOff<'Load' | 'Error' | 'Close'> {
  load?(): unknown;
  show(): unknown;
  hide?(): void;
  destroy?(): void;
  onResize?(listener: (size: { width: number; height: number }) => void): void;
  style?: { left: number; top: number };
}

export interface AdOptions {
  adUnitId?: string;
  posId?: string;
  style?: { left: number; top: number; width?: number; height?: number; adIntervals?: number };
  adIntervals?: number;
  multiton?: boolean;
  multitonRewardMsg?: readonly string[];
  multitonRewardTimes?: number;
  progressTip?: boolean;
}

export interface NativeAd extends OnOff<'Error'> {
  destroy?(): void;
  onLoad(listener: (result?: { adList: { adId: string }[] }) => void): void;
  reportAdShow(ad: { adId: string }): void;
  reportAdClick(ad: { adId: string }): void;
}

export interface Clip {
  videoID?: string;
  videoPath?: string;
}

export interface GameRecorder {
  on(event: 'start' | 'error' | 'stop', listener: (clip?: Clip) => void): void;
  off(event: 'stop', listener: (clip?: Clip) => void): void;
  start(options?: { duration: number; isMarkOpen: boolean }): void;
  stop(): void;
  pause?(): void;
  resume?(): void;
  publishVideo?(request: { video: string; callback(error?: unknown): void }): void;
}

export interface Share extends Answers {
  channel?: string;
  title?: string;
  desc?: string;
  imageUrl?: string;
  query?: string;
  templateId?: string;
  extra?: { videoPath: string; videoTopics: readonly string[]; withVideoId: boolean };
}

export interface Payment extends Answers {
  signData: string;
  paySig: string;
  signature: string;
}

/**
 * The object that a mini-game host puts into the global scope. No host has all of this and older ones have less, so
 * everything is optional. Names that one host calls otherwise are translated where its adapter gets hold of it.
 */
export interface MiniGameHost {
  getSystemInfoSync?(): SystemInfo;
  getSystemInfo?(request: Answers<SystemInfo>): void;
  getLaunchOptionsSync?(): LaunchOptions;
  getAccountInfoSync?(): { miniProgram?: { appId?: string } };
  onShow?(listener: (options: ShowOptions) => void): void;
  onHide?(listener: () => void): void;
  launchSuccess?(): void;
  reportScene?(request: Answers & { sceneId: number; costTime: number }): void;
  restart?(): void;
  exit?(): void;

  getStorageSync?(key: string): string | undefined;
  setStorageSync?(key: string, text: string): void;
  userFolder?: string;
  readFile?(request: Answers<{ data: string }> & { filePath: string; encoding: string }): void;
  downloadFile?(request: Answers & { url: string; filePath: string }): void;
  request?(request: Answers<{ data?: unknown }> & { url: string; method: string; data: object }): void;

  showToast?(toast: { title: string; icon?: string; duration?: number; mask?: boolean }): void;
  showLoading?(toast: { title: string; mask?: boolean; fail?(): void }): void;
  hideLoading?(): void;
  showModal?(box: Answers<{ confirm?: boolean }> & { title: string; content: string; showCancel?: boolean }): void;
  vibrateLong?(): void;
  vibrateShort?(): void;

  login?(request: Answers<{ code?: string; isLogin?: boolean; errMsg?: string }> & { force?: boolean }): void;
  authorize?(request: Answers & { scope: string }): void;
  getUserInfo?(request: Answers<Record<string, unknown>>): void;
  getAuthCode?(request: Answers & { scopes: readonly string[] }): void;
  getAuthUserInfo?(request: Answers<Record<string, unknown> | undefined>): void;
  openProfile?(): void;

  createRewardedVideoAd?(options: AdOptions): HostAd;
  createRewardedAd?(options: AdOptions): HostAd;
  createBannerAd?(options: AdOptions): HostAd;
  createInterstitialAd?(options: AdOptions): HostAd;
  createCustomAd?(options: AdOptions): HostAd;
  createGameBannerAd?(options: AdOptions): HostAd;
  createGamePortalAd?(options: AdOptions): HostAd;
  createNativeAd?(options: AdOptions): NativeAd;
  showMoreGames?(request: Answers & { appIds: readonly string[] }): void;

  showShareMenu?(options: { withShareTicket: boolean; menus: readonly string[] }): void;
  onShareAppMessage?(provider: (() => Share) | Answers): void;
  shareAppMessage?(share: Share): void;
  getGameRecorder?(): GameRecorder;

  addShortcut?(request: Answers): void;
  checkShortcut?(request: Answers<{ installed?: boolean; status?: { exist?: boolean } }>): void;
  installShortcut?(request: Answers & { message?: string }): void;
  hasShortcutInstalled?(request: Answers<boolean>): void;
  checkScene?(request: Answers<{ isExist?: boolean }> & { scene: string }): void;
  navigateToScene?(request: Answers & { scene: string }): void;
  checkCommonUse?(request: Answers<{ isCommonUse?: boolean }>): void;
  addCommonUse?(request: Answers): void;

  getFeedStatus?(request: Answers): void;
  reportFeedReady?(): void;
  checkFeedSubscribe?(request: Answers<{ status?: boolean }> & { type: string; scene: number }): void;
  requestFeedSubscribe?(
    request: Answers<{ success?: boolean }> & { type: string; scene: number; contentIDs: readonly unknown[] },
  ): void;
  requestSubscribeMessage?(request: Answers<Record<string, string>> & { tmplIds: readonly string[] }): void;
  requestSubscribeAlways?(request: Answers<{ accepted?: boolean }>): void;

  requestMidasPaymentGameItem?(payment: Payment): void;
  /** Umeng's counter, where the host's page carries it. */
  uma?: { trackEvent(event: string, values?: Record<string, string>): void };
  getLogManager?(options: { level: number; isConsole: boolean }): { log(text: string): void };
}

/** What a host has put under a global name; without the host an object that offers nothing. */
export const hostObject = <T extends object>(name: string): Partial<T> =>
  (globalThis as unknown as Record<string, T | undefined>)[name] ?? {};

export const wx = (): MiniGameHost => hostObject<MiniGameHost>('wx');
export const tt = (): MiniGameHost => hostObject<MiniGameHost>('tt');

/** For shows and loads whose failure nobody needs to hear of. */
export const quietly = (job: unknown): void => void Promise.resolve(job).catch(() => {});

/** A game that has to start anew must not go on in any case. */
export function restartHost(host: MiniGameHost): void {
  if (host.restart) host.restart();
  else host.exit?.();
}

/** Positive when the first version is newer. */
export function compareVersion(one = '', other = ''): number {
  const [a, b] = [one, other].map((version) => version.split('.').map(Number));
  for (let i = 0; i < Math.max(a!.length, b!.length); i++) {
    const difference = (a![i] || 0) - (b![i] || 0);
    if (difference) return difference;
  }
  return 0;
}
