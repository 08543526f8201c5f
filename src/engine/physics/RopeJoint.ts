import { type Joint, RopeJoint as Rope } from 'planck';
import { Component } from '../Component';
import { METRE, physics } from './Physics';
import { RigidBody } from './RigidBody';

/**
 * Keeps the centres of its node's body and another one no further apart than `maxLength`, as long as both are in the
 * world. Changed fields count when the rope is switched off and on.
 */
export class RopeJoint extends Component {
  static override readonly props = ['connected', 'maxLength'];
  connected: RigidBody | null = null;
  maxLength = 100;
  private native: Joint | null = null;

  override onEnable(): void {
    physics.addRope(this);
  }

  override onDisable(): void {
    physics.removeRope(this);
    if (this.native) physics.world.destroyJoint(this.native);
    this.native = null;
  }

  /** @internal Before each step: the bodies may be made later than the rope. */
  connect(): void {
    const bodyA = this.connected?.native;
    const bodyB = this.getComponent(RigidBody)?.native;
    if (this.native || !bodyA?.isActive() || !bodyB?.isActive()) return;
    const centre = { x: 0, y: 0 };
    const maxLength = this.maxLength / METRE;
    const rope = new Rope({ bodyA, bodyB, localAnchorA: centre, localAnchorB: centre, maxLength, userData: this });
    this.native = physics.world.createJoint(rope);
  }

  /** @internal The rope has left the world with one of its bodies. */
  forget(): void {
    this.native = null;
  }
}
