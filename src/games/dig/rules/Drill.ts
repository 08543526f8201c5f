import { type EasingName, easing, hit } from '@/engine';
import type { Ore } from './Ore';
import { DigItemState, type Outline } from './ores';
import { into, outlineAt, outOf, type Place } from './places';

export enum DigState {
  Static = 1,
  /** On its way down. */
  Catching,
  /** On its way back, and at rest until the next dig. */
  Returning,
  /** Stands for a moment, because an ore has arrived. */
  Adding,
  Pause,
}

const { Catching, Returning, Adding, Pause } = DigState;
/** Lengths of the rope: at rest, and at most. */
export const REST = 50;
const LONGEST = 2500;
const BOUNCE = { length: 30, seconds: 0.2 };
/** Where a caught ore hangs on the rope, above the drill; only a part of its distance from the rope stays. */
const PINNED = { y: 15, aside: 5 };

/** How the rope changes its length. */
interface Way {
  readonly from: number;
  readonly to: number;
  readonly seconds: number;
  readonly easing: EasingName;
  /** Speed of the winch, from 0 to 1 of the way. */
  winch(ratio: number): number;
  done(): void;
}

export interface DrillEvents {
  /** The drill has touched an ore on its way down. */
  caught(ore: Ore): void;
  carried(ore: Ore): void;
  /** It is back at rest. */
  completeDigItem(): void;
}

/** A drill on a swinging rope: down it touches ores, on its way back it takes them along. */
export class Drill implements Place {
  state: DigState | null = null;
  /** Height of its end on the rope. */
  length = -REST;
  /** Degrees of the rope. */
  angle = 0;
  x = 0;
  y = -REST;
  /** Touched, and not yet picked up. */
  goldItemArr: Ore[] = [];
  /** In the order in which they were picked up. */
  movingItemArr: Ore[] = [];
  /** Whoever lies against this one comes along. */
  lastMovingItem: Ore | null = null;
  readonly digSpeed = 700;
  readonly backSpeed = 500;
  /** Reach of the next dig. */
  digLength = 1500;
  isFirstDig = true;
  outline: Outline = [];
  /** The winch: below 0 it turns backwards. */
  winch = 1;
  isWinding = false;
  look: 'rest' | 'dig' | 'back' = 'rest';
  private way: Way | null = null;
  private passed = 0;
  private readonly corners: { x: number; y: number }[] = [];

  constructor(private readonly events: DrillEvents) {}

  onInit(reach: number): void {
    this.look = 'rest';
    this.goldItemArr = [];
    this.movingItemArr = [];
    this.lastMovingItem = null;
    this.digLength = Math.min(reach, LONGEST);
  }

  get isAtRest(): boolean {
    return this.length >= -REST;
  }

  // ---------------------------------------------------------------------------------------------- its way

  startDig(): void {
    this.isFirstDig = true;
    this.state = Catching;
    this.look = 'dig';
    this.isWinding = true;
    const seconds = this.digLength / this.digSpeed;
    this.go(
      -this.digLength,
      seconds,
      'linear',
      () => 1,
      () => this.bounce(),
    );
  }

  private bounce(): void {
    const { length, seconds } = BOUNCE;
    const back = (): void => {
      this.look = 'back';
      this.startReturnDig();
    };
    const up = (): void => this.go(this.length + length, seconds, 'sineInOut', (ratio) => -ratio, back);
    this.go(this.length - length, seconds, 'sineOut', (ratio) => 0.8 * (1 - ratio), up);
  }

  startReturnDig(): void {
    this.state = Returning;
    this.go(
      -REST,
      -this.length / this.backSpeed,
      'linear',
      () => -0.8,
      () => this.stopReturnDig(),
    );
  }

  /** Stands until `startReturnDig`. */
  slowReturnDig(): void {
    this.stop(Adding);
  }

  private stopReturnDig(): void {
    this.look = 'rest';
    this.events.completeDigItem();
  }

  /** What goes down comes to its end first. */
  pause(): void {
    if (this.state === Catching) {
      this.state = Pause;
      this.winch = 0;
    } else this.stop(Pause);
  }

  private stop(state: DigState): void {
    this.state = state;
    this.way = null;
    this.winch = 0;
  }

  /** The winch rests. */
  rest(): void {
    this.isWinding = false;
    this.winch = 1;
  }

  private go(to: number, seconds: number, curve: EasingName, winch: Way['winch'], done: () => void): void {
    this.way = { from: this.length, to, seconds, easing: curve, winch, done };
    this.winch = winch(0);
    this.passed = 0;
  }

  step(dt: number): void {
    const { way } = this;
    if (way) {
      this.passed += dt;
      const ratio = Math.min(this.passed / way.seconds, 1);
      this.length = way.from + (way.to - way.from) * easing(way.easing)(ratio);
      if (this.state !== Pause) this.winch = way.winch(ratio);
      if (ratio === 1) {
        this.way = null;
        way.done();
      }
    }
    outOf({ x: 0, y: 0, angle: this.angle }, { x: 0, y: this.length }, this);
  }

  // ---------------------------------------------------------------------------------------------- its load

  touches(ore: Ore): boolean {
    return hit.polygonPolygon(outlineAt(this.outline, this, null, this.corners), ore.outlineIn(null));
  }

  /** Touched on the way down: it waits on the rope's way. */
  addGoldItem(ore: Ore): void {
    const aside = into(this, ore).x / PINNED.aside;
    Object.assign(ore, outOf(this, { x: aside, y: PINNED.y }), { state: DigItemState.Catch });
    this.goldItemArr.push(ore);
    this.lastMovingItem ??= ore;
    this.events.caught(ore);
    this.isFirstDig = false;
  }

  /** Picked up on the way back; from now on it lies in the drill's space. */
  addMovingGoldItem(ore: Ore): void {
    this.removeGoldItem(ore);
    Object.assign(ore, into(this, ore), { angle: ore.angle - this.angle, state: DigItemState.Moving });
    this.movingItemArr.push(ore);
    this.lastMovingItem = ore;
    this.events.carried(ore);
  }

  removeGoldItem(ore: Ore): void {
    this.goldItemArr = this.goldItemArr.filter((other) => other !== ore);
  }

  removeMovingGoldItem(ore: Ore): void {
    this.movingItemArr = this.movingItemArr.filter((other) => other !== ore);
  }

  getMovingGoldItemArrIsEmpty(): boolean {
    return !this.movingItemArr.length;
  }
}
