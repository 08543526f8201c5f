import type { HostFeed } from '../PlatformAdapter';
import { PlatformManager } from '../PlatformManager';

/** Direct play: from the host's feed the player lands in the middle of a battle. Hosts without a feed answer at once. */
export class FeedPlayableMgr {
  private static one: FeedPlayableMgr | undefined;

  static get instance(): FeedPlayableMgr {
    FeedPlayableMgr.one ??= new FeedPlayableMgr();
    return FeedPlayableMgr.one;
  }

  private get feed(): HostFeed | undefined {
    return PlatformManager.getInstance().feed;
  }

  /** 1 or more means that the game was launched into a battle. */
  getLaunchSceneId(): number {
    return this.feed?.launch().scene ?? -1;
  }

  loadSceneSuccess(): void {
    this.feed?.sceneReady();
  }

  /** Reports a play; `time` in seconds. */
  sendUserData(
    scene: number,
    content: string | undefined,
    time: number,
    cb: (ok: boolean, result: boolean) => void = () => {},
  ): void {
    if (this.feed) this.feed.sendUserData(scene, content, time, cb);
    else cb(false, true);
  }

  requestFeedSubscribe(scene: number, contents: readonly unknown[], cb: (ok: boolean, result: boolean) => void): void {
    if (this.feed) this.feed.requestFeedSubscribe(scene, contents, cb);
    else cb(false, true);
  }

  checkFeedSubscribeStatus(scene: number, cb: (isSubscribed: boolean) => void): void {
    if (this.feed) this.feed.checkFeedSubscribeStatus(scene, cb);
    else cb(true);
  }

  getOpenId(cb: (id: string | null) => void): void {
    if (this.feed) this.feed.getOpenId(cb);
    else cb(null);
  }

  /** Sends the reports again that nobody has confirmed. */
  requestAny(): void {
    this.feed?.requestAny();
  }
}
