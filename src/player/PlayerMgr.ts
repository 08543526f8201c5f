/*
 * Holds the records of the main world's player and brings them up in a fixed sequence: stored
 * records first, then the change of day, then the test group with its tables, and at last the
 * event that lets loading go on. Afterwards other code reaches the records through the getters,
 * while the base class combines them into bonuses, speed-up and daily resets. The test group also
 * sets the global pay flags, where the edition has a store.
 */
import { ABTestType, BaseEventName, EventMgr, LoadingProcess, LogMgr } from '@/framework';
import { type EvoTaskType, global } from './config/EvoluEnum';
import { TrackId } from './config/GameTrackDataEvent';
import { edition } from './edition';
import { mainWorld } from './mainWorld';
import type { TaskInfo } from './records/CampaignUserData';
import { GameCardData } from './records/GameCardData';
import { GameDailyData } from './records/GameDailyData';
import { GameGMData } from './records/GameGMData';
import { GameGuideData } from './records/GameGuideData';
import { GameShareData } from './records/GameShareData';
import { GameTrackData } from './records/GameTrackData';
import { GameUserData } from './records/GameUserData';
import { VentrelExchangeCodeData } from './records/VentrelExchangeCodeData';
import { VentrelGuideData } from './records/VentrelGuideData';
import { VentrelLoginData } from './records/VentrelLoginData';
import { VentrelMedicineData } from './records/VentrelMedicineData';
import { VentrelSignData } from './records/VentrelSignData';
import { DataMgr } from './tables/DataMgr';
import { WorldPlayerMgr } from './WorldPlayerMgr';

/** The host counts the shows of its videos from here. */
const FREQUENCY_BASE = 10000;

/** The main world's player, who also is the player of the whole game. */
export class PlayerMgr extends WorldPlayerMgr {
  /**
   * Set as soon as preload begins, to keep it from running twice; it doesn't mean that the tables
   * have arrived. That is what isReady tells.
   */
  isLoaded = false;
  /** Records and tables are in place. */
  isReady = false;
  gmLevel = -1;
  gmBase = -1;
  gmTroopList: unknown[] = [];
  /**
   * The base class takes its tables and event names from here, so its calculations and events
   * concern this world.
   */
  protected readonly world = mainWorld;
  protected readonly evolutionEvent = TrackId.age_evolution_X;
  private worldId = 1;
  private data: object | undefined;

  /**
   * The records are created once and the getters hand out these same objects, so a change by one
   * caller is seen by all. Their stored contents come only with preload.
   */
  private readonly udata = new GameUserData();
  private readonly loginData = new VentrelLoginData();
  private readonly guideData = new GameGuideData();
  private readonly trackData = new GameTrackData();
  private readonly cardData = new GameCardData();
  private readonly dailyData = new GameDailyData();
  private readonly shareData = new GameShareData();
  private readonly signData = new VentrelSignData();
  private readonly medicineData = new VentrelMedicineData();
  private readonly gearGuideData = new VentrelGuideData();
  private readonly exchangeData = new VentrelExchangeCodeData();
  private readonly gMData = new GameGMData();

  /** Loads all records, puts the tables of the player's test group in place, and lets the start go on. */
  preload(): void {
    if (this.isLoaded) return;
    this.isLoaded = true;
    const { udata, trackData } = this;
    // The records depend on each other in this order.
    for (const record of [udata, this.loginData, this.guideData, trackData, this.cardData, this.dailyData]) {
      record.getData();
    }
    for (const record of [this.shareData, this.signData, this.medicineData, this.gearGuideData, this.exchangeData]) {
      record.getData();
    }
    // Needs the records loaded, because it moves and resets counts that they have just read.
    if (this.loginData.isSecondDayLogin()) this.startDay();
    // Copied here too, since startDay does it only when a new day has begun.
    trackData.lastDayVideoNum = udata.getLastDayVideoNum();
    // Beyond the first time line the tutorial counts as done, whatever its own record says.
    if (udata.getTimeLineNum() > 1) this.gearGuideData.finishedGuide();
    this.gMData.getData();
    // The rest of the loading hangs on this callback; isReady stays false until the group is known
    // and its tables are in.
    trackData.getSdkAbName((group) => this.enterGroup(group));
    // Doesn't depend on the group's tables: the base class takes 300 seconds when they give no
    // duration.
    this.calculateAddSpeedTime();
  }

