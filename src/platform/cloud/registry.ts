import { Platform } from '../BasePlatform';
import { ByteDanceServerMgr } from './ByteDanceServerMgr';
import type { CloudServerMgr } from './CloudServerMgr';
import { WeachatServerMgr } from './WeachatServerMgr';

/** Hosts whose players have a copy on the server; a build for one platform keeps its own line. */
export const CLOUDS: Partial<Record<Platform, new (url: string, appId: number, isOpened: boolean) => CloudServerMgr>> =
  {
    [Platform.WECHAT]: WeachatServerMgr,
    [Platform.BYTEDANCE]: ByteDanceServerMgr,
  };
