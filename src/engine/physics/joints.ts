import {
  type Body,
  DistanceJoint as Distance,
  MotorJoint as Motor,
  MouseJoint as Mouse,
  type Joint as Native,
  PrismaticJoint as Prismatic,
  RevoluteJoint as Revolute,
  RopeJoint as Rope,
  type Vec2Value,
  WeldJoint as Weld,
} from 'planck';
import { Component } from '../Component';
import { DEG, type Vec2 } from '../math';
import { METRE, physics } from './Physics';
import { RigidBody } from './RigidBody';

const ANCHORS = ['connected', 'anchor', 'connectedAnchor', 'collideConnected'];

interface Ends {
  /** The connected body, this node's body, and the anchors on them. */
  readonly bodyA: Body;
  readonly bodyB: Body;
  readonly localAnchorA: Vec2Value;
  readonly localAnchorB: Vec2Value;
  readonly collideConnected: boolean;
}

/**
 * Ties the body of its node to another one, as long as both are in the world. Changed fields count when the joint is
 * switched off and on.
 */
export abstract class Joint extends Component {
  static override readonly props: readonly string[] = ANCHORS;

  /** Without one the joint holds on to the world. */
  connected: RigidBody | null = null;
  /** In the node's space. */
  anchor: Vec2 = { x: 0, y: 0 };
  /** In the connected node's space, or in the world. */
  connectedAnchor: Vec2 = { x: 0, y: 0 };
  collideConnected = false;
  protected native: Native | null = null;

  protected abstract make(ends: Ends): Native;

  override onEnable(): void {
    physics.addJoint(this);
  }

  override onDisable(): void {
    physics.removeJoint(this);
    if (this.native) physics.world.destroyJoint(this.native);
    this.native = null;
  }

  /** @internal Before each step: the bodies may be made later than the joint. */
  connect(): void {
    if (this.native) return;
    const own = this.getComponent(RigidBody);
    const other = this.connected;
    if (!own?.native?.isActive() || (other && !other.native?.isActive())) return;
    const { x, y } = this.connectedAnchor;
    const joint = this.make({
      bodyA: other?.native ?? physics.ground,
      bodyB: own.native,
      localAnchorA: other ? other.toBody(this.connectedAnchor) : { x: x / METRE, y: y / METRE },
      localAnchorB: own.toBody(this.anchor),
      collideConnected: this.collideConnected,
    });
    joint.setUserData(this);
    this.native = physics.world.createJoint(joint);
  }

  /** @internal The joint has left the world, perhaps with one of its bodies. */
  forget(): void {
    this.native = null;
  }
}

/** Keeps the anchors no further apart than `maxLength`. */
export class RopeJoint extends Joint {
  static override readonly props = ['maxLength'];
  maxLength = 100;

  protected make(ends: Ends): Native {
    return new Rope({ ...ends, maxLength: this.maxLength / METRE });
  }
}

/** Keeps the anchors `length` apart, like a rod, or like a spring with a `frequency`. */
export class DistanceJoint extends Joint {
  static override readonly props = ['length', 'frequency', 'damping'];
  length = 100;
  frequency = 0;
  damping = 0;

  protected make(ends: Ends): Native {
    return new Distance({
      ...ends,
      length: this.length / METRE,
      frequencyHz: this.frequency,
      dampingRatio: this.damping,
    });
  }
}

/** A hinge, with limits and a motor in degrees and degrees per second. */
export class RevoluteJoint extends Joint {
  static override readonly props = ['limits', 'motorSpeed', 'maxTorque'];
  limits: [number, number] | null = null;
  motorSpeed = 0;
  /** Without any there is no motor. */
  maxTorque = 0;

  protected make(ends: Ends): Native {
    const [lower, upper] = this.limits ?? [0, 0];
    return new Revolute({
      ...ends,
      enableLimit: this.limits !== null,
      lowerAngle: lower * DEG,
      upperAngle: upper * DEG,
      enableMotor: this.maxTorque > 0,
      motorSpeed: this.motorSpeed * DEG,
      maxMotorTorque: this.maxTorque,
    });
  }
}

/** A rail along `axis`, with limits and a motor in pixels and pixels per second. */
export class PrismaticJoint extends Joint {
  static override readonly props = ['axis', 'limits', 'motorSpeed', 'maxForce'];
  axis: Vec2 = { x: 1, y: 0 };
  limits: [number, number] | null = null;
  motorSpeed = 0;
  maxForce = 0;

  protected make(ends: Ends): Native {
    const [lower, upper] = this.limits ?? [0, 0];
    return new Prismatic({
      ...ends,
      localAxisA: this.axis,
      enableLimit: this.limits !== null,
      lowerTranslation: lower / METRE,
      upperTranslation: upper / METRE,
      enableMotor: this.maxForce > 0,
      motorSpeed: this.motorSpeed / METRE,
      maxMotorForce: this.maxForce,
    });
  }
}

/** Fixes two bodies to each other as they stand. */
export class WeldJoint extends Joint {
  static override readonly props = ['frequency', 'damping'];
  frequency = 0;
  damping = 0;

  protected make(ends: Ends): Native {
    return new Weld({ ...ends, frequencyHz: this.frequency, dampingRatio: this.damping });
  }
}

/** Drives the body to a place and an angle relative to the other one. */
export class MotorJoint extends Joint {
  static override readonly props = ['offset', 'angle', 'maxForce', 'maxTorque', 'correction'];
  offset: Vec2 = { x: 0, y: 0 };
  angle = 0;
  maxForce = 1;
  maxTorque = 1;
  /** 0 to 1: how quickly. */
  correction = 0.3;

  protected make({ bodyA, bodyB, collideConnected }: Ends): Native {
    return new Motor({
      bodyA,
      bodyB,
      collideConnected,
      linearOffset: { x: this.offset.x / METRE, y: this.offset.y / METRE },
      angularOffset: this.angle * DEG,
      maxForce: this.maxForce,
      maxTorque: this.maxTorque,
      correctionFactor: this.correction,
    });
  }
}

/** Pulls the body's anchor to a point of the world, which may move. */
export class MouseJoint extends Joint {
  static override readonly props = ['maxForce', 'frequency', 'damping'];
  maxForce = 1000;
  frequency = 5;
  damping = 0.7;
  private goal: Vec2 | null = null;

  /** The anchor's own place at first. */
  get target(): Vec2 {
    return this.goal ?? this.node.toWorld(this.anchor);
  }
  set target(point: Vec2) {
    this.goal = point;
    (this.native as Mouse | null)?.setTarget({ x: point.x / METRE, y: point.y / METRE });
  }

  protected make({ bodyB }: Ends): Native {
    const start = this.node.toWorld(this.anchor);
    const { maxForce, frequency, damping } = this;
    const options = { maxForce, frequencyHz: frequency, dampingRatio: damping };
    const joint = new Mouse(options, physics.ground, bodyB, { x: start.x / METRE, y: start.y / METRE });
    joint.setTarget({ x: this.target.x / METRE, y: this.target.y / METRE });
    return joint;
  }
}
