import { Label, Node, Sprite, type SpriteFrame } from '@/engine';
import { Utils } from '@/framework';
import type { PopStyle } from './Pops';
import { Pops } from './Pops';

const INK = 0x3a2618;
const MOST = 8;
/** So long a number takes further hits on the same unit in. */
const OPEN = 0.45;
const NORMAL: PopStyle = { life: 0.8, rise: 50, scale: [0.6, 1.1, 1], grows: 0.12 };
const CRITICAL: PopStyle = { life: 1, rise: 55, scale: [0.4, 1.15, 1], grows: 0.15 };

const PLACES = [
  [0, 0],
  [-20, 22],
  [18, 12],
  [-8, 34],
] as const;

interface Shown {
  owner: object;
  amount: number;
  isLoss: boolean;
  x: number;
  left: number;
  label: Label;
}

/** The numbers over hit units. There are at most eight; what comes beyond is added to those that are there. */
export class HitNumbers {
  private readonly pops: Pops;
  private shown: Shown[] = [];
  private turn = 0;

  constructor(layer: Node, star: SpriteFrame | null) {
    const make = (): Node => {
      const node = new Node('number');
      const back = node.addChild(new Node('star'));
      back.addComponent(Sprite).frame = star;
      Object.assign(node.addChild(new Node('text')).addComponent(Label), { size: 30, outline: INK, digits: true });
      return node;
    };
    this.pops = new Pops(layer, make, MOST);
  }

  /** `isLoss`: an own unit was hit. */
  show(owner: object, x: number, y: number, amount: number, isLoss: boolean, crit: boolean): void {
    const open = this.shown.find((one) => one.owner === owner && !crit) ?? this.nearest(x, isLoss);
    if (open) {
      open.amount += amount;
      this.write(open);
      return;
    }
    // Neighbours would cover each other's numbers.
    this.turn = (this.turn + 1) % PLACES.length;
    const [dx, dy] = PLACES[this.turn];
    const node = this.pops.show(x + dx, y + dy, crit ? CRITICAL : NORMAL);
    if (!node) return;
    node.getChildByName('star')!.active = crit;
    const label = node.getComponentInChildren(Label)!;
    label.size = crit ? 40 : isLoss ? 24 : 28;
    label.color = crit ? 0xffe04a : isLoss ? 0xff8f84 : 0xffffff;
    const entry = { owner, amount, isLoss, x, left: OPEN, label };
    this.write(entry);
    if (!crit) this.shown.push(entry);
  }

  update(dt: number): void {
    this.pops.update(dt);
    for (const one of this.shown) one.left -= dt;
    if (this.shown.some(({ left }) => left <= 0)) this.shown = this.shown.filter(({ left }) => left > 0);
  }

  /** When all numbers are in the air, the closest one of the same side takes the hit in. */
  private nearest(x: number, isLoss: boolean): Shown | undefined {
    if (this.pops.count < MOST) return undefined;
    let best: Shown | undefined;
    for (const one of this.shown) {
      if (one.isLoss === isLoss && (!best || Math.abs(one.x - x) < Math.abs(best.x - x))) best = one;
    }
    return best;
  }

  private write({ label, amount, isLoss }: Shown): void {
    label.text = (isLoss ? '-' : '') + Utils.numberFomat(Math.max(1, Math.round(amount)));
  }
}
