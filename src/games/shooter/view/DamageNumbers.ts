import { engine, Label, type Node, tween } from '@/engine';
import { Utils } from '@/framework';

const MOST = 50;
const ABOVE = 40;
const JITTER = 30;
const RISE = 100;
const SECONDS = 0.5;
/** Half of its height: so far below the window's edge it ends. */
const HALF = 24;

/** What a hit took, as a number that hops up and fades. */
export class DamageNumbers {
  private readonly idle: Node[] = [];
  private shown = 0;
  /** Of several hits in one frame the first one counts. */
  private isFresh = true;

  /** `template`: "commonLabel", and "critLabel" on its star. */
  constructor(
    private readonly template: Node,
    private readonly layer: Node,
  ) {}

  nextFrame(): void {
    this.isFresh = true;
  }

  /** `isForced`: shown however many there are. */
  show(damage: number, x: number, y: number, crit: boolean, isForced: boolean): void {
    if (!isForced && (this.shown >= MOST || !this.isFresh)) return;
    this.isFresh = false;
    this.shown++;
    const node = this.idle.pop() ?? this.layer.addChild(this.template.clone());
    const [common, critical] = ['commonLabel', 'critLabel'].map((name) => node.getChildByName(name)!);
    common!.active = !crit;
    critical!.active = crit;
    (crit ? critical! : common!).getComponentInChildren(Label)!.text = String(damage);
    const place = () => Utils.randomRang(-JITTER, JITTER);
    const highest = engine.view.height - this.layer.worldPosition.y - RISE - HALF;
    tween(node)
      .set({ x: x + place(), y: Math.min(highest, y + ABOVE + place()), opacity: 255, active: true })
      .by(SECONDS, { y: RISE, opacity: -255 })
      .set({ active: false })
      .call(() => {
        this.shown--;
        this.idle.push(node);
      })
      .start();
  }
}
