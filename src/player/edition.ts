import { type ABTestType, LogMgr } from '@/framework';
import { IAppManager, Platform, PlatformManager, runsOn, SwitchID } from '@/platform';

/** Left out of all waves while a host reviews the game. */
const HIDDEN_ENEMY = 18;

/** What the edition and its host decide about the player's data. */
export const edition = {
  isGoogle: (): boolean => runsOn(Platform.GOOGLE),
  /** Google Play and the editor have the store, the ad tickets and board tables of their own. */
  hasStore: (): boolean => runsOn(Platform.GOOGLE, Platform.EDITOR),
  /** The build for testers. */
  isWebLink: (): boolean => runsOn(Platform.WEB_LINK),
  /** The host's reviewers must not see this enemy. */
  hidesEnemy: (id: number): boolean => id === HIDDEN_ENEMY && IAppManager.getCheckVersion(SwitchID.ShenHe),
  abTestType: (): ABTestType => IAppManager.getABTestType(),
  /** The switch server's answer for the test groups; nothing without a switch or an answer. */
  abVersion: (): number | undefined => {
    const conf = IAppManager.getABDConf();
    if (!conf) LogMgr.getInstance().info('没有ab配置');
    return conf ? (IAppManager.getABVersion(conf.switchId) ?? undefined) : undefined;
  },
  version: (): string => IAppManager.getUMConf()?.[PlatformManager.currentPlatform] ?? '',
  /** The host's recorder of the screen. */
  recorder: {
    stop: (share: boolean, done: (path?: string) => void): void =>
      PlatformManager.getInstance().stopRecorderManager(share, done),
    share: (path: string, done?: () => void): void => PlatformManager.getInstance().shareVideo(path, done),
  },
};
