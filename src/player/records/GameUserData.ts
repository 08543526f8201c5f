import { LanguageType, TimeUtils } from '@/framework';
import { GameConfig } from '../config/Config';
import { Feature } from '../config/rowIds';
import { mainWorld } from '../mainWorld';
import { CAMPAIGN_KEYS, type CampaignState, CampaignUserData } from './CampaignUserData';
import { type Counters, countUp } from './counters';
import { followDay } from './dayDiff';

/** Stands for a kind of video without a daily limit. */
const NO_LIMIT = 9999;

interface GameState extends CampaignState {
  /** Ad tickets, each for one rewarded video. */
  ADNum: number;
  IsPassForever: boolean;
  ISPaySpeedUp: boolean;
  worldLock: boolean;
  todayVideoNum: number;
  lastVideoNum: number;
  /** Videos of the day by kind; the keys count from 0. */
  VideoTime: Counters;
  /** The day of these videos. */
  date: number;
  lang: LanguageType;
  isSetLang: boolean;
}

/** The main world's player, and what was bought and chosen for the whole game. */
export class GameUserData extends CampaignUserData<GameState> {
  gameKey = `${GameConfig.AppCacheName}udata`;
  override aliseMap = {
    ...CAMPAIGN_KEYS,
    ADNum: 'E',
    worldId: 'D',
    // The keys of `VideoTime` end at 11.
    IsPassForever: '12',
    todayVideoNum: 'F',
    lastVideoNum: 'G',
  };

  constructor() {
    super(mainWorld);
    this.features = { ...this.features, [Feature.Worlds]: 'worldLock' };
  }

  createData(): GameState {
    return {
      ...this.newState(),
      ADNum: -1,
      IsPassForever: false,
      ISPaySpeedUp: false,
      worldLock: false,
      todayVideoNum: 0,
      lastVideoNum: 0,
      VideoTime: {},
      date: TimeUtils.dayNumber(),
      lang: LanguageType.zh,
      isSetLang: false,
    };
  }

  protected override repair(isNew: boolean): void {
    super.repair(isNew);
    this.data.ADNum ||= -1;
    this.data.date ||= TimeUtils.dayNumber();
  }

  override checkData(): void {
    super.checkData();
    if (this.data.ADNum === -1) this.data.ADNum = 0;
    this.checkDay();
  }

  /** What was bought and chosen outlasts a new beginning. */
  override cleanData(): void {
    const { ADNum, IsPassForever, ISPaySpeedUp, lang, isSetLang } = this.data;
    super.cleanData();
    Object.assign(this.data, { ADNum, IsPassForever, ISPaySpeedUp, lang, isSetLang });
  }

  /** On a new day all videos can be watched again. */
  checkDay(): void {
    const day = followDay(this.data.date, TimeUtils.dayNumber());
    if (day === this.data.date) return;
    if (day > this.data.date) this.data.VideoTime = {};
    this.data.date = day;
    this.saveData();
  }

  getADNum(): number {
    return this.data.ADNum;
  }

  addADNum(amount: number, worldPos?: unknown): void {
    this.gain('ADNum', amount, worldPos);
    this.saveNow();
  }

  subADNum(amount: number): boolean {
    const isPaid = this.spend('ADNum', amount);
    if (isPaid) this.saveNow();
    return isPaid;
  }

  getWorldLock(): boolean {
    return this.data.worldLock;
  }

  unlockWorldLock(): void {
    this.open('worldLock');
  }

  getIsPaySpeedUp(): boolean {
    return this.data.ISPaySpeedUp;
  }

  changeIsPaySpeedUp(): void {
    this.data.ISPaySpeedUp = true;
    this.saveNow();
  }

  /** The permanent pass: rewards come without videos. */
  getIsPastForever(): boolean {
    return this.data.IsPassForever === true;
  }

  ChangeIsPastForever(): void {
    this.data.IsPassForever = true;
    this.saveNow();
  }

  getLanguage(): LanguageType {
    return this.data.lang;
  }

  setLanguage(language: LanguageType): void {
    this.data.lang = language;
    this.saveData();
  }

  /** True when the player chose the language. */
  getIsSetLang(): boolean {
    return this.data.isSetLang;
  }

  setIsSetLang(): void {
    this.data.isSetLang = true;
    this.saveData();
  }

  getTodayVideoNum(): number {
    return this.data.todayVideoNum || 0;
  }

  setTodayVideoNum(n: number): void {
    this.data.todayVideoNum = n;
    this.saveData();
  }

  getLastDayVideoNum(): number {
    return this.data.lastVideoNum || 0;
  }

  setLastDayVideoNum(n: number): void {
    this.data.lastVideoNum = n;
    this.saveData();
  }

  /** How many videos of a kind may still be watched today. */
  getVideoTime(id: number): number {
    const limit = this.world.tables.getADSLimitCfgByID(id)?.LimitTimes ?? NO_LIMIT;
    return Math.max(0, limit - (this.data.VideoTime[id - 1] ?? 0));
  }

  AddVideoTime(id: number): void {
    countUp(this.data.VideoTime, id - 1);
    this.saveData();
  }
}

export { GameUserData as UserData };
