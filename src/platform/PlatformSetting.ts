import { Platform } from './BasePlatform';
import { buildSettings } from './buildSettings';

/** The editions of the game. */
export enum AppName {
  Main = 'Main',
  KORVEN = 'KORVEN',
  TALMI = 'TALMI',
  PRESK = 'PRESK',
  BOVRA = 'BOVRA',
  NELTO = 'NELTO',
  FIRVAL = 'FIRVAL',
  SOMBEK = 'SOMBEK',
}

/** Switches on the maker's server: for the reviewers of a host, and for the people who test the game. */
export enum SwitchID {
  ShenHe = 0,
  ShenHe_ABD = 1,
}

/** What this build is: fixed while the program runs. */
export class PlatformSetting {
  static currentApp: AppName = buildSettings.choice('app', AppName, AppName.Main);
  static currentPlatform: Platform = buildSettings.choice('platform', Platform, Platform.GOOGLE);
}

export const runsOn = (...platforms: readonly Platform[]): boolean =>
  platforms.includes(PlatformSetting.currentPlatform);

/** The builds of those who make and test the game: they wait for nothing, and no server is asked about them. */
export const isForTests = (): boolean => runsOn(Platform.EDITOR, Platform.WEB_LINK);
