import { Platform, PlatformSetting, SdkMgr, SwitchID } from '@/platform';

/** Testers and developers may open the games' test panels. */
export const mayDebug = (): boolean =>
  SdkMgr.getInstance().getCheckVersion(SwitchID.ShenHe_ABD) ||
  [Platform.EDITOR, Platform.WEB_LINK].includes(PlatformSetting.currentPlatform);
