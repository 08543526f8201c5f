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
    return PlatformManager.getInstance().feedLaunch().card ?? -1;
  }

  getLaunchFromFeedcard(): boolean {
    return this.getLaunchCardId() !== -1;
  }
}
