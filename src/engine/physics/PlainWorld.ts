import { type Body, Circle, Polygon, World } from 'planck';
import { DEG, type Vec2 } from '../math';
import { convexPieces } from './convex';
import { METRE } from './Physics';
import type { BodyType } from './RigidBody';

const ITERATIONS = 7;

/** A round or an angular piece of a body, seen from the body's place. */
export interface PlainShape {
  readonly radius?: number;
  readonly offset?: Vec2;
  readonly outline?: readonly Vec2[];
  readonly density?: number;
  readonly friction?: number;
  readonly restitution?: number;
}

export interface PlainBodySettings {
  readonly type: BodyType;
  readonly x: number;
  readonly y: number;
  readonly angle?: number;
  readonly shapes: readonly PlainShape[];
  readonly gravityScale?: number;
  readonly angularDamping?: number;
}

export interface Pose extends Vec2 {
  angle: number;
}

/** A body without a node. Pixels and degrees, counter-clockwise. */
export class PlainBody {
  private readonly before: Pose;

  /** @internal Made by its world. */
  constructor(private readonly native: Body) {
    this.before = this.pose();
  }

  get x(): number {
    return this.native.getPosition().x * METRE;
  }

  get y(): number {
    return this.native.getPosition().y * METRE;
  }

  get angle(): number {
    return this.native.getAngle() / DEG;
  }
  set angle(angle: number) {
    this.native.setAngle(angle * DEG);
  }

  /** Where it is seen, `share` of the way between the last two steps. */
  pose(share = 1): Pose {
    const { x, y, angle, before } = this;
    if (share === 1) return { x, y, angle };
    const between = (from: number, to: number): number => from + (to - from) * share;
    return { x: between(before.x, x), y: between(before.y, y), angle: between(before.angle, angle) };
  }

  /** Sets it down elsewhere, at once. */
  place(x: number, y: number): void {
    this.native.setPosition({ x: x / METRE, y: y / METRE });
    Object.assign(this.before, this.pose());
  }

  /** Pixels and degrees per second. */
  move(x: number, y: number, spin = 0): void {
    this.native.setLinearVelocity({ x: x / METRE, y: y / METRE });
    this.native.setAngularVelocity(spin * DEG);
  }

  /** What isn't solid neither moves nor touches anything. */
  set isSolid(isSolid: boolean) {
    this.native.setActive(isSolid);
  }

  get isResting(): boolean {
    return !this.native.isAwake();
  }

  /** @internal */
  remember(): void {
    Object.assign(this.before, this.pose());
  }

  /** @internal */
  leave(): void {
    this.native.getWorld().destroyBody(this.native);
  }
}

/** Rigid bodies without nodes, for rules that are also played without a picture. */
export class PlainWorld {
  private readonly world: World;
  private readonly bodies = new Set<PlainBody>();

  /** Pixels per second, per second, downwards. */
  constructor(gravity: number) {
    this.world = new World({ gravity: { x: 0, y: -gravity / METRE } });
  }

  add({ x, y, angle = 0, shapes, ...settings }: PlainBodySettings): PlainBody {
    const native = this.world.createBody({ ...settings, position: { x: x / METRE, y: y / METRE }, angle: angle * DEG });
    for (const { radius = 0, offset = { x: 0, y: 0 }, outline, ...stuff } of shapes) {
      const metres = ({ x, y }: Vec2): Vec2 => ({ x: x / METRE, y: y / METRE });
      const pieces = outline
        ? convexPieces(outline.map(metres)).map((piece) => new Polygon(piece))
        : [new Circle(metres(offset), radius / METRE)];
      for (const shape of pieces) native.createFixture({ density: 1, ...stuff, shape });
    }
    const body = new PlainBody(native);
    this.bodies.add(body);
    return body;
  }

  remove(body: PlainBody): void {
    this.bodies.delete(body);
    body.leave();
  }

  step(seconds: number): void {
    for (const body of this.bodies) body.remember();
    this.world.step(seconds, ITERATIONS, ITERATIONS);
  }
}
