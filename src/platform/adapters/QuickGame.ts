import { silent } from '../PlatformAdapter';
import { type AdOptions, hostObject, type MiniGameHost, type NativeAd, type SystemInfo } from './MiniGameHost';

export const qg = (): MiniGameHost => hostObject<MiniGameHost>('qg');

/** What the two hosts of quick games answer alike. */
export abstract class QuickGame {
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
  canCare = (): boolean => false;

  closeNativeAd = silent;
  addNotify = silent;
  needDouyVefiy = silent;
  interVefiy = silent;
  showNative = silent;
  hideNative = silent;
  showInterNative = silent;
  hideInterNative = silent;
  showFloatIconAd = silent;
  hideFloatIconAd = silent;
  initTrack = silent;
  showBlockAd = silent;
  hideBlockAd = silent;
  homeToBackgroud = silent;
  backgroudToHome = silent;
  registerNotify = silent;
  deleteNotify = silent;

  protected readInfo(): SystemInfo {
    this.PlatformInfo = qg().getSystemInfoSync?.() ?? {};
    return this.PlatformInfo;
  }

  shark(kind: unknown): void {
    if (kind === 1) qg().vibrateLong?.();
    else qg().vibrateShort?.();
  }

  getUserInfo(cb: (name: null, avatar: null) => void): void {
    cb(null, null);
  }

  /** An advertisement that the game draws itself. */
  initNativeAd(_value: unknown, cb?: (ads: { adId: string }[] | null) => void): void {
    this.nativeAd?.destroy?.();
    this.nativeAd = qg().createNativeAd?.(this.nativeUnit);
    this.nativeAd?.onLoad((result) => {
      const ads = result?.adList ?? [];
      cb?.(ads);
      [this.shown] = ads;
      if (this.shown) this.nativeAd?.reportAdShow({ adId: this.shown.adId });
    });
    this.nativeAd?.onError?.(() => cb?.(null));
  }

  showNativeAd(adId: string): void {
    this.nativeAd?.reportAdClick({ adId });
  }
}
