import { type Turning, timeFor, turnedAfter } from './turning';

/** A turn by an angle as gears make it: speeding up to their largest speed. Degrees and seconds. */
export class AngleMoveTween {
  readonly duration: number;

  constructor(
    readonly from: number,
    readonly to: number,
    private readonly turning: Turning,
  ) {
    this.duration = timeFor(Math.abs(to - from), turning);
  }

  angleAt(time: number): number {
    if (time >= this.duration) return this.to;
    return this.from + Math.sign(this.to - this.from) * turnedAfter(Math.max(0, time), this.turning);
  }
}
