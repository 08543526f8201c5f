import { type Body, Circle, Polygon, type Shape } from 'planck';
import { Component } from '../Component';
import { type BoxCollider, CircleCollider, Collider, type PolygonCollider } from '../colliders';
import { DEG, type Vec2 } from '../math';
import { convexPieces } from './convex';
import { METRE, physics } from './Physics';

export type BodyType = 'dynamic' | 'static' | 'kinematic';

/** A place in the world: pixels and radians. */
interface Pose {
  x: number;
  y: number;
  angle: number;
}

/** The shorter way from one angle to another. */
const turnBetween = (from: number, to: number): number => Math.atan2(Math.sin(to - from), Math.cos(to - from));

const near = (a: number, b: number): boolean => Math.abs(a - b) < 1e-6;

/**
 * Moves its node by the rules of physics, with the shapes of the colliders on the same node. Moving the node moves the
 * body. While the node is inactive the body is out of the world. Bodies may stand on nodes below each other.
 */
export class RigidBody extends Component {
  static override readonly props = ['type', 'gravityScale', 'linearDamping', 'fixedRotation', 'bullet'];

  /** @internal */ native: Body | null = null;
  /** @internal Nodes above this one. */ depth = 0;

  private settings = {
    type: 'dynamic' as BodyType,
    gravityScale: 1,
    linearDamping: 0,
    fixedRotation: false,
    bullet: false,
  };
  /** Velocities for a body that isn't in the world yet. */
  private motion = { x: 0, y: 0, spin: 0 };
  /** Where the body was before the last step, and where the node was last seen. */
  private readonly before: Pose = { x: 0, y: 0, angle: 0 };
  private readonly shown: Pose = { x: 0, y: 0, angle: 0 };
  private readonly matrix = new Float64Array(6);
  private readonly place: Vec2 = { x: 0, y: 0 };
  private stretch = { width: 0, height: 0 };
  private reshape = true;

  override onLoad(): void {
    this.listen('collider', () => {
      this.reshape = true;
    });
  }

  override onEnable(): void {
    this.look(this.shown);
    Object.assign(this.before, this.shown);
    const { x, y, angle } = this.shown;
    const position = { x: x / METRE, y: y / METRE };
    if (this.native) {
      this.native.setTransform(position, angle);
      this.native.setActive(true);
    } else {
      const { motion, settings } = this;
      const linearVelocity = { x: motion.x / METRE, y: motion.y / METRE };
      this.native = physics.world.createBody({
        ...settings,
        position,
        angle,
        linearVelocity,
        angularVelocity: motion.spin * DEG,
      });
    }
    physics.addBody(this);
  }

  override onDisable(): void {
    physics.removeBody(this);
    this.native?.setActive(false);
  }

  override onDestroy(): void {
    this.native?.getWorld().destroyBody(this.native);
    this.native = null;
  }

  get type(): BodyType {
    return this.settings.type;
  }
  set type(type: BodyType) {
    this.settings.type = type;
    this.native?.setType(type);
  }

  get gravityScale(): number {
    return this.settings.gravityScale;
  }
  set gravityScale(scale: number) {
    this.settings.gravityScale = scale;
    this.native?.setGravityScale(scale);
  }

  get linearDamping(): number {
    return this.settings.linearDamping;
  }
  set linearDamping(damping: number) {
    this.settings.linearDamping = damping;
    this.native?.setLinearDamping(damping);
  }

  get fixedRotation(): boolean {
    return this.settings.fixedRotation;
  }
  set fixedRotation(isFixed: boolean) {
    this.settings.fixedRotation = isFixed;
    this.native?.setFixedRotation(isFixed);
  }

  /** Small and fast: doesn't fly through others. */
  get bullet(): boolean {
    return this.settings.bullet;
  }
  set bullet(isBullet: boolean) {
    this.settings.bullet = isBullet;
    this.native?.setBullet(isBullet);
  }

  /** Where the body is in the world, while its node is shown between two steps. */
  get position(): Vec2 {
    if (!this.native) return { x: this.node.worldX, y: this.node.worldY };
    const { x, y } = this.native.getPosition();
    return { x: x * METRE, y: y * METRE };
  }

  /** Pixels per second. */
  get velocity(): Vec2 {
    const { x, y } = this.native?.getLinearVelocity() ?? { x: this.motion.x / METRE, y: this.motion.y / METRE };
    return { x: x * METRE, y: y * METRE };
  }
  set velocity({ x, y }: Vec2) {
    this.motion.x = x;
    this.motion.y = y;
    this.native?.setLinearVelocity({ x: x / METRE, y: y / METRE });
  }

