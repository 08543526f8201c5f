import { PlatformManager } from '../PlatformManager';

/** Direct play: from the host's feed the player lands in the middle of a battle. */
export class FeedPlayableMgr {
  private static one: FeedPlayableMgr | undefined;

  static get instance(): FeedPlayableMgr {
    FeedPlayableMgr.one ??= new FeedPlayableMgr();
    return FeedPlayableMgr.one;
  }

  /** 1 or more means that the game was launched into a battle. */
  getLaunchSceneId(): number {
    return PlatformManager.getInstance().feedLaunch().scene ?? -1;
  }

  loadSceneSuccess(): void {
    PlatformManager.getInstance().feedSceneReady();
  }

  /** Reports a play. Hosts without a feed answer (false, true). */
  sendUserData(
    scene: number,
    content: string | undefined,
    time: number,
    cb?: (ok: boolean, result: boolean) => void,
  ): void {
    PlatformManager.getInstance().reportFeedPlay({ scene, content, time }, cb ?? (() => {}));
  }
}
