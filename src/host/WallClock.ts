interface Timer {
  fn: () => void;
  due: number;
  /** Milliseconds between two calls; -1 for a single one. */
  every: number;
  handle: ReturnType<typeof setTimeout>;
}

/** The browser never waits longer than this in one go. */
const LONGEST = 2 ** 31 - 1;

/** The device slept, or its clock was set right. */
const JUMP = 1000;

/**
 * Time and timers, which a play test may let run faster. Both follow a clock that nobody can set: while the game runs its
 * time never goes back, whatever is done to the device's clock.
 */
export class WallClock {
  private readonly timers = new Map<number, Timer>();
  private nextId = 1;
  private rate = 1;
  private real = performance.now();
  /** Milliseconds since the start, up to `real`. */
  private ran = 0;
  private start = Date.now();

  now(): number {
    const shown = this.start + this.passed();
    const ahead = this.rate === 1 ? Date.now() - shown : 0;
    if (ahead > JUMP) this.start += ahead;
    return this.start + this.passed();
  }

  get speed(): number {
    return this.rate;
  }

  set speed(rate: number) {
    this.ran = this.passed();
    this.real = performance.now();
    this.rate = rate;
    for (const [id, timer] of this.timers) this.arm(id, timer);
  }

  private passed(): number {
    return this.ran + (performance.now() - this.real) * this.rate;
  }

  setTimeout(fn: () => void, ms: number): number {
    return this.add(fn, ms, -1);
  }

  setInterval(fn: () => void, ms: number): number {
    return this.add(fn, ms, Math.max(1, ms));
  }

  clear(id: number): void {
    clearTimeout(this.timers.get(id)?.handle);
    this.timers.delete(id);
  }

  private add(fn: () => void, ms: number, every: number): number {
    const id = this.nextId++;
    const timer = { fn, due: this.passed() + Math.max(0, ms || 0), every } as Timer;
    this.timers.set(id, timer);
    this.arm(id, timer);
    return id;
  }

  private arm(id: number, timer: Timer): void {
    clearTimeout(timer.handle);
    const wait = Math.min(Math.max(0, (timer.due - this.passed()) / this.rate), LONGEST);
    timer.handle = setTimeout(() => this.ring(id, timer), wait);
  }

  private ring(id: number, timer: Timer): void {
    const now = this.passed();
    const due = now >= timer.due - 1;
    if (due && timer.every < 0) this.timers.delete(id);
    else {
      if (due) timer.due = Math.max(timer.due + timer.every, now);
      this.arm(id, timer);
    }
    if (due) timer.fn();
  }
}
