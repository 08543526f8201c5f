import type { HostLog } from '@/framework';

type Callback = () => void;
type Call<T> = (value: T) => void;
type Named = (value: unknown, cb?: Callback) => void;

export interface FeedLaunch {
  readonly card?: number;
  readonly scene?: number;
}

/** The feed of a host that lets players into the middle of a game. */
export interface HostFeed {
  /** The card or the scene that the player comes from. */
  launch(): FeedLaunch;
  sceneReady(): void;
  sendUserData(
    scene: number,
    content: string | undefined,
    time: number,
    cb: (ok: boolean, result: boolean) => void,
  ): void;
  requestFeedSubscribe(scene: number, contents: readonly unknown[], cb: (ok: boolean, result: boolean) => void): void;
  checkFeedSubscribeStatus(scene: number, cb: (isSubscribed: boolean) => void): void;
  getOpenId(cb: (id: string | null) => void): void;
  requestAny(): void;
}

/**
 * What a host can do. An optional operation that an adapter lacks is answered by the facade; one that is there and empty
 * (`silent`) never answers, and its callers then do nothing further. So there is no base with all of them.
 */
export interface PlatformAdapter {
  initSdk(): void;
  showBanner(kind: unknown, cb?: Callback): void;
  hideBanner(kind: unknown, cb?: Callback): void;
  showInsertAd(placement?: string, cb?: Callback): void;
  /** `ok` when the video was watched to its end, else `fail` with a text for the player or none. */
  showVideoAd(placement: string, ok: Callback, fail: (message?: string) => void, adType?: number): void;
  /** Kind 1 is a long vibration, any other a short one. */
  shark(kind: unknown, cb?: Callback): void;
  otherFun: Named;
  recordVideo: Named;
  stopRecorderManager(share: boolean, cb?: (path?: string) => void, shareCb?: Callback): void;
  youmengTrack(eventKey: string, group: string, value: string, info?: string): void;
  hasVerify(): boolean;

  getLaunchOptionsSync?(cb: (options?: unknown) => void): void;
  getUserInfo?(cb: (name?: string | null, avatar?: string | null) => void): void;
  checkShortcut?(value: unknown, cb: Call<boolean>): void;
  addShortcut?(value: unknown, cb: (answer?: string | boolean) => void): void;
  canShare?(): boolean;
  shareVideo?(path: unknown, cb?: Callback): void;
  shareImg?(value: unknown, cb?: Callback): void;
  playMultitonVideo?(
    message: string,
    times: number,
    progressTip: string,
    ok: Call<number>,
    fail: (message?: string) => void,
    extra?: unknown,
  ): void;
  getCode?(cb?: Call<string>): string | undefined;
  pauseRecord?(): void;
  resumeRecord?(): void;
  toAppStore?(cb?: Callback): void;
  openNotify?(): void;
  checkCanOpenSideBar?(cb: Call<boolean>): void;
  openSideBar?(cb?: Call<boolean>): void;
  isFromBroadside?(options?: unknown): boolean | undefined;
  onPay?(productId: string, count: number, price: number, ok: Callback, fail: Callback): void;
  ResumePay?(productId: string, ok: Call<string>, fail: Callback): void;
  score?(): void;
  readonly feed?: HostFeed;
  getFeedTask?(cb: (task: unknown) => void): void;
  /** Without templates it asks for reminders that stay. */
  subscribe?(templates: readonly string[], accepted: Callback): void;
  /** The player's id on the host. */
  getOpenId?(cb: (id: string | null) => void): void;
  /** Pages that a browser shows have neither. */
  restart?(): void;
  exit?(): void;
  /** The player can play. */
  hubReady?(): void;
  hostLog?(answer: (log: HostLog | null) => void): void;
  getIsZhiTouUser?(): boolean;
  getEnableRemoteCfg?(): boolean;
}

/** An operation that is there and never answers. */
export const silent = (): undefined => undefined;

/** An operation that has nothing to do and says so at once. */
export const answerAtOnce: Named = (_value, cb) => cb?.();

/** For operations whose callers may pass who waits in either place. */
export function tellWaiting(...values: readonly unknown[]): void {
  const waiting = values.find((value) => typeof value === 'function');
  (waiting as Callback | undefined)?.();
}

/** The answer of hosts that leave the language to the game. */
export const answerInChinese = (_value: unknown, cb?: Callback): string => {
  cb?.();
  return 'zh';
};
