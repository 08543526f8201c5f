import { type EasingName, easing } from './easing';
import { log } from './log';
import type { Node } from './Node';
import { Roster } from './Roster';
import { EPSILON, isDestroyed } from './values';

/** The fields of `T` that hold numbers. */
export type Numbers<T> = { [K in keyof T as T[K] extends number | null ? K : never]?: number };

export interface TweenOptions<T> {
  easing?: EasingName | ((t: number) => number);
  /** Called with each change; `ratio` is the eased progress. */
  onUpdate?: (target: T, ratio: number) => void;
}

type Values = Record<string, number>;

/** A part of a chain. `tick` returns the time that was left over at its end, or -1 while it goes on. */
interface Step {
  reset(): void;
  tick(target: object, dt: number): number;
}

const isColour = (field: string): boolean => field === 'tint' || field === 'color';

function blend(from: number, to: number, ratio: number): number {
  let mixed = 0;
  for (let shift = 0; shift < 24; shift += 8) {
    const start = (from >> shift) & 255;
    const value = Math.round(start + (((to >> shift) & 255) - start) * ratio);
    mixed |= Math.min(Math.max(value, 0), 255) << shift;
  }
  return mixed;
}

/** Moves fields to values, or by amounts. Where they start is read when the step begins, not when it was written. */
class Move implements Step {
  private readonly names: string[];
  private readonly given: number[];
  private readonly from: number[];
  private readonly goal: number[];
  private readonly curve: (t: number) => number;
  private elapsed = -1;

  constructor(
    private readonly seconds: number,
    values: Values,
    private readonly relative: boolean,
    private readonly options: TweenOptions<never>,
  ) {
    this.names = Object.keys(values);
    this.given = this.names.map((name) => values[name]);
    this.from = this.given.map(() => 0);
    this.goal = this.given.map(() => 0);
    this.curve = typeof options.easing === 'function' ? options.easing : easing(options.easing ?? 'linear');
  }

  reset(): void {
    this.elapsed = -1;
  }

  tick(target: object, dt: number): number {
    const fields = target as Values;
    if (this.elapsed < 0) this.begin(fields);
    this.elapsed += dt;
    const left = this.elapsed - this.seconds;
    const ends = left >= -EPSILON;
    const ratio = ends ? 1 : this.curve(this.elapsed / this.seconds);
    for (let i = 0; i < this.names.length; i++) {
      const name = this.names[i];
      const from = this.from[i];
      const goal = this.goal[i];
      if (ends) fields[name] = goal;
      else fields[name] = isColour(name) ? blend(from, goal, ratio) : from + (goal - from) * ratio;
    }
    this.options.onUpdate?.(target as never, ratio);
    return ends ? Math.max(left, 0) : -1;
  }

  private begin(fields: Values): void {
    this.elapsed = 0;
    for (let i = 0; i < this.names.length; i++) {
      this.from[i] = fields[this.names[i]];
      this.goal[i] = this.relative ? this.from[i] + this.given[i] : this.given[i];
    }
  }
}

class Delay implements Step {
  private elapsed = 0;
  constructor(private readonly seconds: number) {}

  reset(): void {
    this.elapsed = 0;
  }

  tick(_target: object, dt: number): number {
    this.elapsed += dt;
    const left = this.elapsed - this.seconds;
    return left >= -EPSILON ? Math.max(left, 0) : -1;
  }
}

class Call implements Step {
  constructor(private readonly fn: (target: never) => void) {}

  reset(): void {}

  tick(target: object, dt: number): number {
    try {
      this.fn(target as never);
    } catch (error) {
      log.error('call of a tween failed:', error);
    }
    return dt;
  }
}

class Assign implements Step {
  constructor(private readonly values: object) {}

  reset(): void {}

  tick(target: object, dt: number): number {
    Object.assign(target, this.values);
    return dt;
  }
}

class Parallel implements Step {
  private readonly left: number[];
  constructor(private readonly branches: Chain[]) {
    this.left = branches.map(() => -1);
  }

  reset(): void {
    this.left.fill(-1);
    for (const branch of this.branches) branch.reset();
  }

  tick(target: object, dt: number): number {
    let left = dt;
    for (let i = 0; i < this.branches.length && !tweens.interrupted; i++) {
      // A branch that ended earlier would have had this whole frame left.
      this.left[i] = this.left[i] >= 0 ? dt : this.branches[i].tick(target, dt);
      left = Math.min(left, this.left[i]);
    }
    return left;
  }
}

class Repeat implements Step {
  private done = 0;
  constructor(
    private readonly times: number,
    private readonly chain: Chain,
  ) {}

  reset(): void {
    this.done = 0;
    this.chain.reset();
  }

