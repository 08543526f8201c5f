import { engine } from '@/engine';
import { TimeUtils } from '@/framework';
import { GameConfig } from '../config/Config';
import { dayDiff, followDay } from './dayDiff';
import { PlayerRecord } from './PlayerRecord';

interface LoginInfo {
  firstEnterTime: number;
  loginTime: number;
  loginCount: number;
  loginTodayCount: number;
  /** Days with a start. */
  loginDay: number;
  /** Milliseconds between the last two starts. */
  interval: number;
}

/** When and how often the game was started. */
export class VentrelLoginData extends PlayerRecord<{ loginInfo: LoginInfo }> {
  gameKey = `${GameConfig.AppCacheName}LoginData`;
  override aliseMap: Record<string, string> = {
    loginTime: '2',
    firstEnterTime: '3',
    loginCount: '4',
    loginTodayCount: '5',
    loginDay: '6',
    interval: '7',
    loginInfo: '8',
  };
  readonly dayDiff = dayDiff;
  private isCounted = false;
  private passedDays = 0;

  createData(): { loginInfo: LoginInfo } {
    return {
      loginInfo: { firstEnterTime: 0, loginTime: 0, loginCount: 0, loginTodayCount: 0, loginDay: 0, interval: 0 },
    };
  }

  protected override repair(): void {
    this.calculateLoginTime();
  }

  /** Counts this start, once. */
  calculateLoginTime(force = false): void {
    if (this.isCounted && !force) return;
    this.isCounted = true;
    const now = engine.now();
    const info = this.data.loginInfo;
    info.firstEnterTime ||= now;
    info.interval = Math.max(0, now - info.loginTime);
    this.passDay();
    info.loginTodayCount++;
    info.loginCount++;
    // A clock that has gone back over midnight stays in the day that has begun.
    info.loginTime = Math.max(info.loginTime, now);
  }

  /** True once on every new calendar day, also for a game that stays open. */
  passDay(): boolean {
    const info = this.data.loginInfo;
    const last = TimeUtils.dayNumber(info.loginTime);
    const days = followDay(last, TimeUtils.dayNumber()) - last;
    if (days === 0) return false;
    info.loginTime = engine.now();
    if (days > 0) {
      this.passedDays = days;
      info.loginTodayCount = 0;
      info.loginDay++;
    }
    this.saveData();
    return days > 0;
  }

  /** True when this start was the first of a day. */
  isSecondDayLogin(): boolean {
    return this.passedDays > 0;
  }

  getLoginCount(): number {
    return this.data.loginInfo.loginCount;
  }

  getLoginDay(): number {
    return this.data.loginInfo.loginDay;
  }
}
