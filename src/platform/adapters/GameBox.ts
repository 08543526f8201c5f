import { silent } from '../PlatformAdapter';

/** What a game box can be asked beyond the facade's operations: most of it has nothing to do there. */
export abstract class GameBox {
  abstract gameVersion(): string;

  insertAdSwitchVersion = (): number => 7;
  caidanSwitchVersion = (): number => 2;
  canShowBtnMore = (): boolean => false;
  canCare = (): boolean => false;
  canShowEnergyForverVersion = (): boolean => true;
  setLanguage = (): string => 'CN';

  login = silent;
  pay = silent;
  follow = silent;
  exit = silent;
  openShare = silent;
  initTrack = silent;
  homeToBackgroud = silent;
  backgroudToHome = silent;

  showGamePortalAd = silent;
  initNativeAd = silent;
  showNativeAd = silent;
  closeNativeAd = silent;
  showBlockAd = silent;
  hideBlockAd = silent;
  showNative = silent;
  hideNative = silent;
  showInterNative = silent;
  hideInterNative = silent;
  showFloatIconAd = silent;
  hideFloatIconAd = silent;

  addNotify = silent;
  registerNotify = silent;
  deleteNotify = silent;
  needDouyVefiy = silent;
  interVefiy = silent;
}
