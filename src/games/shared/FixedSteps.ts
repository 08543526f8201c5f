/**
 * Rules that count steps, whatever the display draws. What frames bring is rounded, so that a display of the same rate
 * gets one step for each frame.
 */
export class FixedSteps {
  private rest = 0;

  constructor(private readonly seconds: number) {}

  /** How many steps are due after `dt` more seconds. */
  take(dt: number): number {
    this.rest += dt;
    const steps = Math.max(0, Math.round(this.rest / this.seconds));
    this.rest -= steps * this.seconds;
    return steps;
  }
}
