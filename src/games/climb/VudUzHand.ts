import { DEG, type Node, Sprite, type SpriteFrame } from '@/engine';
import { BaseCtrl } from '@/framework';

const { abs, atan2, hypot, floor } = Math;
/** Each picture reaches so much further than the one before. */
const REACH = 60;

/** An arm: points at the hammer, in the length that it needs. */
export class VudUzHand extends BaseCtrl {
  /** Three lengths each: up and down, sideways, aslant. */
  uDHandSp1: SpriteFrame | null = null;
  uDHandSp2: SpriteFrame | null = null;
  uDHandSp3: SpriteFrame | null = null;
  lRHandSp1: SpriteFrame | null = null;
  lRHandSp2: SpriteFrame | null = null;
  lRHandSp3: SpriteFrame | null = null;
  bLHandSp1: SpriteFrame | null = null;
  bLHandSp2: SpriteFrame | null = null;
  bLHandSp3: SpriteFrame | null = null;
  handSp: Sprite | null = null;
  hopNode!: Node;
  isRight = false;
  /** The hammer was above the body's middle. */
  upState = false;
  addAngle = 0;

  override start(): void {
    this.handSp ??= this.getComponent(Sprite);
    this.upState = this.hopNode.y > 0;
  }

  override lateUpdate(): void {
    const { hopNode, node } = this;
    const x = hopNode.x - node.x;
    const y = hopNode.y - node.y;
    // The picture hangs down.
    node.angle = atan2(x, -y) / DEG + this.addAngle;
    this.turnOver(hopNode.y > 0);
    const frame = this.frameOf(hopNode.angle, this.Clamp(hypot(x, y) / REACH, 1, 3));
    if (frame && this.handSp) this.handSp.frame = frame;
  }

  Clamp(value: number, low: number, high: number): number {
    return value < low ? low : value > high ? high : floor(value);
  }

  private turnOver(isUp: boolean): void {
    if (isUp === this.upState) return;
    this.node.scaleX *= -1;
    this.addAngle = isUp === this.isRight ? -2 : 2;
    this.upState = isUp;
  }

  private frameOf(angle: number, length: number): SpriteFrame | null {
    const turn = abs(angle);
    const kind = turn <= 30 || turn >= 150 ? 'lR' : turn >= 60 && turn <= 120 ? 'uD' : 'bL';
    return this[`${kind}HandSp${length as 1 | 2 | 3}`];
  }
}
