import { LogMgr } from '@/framework';
import { answerAtOnce, answerInChinese, type PlatformAdapter, silent } from '../PlatformAdapter';
import { hostObject } from './MiniGameHost';
import { SpareOperations } from './SpareOperations';
import { VideoRequest } from './VideoRequest';

type Invoke = (answer: (error: unknown, result?: { status?: number }) => void) => void;

/** The host's bridge: gives a function for each name. */
export interface PpxBridge {
  call(name: string): Invoke;
}

/** The PPX host, which offers a rewarded video and nothing else. */
export class PlatformPpxManager extends SpareOperations implements PlatformAdapter {
  initSdk = silent;
  getLaunchOptionsSync = silent;
  getUserInfo = silent;
  checkShortcut = silent;
  youmengTrack = silent;
  shareImg = silent;
  pauseRecord = silent;
  resumeRecord = silent;
  toAppStore = silent;
  openNotify = silent;
  addShortcut = answerAtOnce;
  showInsertAd = answerAtOnce;
  showBanner = answerAtOnce;
  hideBanner = answerAtOnce;
  shark = answerAtOnce;
  otherFun = answerAtOnce;
  recordVideo = answerAtOnce;
  shareVideo = answerAtOnce;
  stopRecorderManager = answerAtOnce;
  canShare = (): boolean => false;
  hasVerify = (): boolean => false;
  getCode = (): string => '';

  login = answerAtOnce;
  pay = answerAtOnce;
  share = answerAtOnce;
  setLanguage = answerInChinese;
  versionName = (): string => '1.1.221';
  checkSign = (): string => '';
  hasShare = (): boolean => false;
  setCharts = silent;
  getCharts = silent;
  hdieBlockAd = silent;
  androidAdCallBack = silent;
  initNativeAd = silent;
  showNativeAd = silent;
  getTouchModeVersion = silent;
  showGamePortalAd = silent;
  showBlockAd = silent;
  hideBlockAd = silent;

  showVideoAd(_placement: string, ok: () => void, fail: (message?: string) => void): void {
    const request = new VideoRequest(ok, fail);
    const play = hostObject<PpxBridge>('__XCgs').call?.('playRewardAd');
    if (!play) request.end();
    play?.((error, result) => {
      if (error) LogMgr.getInstance().info('播放失败', error);
      if (!error && result?.status === 1) request.reward();
      else request.end();
    });
  }
}
