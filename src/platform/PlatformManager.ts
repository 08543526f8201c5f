/*
 * Forwards what the game asks of its host to the one adapter that `adapterOf` gives for the
 * build's platform, kept in `currentPaltform`. `init` or `initSdk` has to run first; until then
 * that field is undefined and requests end here. Where the adapter has no matching method, some
 * requests get a fixed answer, such as null for the open id, and others are dropped without
 * calling their callbacks. A caller that waits has to know which of the two its request is.
 */
import { type HostLog, OVCMSingleBase } from '@/framework';
import { reload } from '@/host/reload';
import { adapterOf } from './adapters/registry';
import { Platform } from './BasePlatform';
import type { HostFeed, PlatformAdapter } from './PlatformAdapter';
import { PlatformSetting, runsOn } from './PlatformSetting';

type Callback = () => void;

/** The one door to the host. What an adapter lacks is answered here; before `init` everything is lacking. */
export class PlatformManager extends OVCMSingleBase {
  currentPaltform: PlatformAdapter | undefined;

  static get currentPlatform(): Platform {
    return PlatformSetting.currentPlatform;
  }

  /** Starts the adapter of this build's host. */
  init(): void {
    this.currentPaltform = adapterOf(PlatformManager.currentPlatform);
    this.initSdk();
  }

  /**
   * Works without `init` too: an adapter that is already set is kept, a missing one is fetched.
   * After `init`, another call starts the same adapter's SDK a second time.
   */
  initSdk(): void {
    this.currentPaltform ??= adapterOf(PlatformManager.currentPlatform);
    this.currentPaltform.initSdk();
  }

  /** The player came through an advertisement. */
  getIsZhiTou(): boolean {
    // The platform is checked first, so on other hosts the answer is false without asking the
    // adapter; `!!` turns a missing method into false as well.
    return runsOn(Platform.BYTEDANCE) && !!this.currentPaltform?.getIsZhiTouUser?.();
  }

  getEnableRemoteCfg(): boolean {
    return runsOn(Platform.EDITOR) && !!this.currentPaltform?.getEnableRemoteCfg?.();
  }

  showBanner(kind: unknown, cb?: Callback): void {
    // Without an adapter the request is dropped and `cb` isn't called; `shark`, `hideBanner` and
    // `showInsertAd` behave the same.
    this.currentPaltform?.showBanner(kind, cb);
  }

  shark(kind: unknown, cb?: Callback): void {
    this.currentPaltform?.shark(kind, cb);
  }

  hideBanner(kind: unknown, cb?: Callback): void {
    this.currentPaltform?.hideBanner(kind, cb);
  }

  showInsertAd(placement?: string, cb?: Callback): void {
    this.currentPaltform?.showInsertAd(placement, cb);
  }

  getLaunchOptionsSync(cb: (options?: unknown) => void): void {
    if (this.currentPaltform?.getLaunchOptionsSync) this.currentPaltform.getLaunchOptionsSync(cb);
    else cb();
  }

  getUserInfo(cb: (name?: string | null, avatar?: string | null) => void): void {
    if (this.currentPaltform?.getUserInfo) this.currentPaltform.getUserInfo(cb);
    else cb(null, null);
  }

  showVideoAd(placement: string, adType: number, ok: Callback, fail: (message?: string) => void): void {
    // The adapter takes `adType` last, after the callbacks, so one that doesn't need it can leave
    // the parameter out. Without an adapter the video fails at once and without a message, which
    // leaves `SdkMgr` no tip to show.
    if (this.currentPaltform) this.currentPaltform.showVideoAd(placement, ok, fail, adType);
    else fail();
  }

  playMultitonVideo(...request: Parameters<NonNullable<PlatformAdapter['playMultitonVideo']>>): void {
    this.currentPaltform?.playMultitonVideo?.(...request);
  }

  checkShortcut(value: unknown, cb: (exists: boolean) => void): void {
    // There is no answer when the method is lacking, so nothing that must go on may hang on `cb`.
    this.currentPaltform?.checkShortcut?.(value, cb);
  }

