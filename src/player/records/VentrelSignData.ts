import { engine } from '@/engine';
import { TimeUtils } from '@/framework';
import { GameConfig } from '../config/Config';
import { dayDiff, followDay } from './dayDiff';
import { PlayerRecord } from './PlayerRecord';

interface SignState {
  sevenSignTime: number;
  /** The day of the cycle that was signed last; 0 before the first. */
  sevenSignDay: number;
  /** Today's extra day was taken. */
  isMoreGetOneDay: boolean;
  /** Turns of the wheel today. */
  luckyNum: number;
}

const CYCLE = 7;

/** The seven-day sign-in, which begins again after the seventh day, and the turns of the lucky wheel. */
export class VentrelSignData extends PlayerRecord<SignState> {
  gameKey = `${GameConfig.AppCacheName}SignData`;
  override aliseMap: Record<string, string> = {
    sevenSignTime: 'e',
    sevenSignDay: 'f',
    isMoreGetOneDay: 'g',
    luckyNum: 'h',
  };
  readonly dayDiff = dayDiff;

  createData(): SignState {
    return { sevenSignTime: 0, sevenSignDay: 0, isMoreGetOneDay: false, luckyNum: 0 };
  }

  getSevenSignTime(): number {
    return this.data.sevenSignTime;
  }

  getSevenSignDay(): number {
    return this.data.sevenSignDay;
  }

  isGetSevenMoreOneDay(): boolean {
    return this.data.isMoreGetOneDay;
  }

  /** `now`, here and below: when the player asked for it, perhaps before a video and midnight. */
  todayIsSevenSigned(now = engine.now()): boolean {
    const last = TimeUtils.dayNumber(this.data.sevenSignTime);
    const day = followDay(last, TimeUtils.dayNumber(now));
    if (day < last) this.data.sevenSignTime = now;
    return day <= last;
  }

  /** Signs today. False, and nothing changes, when that was done already: the reward belongs to a true answer. */
  signSeven(now = engine.now()): boolean {
    if (this.todayIsSevenSigned(now)) return false;
    this.data.sevenSignTime = now;
    this.signDay();
    return true;
  }

  /** Signs the next day as well, once a day and after today's. */
  getSevenMoreOneDay(now = engine.now()): boolean {
    if (!this.todayIsSevenSigned(now) || this.data.isMoreGetOneDay) return false;
    this.data.isMoreGetOneDay = true;
    this.signDay();
    return true;
  }

  private signDay(): void {
    this.data.sevenSignDay = (this.data.sevenSignDay % CYCLE) + 1;
    this.saveData();
  }

  resetSecondDayData(): void {
    this.data.luckyNum = 0;
    this.data.isMoreGetOneDay = false;
    this.saveData();
  }

  getLuckyNumValue(): number {
    return this.data.luckyNum || 0;
  }

  addLuckyNum(): void {
    this.data.luckyNum = this.getLuckyNumValue() + 1;
    this.saveData();
  }
}
