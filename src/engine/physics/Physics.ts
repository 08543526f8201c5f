import { type Body, type Contact, type Joint as NativeJoint, World } from 'planck';
import type { Collider } from '../colliders';
import { Emitter } from '../Emitter';
import { engine, type System } from '../Engine';
import type { Vec2 } from '../math';
import { EPSILON } from '../values';
import type { Joint } from './joints';
import type { RigidBody } from './RigidBody';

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
 * `'begin'` and `'end'` (one, other) are raised here, and `'contactbegin'` and `'contactend'` (own, other) on the nodes
 * of both colliders. They come when a step is over, so a listener may destroy and change whatever it likes. Forces that
 * act all the time belong into `'step'`, which comes before each step with the number of those that the frame still has.
 */
class Physics extends Emitter implements System {
  enabled = true;
  fixedStep = 1 / 60;
  velocityIterations = 7;
  positionIterations = 7;
  /** @internal */ world: World;
  /** @internal What joints hold on to that have no other body. */ ground: Body;
  private bodies: RigidBody[] = [];
  private joints = new Set<Joint>();
  private pairs = new Map<string, Pair>();
  private changed = new Set<Pair>();
  private apart = new Set<string>();
  private rest = 0;

  constructor() {
    super();
    this.world = this.makeWorld();
    this.ground = this.world.createBody();
  }

  /** Pixels per second, per second. */
  get gravity(): Vec2 {
    const { x, y } = this.world.getGravity();
    return { x: x * METRE, y: y * METRE };
  }
  set gravity({ x, y }: Vec2) {
    this.world.setGravity({ x: x / METRE, y: y / METRE });
  }

  /** Colliders of these two node groups pass through each other, without a contact. */
  separate(group: string, other: string): void {
    this.apart.add(`${group}|${other}`).add(`${other}|${group}`);
  }

  /** @internal */
  meet(group: string, other: string): boolean {
    return !this.apart.has(`${group}|${other}`);
  }

  step(dt: number): void {
    if (!this.enabled || this.bodies.length === 0) return;
    for (const body of this.bodies) body.pull();
    for (const joint of this.joints) joint.connect();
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
    this.ground = this.world.createBody();
    this.bodies = [];
    this.joints.clear();
    this.pairs.clear();
    this.changed.clear();
    this.apart.clear();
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
  addJoint(joint: Joint): void {
    this.joints.add(joint);
  }

  /** @internal */
  removeJoint(joint: Joint): void {
    this.joints.delete(joint);
  }

  private makeWorld(): World {
    const world = new World({ gravity: { x: 0, y: -10 } });
    world.on('begin-contact', (contact) => this.note(contact, 1));
    world.on('end-contact', (contact) => this.note(contact, -1));
    world.on('remove-joint', (joint: NativeJoint) => (joint.getUserData() as Joint).forget());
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
      const type = touch ? 'begin' : 'end';
      this.emit(type, one, other);
      if (one.isValid) one.node.emit(`contact${type}`, one, other);
      if (other.isValid) other.node.emit(`contact${type}`, other, one);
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