  /** Only the text "桌面图标添加成功" means that it was added. */
  addShortcut(value: unknown, cb: (answer?: string | boolean) => void): void {
    this.currentPaltform?.addShortcut?.(value, cb);
  }

  otherFun(value: unknown, cb?: Callback): void {
    this.currentPaltform?.otherFun(value, cb);
  }

  recordVideo(value: unknown, cb?: Callback): void {
    this.currentPaltform?.recordVideo(value, cb);
  }

  stopRecorderManager(share: boolean, cb?: (path?: string) => void, shareCb?: Callback): void {
    if (this.currentPaltform) this.currentPaltform.stopRecorderManager(share, cb, shareCb);
    else cb?.();
  }

  youmengTrack(eventKey: string, group: string, value: string, info?: string): void {
    this.currentPaltform?.youmengTrack(eventKey, group, value, info);
  }

  hasVerify(): boolean {
    return !!this.currentPaltform?.hasVerify();
  }

  getNativeCode(cb?: (code: string) => void): void {
    this.currentPaltform?.getCode?.(cb);
  }

  canShare(): boolean {
    return !!this.currentPaltform?.canShare?.();
  }

  pauseRecord(): void {
    this.currentPaltform?.pauseRecord?.();
  }

  resumeRecord(): void {
    this.currentPaltform?.resumeRecord?.();
  }

  openNotify(): void {
    this.currentPaltform?.openNotify?.();
  }

  shareVideo(path: unknown, cb?: Callback): void {
    this.currentPaltform?.shareVideo?.(path, cb);
  }

  shareImg(value: unknown, cb?: Callback): void {
    this.currentPaltform?.shareImg?.(value, cb);
  }

  toAppStore(cb?: Callback): void {
    this.currentPaltform?.toAppStore?.(cb);
  }

  checkCanOpenSideBar(cb: (can: boolean) => void): void {
    // Without a method of the adapter's own, only the editor build says yes.
    if (this.currentPaltform?.checkCanOpenSideBar) this.currentPaltform.checkCanOpenSideBar(cb);
    else cb(runsOn(Platform.EDITOR));
  }

  openSideBar(cb?: (opened: boolean) => void): void {
    if (this.currentPaltform?.openSideBar) this.currentPaltform.openSideBar(cb);
    else cb?.(true);
  }

  /** Whether the game was started from the host's side bar. */
  isFromBroadside(options?: unknown): boolean {
    // The fallback is true here, while `canShare` and `hasVerify` fall back to false.
    return this.currentPaltform?.isFromBroadside ? !!this.currentPaltform.isFromBroadside(options) : true;
  }

  get feed(): HostFeed | undefined {
    return this.currentPaltform?.feed;
  }

  getOpenId(cb: (id: string | null) => void): void {
    if (this.currentPaltform?.getOpenId) this.currentPaltform.getOpenId(cb);
    else cb(null);
  }

  hubReady(): void {
    this.currentPaltform?.hubReady?.();
  }

  /** The host's own log, for errors on players' phones. */
  hostLog(answer: (log: HostLog | null) => void): void {
    if (this.currentPaltform?.hostLog) this.currentPaltform.hostLog(answer);
    else answer(null);
  }

  /** Starts the program anew. */
  restart(): void {
    // This method saves nothing itself; what has to survive must be on the disk before the call.
    if (this.currentPaltform?.restart) this.currentPaltform.restart();
    else reload();
  }

  exit(): void {
    // `close` is missing in some environments, where the call then does nothing.
    if (this.currentPaltform?.exit) this.currentPaltform.exit();
    else globalThis.close?.();
  }

  subscribe(templates: readonly string[], accepted: Callback): void {
    this.currentPaltform?.subscribe?.(templates, accepted);
  }

  onPay(productId: string, count: number, price: number, ok: Callback, fail: Callback): void {
    // An adapter without payment calls neither `ok` nor `fail`, so a screen can't rely on hearing
    // from either.
    this.currentPaltform?.onPay?.(productId, count, price, ok, fail);
  }

  ResumePay(productId: string, ok: (data: string) => void, fail: Callback): void {
    this.currentPaltform?.ResumePay?.(productId, ok, fail);
  }

  score(): void {
    this.currentPaltform?.score?.();
  }
}
