import { LogMgr } from '@/framework';
import type { AdResult, HostAd } from './MiniGameHost';
import { VideoRequest } from './VideoRequest';

/** In what the videos of the hosts differ. */
export interface VideoRules {
  /** Most are shown at once, and loaded when that fails. Some have to load first, or do so by themselves. */
  start?: 'show' | 'load' | 'wait';
  /** Whether a close gives the reward; many hosts close without a word when all is well. */
  isWatched?(result?: AdResult): boolean;
  /** Milliseconds until the game hears of a close. */
  delay?: number;
  /** The next one is loaded as soon as this one is closed. */
  loadsNext?: boolean;
  /** False for hosts that refuse by a rejected `show`, and report an error even if the second try goes well. */
  hearsErrors?: boolean;
  /** What the player is told when there is none, given the host's own words; and when it was closed early. */
  failed?(words?: unknown): string | undefined;
  closed?: string;
}

const endedOrSilent = (result?: AdResult): boolean => !result || result.isEnded === true;
/** For hosts that always say how it ended. */
export const ended = (result?: AdResult): boolean => result?.isEnded === true;

/** A host's rewarded video: the same object serves request after request, and each hears of itself only. */
export class HostVideo {
  private drop = (): void => {};

  constructor(
    private readonly ad: HostAd | undefined,
    private readonly rules: VideoRules = {},
  ) {}

  play(ok: () => void, fail: (message?: string) => void): void {
    // The host has forgotten the one before.
    this.drop();
    const { ad } = this;
    const {
      start = 'show',
      isWatched = endedOrSilent,
      delay,
      loadsNext,
      hearsErrors = true,
      failed,
      closed,
    } = this.rules;
    const request = new VideoRequest(ok, fail);
    if (!ad) {
      request.end(0, failed?.());
      return;
    }
    const log = LogMgr.getInstance();
    let isOver = false;
    const finish = (answer: () => void): void => {
      if (isOver) return;
      isOver = true;
      ad.offLoad?.(onLoad);
      ad.offError?.(onError);
      ad.offClose?.(onClose);
      answer();
    };
    const show = (): void => {
      attempt(() => ad.show())
        .catch(() => attempt(() => ad.load?.()).then(() => (isOver ? null : ad.show())))
        .catch(onError);
    };
    const onLoad = (): void => {
      ad.offLoad?.(onLoad);
      show();
    };
    const onError = (error?: unknown, words?: unknown): void => {
      log.info('激励视频 广告显示失败', error);
      finish(() => request.end(0, failed?.(words)));
    };
    const onClose = (result?: AdResult): void =>
      finish(() => {
        if (isWatched(result)) request.reward(delay);
        else request.end(delay, closed);
        if (loadsNext) attempt(() => ad.load?.()).catch(() => {});
      });
    this.drop = () => finish(() => request.end());
    if (hearsErrors) ad.onError?.(onError);
    ad.onClose?.(onClose);
    if (start === 'show') show();
    else ad.onLoad?.(onLoad);
    if (start === 'load') attempt(() => ad.load?.()).catch(onError);
  }
}

/** Hosts refuse by a rejected promise, or at once. */
async function attempt(job: () => unknown): Promise<void> {
  await job();
}
