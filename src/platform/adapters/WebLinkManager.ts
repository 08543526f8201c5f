import { answerAtOnce, answerInChinese, type PlatformAdapter, silent } from '../PlatformAdapter';

/** The build for testers on a plain web page: videos succeed at once, nothing can be bought. */
export class WebLinkManager implements PlatformAdapter {
  initSdk = (cb?: () => void): void => cb?.();
  showBanner = answerAtOnce;
  hideBanner = answerAtOnce;
  showInsertAd = answerAtOnce;
  shark = answerAtOnce;
  otherFun = answerAtOnce;
  recordVideo = answerAtOnce;
  stopRecorderManager = answerAtOnce;
  shareVideo = answerAtOnce;
  youmengTrack: PlatformAdapter['youmengTrack'] = silent;
  getUserInfo = silent;
  getLaunchOptionsSync = silent;
  checkShortcut: NonNullable<PlatformAdapter['checkShortcut']> = silent;
  addShortcut: NonNullable<PlatformAdapter['addShortcut']> = silent;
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
  canShare = (): boolean => false;
  getIsZhiTouUser = (): boolean => false;

  showVideoAd(_placement: string, ok: () => void): void {
    ok();
  }
}
