/*
 * Lets the game run in a box that itself lies inside another host. The rewarded video comes from
 * the global `implode`, while recording is inherited and works on the global `ks`. `initSdk` has
 * to run first: it wraps the box's video with `adOf` into the shape `HostVideo` expects, and
 * `showVideoAd` then only plays that wrapper. `isWatched` decides from the box's result whether a
 * video counts. Shortcut and user info are answered on the spot, without a request to the box.
 */
import { LogMgr } from '@/framework';
import { type PlatformAdapter, silent, tellWaiting } from '../PlatformAdapter';
import { HostVideo } from './HostVideo';
import { type AdResult, type HostAd, hostObject, type MiniGameHost } from './MiniGameHost';
import { RecordingBox } from './RecordingBox';
import { ADDED } from './shortcut';

type BoxResult = AdResult & { code?: number };
type Listener = (result?: BoxResult) => void;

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
  /**
   * Stands in without an advertisement until `initSdk` replaces it, so `showVideoAd` has an object
   * to call at any time.
   */
  private video = new HostVideo(undefined);

  youmengTrack = silent;
  getCode = silent;
  getLaunchOptionsSync = silent;
  checkCanOpenSideBar = silent;
  openSideBar = silent;
  gameVersion = (): string => '1.0.4';
  canShare = (): boolean => true;

  /** The box lies inside of another host, which has the recorder. */
  protected recordingHost(): MiniGameHost {
    return hostObject<MiniGameHost>('ks');
  }

  initSdk(): void {
    // Without the box `hostObject` gives an empty object, so `video` is undefined and `HostVideo`
    // is built without an advertisement.
    const video = hostObject<GameBoxHost>('implode').createRewardedVideoAd?.();
    this.video = new HostVideo(video && adOf(video), { isWatched, delay: ANSWER_DELAY });
  }

  showVideoAd(_placement: string, ok: () => void, fail: () => void): void {
    this.video.play(ok, fail);
  }

  getUserInfo(cb: (name: null, avatar: null) => void): void {
    cb(null, null);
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

/** The box tells a video that ran to its end from one that was closed, which counts as an error here. */
const adOf = (video: BoxVideo): HostAd => ({
  load: () => video.load(),
  show: () => video.show(),
  // Only a video that ran to its end arrives as a close; the box's own close event goes to the
  // error listener below.
  onClose: (listener) => video.onCompleted(listener),
  offClose: (listener) => video.offCompleted(listener),
  // One listener hangs on two events, so `offError` has to take it off both. The listener is
  // handed on unwrapped, because the box can only remove the function it was given.
  onError: (listener) => {
    video.onError(listener);
    video.onClose(listener);
  },
  offError: (listener) => {
    video.offError(listener);
    video.offClose(listener);
  },
});

/**
 * No result at all counts as watched. With a result the code decides: 2002 gives true, while 2001
 * or a missing code gives false.
 */
function isWatched(result?: BoxResult): boolean {
  const isRight = !result || result.code === WATCHED;
  LogMgr.getInstance().info(isRight ? '成功回调' : '失败回调');
  return isRight;
}
