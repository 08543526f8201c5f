export { AppManager, IAppManager } from './AppManager';
export { deviceCountry } from './adapters/SdkManager';
export { Platform } from './BasePlatform';
export { HttpMgr } from './HttpMgr';
export type { PlatformAdapter } from './PlatformAdapter';
export * from './PlatformConfig';
export { PlatformManager } from './PlatformManager';
export { AppName, PlatformSetting, SwitchID } from './PlatformSetting';
export { AdType, SdkMgr } from './SdkMgr';
