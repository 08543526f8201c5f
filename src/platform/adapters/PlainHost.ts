/*
 * Supplies default answers for the platform operations, so that an adapter for a meagre host only
 * adds what its host can do. The answers are fields, set on each instance during construction, so
 * a subclass replaces them with fields of its own.
 */
import { answerAtOnce, answerInChinese, type PlatformAdapter, silent } from '../PlatformAdapter';

/** What hosts answer that offer the game a video and hardly anything else. */
export abstract class PlainHost {
  showBanner = answerAtOnce;
  hideBanner = answerAtOnce;
  showInsertAd = answerAtOnce;
  shark = answerAtOnce;
  otherFun = answerAtOnce;
  recordVideo = answerAtOnce;
  stopRecorderManager = answerAtOnce;
  shareVideo = answerAtOnce;
  youmengTrack: PlatformAdapter['youmengTrack'] = silent;
  getUserInfo = silent;
  getLaunchOptionsSync = silent;
  /**
   * The wider type leaves a subclass free to put a different function here.
   */
  checkShortcut: NonNullable<PlatformAdapter['checkShortcut']> = silent;
  addShortcut: NonNullable<PlatformAdapter['addShortcut']> = silent;
  pauseRecord = silent;
  resumeRecord = silent;
  toAppStore = silent;
  openNotify = silent;
  shareImg = silent;
  login = answerAtOnce;
  pay = answerAtOnce;
  share = answerAtOnce;
  setLanguage = answerInChinese;
  verifyKey = silent;
  getCode = (): string => '';
  canShare = (): boolean => false;
}
