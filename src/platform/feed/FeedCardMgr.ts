import { PlatformManager } from '../PlatformManager';

/** Tells whether a card in the host's feed brought the player here. */
export class FeedCardMgr {
  private static one: FeedCardMgr | undefined;

  static get instance(): FeedCardMgr {
    FeedCardMgr.one ??= new FeedCardMgr();
    return FeedCardMgr.one;
  }

  /** -1 for none. */
  getLaunchCardId(): number {
    return PlatformManager.getInstance().feed?.launch().card ?? -1;
  }

  getLaunchFromFeedcard(): boolean {
    return this.getLaunchCardId() !== -1;
  }

  /** What the host wants to be done for its card; null on hosts without one. */
  getTaskTarget(cb: (task: unknown) => void): void {
    const { currentPaltform: host } = PlatformManager.getInstance();
    if (host?.getFeedTask) host.getFeedTask(cb);
    else cb(null);
  }

  getOpenId(cb: (id: string | null) => void): void {
    PlatformManager.getInstance().getOpenId(cb);
  }
}
