/*
 * Plays a rewarded video through the page's global `h5api` and takes all else from `PlainHost`.
 * Each call of `showVideoAd` makes its own `VideoRequest`, which the answer code then rewards or
 * ends.
 */
import { LogMgr } from '@/framework';
import { answerAtOnce, type PlatformAdapter } from '../PlatformAdapter';
import { hostObject } from './MiniGameHost';
import { PlainHost } from './PlainHost';
import { VideoRequest } from './VideoRequest';

/** The host's object on the page. */
export interface PageApi {
  playAd(answer: (result: { code: number }) => void): void;
}

/**
 * Only a notice that the video runs; the request stays open until another code arrives.
 */
const PLAYING = 10000;
const WATCHED = 10001;

/** 4399's web games. No edition runs there yet, so no platform names this adapter. */
export class Platform4399Manager extends PlainHost implements PlatformAdapter {
  initSdk = answerAtOnce as () => void;
  hasVerify = (): boolean => false;
  versionName = (): string => '1.1.221';
  hasShare = (): boolean => false;

  showVideoAd(_placement: string, ok: () => void, fail: (message?: string) => void): void {
    const request = new VideoRequest(ok, fail);
    const page = hostObject<PageApi>('h5api');
    // Without the page's object the request ends here, and the optional call below does nothing.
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
