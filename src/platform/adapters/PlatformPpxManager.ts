/*
 * Plays a rewarded video through the bridge under the global `__XCgs`; the other operations do
 * nothing or answer at once. `showVideoAd` asks the bridge for the function named 'playRewardAd',
 * calls it with a listener and settles a fresh `VideoRequest` by what comes back.
 */
import { LogMgr } from '@/framework';
import { answerAtOnce, type PlatformAdapter, silent } from '../PlatformAdapter';
import { hostObject } from './MiniGameHost';
import { PlainHost } from './PlainHost';
import { VideoRequest } from './VideoRequest';

/**
 * Takes a listener that gets the error first and the result second.
 */
type Invoke = (answer: (error: unknown, result?: { status?: number }) => void) => void;

/** The host's bridge: gives a function for each name. */
export interface PpxBridge {
  call(name: string): Invoke;
}

/** The PPX host, which offers a rewarded video and nothing else. */
export class PlatformPpxManager extends PlainHost implements PlatformAdapter {
  initSdk = silent;
  override addShortcut = answerAtOnce;
  hasVerify = (): boolean => false;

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
    // Without the bridge, or without a function for this name, the request ends at once.
    if (!play) request.end();
    play?.((error, result) => {
      if (error) LogMgr.getInstance().info('播放失败', error);
      // Only status 1 without an error is rewarded. A missing result or another status ends the
      // request just as an error does, but only the error is logged.
      if (!error && result?.status === 1) request.reward();
      else request.end();
    });
  }
}
