/*
 * Loads a side world's records and hands them out, while the speed purchase, the tracking data and
 * the exchange codes come from the main player. Loading fills the records first, then starts a new
 * day if the login record reports one, and then derives what depends on them. Unlocks are opened
 * in a separate call, which needs the loaded user record.
 */
import {
  type GameCardData,
  type GameDailyData,
  type GameTrackData,
  PlayerMgr,
  type VentrelExchangeCodeData,
  type VentrelGuideData,
  type VentrelLoginData,
  type VentrelMedicineData,
  type VentrelSignData,
  WorldPlayerMgr,
  type WorldUserData,
} from '@/player';

export interface SideRecords {
  readonly user: WorldUserData;
  readonly login: VentrelLoginData;
  readonly daily: GameDailyData;
  readonly card: GameCardData;
  readonly sign: VentrelSignData;
  readonly medicine: VentrelMedicineData;
  readonly guide: VentrelGuideData;
}

/** The player of a world beside the main one, with seven records of its own. */
export abstract class SidePlayerMgr extends WorldPlayerMgr {
  private isLoaded = false;

  /**
   * Object.values walks this object in the order in which a subclass writes its keys, so that
   * order decides the loading, not the one in the interface.
   */
  protected abstract readonly records: SideRecords;

  /** Loads the records, once. */
  preloadData(done?: () => void): void {
    if (!this.isLoaded) {
      // Set before loading, so that a nested call doesn't load again; done still runs on each
      // call.
      this.isLoaded = true;
      this.load();
    }
    done?.();
  }

  private load(): void {
    const { user, login, guide } = this.records;
    // The records depend on each other in this order.
    for (const record of Object.values(this.records)) record.getData();
    if (login.isSecondDayLogin()) this.startDay();
    this.calculateAddSpeedTime();
    user.checkData();
    // Age 2 of the first timeline leaves the guide as it is, age 3 finishes it.
    if (user.getTimeLineNum() > 1 || user.getAgeNum() > 2) guide.finishedGuide();
  }

  /** Opens what is open from the start. */
  initUnlocks(): void {
    this.getUserData().initUnlocks();
  }

  /** It is sold in the main world, for every battle. */
  override hasSpeedForGood(): boolean {
    return PlayerMgr.getInstance().hasSpeedForGood();
  }

  getUserData(): WorldUserData {
    return this.records.user;
  }

  getLoginData(): VentrelLoginData {
    return this.records.login;
  }

  getDailyData(): GameDailyData {
    return this.records.daily;
  }

  getCardData(): GameCardData {
    return this.records.card;
  }

  getSignData(): VentrelSignData {
    return this.records.sign;
  }

  getMedicineData(): VentrelMedicineData {
    return this.records.medicine;
  }

  getGearGuideData(): VentrelGuideData {
    return this.records.guide;
  }

  getTrackData(): GameTrackData {
    return PlayerMgr.getInstance().getTrackData();
  }

  getExchangeCodeData(): VentrelExchangeCodeData {
    return PlayerMgr.getInstance().getExchangeCodeData();
  }

  isInGuideGameShop(): boolean {
    const user = this.getUserData();
    return user.getTimeLineNum() === 1 && user.getAgeNum() === 1 && this.getGearGuideData().isInGuideGameShop();
  }
}
