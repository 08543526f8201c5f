import { answerAtOnce, type PlatformAdapter, silent } from '../PlatformAdapter';
import { hostObject } from './MiniGameHost';
import { SpareOperations } from './SpareOperations';

/** The shell's class, reached by the name of a method and its arguments. */
export interface IosShell {
  call(method: string, ...values: unknown[]): void;
}

const answerNothing = (_value: unknown, cb?: (result: null) => void): void => cb?.(null);

/** The iOS app around the game. It answers by calling this adapter, which is the global `SDK` while a request runs. */
export class IosManager extends SpareOperations implements PlatformAdapter {
  private callback?: (code: number) => void;
  private errorcallback?: (code: never) => void;
  private appCallback?: (value: never) => void;

  recordVideo = silent;
  shareVideo = silent;
  stopRecorderManager = silent;
  shareImg = silent;
  addShortcut = silent;
  checkShortcut = silent;
  otherFun = answerAtOnce;
  hasVerify = (): boolean => false;
  canShare = (): boolean => false;

  login = answerNothing;
  pay = answerNothing;
  share = answerNothing;
  setLanguage = (): string => 'zh';
  canShowEnergyForverVersion = (): boolean => true;
  showGamePortalAd = silent;
  initNativeAd = silent;

  initSdk(value?: unknown, cb?: (result: null) => void): void {
    answerNothing(value, cb);
  }

  showBanner(): void {
    this.call('showBannerAd');
  }

  hideBanner(): void {
    this.call('closeBannerAd');
  }

  showInsertAd(): void {
    this.call('showInsertAd');
  }

  showVideoAd(_placement: string, ok: () => void, fail: (message?: string) => void): void {
    this.callback = ok;
    this.errorcallback = fail;
    this.ask('showVideoAd:', 'videoCallback');
  }

  /** Called by the shell: 1 rewarded, -1 failed; all else is no answer. */
  videoCallback(code: number): void {
    const { callback, errorcallback } = this;
    if (code !== 1 && code !== -1) return;
    // The shell may repeat itself.
    this.callback = this.errorcallback = undefined;
    if (code === 1) callback?.(code);
    else errorcallback?.(code as never);
  }

  toAppStore(cb?: () => void): void {
    this.appCallback = cb;
    this.ask('toAppStore:', 'toAppStoreCallback');
  }

  toAppStoreCallback(value: unknown): void {
    this.appCallback?.(value as never);
  }

  /** 1 is a long vibration for the shell, too. */
  shark(kind: unknown): void {
    this.call('shark:', kind === 1 ? 1 : 0);
  }

  youmengTrack(event: string, group: string, value: string): void {
    this.call('onEvent:ab:attributes:', event, group, value);
  }

  openNotify(): void {
    this.call('openNotify');
  }

  override addNotify = (first?: unknown, text?: string): undefined => this.call('addNotify:text:', String(first), text);

  showNativeAd(value: unknown): void {
    this.call('showNativeAd:', value);
  }

  closeNativeAd(): void {
    this.call('closeNativeAd');
  }

  getUserInfo(cb: (name: null, avatar?: string) => void): void {
    cb(null);
  }

  /** Tells the shell where to answer. */
  private ask(method: string, answer: keyof this & string): void {
    Object.assign(globalThis, { SDK: this });
    this.call(method, `window.SDK.${answer}`);
  }

  private call(method: string, ...values: unknown[]): undefined {
    hostObject<IosShell>('IosShell').call?.(method, ...values);
  }
}
