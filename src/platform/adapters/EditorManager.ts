import { LogMgr } from '@/framework';
import type { PlatformAdapter } from '../PlatformAdapter';
import { WebLinkManager } from './WebLinkManager';

/** No host at all: everything succeeds at once, purchases too. No release is built with it. */
export class EditorManager extends WebLinkManager implements PlatformAdapter {
  /** Lets a development build read its tables from a server. */
  enableRemoteCfg = true;
  /** The answers of the last purchase. */
  PayCallBack?: () => void;
  PayErrorCallBack?: () => void;

  override initSdk = (): void => {};
  override canShare = (): boolean => true;
  getEnableRemoteCfg = (): boolean => this.enableRemoteCfg;
  override checkShortcut = (_value: unknown, cb: (exists: boolean) => void): void => cb(false);
  override addShortcut = (_value: unknown, cb: (added: boolean) => void): void => cb(true);
  override youmengTrack = (event: string, group: string, value: string): void =>
    LogMgr.getInstance().debug(event, group, value);

  onPay(_productId: string, _count: number, _price: number, ok: () => void, fail: () => void): void {
    this.PayCallBack = ok;
    this.PayErrorCallBack = fail;
    ok();
  }

  score(): void {
    LogMgr.getInstance().info('调用打开商店API');
  }
}
