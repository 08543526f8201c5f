import { engine } from '@/engine';
import { type Services, services } from '@/framework';
import { Platform } from './BasePlatform';
import { HttpMgr } from './HttpMgr';
import { PlatformManager } from './PlatformManager';
import { PlatformSetting } from './PlatformSetting';

/** What lower rooms ask of the platform. */
export function platformServices(): Pick<Services, 'platform' | 'httpGet'> {
  const { currentPlatform } = PlatformSetting;
  return {
    platform: {
      ...services.platform,
      isEditor: currentPlatform === Platform.EDITOR,
      isWechat: currentPlatform === Platform.WECHAT,
      isByteDance: currentPlatform === Platform.BYTEDANCE,
      track: (...event) => PlatformManager.getInstance().youmengTrack(...event),
      restart: () => void engine.host.storage.flush().finally(() => globalThis.location?.reload()),
      exit: () => void engine.host.storage.flush().finally(() => globalThis.close?.()),
    },
    httpGet: (url, params, callback) => HttpMgr.getInstance().httpGet(url, params, callback),
  };
}
