/*
 * Gives adapters of simple hosts a default for operations they may lack, either silence or a fixed
 * answer; a subclass must supply gameVersion itself.
 */
import { answerAtOnce, type PlatformAdapter, silent } from '../PlatformAdapter';
import { SpareOperations } from './SpareOperations';

/** What game boxes and their like answer, and what they can be asked beyond the facade's operations. */
export abstract class GameBox extends SpareOperations {
  /**
   * These are instance fields, so a subclass has to replace them with fields: a prototype method
   * of the same name would stay hidden behind them.
   */
  showBanner = silent;
  hideBanner = silent;
  showInsertAd: PlatformAdapter['showInsertAd'] = answerAtOnce;
  shark = silent;
  otherFun = silent;
  shareVideo = silent;
  toAppStore = silent;
  openNotify = silent;
  hasVerify = (): boolean => false;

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

  checkShortcut(_value: unknown, cb: (exists: boolean) => void): void {
    cb(true);
  }
}
