/*
 * Fits CloudServerMgr to WeChat: the `wx` host, `wechatStore` and the mini program's own app id.
 */
import { type MiniGameHost, wx } from '../adapters/MiniGameHost';
import { wechatStore } from '../playerId';
import { CloudServerMgr } from './CloudServerMgr';

export class WeachatServerMgr extends CloudServerMgr {
  protected readonly platform = 0;
  protected readonly store = wechatStore;

  protected get host(): MiniGameHost {
    return wx();
  }

  /**
   * Undefined when the host lacks the account call.
   */
  protected get appGameId(): string | undefined {
    return wx().getAccountInfoSync?.().miniProgram?.appId;
  }
}
