import { log } from './log';
import { EPSILON, isDestroyed } from './values';

export type TimerCallback = (dt: number) => void;

interface Timer {
  readonly fn: TimerCallback;
  readonly target: object;
  interval: number;
  /** Calls that are still to come. */
  left: number;
  due: number;
  last: number;
  /** The frame in which it was scheduled; it never fires in the same one. */
  born: number;
  dead: boolean;
}

/** Timers on engine time, for any object as their owner. They end with their owner. */
export class Scheduler {
  private timers: Timer[] = [];
  private byTarget = new Map<object, Timer[]>();
  private time = 0;
  private frame = 0;
  private dead = 0;

  /**
   * Calls `fn` `repeat` times, once per `interval` (0: every frame), first after `delay` seconds (by default one
   * interval). Scheduling the same callback of the same owner again replaces it.
   */
  schedule(fn: TimerCallback, target: object, interval = 0, repeat = Number.POSITIVE_INFINITY, delay = interval): void {
    this.unschedule(fn, target);
    if (repeat <= 0) return;
    const wait = Math.max(delay, 0) || 0;
    const timer: Timer = {
      fn,
      target,
      interval: Math.max(interval, 0) || 0,
      left: repeat,
      due: this.time + wait,
      last: this.time,
      born: this.frame,
      dead: false,
    };
    this.timers.push(timer);
    const siblings = this.byTarget.get(target);
    if (siblings) siblings.push(timer);
    else this.byTarget.set(target, [timer]);
  }

  /** A delay of 0 or less means the next frame. */
  scheduleOnce(fn: TimerCallback, target: object, delay = 0): void {
    this.schedule(fn, target, 0, 1, delay);
  }

  unschedule(fn: TimerCallback, target: object): void {
    const timer = this.byTarget.get(target)?.find((other) => other.fn === fn);
    if (timer) this.end(timer);
  }

  unscheduleAll(target: object): void {
    const siblings = this.byTarget.get(target);
    if (!siblings) return;
    for (const timer of siblings) timer.dead = true;
    this.dead += siblings.length;
    this.byTarget.delete(target);
  }

  /** The start of a frame: what is scheduled from now on belongs to it. */
  begin(time: number, frame: number): void {
    this.time = time;
    this.frame = frame;
  }

  run(): void {
    const { timers, time, frame } = this;
    const count = timers.length;
    for (let i = 0; i < count; i++) {
      const timer = timers[i];
      if (!timer.dead && timer.due <= time + EPSILON && timer.born !== frame) this.fire(timer, time);
    }
    if (this.dead * 4 > timers.length) {
      this.timers = timers.filter((timer) => !timer.dead);
      this.dead = 0;
    }
  }

  clear(): void {
    for (const timer of this.timers) timer.dead = true;
    this.timers = [];
    this.byTarget.clear();
    this.time = this.frame = this.dead = 0;
  }

  /** A late timer catches up: as many calls as intervals have passed. */
  private fire(timer: Timer, time: number): void {
    do {
      if (isDestroyed(timer.target)) {
        this.end(timer);
        return;
      }
      // Without a delay the first call counts from the frame in which it comes.
      const now = timer.interval > 0 && timer.due > timer.last ? timer.due : time;
      const dt = now - timer.last;
      timer.last = now;
      timer.due = now + timer.interval;
      if (--timer.left <= 0) this.end(timer);
      try {
        timer.fn.call(timer.target, dt);
      } catch (error) {
        log.error('timer failed:', error);
      }
    } while (!timer.dead && timer.interval > 0 && timer.due <= time + EPSILON);
  }

  private end(timer: Timer): void {
    if (timer.dead) return;
    timer.dead = true;
    this.dead++;
    const siblings = this.byTarget.get(timer.target);
    if (!siblings) return;
    siblings.splice(siblings.indexOf(timer), 1);
    if (siblings.length === 0) this.byTarget.delete(timer.target);
  }
}

export const scheduler = new Scheduler();