  /** Degrees per second, counter-clockwise. */
  get angularVelocity(): number {
    return this.native ? this.native.getAngularVelocity() / DEG : this.motion.spin;
  }
  set angularVelocity(speed: number) {
    this.motion.spin = speed;
    this.native?.setAngularVelocity(speed * DEG);
  }

  /** Newtons on the centre of mass, for the next step. */
  applyForce(x: number, y: number): void {
    this.native?.applyForceToCenter({ x, y }, true);
  }

  /** @internal Takes over what happened to the node since it was last shown. */
  pull(): void {
    const native = this.native!;
    const { shown, before } = this;
    const { x, y, angle } = shown;
    this.look(shown);
    const moved = !near(x, shown.x) || !near(y, shown.y);
    const turned = !near(angle, shown.angle);
    if (moved) {
      before.x = shown.x;
      before.y = shown.y;
    }
    if (turned) before.angle = shown.angle;
    if (moved || turned) {
      const position = moved ? { x: shown.x / METRE, y: shown.y / METRE } : native.getPosition();
      native.setTransform(position, turned ? shown.angle : native.getAngle());
      native.setAwake(true);
    }
    this.shape();
  }

  /** @internal A step is about to come. */
  remember(): void {
    const { x, y } = this.native!.getPosition();
    this.before.x = x * METRE;
    this.before.y = y * METRE;
    this.before.angle = this.native!.getAngle();
  }

  /** @internal Shows the node between the last two places of the body. */
  push(share: number): void {
    const { native, node, before, place, shown } = this;
    if (!native || this.type === 'static') return;
    const { x, y } = native.getPosition();
    place.x = before.x + (x * METRE - before.x) * share;
    place.y = before.y + (y * METRE - before.y) * share;
    const angle = before.angle + (native.getAngle() - before.angle) * share;
    this.look(shown);
    const turn = turnBetween(shown.angle, angle);
    if (near(shown.x, place.x) && near(shown.y, place.y) && near(turn, 0)) return;
    const parent = node.parent!;
    const [a, b, c, d] = parent.worldMatrix(this.matrix);
    node.setPosition(parent.toLocal(place, place));
    // Under a mirrored parent angles count the other way round.
    node.angle += (turn / DEG) * (Math.sign(a * d - b * c) || 1);
    this.look(shown);
  }

  /** Gives the body the colliders of its node. */
  private shape(): void {
    const { native } = this;
    if (!this.reshape || !native) return;
    this.reshape = false;
    for (let fixture = native.getFixtureList(); fixture; fixture = native.getFixtureList())
      native.destroyFixture(fixture);
    for (const collider of this.node.getComponents(Collider)) {
      if (!collider.enabled) continue;
      const { density, friction, restitution, sensor } = collider;
      for (const shape of this.shapesOf(collider)) {
        native.createFixture({
          shape,
          density,
          friction,
          restitution,
          isSensor: sensor,
          userData: collider,
        });
      }
    }
  }

  private shapesOf(collider: Collider): Shape[] {
    if (collider instanceof CircleCollider) {
      return [new Circle(this.toBody(collider.offset), (collider.radius * this.node.worldScale) / METRE)];
    }
    const points = (collider as PolygonCollider | BoxCollider).localPoints().map((point) => this.toBody(point));
    return convexPieces(points).map((piece) => new Polygon(piece));
  }

  /** A point of the node in the body's own space: metres, scaled and mirrored as the node is. */
  private toBody({ x, y }: Vec2): Vec2 {
    const [a, b, c, d] = this.node.worldMatrix(this.matrix);
    const angle = Math.atan2(b, a);
    const [right, up] = [(a * x + c * y) / METRE, (b * x + d * y) / METRE];
    return {
      x: right * Math.cos(angle) + up * Math.sin(angle),
      y: up * Math.cos(angle) - right * Math.sin(angle),
    };
  }

  /** Where the node is now, how deep in the tree, and how it is scaled. */
  private look(pose: Pose): void {
    const [a, b, c, d, x, y] = this.node.worldMatrix(this.matrix);
    pose.x = x;
    pose.y = y;
    pose.angle = Math.atan2(b, a);
    this.depth = 0;
    for (let above = this.node.parent; above; above = above.parent) this.depth++;
    const width = Math.hypot(a, b);
    const height = width && (a * d - b * c) / width;
    if (near(width, this.stretch.width) && near(height, this.stretch.height)) return;
    this.stretch = { width, height };
    this.reshape = true;
  }
}
