/** Seconds in which something has to arrive, be it only a piece of something else. */
const SILENCE = 8;
/** Milliseconds until a lost line is tried: twice as many each time. */
const SHORTEST = 1000;
const LONGEST = 16_000;

/** The way to the game's server. Phones lose it for moments or for hours; and a slow one isn't lost. */
export class Line {
  /** Grows with every piece that arrives. */
  arrivals = 0;
  /** What somebody waits for. */
  jobs = 0;
  private trial: Promise<void> | null = null;
  private pause = SHORTEST;
  private tried = Number.NEGATIVE_INFINITY;
  /** The browser says that the line is back. */
  wake = (): void => {};

  hear(): void {
    this.arrivals++;
  }

  /** Gives a job up when nothing at all arrives any more: a browser would wait for ever. */
  async carry<T>(job: Promise<T>, name: string): Promise<T> {
    let timer: ReturnType<typeof setInterval> | undefined;
    const silence = new Promise<never>((_, reject) => {
      let { arrivals } = this;
      let seconds = 0;
      timer = setInterval(() => {
        seconds = arrivals === this.arrivals ? seconds + 1 : 0;
        arrivals = this.arrivals;
        if (seconds >= SILENCE) reject(new Error(`'${name}' does not come`));
      }, 1000);
    });
    this.jobs++;
    try {
      const result = await Promise.race([job, silence]);
      this.hear();
      return result;
    } finally {
      clearInterval(timer);
      this.jobs--;
    }
  }

  /** Ends when what could not be had is worth another try. One request finds that out for all who wait. */
  back(): Promise<void> {
    this.trial ??= this.regain();
    return this.trial;
  }

  private async regain(): Promise<void> {
    // Whoever is here again at once misses something for good.
    if (performance.now() - this.tried > LONGEST) this.pause = SHORTEST;
    do {
      await new Promise<void>((resolve) => {
        this.wake = resolve;
        setTimeout(resolve, this.pause);
      });
      this.pause = Math.min(2 * this.pause, LONGEST);
    } while (!(await answers()));
    this.tried = performance.now();
    this.trial = null;
  }
}

const answers = (): Promise<boolean> =>
  fetch('.', { method: 'HEAD', cache: 'no-store', signal: AbortSignal.timeout(SILENCE * 1000) }).then(
    () => true,
    () => false,
  );

export const line = new Line();
