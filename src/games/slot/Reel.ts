import { type EasingName, easing, type Node } from '@/engine';
import { BOUNCE, BREATH, CELLS, type ReelTimes, slowSteps } from './reels';

/** Between two cells; the second one rests on the pay line. */
export const ICON_HEIGHT = 140;
const LOWEST = -2 * ICON_HEIGHT;
const ROUND = CELLS * ICON_HEIGHT;
/** So many steps before it stops the drawn face comes into sight. */
const SEEN = 2;

interface Step {
  readonly seconds: number;
  /** In heights of a cell. */
  readonly way: number;
  readonly curve: EasingName;
  /** Cells have moved on by one. */
  readonly isWhole: boolean;
  /** The cell that will lie on the pay line shows what was drawn. */
  readonly isLast: boolean;
}

export interface ReelView {
  /** Null: any symbol. */
  show(cell: number, face: number | null): void;
  /** The cell moved. */
  place(cell: number): void;
  tick(): void;
}

const steps = (seconds: readonly number[]): Step[] =>
  seconds.map((time, i) => ({
    ...{ seconds: time, way: -1, curve: 'linear', isWhole: true },
    isLast: i + 1 >= seconds.length - SEEN,
  }));

/** Four cells that run down and come back at the top. */
export class Reel {
  private queue: Step[] = [];
  private time = 0;
  private face = 0;
  private from = 0;
  private offset = 0;
  private wait = 0;
  private done: (() => void) | null = null;

  constructor(
    private readonly cells: readonly Node[],
    private readonly view: ReelView,
  ) {}

  get isTurning(): boolean {
    return this.done !== null;
  }

  /** Every cell where it belongs. */
  reset(): void {
    this.cells.forEach((cell, i) => {
      cell.y = (1 - i) * ICON_HEIGHT;
      this.view.place(i);
    });
  }

  /** `more`: turns beyond those of the first reel. */
  spin(face: number, times: ReelTimes, more: number, done: () => void): void {
    const turns = times.spinCircle + times.spinAddCircleNum * more;
    this.start(face, steps(Array(CELLS * turns).fill(times.spinSingleCircleTime / CELLS)), 0, done);
  }

  /** As if it wanted to go on for ever, ever slower. */
  spinSlowly(face: number, times: ReelTimes, done: () => void): void {
    const quick = steps(Array(CELLS * times.specialNormalCircle).fill(times.spinSingleCircleTime / CELLS));
    const bounce = BOUNCE.map(([way, seconds, curve]) => ({ way, seconds, curve, isWhole: false, isLast: true }));
    this.start(face, [...quick, ...steps(slowSteps(times)), ...bounce], BREATH, done);
  }

  private start(face: number, queue: Step[], wait: number, done: () => void): void {
    this.reset();
    Object.assign(this, { face, queue, wait, done, time: 0, from: 0, offset: 0 });
  }

  update(dt: number): void {
    if (!this.done) return;
    this.time += dt;
    while (this.queue.length && this.time >= this.queue[0]!.seconds) this.endStep(this.queue.shift()!);
    const [step] = this.queue;
    if (step) this.move(this.from + step.way * ICON_HEIGHT * easing(step.curve)(this.time / step.seconds));
    else if (this.time >= this.wait) {
      const { done } = this;
      this.done = null;
      this.reset();
      done();
    }
  }

  private endStep(step: Step): void {
    this.time -= step.seconds;
    this.move(this.from + step.way * ICON_HEIGHT);
    this.from = this.offset;
    if (!step.isWhole) {
      // It clicks once more before it lies still.
      if (this.queue.length === 1) this.view.tick();
      return;
    }
    this.from = this.offset = 0;
    this.view.tick();
    this.cells.forEach((cell, i) => {
      const isResult = i === 1 && step.isLast;
      const isBelow = cell.y <= LOWEST + 1;
      if (isBelow) cell.y += ROUND;
      if (isResult || isBelow) this.view.show(i, isResult ? this.face : null);
      this.view.place(i);
    });
  }

  private move(offset: number): void {
    const way = offset - this.offset;
    this.offset = offset;
    this.cells.forEach((cell, i) => {
      cell.y += way;
      this.view.place(i);
    });
  }
}
