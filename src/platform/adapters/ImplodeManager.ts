import { LogMgr } from '@/framework';
import { answerAtOnce, type PlatformAdapter, silent, tellWaiting } from '../PlatformAdapter';
import { hostObject, type MiniGameHost } from './MiniGameHost';
import { RecordingBox } from './RecordingBox';
import { ADDED } from './shortcut';
import { VideoRequest } from './VideoRequest';

type Listener = (result?: { code?: number }) => void;

/** The rewarded video of the game box. */
export interface BoxVideo {
  onError(listener: Listener): void;
  offError(listener: Listener): void;
  onClose(listener: Listener): void;
  offClose(listener: Listener): void;
  onCompleted(listener: Listener): void;
  offCompleted(listener: Listener): void;
  load(): Promise<void>;
  show(): Promise<void>;
}

export interface GameBoxHost {
  createRewardedVideoAd(): BoxVideo;
}

const WATCHED = 2002;
const ANSWER_DELAY = 500;

/** The Implode game box. */
export class ImplodeManager extends RecordingBox implements PlatformAdapter {
  private rewardedVideoAd: BoxVideo | null = null;
  /** Ends the request that is still open. */
  private drop = (): void => {};

  showBanner = silent;
  hideBanner = silent;
  showInsertAd = answerAtOnce;
  shark = silent;
  otherFun = silent;
  shareVideo = silent;
  youmengTrack = silent;
  getCode = silent;
  getLaunchOptionsSync = silent;
  checkCanOpenSideBar = silent;
  openSideBar = silent;
  pauseRecord = silent;
  resumeRecord = silent;
  toAppStore = silent;
  openNotify = silent;
  gameVersion = (): string => '1.0.4';
  hasVerify = (): boolean => false;
  canShare = (): boolean => true;

  /** The box lies inside of another host, which has the recorder. */
  protected recordingHost(): MiniGameHost {
    return hostObject<MiniGameHost>('ks');
  }

  initSdk(): void {
    this.rewardedVideoAd = hostObject<GameBoxHost>('implode').createRewardedVideoAd?.() ?? null;
  }

  showVideoAd(_placement: string, ok: () => void, fail: () => void): void {
    const ad = this.rewardedVideoAd;
    const request = new VideoRequest(ok, fail);
    if (!ad) {
      request.end();
      return;
    }
    this.drop();
    const log = LogMgr.getInstance();
    const onError: Listener = (error) => {
      log.info(error);
      finish(() => request.end());
    };
    const onClose: Listener = (result) => {
      log.info('RewardedVideo onClose', result);
      finish(() => request.end());
    };
    const onCompleted: Listener = (result) => {
      const isWatched = !result || result.code === WATCHED;
      log.info(isWatched ? '成功回调' : '失败回调');
      finish(() => (isWatched ? request.reward(ANSWER_DELAY) : request.end(ANSWER_DELAY)));
    };
    const finish = (answer: () => void): void => {
      ad.offError(onError);
      ad.offClose(onClose);
      ad.offCompleted(onCompleted);
      answer();
    };
    this.drop = () => finish(() => request.end());
    ad.onError(onError);
    ad.onClose(onClose);
    ad.onCompleted(onCompleted);
    ad.show()
      .catch(() => ad.load().then(() => ad.show()))
      .catch((error) => {
        log.info('激励视频 广告显示失败', error);
        finish(() => request.end());
      });
  }

  getUserInfo(cb: (name: null, avatar: null) => void): void {
    cb(null, null);
  }

  checkShortcut(_value: unknown, cb: (exists: boolean) => void): void {
    cb(true);
  }

  addShortcut(_value: unknown, cb?: (text: string) => void): void {
    LogMgr.getInstance().info('添加桌面成功');
    cb?.(ADDED);
  }

  shareImg(value?: unknown, cb?: () => void): void {
    LogMgr.getInstance().info('分享');
    tellWaiting(value, cb);
  }
}
