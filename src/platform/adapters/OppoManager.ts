/*
 * Serves the quick games of the global `qg` with video, banners, a portal to other games and
 * shortcuts. `initSdk` must run before anything is shown: it reads the host's version, creates
 * only those advertisements the version allows and starts the quiet minute for banners. The show
 * and hide methods then work on the stored objects and pass over those that were never created.
 * Native advertisements, vibration and user info come from `QuickGame`, which reads `nativeUnit`
 * from here.
 */
import { engine } from '@/engine';
import { LogMgr } from '@/framework';
import { type PlatformAdapter, silent } from '../PlatformAdapter';
import { ended, HostVideo } from './HostVideo';
import { lowBanner } from './lowBanner';
import type { HostAd, MiniGameHost } from './MiniGameHost';
import { QuickGame, qg } from './QuickGame';

const UNITS = {
  video: 'oppo-video',
  banner: 'oppo-banner',
  gameBanner: 'oppo-game-banner',
  portal: 'oppo-portal',
  native: 'oppo-native',
};
/** Versions of the host from which it offers something. */
const SINCE = { banner: 1051, otherGames: 1076 };
/** Milliseconds after the start without a banner. */
const QUIET = 60_000;
const BANNER_SHIFT = 50;
const TOO_OLD = '快应用平台版本号低于1076，暂不支持互推盒子相关 API';

/** Oppo's quick games. */
export class OppoManager extends QuickGame implements PlatformAdapter {
  /**
   * Holds a single entry under the key 1, set in `initSdk`.
   */
  readonly VideoMap = new Map<number, HostVideo>();
  BannerAd: HostAd | undefined;
  BannerAdHight = 0;
  BannerAdWight = 0;
  gameBannerAd: HostAd | undefined;
  gamePortalAd: HostAd | undefined;
  isSupportGamePortalAd = false;
  /**
   * Holds back only the ordinary banner; `gameBannerAd` may be shown before this turns true.
   */
  canShowBanner = false;
  protected readonly nativeUnit = { adUnitId: UNITS.native };

  addShortcut = silent;
  checkShortcut = silent;
  recordVideo = silent;
  shareVideo = silent;
  login = silent;
  pay = silent;
  share = silent;
  videoCallback = silent;
  setLanguage = (): null => null;
  getInvertTime = (): number => 0;
  override canShowBtnMore = (): boolean => true;
  canShowEnergyForverVersion = (): boolean => true;
  showPushApp = callThird;
  exit = callThird;

  initSdk(): void {
    const host = qg();
    const video = host.createRewardedVideoAd?.({ adUnitId: UNITS.video });
    const failed = (): string => '暂时没有广告，请稍后再试';
    const closed = '播放中途退出，无游戏奖励';
    this.VideoMap.set(1, new HostVideo(video, { start: 'load', isWatched: ended, failed, closed }));
    // Missing info falls back to 0, which lies below both limits, so neither banner nor portal is
    // created. Version 1060 gets the banner (from 1051) but not the games of others (from 1076).
    const { platformVersionCode: version = 0, screenWidth: width = 0, screenHeight: height = 0 } = this.readInfo();
    if (version >= SINCE.banner) this.createBanner(host, { width, height });
    this.isSupportGamePortalAd = version >= SINCE.otherGames;
    if (this.isSupportGamePortalAd) {
      this.gameBannerAd = host.createGameBannerAd?.({ adUnitId: UNITS.gameBanner });
      this.gamePortalAd = host.createGamePortalAd?.({ adUnitId: UNITS.portal });
    } else LogMgr.getInstance().info(TOO_OLD);
    engine.host.setTimeout(() => {
      this.canShowBanner = true;
    }, QUIET);
  }

  private createBanner(host: MiniGameHost, screen: { width: number; height: number }): void {
    const options = { adUnitId: UNITS.banner, style: { left: 0, top: 0, width: screen.width } };
    const onSize = (size: { width: number; height: number }): void => {
      this.BannerAdHight = size.height;
      this.BannerAdWight = size.width;
    };
    this.BannerAd = lowBanner(host, options, screen, onSize, BANNER_SHIFT);
  }

  showVideoAd(_placement: string, ok: () => void, fail: (message?: string) => void): void {
    // The entry exists only after `initSdk`; an earlier call would throw here.
    this.VideoMap.get(1)!.play(ok, fail);
  }

  /**
   * For 'ADResult' the banner of other games comes first, and the ordinary one steps in if its
   * promise is rejected. Every other placement goes straight to the ordinary banner. During the
   * quiet time `own` resolves without showing anything, so nothing is logged then.
   */
  showBanner(placement?: unknown): void {
    const own = async (): Promise<void> => {
      if (this.canShowBanner) await this.BannerAd?.show();
    };
    const games = placement === 'ADResult' && this.gameBannerAd;
    const show = games ? Promise.resolve(games.show()).catch(own) : own();
    show.catch((error: unknown) => LogMgr.getInstance().info('banner广告展示失败', error));
  }

  hideBanner(): void {
    this.gameBannerAd?.hide?.();
    this.BannerAd?.hide?.();
  }

  showInsertAd(_placement?: string, done?: () => void): void {
    // No such advertisement is shown here, but the caller is told at once so that it can go on.
    done?.();
  }

  /** Offers a shortcut to players without one. */
  otherFun(_value: unknown, cb?: (added: never) => void): void {
    const answer = (added: boolean): void => cb?.(added as never);
    // A player who already has the shortcut gets no prompt, and the callback stays silent. True is
    // reported only after a successful installation, false when the check itself fails.
    const success = (isInstalled: boolean): void => {
      if (!isInstalled) qg().installShortcut?.({ success: () => answer(true) });
    };
    qg().hasShortcutInstalled?.({ success, fail: () => answer(false) });
  }

  /** The host's box of other games. */
  showGamePortalAd(_value: unknown, cb?: (message: string | null) => void): void {
    // Answers null when the host offers no portal, and a message when loading or showing is
    // rejected. A portal that opens gives no answer.
    const { gamePortalAd: ad } = this;
    if (!ad) {
      cb?.(null);
      return;
    }
    const fail = (): void => cb?.('暂无内容,请稍后再试');
    const onLoad = (): void => {
      // The listener removes itself, otherwise each further call would add one more and a single
      // load would show the portal several times.
      ad.offLoad?.(onLoad);
      Promise.resolve(ad.show()).catch(fail);
    };
    // Listens before loading, so that a load which finishes at once is not missed.
    ad.onLoad?.(onLoad);
    Promise.resolve(ad.load?.()).catch(fail);
  }
}

/**
 * For operations whose callback is the third argument; the first two are ignored.
 */
function callThird(_first?: unknown, _second?: unknown, cb?: () => void): void {
  cb?.();
}
