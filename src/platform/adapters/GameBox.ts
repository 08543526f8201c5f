import { silent } from '../PlatformAdapter';
import { SpareOperations } from './SpareOperations';

/** What game boxes and their like can be asked beyond the facade's operations. */
export abstract class GameBox extends SpareOperations {
  abstract gameVersion(): string;

  insertAdSwitchVersion = (): number => 7;
  caidanSwitchVersion = (): number => 2;
  canShowEnergyForverVersion = (): boolean => true;
  setLanguage = (): string => 'CN';

  login = silent;
  pay = silent;
  showGamePortalAd = silent;
  initNativeAd = silent;
  showNativeAd = silent;
  closeNativeAd = silent;
  showBlockAd = silent;
  hideBlockAd = silent;
}
