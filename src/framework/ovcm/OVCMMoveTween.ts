/** The time of a movement that somebody steps by hand; seconds. */
export class OVCMMoveTween {
  private elapsed = 0;

  constructor(private readonly duration: number) {}

  update(dt: number): void {
    this.elapsed += dt;
  }

  isComplete(): boolean {
    return this.elapsed >= this.duration;
  }

  /** Ends the movement at once. */
  setComponent(): void {
    this.elapsed = this.duration + 1;
  }
}
