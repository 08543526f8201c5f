import { type Label, type Tween, tween } from '@/engine';
import { Utils } from './Utils';

const rolls = new WeakMap<Label, NumberRoll>();

/** One count of a label's number; `share` runs from 0 to 1. */
export class NumberRoll {
  share = 0;
  private running: Tween<NumberRoll> | null = null;
  private text = '';

  private constructor(
    private readonly label: Label,
    private readonly from: number,
    private readonly to: number,
    private readonly done?: () => void,
  ) {}

  /** A roll that still runs on the label ends first. */
  static start(label: Label, to: number, duration: number, done?: () => void): void {
    const roll = new NumberRoll(label, amountIn(label) ?? to, to, done);
    rolls.get(label)?.finish();
    rolls.set(label, roll);
    roll.text = label.text;
    roll.running = tween(roll)
      .delay(0.1)
      .to(duration, { share: 1 }, { onUpdate: () => roll.show() })
      .call(() => roll.finish())
      .start();
  }

  get shown(): number {
    return Math.round(this.from + this.share * (this.to - this.from));
  }

  /** Whoever has written to the label since knows better. */
  private show(): void {
    const { label, text, shown } = this;
    if (label.isValid && label.text === text) label.text = this.text = String(shown);
    else this.stop();
  }

  private stop(): void {
    this.running?.stop();
    this.running = null;
  }

  private finish(): void {
    if (!this.running) return;
    this.stop();
    if (this.label.isValid) this.done?.();
  }
}

/** Between rolls labels keep texts like 1.5万, so the amount behind the text is remembered. */
function amountIn(label: Label): number | null {
  const shown = rolls.get(label)?.shown;
  if (shown !== undefined && [String(shown), Utils.numberFomat(shown)].includes(label.text)) return shown;
  const amount = Number(label.text.trim() || Number.NaN);
  return Number.isFinite(amount) ? amount : null;
}
