import { CacheUtils, LogMgr } from '@/framework';
import { answerAtOnce, type PlatformAdapter, silent } from '../PlatformAdapter';
import { GameBox } from './GameBox';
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

export interface GameRecorder {
  on(event: 'start' | 'error' | 'stop', listener: (result?: { videoID?: string }) => void): void;
  off(event: 'stop', listener: (result?: { videoID?: string }) => void): void;
  start(): void;
  stop(): void;
  publishVideo(request: { video: string; callback(error?: unknown): void }): void;
}

interface ImplodeHost {
  implode?: { createRewardedVideoAd(): BoxVideo };
  ks?: { getGameRecorder(): GameRecorder };
}

const host = globalThis as ImplodeHost;
const WATCHED = 2002;
const ANSWER_DELAY = 500;
/** The recorded video that waits to be published. */
const VIDEO_ID = 'ovzmqvideoId';

/** The Implode game box. */
export class ImplodeManager extends GameBox implements PlatformAdapter {
  private rewardedVideoAd: BoxVideo | null = null;
  private recorder: GameRecorder | null = null;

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

  initSdk(): void {
    this.rewardedVideoAd = host.implode?.createRewardedVideoAd() ?? null;
  }

  showVideoAd(_placement: string, ok: () => void, fail: () => void): void {
    const ad = this.rewardedVideoAd;
    const request = new VideoRequest(ok, fail);
    if (!ad) {
      request.end();
      return;
    }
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

  recordVideo(): void {
    this.recorder = host.ks?.getGameRecorder() ?? null;
    // Heard, and nothing more: a recording that fails has no clip when it stops.
    this.recorder?.on('start', silent);
    this.recorder?.on('error', silent);
    this.recorder?.start();
  }

  stopRecorderManager(_share: boolean, cb?: (path?: string) => void): void {
    const { recorder } = this;
    if (!recorder) {
      cb?.();
      return;
    }
    const onStop = (result?: { videoID?: string }): void => {
      recorder.off('stop', onStop);
      if (!result?.videoID) return;
      CacheUtils.saveData(VIDEO_ID, result.videoID);
      cb?.(result.videoID);
    };
    recorder.on('stop', onStop);
    recorder.stop();
  }

  /** Publishes the last recorded video. */
  share(_value: unknown, cb?: (message?: string) => void): void {
    const video = CacheUtils.getData(VIDEO_ID);
    if (!video) {
      cb?.('还没有分享的内容');
      return;
    }
    const callback = (error?: unknown): void => {
      if (error) return;
      CacheUtils.remove(VIDEO_ID);
      cb?.();
    };
    (this.recorder ?? host.ks?.getGameRecorder())?.publishVideo({ video, callback });
  }

  getUserInfo(cb: (name: null, avatar: null) => void): void {
    cb(null, null);
  }

  checkShortcut(_value: unknown, cb: (exists: boolean) => void): void {
    cb(true);
  }

  addShortcut(_value: unknown, cb?: (text: string) => void): void {
    LogMgr.getInstance().info('添加桌面成功');
    cb?.('桌面图标添加成功');
  }

  shareImg(done: unknown): void {
    LogMgr.getInstance().info('分享');
    if (typeof done === 'function') done();
  }
}
