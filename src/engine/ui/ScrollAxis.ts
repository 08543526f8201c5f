/**
 * Turns finger distances and elapsed time into one scroll offset, at rest between 0 and `max`.
 * `hold`, `drag` and `release` report the finger, and each `step` advances at most one motion:
 * held, glide, spring back or run on, in that order. They share `offset` and `velocity`, so `hold`
 * and `moveTo` clear the speed left from before.
 */
const FRICTION = 2.4;
const SPRING = 14;
const SLOWEST = 12;

interface Glide {
  from: number;
  to: number;
  seconds: number;
  passed: number;
  attenuated: boolean;
}

/** One direction of a scroll view: follows the finger, runs on, springs back from beyond its ends. */
export class ScrollAxis {
  offset = 0;
  max = 0;
  view = 0;
  elastic = true;
  private velocity = 0;
  private dragged = 0;
  private held = false;
  private glide: Glide | null = null;

  get moving(): boolean {
    return this.glide !== null || this.velocity !== 0 || this.outside !== 0;
  }

  hold(): void {
    this.held = true;
    this.velocity = 0;
    this.dragged = 0;
    this.glide = null;
  }

  drag(distance: number): void {
    const outwards = this.outside * distance > 0;
    // Pulling outwards gets harder with distance: 100 beyond the end of a 400 view, a drag of 10
    // moves 3.75. Pulling back counts in full.
    const give = outwards ? Math.max(0, 0.5 * (1 - Math.abs(this.outside) / Math.max(1, this.view))) : 1;
    this.offset += distance * give;
    if (!this.elastic) this.offset = this.clamp(this.offset);
    this.dragged += distance;
  }

  release(inertia: boolean): void {
    this.held = false;
    if (!inertia) this.velocity = 0;
  }

  moveTo(offset: number, seconds: number, attenuated: boolean): void {
    const to = this.clamp(offset);
    this.velocity = 0;
    this.glide = seconds > 0 ? { from: this.offset, to, seconds, passed: 0, attenuated } : null;
    if (!this.glide) this.offset = to;
  }

  /** After the content or the view changed its size. */
  setRange(max: number, view: number): void {
    this.max = Math.max(0, max);
    this.view = view;
    if (!this.held && !this.glide) this.offset = this.clamp(this.offset);
  }

  step(dt: number): void {
    if (dt <= 0) return;
    if (this.held) {
      // Goes 40% of the way to the newest speed, so one uneven frame doesn't decide the run after
      // release: from 0, 10 units in 0.02 s give 200.
      this.velocity += (this.dragged / dt - this.velocity) * 0.4;
      this.dragged = 0;
    } else if (this.glide) this.stepGlide(this.glide, dt);
    else if (this.outside !== 0) this.springBack(dt);
    else this.runOn(dt);
  }

  /** How far the offset lies beyond an end; negative before the start. */
  private get outside(): number {
    return this.offset - this.clamp(this.offset);
  }

  private stepGlide(glide: Glide, dt: number): void {
    glide.passed += dt;
    const t = Math.min(1, glide.passed / glide.seconds);
    const eased = glide.attenuated ? 1 - (1 - t) ** 3 : t;
    // The target is clamped again because `setRange` may have shrunk `max` during the glide.
    this.offset = glide.from + (this.clamp(glide.to) - glide.from) * eased;
    if (t === 1) this.glide = null;
  }

  private springBack(dt: number): void {
    this.offset += this.velocity * dt;
    this.velocity *= Math.exp(-2 * SPRING * dt);
    // If the speed has already carried the offset back inside, this is 0 and the motion ends
    // there.
    const rest = this.outside * Math.exp(-SPRING * dt);
    this.offset = this.clamp(this.offset) + rest;
    if (Math.abs(rest) < 0.5) {
      this.offset = this.clamp(this.offset);
      this.velocity = 0;
    }
  }

  private runOn(dt: number): void {
    this.offset += this.velocity * dt;
    this.velocity *= Math.exp(-FRICTION * dt);
    if (!this.elastic) this.offset = this.clamp(this.offset);
    // Decay alone never reaches 0, so without this cut-off `moving` would stay true.
    if (Math.abs(this.velocity) < SLOWEST || (!this.elastic && (this.offset === 0 || this.offset === this.max))) {
      this.velocity = 0;
    }
  }

  private clamp(offset: number): number {
    return Math.min(this.max, Math.max(0, offset));
  }
}
