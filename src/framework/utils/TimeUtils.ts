import { engine } from '@/engine';

const two = (n: number): string => String(n).padStart(2, '0');

/** Times of the player's clock, and clock texts. */
export class TimeUtils {
  /** Whole seconds since the epoch. */
  static GetTimeBySecond(): number {
    return Math.floor(engine.now() / 1000);
  }

  /** Today's local midnight in milliseconds since the epoch. */
  static dayStart(): number {
    return new Date(engine.now()).setHours(0, 0, 0, 0);
  }

  /** Number of the local calendar day, also right across changes of the clock. Two numbers differ by whole days. */
  static dayNumber(ms = engine.now()): number {
    const date = new Date(ms);
    return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / 86_400_000;
  }

  static compareIsToday(seconds: number): boolean {
    return TimeUtils.dayNumber(seconds * 1000) === TimeUtils.dayNumber();
  }

  static overDay(ms: number): boolean {
    return TimeUtils.dayNumber(ms) !== TimeUtils.dayNumber();
  }

  /** Minutes and seconds, as in 05:09. */
  static SecondToMin(seconds: number): string {
    const whole = Math.max(0, Math.floor(seconds));
    return `${two(Math.floor(whole / 60))}:${two(whole % 60)}`;
  }

  /** Hours, minutes and seconds, as in 01:05:09. */
  static SecondToHours(seconds: number): string {
    const whole = Math.max(0, Math.floor(seconds));
    return `${two(Math.floor(whole / 3600))}:${TimeUtils.SecondToMin(whole % 3600)}`;
  }
}
