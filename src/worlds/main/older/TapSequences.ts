interface Sequence {
  readonly taps: readonly number[];
  readonly run: () => void;
}

/** Knows secret sequences of taps. What isn't the beginning of one begins anew. */
export class TapSequences {
  private taps: number[] = [];

  constructor(private readonly sequences: readonly Sequence[]) {}

  tap(tag: number): void {
    this.taps.push(tag);
    const begins = ({ taps }: Sequence): boolean => this.taps.every((one, i) => one === taps[i]);
    if (!this.sequences.some(begins)) this.taps = [tag];
    const done = this.sequences.find((one) => begins(one) && one.taps.length === this.taps.length);
    if (!done) return;
    this.taps = [];
    done.run();
  }
}
