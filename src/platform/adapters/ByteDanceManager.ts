/*
 * Connects the game to the host object that tt() returns. Starting up stores the system info,
 * whose app name and platform later decide which operations are open, and builds one rewarded
 * video and one banner for reuse; interstitials and multi-reward videos are created anew for each
 * request. Several player operations pass through login first, which remembers the host's answer.
 * initSdk has to come first: before it the app name is empty, and a video request fails for want
 * of an ad.
 */
import { engine } from '@/engine';
import { BaseEventName, CacheUtils, EventMgr, type HostLog, LanguageMgr, LogMgr } from '@/framework';
import { IAppManager } from '../AppManager';
import { Platform } from '../BasePlatform';
import { buildSettings } from '../buildSettings';
import { askAppServer } from '../feed/appServer';
import { DirectPlay } from '../feed/DirectPlay';
import { askToRemind } from '../feed/reminders';
import { type PlatformAdapter, silent } from '../PlatformAdapter';
import type { AdRecord } from '../PlatformConfig';
import { findPlayerId, ownStore } from '../playerId';
import { countForMakers, countForUmeng } from './counters';
import { riddle } from './friendlyShare';
import { HostVideo } from './HostVideo';
import { readHostData } from './hostData';
import { lowBanner } from './lowBanner';
import {
  type AdResult,
  type Clip,
  type GameRecorder,
  type HostAd,
  quietly,
  restartHost,
  type SystemInfo,
  tt,
} from './MiniGameHost';
import { SideBar } from './SideBar';
import { SpareOperations } from './SpareOperations';
import { ADDED, askShortcut } from './shortcut';

/** Milliseconds between two rewards. */
const REWARDS_APART = 10_000;
/** Seconds between two interstitials. */
const INSERTS_APART = 31;
const NO_AD = '暂无广告';
const TOAST = 2000;
const HAS_LOG = ['Douyin', 'douyin_lite', 'live_stream'];
/**
 * Milliseconds that otherFun waits after opening the profile before it calls back; it doesn't
 * learn from the host when the player returns.
 */
const PROFILE_OPENS = 3500;
const BANNER = { width: 300, adIntervals: 30 };
/**
 * Set to '1' once a shortcut was added. On iOS checkShortcut answers from this mark instead of
 * asking the host.
 */
const SHORTCUT = 'SHORT_CUT_KEY';
const CLICK_ID = 'igame_clickid';
const SIDE_BAR = ['021036', '021001', '011004', '101001', '021003', '061001', '061004'];
/** Umeng knows these; everybody else counts as the last of them. */
const GROUPS = ['userA', 'userB', 'userD'];
const SHARED_CLIP = 'bytedance-clip';
const MORE_GAMES = Array.from({ length: 10 }, (_, i) => `bytedance-game-${i + 1}`);

/** ByteDance's mini games. Several apps host them; some things only Douyin has. */
export class BytedanceManager extends SpareOperations implements PlatformAdapter {
  videoAd: HostAd | undefined;
  BannerAd: HostAd | undefined;
  InterstitialAd: HostAd | undefined;
  BannerAdHight = 0;
  BannerAdWight = 0;
  /**
   * In seconds, unlike preTime, which is in milliseconds. Starting at 0 lets the first
   * interstitial through.
   */
  showInsertTime = 0;
  /**
   * Time of the last video seen to its end; -1 until there is one.
   */
  preTime = -1;
  /**
   * True once the host has answered a login, even if the answer was that nobody is logged in.
   * loginState holds the answer itself.
   */
  isLoginByte = false;
  loginState = false;
  private _systemInfo: SystemInfo = {};
  private clickId = '';
  private video = new HostVideo(undefined);
  private recorder: GameRecorder | undefined;
  private readonly bar = new SideBar(tt, SIDE_BAR);

  toAppStore = silent;
  openNotify = silent;
  canShare = (): boolean => true;
  hasVerify = (): boolean => false;
  getCode = (): string => '134';

  pay = silent;
  share = silent;
  setLanguage = (): string => '';
  getAppName = (): string => this._systemInfo.appName ?? '';
  getSystem = (): string | undefined => this._systemInfo.platform;
  override canCare = (): boolean => this.getAppName() === 'Douyin';
  readonly feed = new DirectPlay();
  restart = (): void => restartHost(tt());
  exit = (): void => tt().exit?.();

  /**
   * Looked up afresh on each access, and empty when there is no record for this platform. initSdk
   * takes the video and banner ids from it just once, so the configuration has to be there by
   * then.
   */
  private get units(): AdRecord {
    return IAppManager.getAdConf()?.[Platform.BYTEDANCE] ?? {};
  }

