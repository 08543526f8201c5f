import { engine, type Label } from '@/engine';
import { NumberRoll } from './NumberRoll';

/** Timers on engine time for any object, and counting labels. */
export class UIUtils {
  /** Calls `fn` on the target once per interval, first after one interval. */
  static schedule(fn: (dt: number) => void, target: object, interval: number): void {
    engine.scheduler.schedule(fn, target, interval);
  }

  static scheduleOnce(fn: (dt: number) => void, target: object, delay: number): void {
    engine.scheduler.scheduleOnce(fn, target, delay);
  }

  static unSchedule(fn: (dt: number) => void, target: object): void {
    engine.scheduler.unschedule(fn, target);
  }

  /** Counts the number that the label shows up or down to `target`, without units; `done` may write them again. */
  static rollNumLabelAtlas(
    _gain: unknown,
    label: Label,
    _amount: unknown,
    target: number,
    done?: (() => void) | null,
    duration = 1,
  ): void {
    NumberRoll.start(label, target, duration, done ?? undefined);
  }
}
