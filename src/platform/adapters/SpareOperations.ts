import { silent } from '../PlatformAdapter';

/** What hosts were asked for at one time, and what none of them does any more. The game never calls it. */
export abstract class SpareOperations {
  canCare = (): boolean => false;
  canShowBtnMore = (): boolean => false;
  verifyKey = silent;
  addNotify = silent;
  registerNotify = silent;
  deleteNotify = silent;
  openShare = silent;
  initTrack = silent;
  follow = silent;
  homeToBackgroud = silent;
  backgroudToHome = silent;
  needDouyVefiy = silent;
  interVefiy = silent;

  showNative = silent;
  hideNative = silent;
  showInterNative = silent;
  hideInterNative = silent;
  showFloatIconAd = silent;
  hideFloatIconAd = silent;
}
