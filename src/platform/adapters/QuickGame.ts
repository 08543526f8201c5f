/*
 * Holds what adapters for the global `qg` share: system info, vibration and native advertisements.
 * A subclass supplies `nativeUnit`, which `initNativeAd` uses to create the advertisement;
 * `showNativeAd` then reports to that same object.
 */
import { silent } from '../PlatformAdapter';
import { type AdOptions, hostObject, type MiniGameHost, type NativeAd, type SystemInfo } from './MiniGameHost';
import { SpareOperations } from './SpareOperations';

export const qg = (): MiniGameHost => hostObject<MiniGameHost>('qg');

/** What the two hosts of quick games answer alike. */
export abstract class QuickGame extends SpareOperations {
  PlatformInfo: SystemInfo = {};
  private nativeAd: NativeAd | undefined;
  private shown: { adId: string } | undefined;

  protected abstract readonly nativeUnit: AdOptions;

  stopRecorderManager = silent;
  youmengTrack = silent;
  shareImg = silent;
  toAppStore = silent;
  openNotify = silent;
  canShare = (): boolean => false;
  hasVerify = (): boolean => false;

  closeNativeAd = silent;
  showBlockAd = silent;
  hideBlockAd = silent;

  protected readInfo(): SystemInfo {
    this.PlatformInfo = qg().getSystemInfoSync?.() ?? {};
    return this.PlatformInfo;
  }

  shark(kind: unknown): void {
    // Exactly the number 1 vibrates long; everything else, a missing kind included, vibrates
    // short.
    if (kind === 1) qg().vibrateLong?.();
    else qg().vibrateShort?.();
  }

  getUserInfo(cb: (name: null, avatar: null) => void): void {
    cb(null, null);
  }

  /** An advertisement that the game draws itself. */
  initNativeAd(_value: unknown, cb?: (ads: { adId: string }[] | null) => void): void {
    // Only one native advertisement is kept, so the previous one is released before its reference
    // is overwritten.
    this.nativeAd?.destroy?.();
    this.nativeAd = qg().createNativeAd?.(this.nativeUnit);
    this.nativeAd?.onLoad((result) => {
      const ads = result?.adList ?? [];
      cb?.(ads);
      // Only the first of the ads is reported as shown. An empty list leaves `shown` undefined,
      // and nothing is reported.
      [this.shown] = ads;
      if (this.shown) this.nativeAd?.reportAdShow({ adId: this.shown.adId });
    });
    this.nativeAd?.onError?.(() => cb?.(null));
  }

  /**
   * Reports a click on the ad with this id, and does nothing before `initNativeAd` has created
   * one.
   */
  showNativeAd(adId: string): void {
    this.nativeAd?.reportAdClick({ adId });
  }
}
