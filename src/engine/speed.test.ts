/*
 * Measures the engine's speed and its garbage. The first test steps a crowd of walking units that
 * test each other for hits and compares simulated time with real time; the second moves bare nodes
 * and watches the heap grow. The units find each other through the shared `crowd`, which they join
 * on loading and which has to be emptied before each test.
 */
import { machinePace } from '@tools/bench/yardstick';
import type { BuiltPuppetClip } from '@tools/build/types';
import { beforeEach, expect, test } from 'vitest';
import {
  at,
  CircleCollider,
  Component,
  engine,
  hit,
  instantiate,
  Node,
  node,
  part,
  Skeleton,
  SkeletonClip,
  SkeletonData,
} from '.';

const still: BuiltPuppetClip = {
  duration: 0.8,
  loop: true,
  frames: 2,
  poses: [],
  swaps: [],
  events: [{ t: 0.4, name: 'step' }],
};
const puppet = new SkeletonData('soldier');
puppet.clips = { move: new SkeletonClip('move', still) };

const crowd: Soldier[] = [];

/** Walks to and fro, looks for somebody in reach, and turns its bar of hit points. */
class Soldier extends Component {
  reach!: CircleCollider;
  body!: CircleCollider;
  skin!: Skeleton;
  speed = 40;
  met = 0;

  override onLoad(): void {
    crowd.push(this);
    this.skin.data = puppet;
    this.skin.setAnimation(0, 'move', true);
  }

  override update(dt: number): void {
    const { node: unit } = this;
    if (Math.abs(unit.x) > 300) {
      // Takes the direction from the side the unit is on instead of flipping it, so a unit still
      // outside in the next frame does not turn round again.
      this.speed = -Math.sign(unit.x) * 40;
      unit.scaleX = Math.sign(this.speed);
    }
    unit.setPosition(unit.x + this.speed * dt, unit.y);
    // One partner a frame, moving on by one with each frame, so 160 units make 160 hit tests a
    // frame.
    const target = crowd[(crowd.indexOf(this) + engine.frameCount) % crowd.length];
    const reach = this.reach.worldCircle();
    const body = target.body.worldCircle();
    if (hit.circleCircle(reach, reach.radius, body, body.radius)) this.met++;
  }
}

const soldier = node(
  'soldier',
  {},
  part(Soldier, { reach: at('reach', CircleCollider), body: at('body', CircleCollider), skin: at('', Skeleton) }),
  part(Skeleton),
  node('reach', { x: 30 }, part(CircleCollider, { radius: 60 })),
  node('body', {}, part(CircleCollider, { radius: 30 })),
  node('hp', { y: 100 }, node('bar', { w: 60, h: 8 })),
);

beforeEach(() => {
  engine.reset();
  crowd.length = 0;
});

test('a crowd of 160 runs more than 100 times real time', () => {
  for (let i = 0; i < 160; i++) {
    const unit = engine.canvas.addChild(instantiate(soldier));
    unit.setPosition(i * 3.7 - 300, i);
  }
  // Ten simulated seconds run before the clock starts, so that start-up work stays out of the
  // measurement.
  for (let i = 0; i < 600; i++) engine.step(1 / 60);
  const start = performance.now();
  for (let i = 0; i < 3600; i++) engine.step(1 / 60);
  // 3600 steps of 1/60 s are 60,000 ms of simulated time; if they take 600 ms, the result is 100.
  const times = 60_000 / (performance.now() - start);
  // Shows that the hit tests did find something while the clock ran or before.
  expect(Math.max(...crowd.map(({ met }) => met))).toBeGreaterThan(0);
  expect(times / machinePace()).toBeGreaterThan(100);
});

test('moving thousands of nodes leaves hardly any garbage', () => {
  const nodes = Array.from({ length: 3000 }, () => engine.canvas.addChild(new Node()));
  let sum = 0;
  const frame = (i: number): void => {
    for (let n = 0; n < nodes.length; n++) {
      nodes[n].setPosition(i + n / 3, i);
      // Reads the world position back after each move; the sum is checked below, so the reads
      // cannot be dropped as useless.
      sum += nodes[n].worldX;
    }
    engine.step(1 / 60);
  };
  for (let i = 0; i < 300; i++) frame(i);
  // The collector may run in any one of the windows: the middle one tells.
  const windows = Array.from({ length: 15 }, (_, w) => {
    const before = process.memoryUsage().heapUsed;
    for (let i = 0; i < 10; i++) frame(w * 10 + i + 0.5);
    // Bytes for each node and frame: growth of 960,000 over 10 frames and 3000 nodes gives 32.
    return (process.memoryUsage().heapUsed - before) / 10 / nodes.length;
  });
  expect(sum).toBeGreaterThan(0);
  // Index 7 of 15 sorted values is the median, so a few windows in which the collector ran, even
  // with negative growth, do not decide.
  expect(windows.sort((a, b) => a - b)[7]).toBeLessThan(32);
});
