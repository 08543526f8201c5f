/**
 * Turns the display's refreshes into frames at no more than the wanted rate, because some rules count frames. A refresh
 * that comes a little early counts as in time: 59 on a 60 Hz display gives 60, not 30. On other displays what a frame
 * came too late is made up for by the next ones, so that 75 and 144 Hz give 60 as well.
 */
export class FrameCap {
  /** Longest time a frame may stand for; after a pause of the display the game goes on where it was. */
  static readonly longest = 0.1;
  private last = Number.NaN;
  private late = 0;

  /** Seconds that the new frame stands for, or 0 if this refresh is to be skipped. */
  next(timestamp: number, rate: number): number {
    const period = 1000 / rate;
    const passed = timestamp - this.last;
    if (!(passed >= 0)) {
      this.last = timestamp;
      return 1 / rate;
    }
    const waited = passed + this.late;
    if (waited < period * 0.9) return 0;
    const isInTime = passed >= period * 0.9 && waited < period;
    this.late = isInTime ? 0 : Math.min(waited - period, period);
    this.last = timestamp;
    return Math.min(passed / 1000, FrameCap.longest);
  }
}