  private enterGroup(group: string): void {
    LogMgr.getInstance().info('用户类型：', group);
    if (edition.hasStore()) {
      // Only group B gets false. Without a store neither flag is touched.
      global.isPay = group !== 'B';
      global.isPayStore = true;
    }
    DataMgr.getInstance().reloadConfig(group, () => {
      // Waits for the group's tables, so that the user's data is checked with those in place.
      this.udata.checkData();
      // Set before the event, so that listeners already find the player ready.
      this.isReady = true;
      EventMgr.getInstance().emit(BaseEventName.Loading, LoadingProcess.PlayerCfg);
    });
  }

  getUserData(): GameUserData {
    return this.udata;
  }

  getLoginData(): VentrelLoginData {
    return this.loginData;
  }

  /** The tutorial of the home screen. */
  getGuideData(): GameGuideData {
    return this.guideData;
  }

  getTrackData(): GameTrackData {
    return this.trackData;
  }

  getCardData(): GameCardData {
    return this.cardData;
  }

  getDailyData(): GameDailyData {
    return this.dailyData;
  }

  getShareData(): GameShareData {
    return this.shareData;
  }

  getSignData(): VentrelSignData {
    return this.signData;
  }

  getMedicineData(): VentrelMedicineData {
    return this.medicineData;
  }

  /** The tutorial of the gear board. */
  getGearGuideData(): VentrelGuideData {
    return this.gearGuideData;
  }

  getExchangeCodeData(): VentrelExchangeCodeData {
    return this.exchangeData;
  }

  getGMData(): GameGMData {
    return this.gMData;
  }

  /** Kept for this run only. */
  getServerData(): object | undefined {
    return this.data;
  }

  setServerData(data: object): void {
    this.data = data;
  }

  /** Opens what is open from the start. */
  initUnlocks(): void {
    this.udata.initUnlocks();
  }

  /**
   * Runs from preload, and from the base class's clock when midnight passes during play.
   */
  protected override startDay(): void {
    const { udata } = this;
    // Must come before the reset: with 7 videos today, yesterday becomes 7 and today 0. The other
    // way round, both would be 0.
    udata.setLastDayVideoNum(udata.getTodayVideoNum());
    udata.setTodayVideoNum(0);
    udata.checkDay();
    super.startDay();
    this.trackData.checkDay();
    // The track record keeps a copy of its own, which has to follow the new value.
    this.trackData.lastDayVideoNum = udata.getLastDayVideoNum();
  }

  /** Hears how often the host has shown a rewarded video today. */
  initVideoFrencyEvent(): void {
    EventMgr.getInstance().on(BaseEventName.AdShowFrequency, this, this.onVideoFrequency);
  }

  private onVideoFrequency(shown?: number): void {
    LogMgr.getInstance().info('视频次数', shown);
    // A missing count leaves the old one in place. Counts below the base become 0 instead of
    // negative.
    if (shown !== undefined) GameTrackData.frecuencyVideoNum = Math.max(0, shown - FREQUENCY_BASE);
  }

  getAbType(): string {
    return this.trackData.getAbType();
  }

  getDynamicAbType(): string {
    // Falls back to the fixed group only when the dynamic one is null or undefined.
    return this.trackData.getDynamicAbType() ?? this.getAbType();
  }

  override hasSpeedForGood(): boolean {
    // When true, the base class sets the time left to 9999 and battles stop counting it down.
    return this.udata.getIsPaySpeedUp();
  }

  /** True while a new player still learns to use the shop. */
  isInGuideGameShop(): boolean {
    const { udata } = this;
    // Reaching the second age or time line ends this, even with the tutorial itself unfinished.
    return udata.getTimeLineNum() === 1 && udata.getAgeNum() === 1 && this.gearGuideData.isInGuideGameShop();
  }

  addTask(type: EvoTaskType, amount = 1): void {
    this.udata.addTask(type, amount);
  }

  getTask(): TaskInfo | undefined {
    return this.udata.getTask();
  }

  getTaskReward(worldPos?: unknown): void {
    this.udata.getTaskReward(worldPos);
  }

  /** The world on the screen: 1 main, 2 block, 3 card, 4 goose. */
  getWorldID(): number {
    return this.worldId;
  }

  saveWorldID(id?: number): void {
    // Held in memory only, so a new run begins in world 1. An id of 0 or none also means the main
    // world.
    this.worldId = id || 1;
  }
}

/**
 * Lets code that imports the player take the test types from here as well.
 */
export { ABTestType };
