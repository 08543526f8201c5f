/*
 * Connects the game to the global `ks`: rewarded video, user data, shortcut, favourites, sharing
 * and event counting, with recording inherited from `RecordingBox`. `initSdk` comes first, as it
 * creates the video and reads the system info that `getSystemInfo` later returns. Most requests
 * look the host up afresh and translate its success and fail answers into a single callback.
 * `isWatched` does more than judge a video: it also hands out the extra diamonds.
 */
import { LogMgr, services } from '@/framework';
import { IAppManager } from '../AppManager';
import { Platform } from '../BasePlatform';
import { type PlatformAdapter, silent, tellWaiting } from '../PlatformAdapter';
import { countForMakers, countForUmeng } from './counters';
import { HostVideo } from './HostVideo';
import { type AdResult, type HostError, hostObject, type MiniGameHost, type SystemInfo } from './MiniGameHost';
import { RecordingBox } from './RecordingBox';
import { ADDED, NOT_ADDED } from './shortcut';

/**
 * Lies under the global name `ovks`; `isWatched` tells it of each video that counts.
 */
interface HostWrapper {
  IKsSDK: { instance: { incidentReturn(): void } };
}

/** The host is too old for it. */
const UNSUPPORTED = -10005;
/**
 * Events of these groups go to Umeng as well, even when they carry a value.
 */
const GROUPS = ['userA', 'userB', 'userC', 'userD'];
/** For a second video in a row. */
const EXTRA_DIAMONDS = 100;

const ks = (): MiniGameHost => hostObject<MiniGameHost>('ks');

/** Kuaishou's mini games. */
export class KSManager extends RecordingBox implements PlatformAdapter {
  private video = new HostVideo(undefined);
  private systemInfo: SystemInfo | undefined;

  canShare = (): boolean => false;
  gameVersion = (): string => '1.0.3';
  getSystemInfo = (): SystemInfo | undefined => this.systemInfo;
  getStorage = silent;
  setStorage = silent;
  getSceneId = silent;
  youmengRevenue = silent;

  protected recordingHost(): MiniGameHost {
    return ks();
  }

  initSdk(): void {
    const host = ks();
    // The host announces the extra reward in its own message, so the text is built from the same
    // constant that `isWatched` pays out.
    const ad = host.createRewardedVideoAd?.({
      adUnitId: IAppManager.getAdConf()?.[Platform.KuaiShou]?.videoId,
      multiton: true,
      multitonRewardMsg: [`钻石x${EXTRA_DIAMONDS}`],
      multitonRewardTimes: 1,
      progressTip: false,
    });
    this.video = new HostVideo(ad, { isWatched });
    this.systemInfo = host.getSystemInfoSync?.();
  }

  showVideoAd(_placement: string, ok: () => void, fail: (message?: string) => void): void {
    this.video.play(ok, fail);
  }

  /**
   * Runs three requests in a row: login, then authorization for the user's data, then the data
   * itself. Each step starts the next from its success answer. A failure at any step is logged
   * with its own text and ends the chain with `cb(null, null)`, so the caller needs no error
   * handling.
   */
  getUserInfo(cb: (name: string | null, avatar: string | null) => void): void {
    const host = ks();
    const fail =
      (what: string) =>
      (error?: HostError): void => {
        LogMgr.getInstance().info(what, error?.errMsg);
        cb(null, null);
      };
    const success = (user?: Record<string, unknown>): void =>
      user ? cb(user.userName as string, user.userHead as string) : cb(null, null);
    const ask = (): void => host.getUserInfo?.({ success, fail: fail('获取用户信息失败:') });
    const authorize = (): void =>
      host.authorize?.({ scope: 'scope.userInfo', success: ask, fail: fail('授权获取用户信息失败: ') });
    if (host.login) host.login({ success: authorize, fail: fail('登录失败:') });
    else cb(null, null);
  }

  youmengTrack(event: string, group: string, value: string): void {
    countForMakers(event, group, value);
    // Umeng gets an event if its group or value is empty, or if the group is listed. So ('start',
    // '', '') and ('start', 'userB', '3') are passed on, but ('start', 'level', '3') reaches
    // `countForMakers` only.
    if (!group || !value || GROUPS.includes(group)) countForUmeng(ks(), event, group, value);
  }

  addShortcut(_value: unknown, cb?: (text: string) => void): void {
    const fail = ({ code }: HostError): void => {
      // A host that is too old leaves the callback uncalled; every other failure is answered with
      // `NOT_ADDED`.
      if (code !== UNSUPPORTED) cb?.(NOT_ADDED);
    };
    ks().addShortcut?.({ success: () => cb?.(ADDED), fail });
  }

  override checkShortcut(_value: unknown, cb: (exists: boolean) => void): void {
    // A check that fails is answered as if the shortcut existed.
    ks().checkShortcut?.({ success: ({ installed }) => cb(!!installed), fail: () => cb(true) });
  }

  /** The list of the player's favourite games takes the place of a side bar. */
  checkCanOpenSideBar(cb: (can: boolean) => void): void {
    const fail = ({ code }: HostError): void => {
      if (code !== UNSUPPORTED) cb(false);
    };
    const host = ks();
    if (host.checkCommonUse) host.checkCommonUse({ success: ({ isCommonUse }) => cb(!!isCommonUse), fail });
    else cb(false);
  }

  openSideBar(cb: (opened: boolean) => void = () => {}): void {
    const fail = (): void => {
      LogMgr.getInstance().info('设为常用失败');
      cb(false);
    };
    const host = ks();
    if (host.addCommonUse) host.addCommonUse({ success: () => cb(true), fail });
    else cb(false);
  }

  shareImg(value?: unknown, cb?: () => void): void {
    ks().shareAppMessage?.({ success: () => tellWaiting(value, cb) });
  }
}

/**
 * Has side effects, so it must run once per video: each further call would pay again. A result
 * without a true `isEnded` stops at the first line, before any reward. { isEnded: true, count: 2 }
 * adds 100 diamonds, count 1 adds none, and a missing result counts as watched with a count of 0.
 */
function isWatched(result?: AdResult): boolean {
  if (result && !result.isEnded) return false;
  if ((result?.count ?? 0) >= 2) services.player.addDiamonds(EXTRA_DIAMONDS);
  hostObject<HostWrapper>('ovks').IKsSDK?.instance.incidentReturn();
  return true;
}
