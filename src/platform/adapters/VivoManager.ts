/*
 * Serves video, banner and interstitial requests on Vivo's quick-game host and gives fixed answers
 * to much of the rest. Each ad request first compares the host's version in PlatformInfo with a
 * minimum from SINCE. Videos and interstitials leave nothing behind in this class; the banner is
 * kept in a field so that it can be hidden and replaced.
 */
import { engine } from '@/engine';
import { LogMgr } from '@/framework';
import { answerAtOnce, answerInChinese, type PlatformAdapter, silent } from '../PlatformAdapter';
import { ended, HostVideo } from './HostVideo';
import { type HostAd, quietly } from './MiniGameHost';
import { QuickGame, qg } from './QuickGame';
import { askShortcut } from './shortcut';

const UNITS = { video: 'vivo-video', banner: 'vivo-banner', insert: 'vivo-insert', native: 'vivo-native' };
/** Versions of the host from which it offers something. */
const SINCE = { ads: 1031, video: 1041 };
const BANNER_HEIGHT = 170;
/** Milliseconds between two banners. */
const BANNERS_APART = 3000;

/** Vivo's quick games: every request gets an ad object of its own. */
export class VivoManager extends QuickGame implements PlatformAdapter {
  BannerAd: HostAd | undefined;
  showBannerTime = 0;
  protected readonly nativeUnit = { adUnitId: UNITS.native };

  otherFun = answerAtOnce;
  recordVideo = answerAtOnce;
  shareVideo = answerAtOnce;
  pauseRecord = silent;
  getCode = (): string => 'xxx';
  login = answerAtOnce;
  pay = answerAtOnce;
  share = answerAtOnce;
  setLanguage = answerInChinese;
  showGamePortalAd = silent;
  canShowEnergyForverVersion = silent;
  getAbName = (cb?: (group: string) => void): void => cb?.('A');

  initSdk(): void {
    this.readInfo();
  }

  private isOlderThan(version: number): boolean {
    // A missing version counts as 0, which is older than both minimums, so such a host gets no
    // ads.
    return (this.PlatformInfo.platformVersionCode ?? 0) < version;
  }

  showVideoAd(_placement: string, ok: () => void, fail: (message?: string) => void): void {
    const ad = this.isOlderThan(SINCE.video) ? undefined : qg().createRewardedVideoAd?.({ posId: UNITS.video });
    // On an old host the ad is undefined; play is called all the same, so that the caller still
    // hears of the failure.
    new HostVideo(ad, { start: 'wait', isWatched: ended, loadsNext: true }).play(ok, fail);
  }

  showBanner(_kind?: unknown, cb?: () => void): void {
    if (this.isOlderThan(SINCE.ads)) cb?.();
    else if (engine.now() - this.showBannerTime >= BANNERS_APART) this.createBanner();
  }

  private createBanner(): void {
    // The old banner has to go first, because overwriting the field would lose the only reference
    // by which it can be hidden.
    this.hideBanner();
    const { screenWidth: width = 0, screenHeight = 0 } = this.PlatformInfo;
    // Full width along the lower edge: on a screen 800 high, top is 800 - 170 = 630.
    const style = { left: 0, top: screenHeight - BANNER_HEIGHT, width, height: BANNER_HEIGHT };
    this.BannerAd = qg().createBannerAd?.({ posId: UNITS.banner, style });
    this.showBannerTime = engine.now();
    this.BannerAd?.onError?.(this.onBannerError);
    quietly(this.BannerAd?.show());
  }

  /**
   * A field and not an inline function, because offError must be given the very function that
   * onError got.
   */
  private readonly onBannerError = (error?: { errCode?: number }): void =>
    LogMgr.getInstance().info(' banner 广告错误', error?.errCode);

  hideBanner(): void {
    this.BannerAd?.hide?.();
    this.BannerAd?.destroy?.();
    this.BannerAd?.offError?.(this.onBannerError);
    this.BannerAd = undefined;
  }

  showInsertAd(_placement?: string, done?: () => void): void {
    if (this.isOlderThan(SINCE.ads)) {
      done?.();
      return;
    }
    const log = LogMgr.getInstance();
    log.info('开始显示插屏视频=============>');
    // On a host without interstitials the optional calls yield undefined and done is still called.
    // Being async, it also turns an exception from createInterstitialAd into a rejection, which is
    // logged without calling done.
    const show = async (): Promise<void> => {
      const ad = qg().createInterstitialAd?.({ posId: UNITS.insert });
      await ad?.load?.();
      await ad?.show();
    };
    show().then(done, (error) => log.info('插屏广告展示失败', error));
  }

  addShortcut(_value: unknown, cb?: (text: string) => void): void {
    askShortcut(qg(), cb);
  }

  checkShortcut(_value: unknown, cb: (exists: boolean) => void): void {
    cb(true);
  }
}
