import { type PlatformAdapter, silent } from '../PlatformAdapter';
import { PlainHost } from './PlainHost';

/** The build for testers on a plain web page: videos succeed at once, nothing can be bought. */
export class WebLinkManager extends PlainHost implements PlatformAdapter {
  initSdk = (cb?: () => void): void => cb?.();
  checkCanOpenSideBar = silent;
  openSideBar = silent;
  isFromBroadside = silent;
  playMultitonVideo = silent;
  hasVerify = (): boolean => true;
  getIsZhiTouUser = (): boolean => false;

  showVideoAd(_placement: string, ok: () => void): void {
    ok();
  }
}
