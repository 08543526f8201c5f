import { type Label, type Node, stopTweens, tween } from '@/engine';

const JUMP = { scale: 2, seconds: 0.2 };
const PULSE = { scale: 1.25, seconds: 0.1 };
/** The number begins to roll a little later than the label jumps. */
const WAIT = 0.1;
const DECIMALS = 2;

/** A factor of the formula: it swells when it changes, and its number rolls. */
export class TermLabel {
  private shown = 0;
  private decimals = 0;

  constructor(
    readonly label: Label,
    private readonly sign: string,
  ) {}

  /** At once, and as if nothing had ever been there. */
  reset(value: number, isShown: boolean): void {
    stopTweens(this);
    stopTweens(this.node);
    this.node.scale = 1;
    this.node.active = isShown;
    this.decimals = 0;
    this.value = value;
  }

  roll(to: number, seconds: number): void {
    const { node } = this;
    node.active = true;
    stopTweens(this);
    stopTweens(node);
    const pulse = tween<Node>().to(PULSE.seconds, { scale: PULSE.scale }).to(PULSE.seconds, { scale: 1 });
    tween(node).set({ scale: JUMP.scale }).to(JUMP.seconds, { scale: 1 }).repeatForever(pulse).start();
    this.decimals = Math.min(String(to).split('.')[1]?.length ?? 0, DECIMALS);
    tween<TermLabel>(this)
      .delay(WAIT)
      .to(seconds, { value: to })
      .call(() => {
        stopTweens(node);
        node.scale = 1;
      })
      .start();
  }

  get value(): number {
    return this.shown;
  }
  set value(value: number) {
    this.shown = value;
    this.label.text = this.sign + value.toFixed(this.decimals);
  }

  private get node(): Node {
    return this.label.node;
  }
}
