import { LogMgr } from '@/framework';
import { answerAtOnce, answerInChinese, type PlatformAdapter, silent } from '../PlatformAdapter';
import { hostObject } from './MiniGameHost';
import { VideoRequest } from './VideoRequest';

/** The host's object on the page. */
export interface PageApi {
  playAd(answer: (result: { code: number }) => void): void;
}

const PLAYING = 10000;
const WATCHED = 10001;

/** 4399's web games. No edition runs there yet, so no platform names this adapter. */
export class Platform4399Manager implements PlatformAdapter {
  initSdk = answerAtOnce as () => void;
  showBanner = answerAtOnce;
  hideBanner = answerAtOnce;
  showInsertAd = answerAtOnce;
  otherFun = answerAtOnce;
  shark = answerAtOnce;
  recordVideo = answerAtOnce;
  shareVideo = answerAtOnce;
  stopRecorderManager = answerAtOnce;
  checkShortcut = silent;
  addShortcut = silent;
  getLaunchOptionsSync = silent;
  getUserInfo = silent;
  shareImg = silent;
  youmengTrack = silent;
  pauseRecord = silent;
  resumeRecord = silent;
  toAppStore = silent;
  openNotify = silent;
  canShare = (): boolean => false;
  hasVerify = (): boolean => false;
  getCode = (): string => '';

  login = answerAtOnce;
  pay = answerAtOnce;
  share = answerAtOnce;
  setLanguage = answerInChinese;
  versionName = (): string => '1.1.221';
  hasShare = (): boolean => false;

  showVideoAd(_placement: string, ok: () => void, fail: (message?: string) => void): void {
    const request = new VideoRequest(ok, fail);
    const page = hostObject<PageApi>('h5api');
    if (!page.playAd) {
      LogMgr.getInstance().info('找不到 4399HTML5 API');
      request.end();
    }
    page.playAd?.(({ code }) => {
      if (code === WATCHED) request.reward();
      else if (code !== PLAYING) request.end();
    });
  }
}
