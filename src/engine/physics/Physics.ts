import { type Contact, type Joint, World } from 'planck';
import type { Collider } from '../colliders';
import { Emitter } from '../Emitter';
import { engine, type System } from '../Engine';
import type { Vec2 } from '../math';
import { EPSILON } from '../values';
import type { RigidBody } from './RigidBody';
import type { RopeJoint } from './RopeJoint';

/** Pixels per metre of the solver. */
export const METRE = 32;

/** A frame never makes up for more steps than these. */
const MOST_STEPS = 8;

/** Two colliders; one outline may stand for several shapes of the solver. */
interface Pair {
  readonly one: Collider;
  readonly other: Collider;
  shapes: number;
  told: boolean;
}

/**
 * The world of rigid bodies. It moves in steps of a fixed length, and nodes are shown between the last two of them.
 * `'contactbegin'` and `'contactend'` (own, other) are raised on the nodes of both colliders, when a step is over: a
 * listener may destroy and change whatever it likes. Forces that act all the time belong into `'step'`, which comes
 * before each step with the number of those that the frame still has.
 */
class Physics extends Emitter implements System {
  enabled = true;
  fixedStep = 1 / 60;
  velocityIterations = 7;
  positionIterations = 7;
  /** @internal */ world: World;
  private bodies: RigidBody[] = [];
  private ropes = new Set<RopeJoint>();
  private pairs = new Map<string, Pair>();
  private changed = new Set<Pair>();
  private rest = 0;

  constructor() {
    super();
    this.world = this.makeWorld();
  }

  /** Pixels per second, per second. */
  get gravity(): Vec2 {
    const { x, y } = this.world.getGravity();
    return { x: x * METRE, y: y * METRE };
  }
  set gravity({ x, y }: Vec2) {
    this.world.setGravity({ x: x / METRE, y: y / METRE });
  }

  step(dt: number): void {
    if (!this.enabled || this.bodies.length === 0) return;
    for (const body of this.bodies) body.pull();
    for (const rope of this.ropes) rope.connect();
    this.rest = Math.min(this.rest + dt, this.fixedStep * MOST_STEPS);
    while (this.rest + EPSILON >= this.fixedStep) {
      this.emit('step', Math.floor((this.rest + EPSILON) / this.fixedStep));
      this.rest = Math.max(this.rest - this.fixedStep, 0);
      for (const body of this.bodies) body.remember();
      this.world.step(this.fixedStep, this.velocityIterations, this.positionIterations);
      this.tell();
    }
    // Parents first: a child's place follows from its parent's.
    this.bodies.sort((one, other) => one.depth - other.depth);
    const share = this.rest / this.fixedStep;
    for (const body of this.bodies) body.push(share);
  }

  reset(): void {
    this.clearListeners();
    this.world = this.makeWorld();
    this.bodies = [];
    this.ropes.clear();
    this.pairs.clear();
    this.changed.clear();
    this.enabled = true;
    this.fixedStep = 1 / 60;
    this.velocityIterations = this.positionIterations = 7;
    this.rest = 0;
  }

  /** @internal */
  addBody(body: RigidBody): void {
    this.bodies = [...this.bodies, body];
  }

  /** @internal */
  removeBody(body: RigidBody): void {
    this.bodies = this.bodies.filter((other) => other !== body);
  }

  /** @internal */
  addRope(rope: RopeJoint): void {
    this.ropes.add(rope);
  }

  /** @internal */
  removeRope(rope: RopeJoint): void {
    this.ropes.delete(rope);
  }

  private makeWorld(): World {
    const world = new World({ gravity: { x: 0, y: -10 } });
    world.on('begin-contact', (contact) => this.note(contact, 1));
    world.on('end-contact', (contact) => this.note(contact, -1));
    world.on('remove-joint', (joint: Joint) => (joint.getUserData() as RopeJoint).forget());
    return world;
  }

  private note(contact: Contact, change: 1 | -1): void {
    const one = contact.getFixtureA().getUserData() as Collider;
    const other = contact.getFixtureB().getUserData() as Collider;
    const key = `${idOf(one)}-${idOf(other)}`;
    let pair = this.pairs.get(key);
    if (!pair) {
      pair = { one, other, shapes: 0, told: false };
      this.pairs.set(key, pair);
    }
    pair.shapes += change;
    this.changed.add(pair);
  }

  private tell(): void {
    if (this.changed.size === 0) return;
    const changed = [...this.changed];
    this.changed.clear();
    for (const pair of changed) {
      const { one, other } = pair;
      const touch = pair.shapes > 0;
      if (!touch) this.pairs.delete(`${idOf(one)}-${idOf(other)}`);
      if (touch === pair.told) continue;
      pair.told = touch;
      // Who is gone by now begins nothing any more; that a contact ended is told to whoever is left.
      if (touch && !(one.isValid && other.isValid)) continue;
      const event = touch ? 'contactbegin' : 'contactend';
      if (one.isValid) one.node.emit(event, one, other);
      if (other.isValid) other.node.emit(event, other, one);
    }
  }
}

const ids = new WeakMap<Collider, number>();
let lastId = 0;

function idOf(collider: Collider): number {
  const id = ids.get(collider) ?? ++lastId;
  ids.set(collider, id);
  return id;
}

export const physics = new Physics();
engine.systems.push(physics);
