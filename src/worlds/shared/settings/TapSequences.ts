/**
 * Collects tap numbers and runs a sequence's action once its taps have come in exact order;
 * unfinished progress stays in memory between calls.
 */
export interface Sequence {
  readonly taps: readonly number[];
  readonly run: () => void;
}

/** Knows secret sequences of taps. The tap that breaks one may begin another. */
export class TapSequences {
  private taps: number[] = [];

  constructor(
    private readonly sequences: readonly Sequence[],
    private readonly canBeginAnew = true,
  ) {}

  tap(tag: number): void {
    this.taps.push(tag);
    const begins = ({ taps }: Sequence): boolean => this.taps.every((one, i) => one === taps[i]);
    // With 1, 1, 2 sought, a third 1 fits nothing, so that tap alone is kept, or none.
    if (!this.sequences.some(begins)) this.taps = this.canBeginAnew ? [tag] : [];
    const done = this.sequences.find((one) => begins(one) && one.taps.length === this.taps.length);
    if (!done) return;
    this.taps = [];
    done.run();
  }
}
