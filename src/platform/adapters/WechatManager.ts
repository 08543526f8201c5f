/*
 * Runs the game on WeChat's mini-game API. initSdk has to come first: it reads the system
 * information, takes the library version from it, and by that version decides whether to offer
 * sharing and to create the video and banner ads, which later calls reuse. An interstitial is
 * created anew for each request instead. The custom ads wait in a map under their names, and one
 * of them shares the banner's place with the ordinary banner. Player id, reminders and event
 * counts go to helpers, which are handed the host.
 */
import { engine } from '@/engine';
import { BaseEventName, EventMgr, LanguageMgr, LogMgr } from '@/framework';
import { IAppManager } from '../AppManager';
import { Platform } from '../BasePlatform';
import { buildSettings } from '../buildSettings';
import { askAppServer } from '../feed/appServer';
import { askToRemind } from '../feed/reminders';
import { answerAtOnce, answerInChinese, type PlatformAdapter, silent } from '../PlatformAdapter';
import type { AdRecord } from '../PlatformConfig';
import { AppName, PlatformSetting } from '../PlatformSetting';
import { findPlayerId, wechatStore } from '../playerId';
import { countForMakers, countForUmeng } from './counters';
import { riddle } from './friendlyShare';
import { HostVideo } from './HostVideo';
import { readHostData } from './hostData';
import { lowBanner } from './lowBanner';
import {
  compareVersion,
  type HostAd,
  type MiniGameHost,
  quietly,
  restartHost,
  type SystemInfo,
  wx,
} from './MiniGameHost';
import { SpareOperations } from './SpareOperations';

/** Versions of the host's library from which it offers something. */
const SINCE = { shareMenu: '1.1.0', ads: '2.0.4', interstitial: '2.6.0' };
/**
 * Milliseconds after which the loading notice is taken away.
 */
const TOAST = 2000;
/**
 * Milliseconds before a player id is asked for again when the server gave no reply.
 */
const ASK_AGAIN = 1000;
const BANNER_WIDTH = 320;
const CUSTOM = { home: 'wechat-home', banner: 'wechat-bar' };

/** WeChat's mini games. */
export class WechatManager extends SpareOperations implements PlatformAdapter {
  videoAd: HostAd | undefined;
  BannerAd: HostAd | undefined;
  BannerAdHight = 0;
  readonly customAdMap = new Map<string, HostAd>();
  sdkVersion = '';
  private _systemInfo: SystemInfo = {};
  /**
   * Stands in until createAds replaces it, so that showVideoAd has something to play on even where
   * the host is too old for ads.
   */
  private video = new HostVideo(undefined);

  addShortcut = silent;
  checkShortcut = silent;
  shareImg = silent;
  otherFun = answerAtOnce;
  recordVideo = answerAtOnce;
  shareVideo = answerAtOnce;
  canShare = (): boolean => true;
  hasVerify = (): boolean => false;

  login = answerAtOnce;
  pay = answerAtOnce;
  setLanguage = answerInChinese;
  initNativeAd = silent;
  showNativeAd = silent;
  getSystem = (): string | undefined => this._systemInfo.platform;
  showGamePortalAd = (): void => LogMgr.getInstance().debug('更多游戏');
  restart = (): void => restartHost(wx());
  exit = (): void => wx().exit?.();

  private get units(): AdRecord {
    // Read afresh at each use; without a configuration the ids and the title are simply undefined.
    return IAppManager.getAdConf()?.[Platform.WECHAT] ?? {};
  }

  initSdk(): void {
    const host = wx();
    readHostData(host, `${host.userFolder ?? ''}/data.json`);
    this._systemInfo = host.getSystemInfoSync?.() ?? {};
    // Must be set before has() is asked: an empty version compares as older than any minimum, and
    // both sharing and ads would be left out. createAds and createCustomAds also need the screen
    // size stored one step earlier.
    this.sdkVersion = this._systemInfo.SDKVersion ?? '';
    if (this.has('shareMenu')) this.offerSharing(host);
    if (this.has('ads')) this.createAds(host);
    this.createCustomAds(host);
  }

  private has(what: keyof typeof SINCE): boolean {
    // Parts are compared as numbers: '10.1.0' is newer than '4.0.0', though as text it would sort
    // before it.
    return compareVersion(this.sdkVersion, SINCE[what]) >= 0;
  }

  private offerSharing(host: MiniGameHost): void {
    const picture = PlatformSetting.currentApp === AppName.TALMI ? 'KuaiShou.jpg' : '1.jpg';
    host.showShareMenu?.({ withShareTicket: true, menus: ['shareAppMessage', 'shareTimeline'] });
    const imageUrl = `${buildSettings.fileServer}/Ventrel/wechaticon/${picture}`;
    // The title is looked up when the player shares, while the picture's address is fixed here.
    host.onShareAppMessage?.(() => ({ title: this.units.appTitle, imageUrl }));
  }

  private createAds(host: MiniGameHost): void {
    const { videoId, bannerId } = this.units;
    this.videoAd = host.createRewardedVideoAd?.({ adUnitId: videoId });
    // The host may report an error for a video that is merely not loaded yet. With hearsErrors off
    // such a report does not end the player's request; the listener below only logs it.
    this.video = new HostVideo(this.videoAd, { loadsNext: true, hearsErrors: false });
    this.videoAd?.onError?.((error) => LogMgr.getInstance().info(error?.errMsg));
    this.videoAd?.onLoad?.((result) => {
      if (result) EventMgr.getInstance().emit(BaseEventName.AdShowFrequency, result.showFrequency);
    });
    // Comes after both listeners, so that the result of this first load is heard too.
    quietly(this.videoAd?.load?.());
    const options = { adUnitId: bannerId, adIntervals: 30, style: { left: 0, top: 0, width: BANNER_WIDTH } };
    // BannerAdHight stays 0 until lowBanner calls back with a height.
    this.BannerAd = lowBanner(host, options, this.screen, ({ height }) => {
      this.BannerAdHight = height;
    });
  }