  initSdk(): void {
    const host = tt();
    readHostData(host, 'ttfile://user/data.json');
    this._systemInfo = host.getSystemInfoSync?.() ?? {};
    const { windowWidth = 0, windowHeight = 0 } = this._systemInfo;
    const { videoId, bannerId } = this.units;
    this.videoAd = host.createRewardedVideoAd?.({ adUnitId: videoId });
    this.video = new HostVideo(this.videoAd, {
      isWatched: (result) => this.isRewarded(result),
      loadsNext: true,
      failed,
    });
    // Centres the banner: a window 375 wide gives a left edge of (375 - 300) / 2 = 37.5.
    const style = { left: (windowWidth - BANNER.width) / 2, top: 0, ...BANNER };
    const onSize = (size: { width: number; height: number }): void => {
      this.BannerAdHight = size.height;
      this.BannerAdWight = size.width;
    };
    const screen = { width: windowWidth, height: windowHeight };
    this.BannerAd = lowBanner(host, { adUnitId: bannerId, style }, screen, onSize);
    this.BannerAd?.onError?.((error) => LogMgr.getInstance().info(' banner 广告错误', error?.errCode));
    this.onshow();
  }

  onshow(): void {
    tt().onShow?.((options) => EventMgr.getInstance().emit(BaseEventName.onShow, options));
  }

  // ------------------------------------------------------------------------------------------ ads

  showBanner(): void {
    if (this.getAppName() !== 'XiGua') quietly(this.BannerAd?.show());
  }

  hideBanner(): void {
    this.BannerAd?.hide?.();
  }

  showInsertAd(_placement?: string, cb?: () => void): void {
    const now = Math.floor(engine.now() / 1000);
    // With the last one shown at second 1000, a call at 1030 is turned away and one at 1031
    // passes.
    if (now - this.showInsertTime < INSERTS_APART || !['Toutiao', 'Douyin'].includes(this.getAppName())) return;
    this.InterstitialAd?.destroy?.();
    this.InterstitialAd = tt().createInterstitialAd?.({ adUnitId: this.units.insertId });
    // Being async, it also turns an exception thrown at once by the host into a rejection, which
    // the catch below handles.
    const show = async (): Promise<void> => {
      await this.InterstitialAd?.load?.();
      await this.InterstitialAd?.show();
      // Reached only if neither load nor show was rejected, so a failed attempt doesn't start a
      // new waiting time.
      this.showInsertTime = Math.floor(engine.now() / 1000);
    };
    // The catch comes before the then, so cb runs after a failure as well as after a showing.
    show()
      .catch((error) => LogMgr.getInstance().info('插屏广告展示失败', error))
      .then(() => cb?.());
  }

  showVideoAd(_placement: string, ok: () => void, fail: (message?: string) => void): void {
    const host = tt();
    const title = LanguageMgr.getInstance().T('请求中，请稍后...');
    host.showLoading?.({ title, fail: () => LogMgr.getInstance().info('showLoading调用失败') });
    // Wraps either answer so that the loading sign is gone before the game reacts, and passes the
    // values on unchanged.
    const then =
      <T extends unknown[]>(answer: (...values: T) => void) =>
      (...values: T): void => {
        host.hideLoading?.();
        answer(...values);
      };
    this.video.play(then(ok), then(fail));
  }

  /** The host's own players are quick; rewards are not. */
  private isRewarded(result?: AdResult): boolean {
    // A video closed early leaves preTime alone, so it doesn't delay the next reward.
    if (!result?.isEnded) return false;
    const now = engine.now();
    const isDue = this.preTime === -1 || now - this.preTime >= REWARDS_APART;
    // Moves on with each full view, rewarded or not. If the first views end at 50,000, 58,000 and
    // 65,000, only the first is rewarded, since the others come 8,000 and 7,000 after the one
    // before.
    this.preTime = now;
    return isDue;
  }

  playMultitonVideo(
    message: string,
    times: number,
    progressTip: unknown,
    ok: (count: number) => void,
    fail: (message?: string) => void,
  ): void {
    const ad = tt().createRewardedVideoAd?.({
      adUnitId: this.units.multitonVideoId,
      multiton: true,
      multitonRewardMsg: [message],
      multitonRewardTimes: times,
      progressTip: !!progressTip,
    });
    // Shared by the two callbacks: HostVideo calls isWatched on the close before it gives the
    // reward, so ok sees the count set there. A close with a count of 3 leads to ok(3), one
    // without a count to ok(1).
    let count = 1;
    const isWatched = (result?: AdResult): boolean => {
      count = result?.count ?? 1;
      const isEnded = !!result?.isEnded;
      LogMgr.getInstance().info(isEnded ? '正常播放结束，可以下发游戏奖励' : '播放中途退出，不下发游戏奖励');
      return isEnded;
    };
    // Has its own isWatched, so the gap that isRewarded demands between rewards doesn't apply
    // here.
    new HostVideo(ad, { isWatched, failed }).play(() => ok(count), fail);
  }

