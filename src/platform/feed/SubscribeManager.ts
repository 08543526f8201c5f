import { PlatformManager } from '../PlatformManager';

/** Asks whether the host may remind the player of something. */
export class SubscribeManager {
  private static one: SubscribeManager | undefined;

  static get instance(): SubscribeManager {
    SubscribeManager.one ??= new SubscribeManager();
    return SubscribeManager.one;
  }

  /** `accepted` runs when the player agrees to the host's message templates. */
  openSubscribe(templates: readonly string[], accepted: () => void): void {
    PlatformManager.getInstance().subscribe(templates, accepted);
  }

  /** WeChat's second question, for reminders that stay. */
  openSubscribeWechatVersion(accepted: () => void): void {
    PlatformManager.getInstance().subscribe([], accepted);
  }

  getOpenId(cb: (id: string | null) => void): void {
    PlatformManager.getInstance().getOpenId(cb);
  }
}