  private get screen(): { width: number; height: number } {
    const { screenWidth = 0, screenHeight = 0 } = this._systemInfo;
    return { width: screenWidth, height: screenHeight };
  }

  private createCustomAds(host: MiniGameHost): void {
    const { width, height } = this.screen;
    // On a screen of 350 by 700, home lands at left 285, top 60, and banner at left 50, top 605.
    const places = { home: { left: width - 65, top: 60 }, banner: { left: width / 7, top: height - 95 } };
    for (const name of ['home', 'banner'] as const) {
      const ad = host.createCustomAd?.({ adUnitId: CUSTOM[name], style: places[name] });
      // A name without an ad stays out of the map, and showing or hiding it later does nothing.
      if (ad) this.customAdMap.set(name, ad);
    }
  }

  /** One of two banners, by a fair coin. */
  showBanner(_kind?: unknown, cb?: () => void): void {
    if (engine.random() < 0.5) {
      if (!this.BannerAd) return;
      quietly(this.BannerAd.show());
    } else this.showBlockAd('banner');
    cb?.();
  }

  hideBanner(mode?: unknown): void {
    if (mode === 1) return;
    // Which banner the coin chose is not remembered, so both are hidden.
    this.BannerAd?.hide?.();
    this.hideBlockAd('banner');
  }

  showBlockAd(name: string | number): void {
    // The number 1 is another name for 'home'; other values are looked up as text, so 'banner'
    // finds its ad and an unknown name finds none.
    quietly(this.customAdMap.get(name === 1 ? 'home' : String(name))?.show());
  }

  hideBlockAd(name: string | number): void {
    this.customAdMap.get(name === 1 ? 'home' : String(name))?.hide?.();
  }

  showInsertAd(_placement?: string, cb?: () => void): void {
    if (!this.has('interstitial')) return;
    const log = LogMgr.getInstance();
    const ad = wx().createInterstitialAd?.({ adUnitId: this.units.insertId });
    const onLoad = async (): Promise<void> => {
      // Taken off before showing, so that a later load of the same ad does not show it a second
      // time.
      ad?.offLoad?.(onLoad);
      try {
        await ad?.show();
      } catch (error) {
        log.info('插屏广告展示失败', error);
        return;
      }
      log.info('插屏广告展示完成');
      cb?.();
    };
    // A failed load is logged once; cb stays uncalled, since it belongs to an ad that was really
    // shown.
    const onError = (error?: unknown): void => {
      log.info('插屏广告加载失败', error);
      ad?.offError?.(onError);
    };
    const onClose = (): void => {
      ad?.offClose?.(onClose);
      // Each request has an ad object of its own, so a closed one is of no further use.
      ad?.destroy?.();
    };
    // Nothing here asks for a load: the host loads a new interstitial by itself, and showing waits
    // for its report.
    ad?.onLoad?.(onLoad);
    ad?.onError?.(onError);
    ad?.onClose?.(onClose);
  }

  showVideoAd(_placement: string, ok: () => void, fail: (message?: string) => void): void {
    const host = wx();
    host.showLoading?.({ title: LanguageMgr.getInstance().T('加载中') });
    // Runs by the clock alone: the notice goes after two seconds whether or not the video has
    // appeared by then.
    engine.host.setTimeout(() => host.hideLoading?.(), TOAST);
    this.video.play(ok, fail);
  }

  shark(kind: unknown, cb?: () => void): void {
    if (kind === 1) wx().vibrateLong?.();
    else wx().vibrateShort?.();
    cb?.();
  }

  youmengTrack(event: string, group: string, value: string): void {
    countForMakers(event, group, value);
    countForUmeng(wx(), event, group, value);
    // Values may name the player.
    LogMgr.getInstance().info(event, group);
  }

  stopRecorderManager(_share: boolean, cb?: (path: string) => void): void {
    cb?.('test.png');
  }

  getUserInfo(cb: (name: null, avatar: null) => void): void {
    cb(null, null);
  }

  getOpenId(cb: (id: string | null) => void): void {
    const appId = wx().getAccountInfoSync?.().miniProgram?.appId;
    // Without a reply the whole search starts again after a second, with a new code and with done
    // as its callback, and this repeats until a reply comes. A reply with code 0 gives its data as
    // text; any other code gives null and no further try.
    const ask = (code: string, done: (id: string | null) => void): void =>
      askAppServer(wx(), `${buildSettings.subscribeServer}/getOpenId`, { appId, code, platform: 1 }, (reply) => {
        // A code serves once.
        if (!reply) engine.host.setTimeout(() => this.getOpenId(done), ASK_AGAIN);
        else done(reply.code === 0 ? String(reply.data) : null);
      });
    findPlayerId({ host: wx(), store: wechatStore, ask }, cb);
  }

  /** Without templates it asks for reminders that stay. */
  subscribe(templates: readonly string[], accepted: () => void): void {
    if (templates.length) askToRemind(wx(), templates, accepted);
    else wx().requestSubscribeAlways?.({ success: (result) => result.accepted && accepted() });
  }

  share(_value: unknown, cb?: () => void): void {
    wx().shareAppMessage?.({ ...riddle('Ventrel/wechaticon'), success: cb });
  }
}