  showGamePortalAd(_value: unknown, cb?: (error: 'error' | null) => void): void {
    const host = tt();
    // On iOS, or without this host function, cb gets null at once. Otherwise cb hears only of a
    // failure.
    if (host.showMoreGames && this.getSystem() !== 'ios')
      host.showMoreGames({ appIds: MORE_GAMES, fail: () => cb?.('error') });
    else cb?.(null);
  }

  // ------------------------------------------------------------------------------------------ recording and sharing

  recordVideo(): void {
    this.recorder = tt().getGameRecorder?.();
    this.recorder?.on('start', () => LogMgr.getInstance().info('录屏开始'));
    this.recorder?.start({ duration: 300, isMarkOpen: false });
  }

  stopRecorderManager(share: boolean, cb?: (path?: string) => void, shareCb?: () => void): void {
    // Falls back to the host's recorder when recordVideo was not called before. With neither, cb
    // is answered without a path.
    const recorder = this.recorder ?? tt().getGameRecorder?.();
    if (!recorder) {
      cb?.();
      return;
    }
    const onStop = (clip?: Clip): void => {
      // The listener removes itself; otherwise a later stop would call this cb again with another
      // clip.
      recorder.off('stop', onStop);
      cb?.(clip?.videoPath);
      // The timer lets the stop event finish, with cb already called, before the share window is
      // asked for.
      if (share) engine.host.setTimeout(() => this.shareVideo(clip?.videoPath, shareCb), 0);
    };
    // Registered before stop, so that an answer given during the call isn't missed.
    recorder.on('stop', onStop);
    recorder.stop();
  }

  pauseRecord(): void {
    this.recorder?.pause?.();
  }

  resumeRecord(): void {
    this.recorder?.resume?.();
  }

  shareVideo(path: unknown, cb?: () => void): void {
    // Without a clip the player gets a message and cb isn't called; further down it runs only
    // after a successful share.
    if (!path) {
      this.say('还没有分享内容');
      return;
    }
    const title = this.units.appTitle ?? '';
    tt().shareAppMessage?.({
      channel: 'video',
      query: '',
      templateId: SHARED_CLIP,
      title,
      desc: title,
      extra: { videoPath: String(path), videoTopics: [title], withVideoId: true },
      success: () => {
        this.say('分享视频成功');
        cb?.();
      },
      fail: () => this.say('分享视频失败'),
    });
  }

  shareImg(_value: unknown, cb?: () => void): void {
    const log = LogMgr.getInstance();
    tt().shareAppMessage?.({
      ...riddle('pumbo_assets/wechat/shareIcon'),
      success: () => {
        log.info('分享成功');
        cb?.();
      },
      fail: () => log.info('分享失败'),
    });
  }

  private say(text: string): void {
    tt().showToast?.({ title: LanguageMgr.getInstance().T(text), duration: TOAST });
  }

  shark(kind: unknown): void {
    // Only the number 1 gives the long vibration; everything else, the text '1' included, gives
    // the short one.
    if (kind === 1) tt().vibrateLong?.();
    else tt().vibrateShort?.();
  }

  // ------------------------------------------------------------------------------------------ shortcut and side bar

  checkShortcut(_value: unknown, cb: (exists: boolean) => void): void {
    const host = tt();
    // Where the host can't be asked or the query fails, the shortcut counts as present.
    if (this.getSystem() === 'ios') cb(CacheUtils.getData(SHORTCUT) === '1');
    else if (!host.checkShortcut) cb(true);
    else host.checkShortcut({ success: ({ status }) => cb(!!status?.exist), fail: () => cb(true) });
  }

  addShortcut(_value: unknown, cb?: (text: string) => void): void {
    askShortcut(tt(), (text) => {
      cb?.(text);
      if (text === ADDED) CacheUtils.saveData(SHORTCUT, '1');
    });
  }

  /**
   * For other apps the side bar is refused here, before SideBar is asked.
   */
  private get hasSideBar(): boolean {
    return ['Douyin', 'douyin_lite'].includes(this.getAppName());
  }

  checkCanOpenSideBar(cb: (can: boolean) => void): void {
    if (this.hasSideBar) this.bar.check(cb);
    else {
      LogMgr.getInstance().info('--平台错误-------');
      cb(false);
    }
  }

  openSideBar(cb?: (opened: boolean) => void): void {
    if (this.hasSideBar) this.bar.open(cb);
    else {
      LogMgr.getInstance().error('平台错误');
      cb?.(false);
    }
  }

  isFromBroadside(options?: unknown): boolean {
    return this.bar.hasLedHere(options);
  }

  // ------------------------------------------------------------------------------------------ the player

