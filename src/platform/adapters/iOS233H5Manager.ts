/*
 * Answers the game's platform calls on a page whose host puts an ad object on the global scope.
 * Rewarded videos are what gets passed on to that host: the same ad type goes into the support
 * check and into the showing, and the statuses that come back are turned into calls on one
 * VideoRequest per showing. Name, shortcut and sharing are answered here without asking the host.
 */
import { LogMgr } from '@/framework';
import { answerAtOnce, type PlatformAdapter, silent, tellWaiting } from '../PlatformAdapter';
import { GameBox } from './GameBox';
import { VideoRequest } from './VideoRequest';

/** The host's ad object. */
export interface MetaH5Ad {
  /** `data` is 1 when the host can show ads of that type. */
  isSupport(type: number, answer: (result: { code: number; data?: number }) => void): void;
  /** `notice` comes at every change. */
  showAd(type: number, notice: (result: { data?: { status: number } }) => void): void;
}

const REWARDED_VIDEO = 1;
const REWARD_DELAY = 500;

enum Status {
  failed = -1,
  playing = 0,
  closed = 1,
  skipped = 2,
  clicked = 3,
  rewarded = 4,
}

const NAMES: Record<Status, string> = {
  [Status.failed]: '广告播放失败',
  [Status.playing]: '广告播放成功',
  [Status.closed]: '广告播放关闭',
  [Status.skipped]: '广告播放跳过',
  [Status.clicked]: '广告播放点击',
  [Status.rewarded]: '获取奖励',
};

/**
 * Looked up at each use and not once at load, so an object that the page adds later is still
 * found.
 */
const metaAd = (): MetaH5Ad | undefined => (globalThis as { MetaH5Ad?: MetaH5Ad }).MetaH5Ad;

/** The web build on the 233 host. */
export class iOS233H5Manager extends GameBox implements PlatformAdapter {
  recordVideo = silent;
  stopRecorderManager = silent;
  youmengTrack = silent;
  share = answerAtOnce;
  gameVersion = (): string => '1.0.3';
  canShare = (): boolean => false;

  /**
   * Both answers go to the log and nowhere else: showVideoAd asks for an ad whatever came back
   * here.
   */
  initSdk(): void {
    const log = LogMgr.getInstance();
    metaAd()?.isSupport(REWARDED_VIDEO, ({ code, data }) => {
      if (code === 0) log.info('MetaH5Ad获取成功');
      else log.error('MetaH5Ad获取失败');
      if (data === 1) log.info('支持的广告类型');
      else log.error('MetaH5Ad不支持该类型');
    });
  }

  showVideoAd(_placement: string, ok: () => void, fail: () => void): void {
    const request = new VideoRequest(ok, fail);
    const ad = metaAd();
    if (!ad) {
      request.end();
      return;
    }
    ad.showAd(REWARDED_VIDEO, ({ data }) => {
      const status: Status | undefined = data?.status;
      // A notice without data says nothing about the ad. Status 0 is a real one, hence the
      // comparison with undefined.
      if (status === undefined) return;
      if (status === Status.failed) LogMgr.getInstance().error(NAMES[status]);
      else LogMgr.getInstance().info(NAMES[status]);
      // One showing can bring several notices. Playing and clicked leave the request open, 4 asks
      // for the reward after the delay, and -1, 1 and 2 end it.
      if (status === Status.rewarded) request.reward(REWARD_DELAY);
      else if (status !== Status.playing && status !== Status.clicked) request.end();
    });
  }

  getUserInfo(cb: (name?: null, avatar?: null) => void): void {
    cb();
  }

  addShortcut(_value: unknown, cb?: (text: string) => void): void {
    cb?.('暂不支持该功能');
  }

  shareImg(value?: unknown, cb?: () => void): void {
    LogMgr.getInstance().info('分享');
    tellWaiting(value, cb);
  }
}