  tick(target: object, dt: number): number {
    let left = dt;
    while (this.done < this.times) {
      const before = left;
      left = this.chain.tick(target, left);
      if (left < 0) return -1;
      this.done++;
      this.chain.reset();
      // A round that takes no time would go round for ever.
      if (left === before && this.times === Number.POSITIVE_INFINITY) return -1;
    }
    return left;
  }
}

/** Steps one after the other; what is left of a frame goes to the next step. */
export class Chain implements Step {
  protected readonly steps: Step[] = [];
  private index = 0;

  constructor(protected readonly target: object | undefined) {}

  reset(): void {
    this.index = 0;
    for (const step of this.steps) step.reset();
  }

  /** No picture may show the values from before those that the chain begins with. */
  protected assignFirst(target: object): void {
    for (; this.steps[this.index] instanceof Assign; this.index++) this.steps[this.index].tick(target, 0);
  }

  tick(target: object, dt: number): number {
    const subject = this.target ?? target;
    let left = dt;
    while (this.index < this.steps.length) {
      if (isDestroyed(subject)) return left;
      left = this.steps[this.index].tick(subject, left);
      if (left < 0 || tweens.interrupted) return -1;
      this.index++;
    }
    return left;
  }
}

/**
 * A chain of changes to one object, on engine time. It runs whether or not a node is active, and ends with its target.
 * Written down first, it does nothing until `start`.
 */
export class Tween<T extends object = Node> extends Chain {
  to(seconds: number, values: Numbers<T>, options: TweenOptions<T> = {}): this {
    return this.add(new Move(seconds, values as Values, false, options as TweenOptions<never>));
  }

  by(seconds: number, values: Numbers<T>, options: TweenOptions<T> = {}): this {
    return this.add(new Move(seconds, values as Values, true, options as TweenOptions<never>));
  }

  set(values: Partial<T>): this {
    return this.add(new Assign(values));
  }

  delay(seconds: number): this {
    return this.add(new Delay(seconds));
  }

  call(fn: (target: T) => void): this {
    return this.add(new Call(fn as (target: never) => void));
  }

  /** Goes on when the last of them has ended. Those without a target of their own take this one's. */
  parallel(...tweens: Chain[]): this {
    return this.add(new Parallel(tweens));
  }

  repeat(times: number, tween: Chain): this {
    return this.add(new Repeat(times, tween));
  }

  /** Without `tween`: all steps so far. */
  repeatForever(tween?: Chain): this {
    if (tween) return this.repeat(Number.POSITIVE_INFINITY, tween);
    const round = new Tween(undefined);
    round.steps.push(...this.steps.splice(0));
    return this.repeat(Number.POSITIVE_INFINITY, round);
  }

  /** Runs from the first step, also if it ran before. What it sets first it sets at once. */
  start(): this {
    this.stop();
    this.reset();
    if (this.target && !isDestroyed(this.target)) this.assignFirst(this.target);
    tweens.add(this, this.target ?? this);
    return this;
  }

  stop(): void {
    tweens.remove(this, this.target ?? this);
  }

  private add(step: Step): this {
    this.steps.push(step);
    return this;
  }
}

interface Run {
  readonly chain: Chain;
  readonly target: object;
  /** The frame in which it was started; its time begins with the next one, like a timer's. */
  readonly born: number;
  over: boolean;
}

/** All running tweens. */
class Tweens {
  private readonly runs = new Roster<Run>();
  private current: Run | null = null;
  private frame = 0;

  /** The tween whose steps are being run was stopped by one of them. */
  get interrupted(): boolean {
    return this.current?.over ?? false;
  }

  begin(frame: number): void {
    this.frame = frame;
  }

  add(chain: Chain, target: object): void {
    this.runs.add({ chain, target, born: this.frame, over: false });
  }

  remove(chain: Chain, target: object): void {
    const run = this.runs.find(target, (other) => other.chain === chain);
    if (run) this.runs.end(run);
  }

  stopAll(target: object): void {
    this.runs.endAll(target);
  }

  run(dt: number): void {
    this.runs.each((run) => {
      if (run.born === this.frame) return;
      this.current = run;
      try {
        if (run.chain.tick(run.target, dt) >= 0) this.runs.end(run);
      } catch (error) {
        log.error('tween failed:', error);
        this.runs.end(run);
      }
    });
    this.current = null;
  }

  clear(): void {
    this.runs.clear();
    this.frame = 0;
  }
}

export const tweens = new Tweens();

export function tween<T extends object = Node>(target?: T): Tween<T> {
  return new Tween<T>(target);
}

export function stopTweens(target: object): void {
  tweens.stopAll(target);
}