  /** Never asks the player to log in for it. */
  login(_value: unknown, cb?: (isLogin: boolean) => void): void {
    // The first answer holds for the rest of the run, also when it was that the player isn't
    // logged in.
    if (this.isLoginByte) {
      cb?.(this.loginState);
      return;
    }
    const success = ({ isLogin }: { isLogin?: boolean }): void => {
      this.isLoginByte = true;
      this.loginState = !!isLogin;
      cb?.(this.loginState);
    };
    tt().login?.({ force: false, success });
  }

  getUserInfo(cb: (name: string | null, avatar: string | null) => void): void {
    // The login result is ignored: whether there is a name depends on the host's answer to
    // getUserInfo.
    this.login(null, () => {
      const success = ({ errMsg, userInfo }: Record<string, unknown>): void => {
        const { nickName, avatarUrl } = (userInfo ?? {}) as Record<string, string>;
        // Even the success callback is checked for its message. A field missing from the profile
        // becomes null.
        if (errMsg === 'getUserInfo:ok') cb(nickName ?? null, avatarUrl ?? null);
        else cb(null, null);
      };
      tt().getUserInfo?.({ success, fail: () => cb(null, null) });
    });
  }

  getOpenId(cb: (id: string | null) => void): void {
    const { appServer } = buildSettings;
    // Trades a login code for the player's id at the app server. A reply code other than 0, no
    // reply or a missing openid all give null.
    const ask = (code: string, done: (id: string | null) => void): void =>
      askAppServer(tt(), `${appServer}/getOpenId`, { code, appId: this.appId }, (reply) =>
        done(reply?.code === 0 ? ((reply.data as { openid?: string })?.openid ?? null) : null),
      );
    findPlayerId({ host: tt(), store: ownStore, ask }, cb);
  }

  private get appId(): string | undefined {
    return tt().getLaunchOptionsSync?.().extra?.appId;
  }

  getFeedTask(cb: (task: unknown) => void): void {
    LogMgr.getInstance().info('获取需要完成的任务目标');
    askAppServer(tt(), `${buildSettings.appServer}/appCfg`, { appId: this.appId }, (reply) => {
      if (reply?.code !== 0) LogMgr.getInstance().error('任务配置', reply?.code);
      // The data may be one task or a list: wrapping and flattening turns both a and [a, b] into a
      // list that starts with a. An empty list gives undefined.
      cb(reply?.code === 0 ? [reply.data].flat()[0] : null);
    });
  }

  subscribe(templates: readonly string[], accepted: () => void): void {
    askToRemind(tt(), templates, accepted);
  }

  /** The player's own page in Douyin. */
  otherFun(_value: unknown, cb?: () => void): void {
    if (!this.canCare()) {
      this.say('暂不支持该功能');
      return;
    }
    this.login(null, (isLogin) => {
      const host = tt();
      if (!isLogin) this.say('请先登录');
      else if (!host.openProfile) this.say('暂不支持该功能');
      else {
        host.openProfile();
        engine.host.setTimeout(() => cb?.(), PROFILE_OPENS);
      }
    });
  }

  getLaunchOptionsSync(cb: (query?: unknown) => void): void {
    const options = tt().getLaunchOptionsSync?.();
    cb(options?.query);
  }

  hostLog(answer: (log: HostLog | null) => void): void {
    if (!HAS_LOG.includes(this.getAppName())) {
      answer(null);
      return;
    }
    // Waits for the login answer but not for a login: the log is requested either way, and is null
    // if the host has none.
    this.login(null, () => answer(tt().getLogManager?.({ level: 1, isConsole: true }) ?? null));
  }

  /** The click on an advertisement that led here. */
  getLauchParams(): string {
    const { ad_params, query } = tt().getLaunchOptionsSync?.() ?? {};
    this.clickId ||= clickIn(ad_params) || query?.clickid || '';
    // A stored click id outranks the one from the launch. With 'b' stored and 'a' in the launch
    // options the result is 'b'; among the launch options, ad_params goes before the query.
    this.clickId = CacheUtils.getData(CLICK_ID) || this.clickId;
    return this.clickId;
  }

  getIsZhiTouUser(): boolean {
    return this.getLauchParams() !== '';
  }

  youmengTrack(event: string, group: string, value: string): void {
    // 'userB' passes unchanged, an unlisted 'vip' becomes 'userC', and an empty group stays empty.
    // The makers' counter below gets the group as it came.
    countForUmeng(tt(), event, group && (GROUPS.includes(group) ? group : 'userC'), value);
    countForMakers(event, group, value);
  }
}

/** The host's own words for the player, if it has any. */
const failed = (words: unknown): string => (typeof words === 'string' && words ? words : NO_AD);

function clickIn(json = ''): string {
  try {
    // The optional access covers the text null, which parses without an error. Malformed text
    // throws and ends in the catch as no click.
    return JSON.parse(json)?.clickid ?? '';
  } catch {
    return '';
  }
}
