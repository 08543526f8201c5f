import { type Label, type Node, stopTweens, tween } from '@/engine';
import { BaseCtrl } from '@/framework';
import type { Edge, Unit } from './rules/Dragon';

const RED = 0xff3f3f;
const FLASH = 0.1;

/** The box of a unit, which carries its hit points and rides on its middle segment. */
export class DragonHpCtrl extends BaseCtrl {
  hpLabel!: Label;
  unit!: Unit;
  /** The cloth of its segments. */
  colorIndex = 0;
  /** Its segments, from the head. */
  readonly bodyList: Node[] = [];
  private colour = 0xffffff;

  init(unit: Unit, colorIndex: number): void {
    this.unit = unit;
    this.colorIndex = colorIndex;
    this.showHp();
  }

  /** Which way the dragon lies here. */
  turn(edge: Edge): void {
    this.node.children[0]!.angle = edge % 2 === 1 ? 0 : 90;
  }

  get tint(): number {
    return this.colour;
  }
  set tint(colour: number) {
    this.colour = colour;
    for (const body of this.bodyList) body.tint = colour;
  }

  setHurt(): void {
    this.showHp();
    stopTweens(this);
    tween<DragonHpCtrl>(this).set({ tint: RED }).to(FLASH, { tint: 0xffffff }).start();
  }

  private showHp(): void {
    this.hpLabel.text = String(Math.max(0, Math.floor(this.unit.hp)));
  }
}
