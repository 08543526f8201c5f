import { engine } from '@/engine';
import { TimeUtils } from '../utils/TimeUtils';

/** Times in milliseconds since the epoch, durations in seconds. */
export class OVCMTimeDate {
  /** A remaining time as 05:09, and as 01:05:09 from an hour on or whenever `withHours` is set. */
  static timeToStamp(seconds: number, withHours = false): string {
    return withHours || seconds >= 3600 ? TimeUtils.SecondToHours(seconds) : TimeUtils.SecondToMin(seconds);
  }

  /** Calendar days from one time to the other. */
  static dayDiff(from: number, to: number): number {
    return TimeUtils.dayNumber(to) - TimeUtils.dayNumber(from);
  }

  /** What is left of a duration; negative when it is over. */
  static surplusTime(start: number, duration: number): number {
    return duration - OVCMTimeDate.intervalNowTime(start);
  }

  static intervalNowTime(time: number | Date): number {
    return (engine.now() - Number(time)) / 1000;
  }

  static isToday(time: number): boolean {
    return !TimeUtils.overDay(time);
  }
}
