/*
 * Turns the game's requests into calls on the host's global object `my`, which is looked up when
 * needed. `initSdk` has to run before the first video, because until then `video` wraps no ad.
 */
import { answerAtOnce, type PlatformAdapter, silent, tellWaiting } from '../PlatformAdapter';
import { GameBox } from './GameBox';
import { HostVideo } from './HostVideo';
import { hostObject, type MiniGameHost } from './MiniGameHost';

const VIDEO = 'alipay-video';

const my = (): MiniGameHost => hostObject<MiniGameHost>('my');

/** Alipay's mini games. No edition runs there yet, so no platform names this adapter. */
export class AlipayManager extends GameBox implements PlatformAdapter {
  /**
   * Holds an object from the start, so `showVideoAd` needs no check of its own.
   */
  private video = new HostVideo(undefined);

  youmengTrack = silent;
  recordVideo = answerAtOnce;
  stopRecorderManager = answerAtOnce;
  addShortcut = answerAtOnce;
  share = answerAtOnce;
  canShare = (): boolean => false;
  gameVersion = (): string => '1.0.3';

  initSdk(): void {
    this.video = new HostVideo(my().createRewardedAd?.({ adUnitId: VIDEO }), { start: 'load' });
  }

  showVideoAd(_placement: string, ok: () => void, fail: (message?: string) => void): void {
    this.video.play(ok, fail);
  }

  /**
   * Asks in two steps: the player's consent through `getAuthCode`, then the user data. A refusal,
   * an error, an empty answer or a host without `getAuthCode` gives null for both values.
   */
  getUserInfo(cb: (name: string | null, avatar: string | null) => void): void {
    const host = my();
    const fail = (): void => cb(null, null);
    const success = (user?: Record<string, unknown>): void =>
      user ? cb(user.nickName as string, user.avatar as string) : fail();
    const ask = (): void => host.getAuthUserInfo?.({ success, fail });
    if (host.getAuthCode) host.getAuthCode({ scopes: ['auth_user'], success: ask, fail });
    else fail();
  }

  shareImg(value?: unknown, cb?: () => void): void {
    my().onShareAppMessage?.({ success: () => tellWaiting(value, cb) });
  }
}
