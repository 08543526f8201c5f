import { LogMgr } from '@/framework';
import { answerAtOnce, answerInChinese, type PlatformAdapter, silent } from '../PlatformAdapter';

/** No host at all: everything succeeds at once, purchases too. Never ship it. */
export class EditorManager implements PlatformAdapter {
  /** Lets a development build read its tables from a server. */
  enableRemoteCfg = true;
  /** The answers of the last purchase. */
  PayCallBack?: () => void;
  PayErrorCallBack?: () => void;

  initSdk = silent;
  showBanner = answerAtOnce;
  hideBanner = answerAtOnce;
  showInsertAd = answerAtOnce;
  shark = answerAtOnce;
  otherFun = answerAtOnce;
  recordVideo = answerAtOnce;
  stopRecorderManager = answerAtOnce;
  shareVideo = answerAtOnce;
  getUserInfo = silent;
  getLaunchOptionsSync = silent;
  checkCanOpenSideBar = silent;
  openSideBar = silent;
  isFromBroadside = silent;
  playMultitonVideo = silent;
  pauseRecord = silent;
  resumeRecord = silent;
  toAppStore = silent;
  openNotify = silent;
  shareImg = silent;
  login = answerAtOnce;
  pay = answerAtOnce;
  share = answerAtOnce;
  setLanguage = answerInChinese;
  verifyKey = silent;
  getCode = (): string => '';
  hasVerify = (): boolean => true;
  canShare = (): boolean => true;
  getIsZhiTouUser = (): boolean => false;
  getEnableRemoteCfg = (): boolean => this.enableRemoteCfg;

  showVideoAd(_placement: string, ok: () => void): void {
    ok();
  }

  onPay(_productId: string, _count: number, _price: number, ok: () => void, fail: () => void): void {
    this.PayCallBack = ok;
    this.PayErrorCallBack = fail;
    ok();
  }

  youmengTrack(event: string, group: string, value: string): void {
    LogMgr.getInstance().debug(event, group, value);
  }

  checkShortcut(_value: unknown, cb: (exists: boolean) => void): void {
    cb(false);
  }

  addShortcut(_value: unknown, cb: (added: boolean) => void): void {
    cb(true);
  }

  score(): void {
    LogMgr.getInstance().info('调用打开商店API');
  }
}
