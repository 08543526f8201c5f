import { engine } from '@/engine';
import { TimeUtils } from '@/framework';
import { GameConfig } from '../config/Config';
import type { TaskInfo } from './CampaignUserData';
import { followDay } from './dayDiff';
import { PlayerRecord } from './PlayerRecord';

export interface ShopInfo {
  /** Days on which the reward could be taken. */
  day: number;
  /** Taken today. */
  isGet: boolean;
  shopList: unknown[];
}

export interface VideoInfo {
  /** Rewarded videos of today. */
  videoTime: number;
  /** Milestones paid today. */
  getNum: number;
}

export interface DailyState {
  /** The last change of the day. */
  time: number;
  shopInfo1: ShopInfo;
  videoInfo: VideoInfo;
  goldTimes: number;
  /** Free ten-draws taken today, by tab. */
  tenLottyInfo: { isGet: number }[];
  /** Videos towards the next free ten-draw, by tab. */
  tenVideos: number[];
  /** Videos towards a free draw, by button. */
  cardVideos: number[];
  /** Entries of today by dungeon. */
  dailyMaterials: { dmid: number; dmnum: number }[];
  /** Levels won by dungeon; they outlast the day. */
  passList: { dmpid: number; dmplevel: number }[];
  newOffLineInfo: { level: number };
  /** In worlds with tasks for every day. */
  dailyTask?: TaskInfo;
}

/** Counters that start again every day. */
export class GameDailyData extends PlayerRecord<DailyState> {
  gameKey = `${GameConfig.AppCacheName}DailyData`;

  protected override example(): object {
    return {
      ...this.createData(),
      tenLottyInfo: [{ isGet: 0 }],
      tenVideos: [0],
      cardVideos: [0],
      dailyMaterials: [{ dmid: 0, dmnum: 0 }],
      passList: [{ dmpid: 0, dmplevel: 0 }],
    };
  }

  createData(): DailyState {
    return {
      time: 0,
      shopInfo1: { day: 0, isGet: false, shopList: [] },
      videoInfo: { videoTime: 0, getNum: 0 },
      goldTimes: 0,
      tenLottyInfo: [],
      tenVideos: [],
      cardVideos: [],
      dailyMaterials: [],
      passList: [],
      newOffLineInfo: { level: 0 },
    };
  }

  protected override repair(): void {
    this.checkDay();
  }

  /** Starts the new day if there is one. */
  checkDay(): void {
    const last = TimeUtils.dayNumber(this.data.time);
    const day = followDay(last, TimeUtils.dayNumber());
    if (day === last) return;
    if (day > last) this.initDailyData();
    else this.data.time = engine.now();
    this.saveData();
  }

  initDailyData(): void {
    const { data } = this;
    data.time = engine.now();
    data.shopInfo1 = { day: data.shopInfo1.day + 1, isGet: false, shopList: [] };
    data.videoInfo = { videoTime: 0, getNum: 0 };
    data.goldTimes = 0;
    data.tenLottyInfo = [];
    data.tenVideos = [];
    data.cardVideos = [];
    data.dailyMaterials = [];
  }

  getShopInfo(): ShopInfo {
    return this.data.shopInfo1;
  }

  /** Today's shop reward was taken. */
  getShopDaily(): void {
    this.data.shopInfo1.isGet = true;
    this.saveData();
  }

  getVideoTime(): VideoInfo {
    return this.data.videoInfo;
  }

  /** One more rewarded video was watched. */
  addVideoTime(): void {
    this.data.videoInfo.videoTime++;
    this.saveData();
  }

  /** So many more milestones were paid. */
  getReward(n: number): void {
    this.data.videoInfo.getNum += n;
    this.saveData();
  }

  getGoldTimes(): number {
    return this.data.goldTimes;
  }

  addGoldTimes(): number {
    this.data.goldTimes++;
    this.saveData();
    return this.data.goldTimes;
  }

  // ---------------------------------------------------------------------------------------------- draws

  getCardVideos(button: number): number {
    return this.data.cardVideos[button - 1] ?? 0;
  }

  addCardVideo(button: number): void {
    this.setCardVideo(button, this.getCardVideos(button) + 1);
  }

  setCardVideo(button: number, count: number): void {
    put(this.data.cardVideos, button - 1, count, () => 0);
    this.saveData();
  }

  /** Tabs: 1 cards, 2 skills. */
  getTenTimes(tab: number): number {
    return this.data.tenVideos[tab - 1] ?? 0;
  }

  addTenTimes(tab: number): number {
    this.subTenTimes(tab, -1);
    return this.getTenTimes(tab);
  }

  subTenTimes(tab: number, n: number): void {
    put(this.data.tenVideos, tab - 1, Math.max(0, this.getTenTimes(tab) - n), () => 0);
    this.saveData();
  }

  getTenGet(tab: number): number {
    return this.data.tenLottyInfo[tab - 1]?.isGet ?? 0;
  }

  addTenGet(tab: number): void {
    put(this.data.tenLottyInfo, tab - 1, { isGet: this.getTenGet(tab) + 1 }, () => ({ isGet: 0 }));
    this.saveData();
  }

  // ---------------------------------------------------------------------------------------------- dungeons

  /** Entries of today. */
  getDailyMaterials(dungeon: number): number {
    return this.data.dailyMaterials.find((entry) => entry.dmid === dungeon)?.dmnum ?? 0;
  }

  addDailyMaterials(dungeon: number): void {
    const entry = this.data.dailyMaterials.find((one) => one.dmid === dungeon);
    if (entry) entry.dmnum++;
    else this.data.dailyMaterials.push({ dmid: dungeon, dmnum: 1 });
    this.saveData();
  }

  /** Levels won, which is the index of the next one. */
  getDailyMaterialsPass(dungeon: number): number {
    return this.data.passList.find((entry) => entry.dmpid === dungeon)?.dmplevel ?? 0;
  }

  /** Winning an old level again changes nothing. */
  passDailyMaterials(dungeon: number, level: number): void {
    const entry = this.data.passList.find((one) => one.dmpid === dungeon);
    if (entry) entry.dmplevel = Math.max(entry.dmplevel, level);
    else this.data.passList.push({ dmpid: dungeon, dmplevel: level });
    this.saveData();
  }

  getNewOffLineTime(): { level: number } {
    return this.data.newOffLineInfo;
  }

  addNewOffLineTime(): void {
    this.data.newOffLineInfo.level++;
    this.saveData();
  }
}

/** Sets a place of a list that may still be shorter. */
function put<V>(list: V[], index: number, value: V, empty: () => V): void {
  while (list.length < index) list.push(empty());
  list[index] = value;
}
