import { Component } from './Component';
import type { Vec2 } from './math';

/**
 * A shape on a node. By itself it is only data for tests with `hit`; on a node with a `RigidBody` it also gives the body
 * its shape, and then the fields below count.
 */
export abstract class Collider extends Component {
  static override readonly props: readonly string[] = ['sensor', 'density', 'friction', 'restitution'];

  /** Reports contacts, but lets bodies through. */
  sensor = false;
  density = 1;
  friction = 0.2;
  restitution = 0;

  override onEnable(): void {
    this.changed();
  }

  override onDisable(): void {
    this.changed();
  }

  /** Tells the body that the shape is another one; called by whoever changes fields while the body lives. */
  changed(): void {
    this.node.emit('collider');
  }
}

export class CircleCollider extends Collider {
  static override readonly props = ['offset', 'radius'];
  offset: Vec2 = { x: 0, y: 0 };
  radius = 50;
  private readonly circle = { x: 0, y: 0, radius: 0 };

  /** In the world; the same object with each call. Mirrored or stretched nodes keep a round circle. */
  worldCircle(): Readonly<{ x: number; y: number; radius: number }> {
    this.node.toWorld(this.offset, this.circle);
    this.circle.radius = this.radius * this.node.worldScale;
    return this.circle;
  }
}

/** Corners in the world; the same array with each call, so that hundreds of shapes can be tested each frame. */
abstract class CornerCollider extends Collider {
  private readonly corners: Vec2[] = [];

  protected abstract localPoints(): readonly Vec2[];

  worldPoints(): readonly Vec2[] {
    const points = this.localPoints();
    this.corners.length = points.length;
    for (let i = 0; i < points.length; i++) this.corners[i] = this.node.toWorld(points[i], this.corners[i]);
    return this.corners;
  }
}

export class BoxCollider extends CornerCollider {
  static override readonly props = ['offset', 'size'];
  offset: Vec2 = { x: 0, y: 0 };
  size: Vec2 = { x: 100, y: 100 };
  private readonly box: Vec2[] = [0, 1, 2, 3].map(() => ({ x: 0, y: 0 }));

  localPoints(): readonly Vec2[] {
    const { offset, size, box } = this;
    for (let i = 0; i < 4; i++) {
      box[i].x = offset.x + (i === 1 || i === 2 ? 0.5 : -0.5) * size.x;
      box[i].y = offset.y + (i > 1 ? 0.5 : -0.5) * size.y;
    }
    return box;
  }
}

export class PolygonCollider extends CornerCollider {
  static override readonly props = ['points'];
  points: Vec2[] = [];

  localPoints(): readonly Vec2[] {
    return this.points;
  }
}
