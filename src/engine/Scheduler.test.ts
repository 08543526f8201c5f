/*
 * Drives timers through the whole engine, stepping it by hand a sixtieth of a second at a time and
 * noting in which frame a callback comes. The engine is shared, so it is reset before each test
 * and frame numbers start afresh.
 */
import { beforeEach, expect, test } from 'vitest';
import { Component, engine, Node } from '.';

const FRAME = 1 / 60;
const steps = (count: number, dt = FRAME): void => {
  for (let i = 0; i < count; i++) engine.step(dt);
};

beforeEach(() => engine.reset());

// The last row has a delay of 0, so its first call comes in frame 1 and the interval counts from
// there: 1, 3, 5 instead of 2, 4, 6.
test.each([
  ['every frame', 0, undefined, undefined, [1, 2, 3, 4, 5, 6]],
  ['after one interval, and then on', 2 * FRAME, undefined, undefined, [2, 4, 6]],
  ['a number of times', 2 * FRAME, 2, undefined, [2, 4]],
  ['with a delay of its own', 2 * FRAME, undefined, 0, [1, 3, 5]],
])('repeats %s', (_name, interval, repeat, delay, expected) => {
  const frames: number[] = [];
  engine.scheduler.schedule(() => frames.push(engine.frameCount), {}, interval, repeat, delay);
  steps(6);
  expect(frames).toEqual(expected);
});

test.each([0, -1])('a delay of %d is the next frame, whenever it is asked for', (delay) => {
  const frames: string[] = [];
  const owner = {};
  const ask = (name: string): void => {
    const asked = engine.frameCount;
    engine.scheduler.scheduleOnce(() => frames.push(`${name} ${engine.frameCount - asked}`), owner, delay);
  };
  ask('outside');
  engine.scheduler.scheduleOnce(() => ask('timer'), {}, 0);
  engine.canvas.on('touchstart', () => ask('touch'));
  engine.touch('start', 1, 100, 100);
  steps(3);
  expect(frames).toEqual(['outside 1', 'touch 1', 'timer 1']);
});

// A timer's next due time is its last due time plus the interval, so rounding in 3600 small steps
// doesn't add up. The single step of 5 s then makes five calls in one frame.
test('one minute of seconds has 60, and a late timer catches up', () => {
  let seconds = 0;
  engine.scheduler.schedule(() => seconds++, {}, 1);
  steps(3600);
  expect(seconds).toBe(60);
  engine.step(5);
  expect(seconds).toBe(65);
});

test('the same callback is replaced; an owner ends its timers, hiding its node does not', () => {
  class Owner extends Component {}
  const owner = engine.canvas.addChild(new Node()).addComponent(Owner);
  const calls: string[] = [];
  const tick = (): void => void calls.push('tick');
  owner.schedule(tick);
  // Replaces the timer that ticks every frame; if both ran, four steps would give more than one
  // tick.
  owner.scheduleOnce(tick, 2 * FRAME);
  owner.scheduleOnce(() => calls.push('hidden'), 0);
  owner.node.active = false;
  steps(4);
  expect(calls).toEqual(['hidden', 'tick']);
  owner.schedule(tick);
  owner.node.destroy();
  steps(2);
  expect(calls).toHaveLength(2);
});

test('a pause of the engine holds timers back', () => {
  let calls = 0;
  engine.scheduler.scheduleOnce(() => calls++, {}, 2 * FRAME);
  engine.pause();
  steps(10);
  expect(calls).toBe(0);
  engine.resume();
  steps(1);
  expect(calls).toBe(0);
  steps(1);
  expect(calls).toBe(1);
});
