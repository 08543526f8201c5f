import { DEG } from '@/engine';
import type { PlainBody, PlainWorld } from '@/engine/physics';
import { around, BLOCK, CLOSED, HAND, HINGES, HOOK, type Outline } from './plan';

export enum HandStatus {
  Patrol = 1,
  Descend,
  Close,
  Rise,
  Carry,
  Release,
  Return,
}

const { Patrol, Descend, Close, Rise, Carry, Release, Return } = HandStatus;
/** The carriage's way in the hand: to and fro, down and up, and to the bucket. */
const WAY = { left: 0, right: 350, top: -80, bottom: -385, bucket: -190 };
/** Degrees per second. */
const CLOSING = 100;
const OPENS = 0.5;
const DROPS = 1.5;
/** The way back to the pile is quicker. */
const HURRY = 2;

const turned = (outline: Outline, degrees: number): Outline => {
  const [cos, sin] = [Math.cos(degrees * DEG), Math.sin(degrees * DEG)];
  return outline.map(([x, y]) => [x * cos - y * sin, x * sin + y * cos]);
};

/** The claw swings, and after a tap it goes through a whole grab. What it holds is up to the bodies' friction. */
export class Claw {
  /** The carriage's height when it swings. */
  readonly top = WAY.top;
  handStatus = Patrol;
  private readonly left: PlainBody;
  private readonly right: PlainBody;
  private readonly block: PlainBody;
  /** Seconds since it opened over the bucket. */
  private open = 0;
  /** Pixels per second, sideways. */
  private speed = 0;

  constructor(
    world: PlainWorld,
    /** Pixels per second, down and sideways. */
    private readonly grabSpeed: number,
    private readonly grabMonementSpeed: number,
    private readonly changed: (status: HandStatus) => void,
  ) {
    const hook = turned(HOOK, CLOSED);
    const finger = ({ x, y }: { x: number; y: number }, side: 1 | -1): PlainBody => {
      const outline = around(hook.map(([px, py]) => [side * px, py]));
      return world.add({ type: 'kinematic', x: HAND.x + x, y: HAND.y + y, shapes: [{ outline, friction: 0.1 }] });
    };
    this.left = finger(HINGES.left, -1);
    this.right = finger(HINGES.right, 1);
    const { w, h } = BLOCK;
    const outline = around([
      [-w / 2, -h / 2],
      [w / 2, -h / 2],
      [w / 2, h / 2],
      [-w / 2, h / 2],
    ]);
    this.block = world.add({ type: 'kinematic', x: 0, y: 0, shapes: [{ outline }] });
    this.block.isSolid = false;
    this.move(grabMonementSpeed, 0);
  }

  /** The carriage, seen from the hand, and by how many degrees the fingers have closed. */
  pose(share = 1): { x: number; y: number; closed: number } {
    const { x, y, angle } = this.left.pose(share);
    return { x: x - HAND.x - HINGES.left.x, y: y - HAND.y - HINGES.left.y + WAY.top, closed: angle };
  }

  /** Where in the cabinet it swings in a moment. */
  ahead(seconds: number): number {
    return HAND.x + Math.min(Math.max(this.pose().x + this.speed * seconds, WAY.left), WAY.right);
  }

  /** Whether something at this place of the cabinet hangs in its hooks. */
  holds(x: number, y: number): boolean {
    const { left, right, handStatus } = this;
    const isBetween = x > left.x - 24 && x < right.x + 24 && y < left.y - 8 && y > left.y - 112;
    return isBetween && (handStatus === Rise || handStatus === Carry);
  }

  /** False when it is busy. */
  grab(): boolean {
    if (this.handStatus !== Patrol) return false;
    this.enter(Descend);
    this.move(0, -this.grabSpeed);
    return true;
  }

  /** After each step of the world. */
  step(): void {
    const { x, y, closed } = this.pose();
    const { grabMonementSpeed: sideways, grabSpeed } = this;
    switch (this.handStatus) {
      case Patrol:
        if (x >= WAY.right) this.move(-sideways, 0);
        else if (x <= WAY.left) this.move(sideways, 0);
        break;
      case Descend:
        if (y > WAY.bottom) break;
        this.enter(Close);
        this.left.move(0, 0, CLOSING);
        this.right.move(0, 0, -CLOSING);
        break;
      case Close:
        if (closed < CLOSED) break;
        this.turn(CLOSED);
        this.block.place(this.left.x + BLOCK.x, this.left.y + BLOCK.y);
        this.block.isSolid = true;
        this.enter(Rise);
        this.move(0, grabSpeed);
        break;
      case Rise:
        if (y < WAY.top) break;
        this.enter(Carry);
        this.move(-sideways, 0);
        break;
      case Carry:
        if (x > WAY.bucket) break;
        this.block.isSolid = false;
        this.open = 0;
        this.enter(Release);
        this.move(0, 0);
        break;
      case Return:
        if (x < WAY.left) break;
        this.enter(Patrol);
        this.move(sideways, 0);
    }
  }

  /** Opens over the bucket, also while the battle stands still, and waits there until its load has fallen. */
  release(dt: number, isPaused: boolean): void {
    if (this.handStatus !== Release) return;
    if (!isPaused || this.open < OPENS) this.open += dt;
    this.turn(CLOSED * Math.max(0, 1 - this.open / OPENS));
    if (this.open < DROPS) return;
    this.enter(Return);
    this.move(HURRY * this.grabMonementSpeed, 0);
  }

  private enter(status: HandStatus): void {
    this.handStatus = status;
    this.changed(status);
  }

  private turn(closed: number): void {
    this.left.angle = closed;
    this.right.angle = -closed;
  }

  private move(x: number, y: number): void {
    this.speed = x;
    for (const body of [this.left, this.right, this.block]) body.move(x, y);
  }
}
