import { log } from './log';
import { Roster } from './Roster';
import { EPSILON, isDestroyed } from './values';

export type TimerCallback = (dt: number) => void;

interface Timer {
  readonly fn: TimerCallback;
  readonly target: object;
  readonly interval: number;
  /** Calls that are still to come. */
  left: number;
  due: number;
  last: number;
  /** The frame in which it was scheduled; it never fires in the same one. */
  readonly born: number;
  over: boolean;
}

/** Timers on engine time, for any object as their owner. They end with their owner. */
export class Scheduler {
  private readonly timers = new Roster<Timer>();
  private time = 0;
  private frame = 0;

  /**
   * Calls `fn` `repeat` times, once per `interval` (0: every frame), first after `delay` seconds (by default one
   * interval). Scheduling the same callback of the same owner again replaces it.
   */
  schedule(fn: TimerCallback, target: object, interval = 0, repeat = Number.POSITIVE_INFINITY, delay = interval): void {
    this.unschedule(fn, target);
    if (repeat <= 0) return;
    this.timers.add({
      fn,
      target,
      interval: Math.max(interval, 0) || 0,
      left: repeat,
      due: this.time + (Math.max(delay, 0) || 0),
      last: this.time,
      born: this.frame,
      over: false,
    });
  }

  /** A delay of 0 or less means the next frame. */
  scheduleOnce(fn: TimerCallback, target: object, delay = 0): void {
    this.schedule(fn, target, 0, 1, delay);
  }

  unschedule(fn: TimerCallback, target: object): void {
    const timer = this.timers.find(target, (other) => other.fn === fn);
    if (timer) this.timers.end(timer);
  }

  unscheduleAll(target: object): void {
    this.timers.endAll(target);
  }

  /** The start of a frame: what is scheduled from now on belongs to it. */
  begin(time: number, frame: number): void {
    this.time = time;
    this.frame = frame;
  }

  run(): void {
    this.timers.each((timer) => {
      if (this.isDue(timer) && timer.born !== this.frame) this.fire(timer);
    });
  }

  clear(): void {
    this.timers.clear();
    this.time = this.frame = 0;
  }

  private isDue(timer: Timer): boolean {
    return timer.due <= this.time + EPSILON;
  }

  /** A late timer catches up: as many calls as intervals have passed. */
  private fire(timer: Timer): void {
    do {
      if (isDestroyed(timer.target)) {
        this.timers.end(timer);
        return;
      }
      // Without a delay the first call counts from the frame in which it comes.
      const now = timer.interval > 0 && timer.due > timer.last ? timer.due : this.time;
      const dt = now - timer.last;
      timer.last = now;
      timer.due = now + timer.interval;
      if (--timer.left <= 0) this.timers.end(timer);
      try {
        timer.fn.call(timer.target, dt);
      } catch (error) {
        log.error('timer failed:', error);
      }
    } while (!timer.over && timer.interval > 0 && this.isDue(timer));
  }
}

export const scheduler = new Scheduler();
