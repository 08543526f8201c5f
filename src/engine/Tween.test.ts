/*
 * Runs tweens on bare nodes, stepping the engine by hand, and checks where properties stand after
 * a given number of frames. Chains are built first and do nothing until they are started; from
 * then on the engine's steps move them. Callbacks record order and timing where the final value
 * alone wouldn't show them. The engine is reset before each test.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { engine, Node, stopTweens, tween } from '.';

const FRAME = 1 / 60;
const steps = (count: number, dt = FRAME): void => {
  for (let i = 0; i < count; i++) engine.step(dt);
};

beforeEach(() => engine.reset());

describe('a chain', () => {
  test('hands surplus time on: 24 moves of 0.11 s end together with a timer of 2.64 s', () => {
    const reel = new Node();
    const chain = tween(reel);
    for (let i = 0; i < 24; i++) chain.by(0.11, { y: -10 });
    let place = 0;
    chain.start();
    // The inner timer reads the place one frame after the outer one fires, so the last move has to
    // be complete by then.
    engine.scheduler.scheduleOnce(() => engine.scheduler.scheduleOnce(() => (place = reel.y), {}), {}, 2.64);
    // 158 frames are 2.633 s, just short of 2.64 s. If every move of 6.6 frames were rounded up to
    // 7, the chain would need 168 frames.
    steps(158);
    expect(reel.y).toBeGreaterThan(-240);
    steps(2);
    expect(place).toBe(-240);
  });

  test('relative steps begin where the target stands when they begin, and end exactly', () => {
    const cell = new Node();
    tween(cell)
      .delay(0.1)
      .call(() => {
        cell.y = 560;
      })
      .by(0.3, { y: -0.3 }, { easing: 'backOut' })
      .start();
    // Set after the start, but before the move begins: the call replaces it with 560, and that is
    // where the move has to start.
    cell.y = 7;
    steps(30);
    // Compared exactly, so an end value gathered from many small additions would not do.
    expect(cell.y).toBe(560 - 0.3);
  });

  test('runs on an inactive node, and ends silently with its target', () => {
    const hidden = engine.canvas.addChild(new Node());
    hidden.active = false;
    tween(hidden).to(0.1, { opacity: 0 }).start();
    const doomed = engine.canvas.addChild(new Node());
    tween(doomed).to(1, { x: 100 }).start();
    steps(7);
    doomed.destroy();
    const { x } = doomed;
    steps(3);
    expect(hidden.opacity).toBe(0);
    expect(doomed.x).toBe(x);
    expect(engine.errors).toEqual([]);
  });

  test('waits for all its branches, each with its own target', () => {
    const [one, two] = [new Node(), new Node()];
    const done: number[] = [];
    // The first branch names no target and moves that of the chain, one.
    tween(one)
      .parallel(tween().by(0.1, { x: 10 }), tween(two).by(0.3, { x: 20 }))
      .call(() => done.push(one.x, two.x))
      .start();
    // At 0.283 s the short branch has ended and the long one hasn't, so the call still waits.
    steps(17);
    expect([one.x, done]).toEqual([10, []]);
    steps(2);
    expect(done).toEqual([10, 20]);
  });
});

describe('repetition', () => {
  // A fraction is rounded up to a whole round, and with 0 the chain goes straight on to its end.
  test.each([
    [3, 3],
    [1.5, 2],
    [0, 0],
  ])('%d times', (times, rounds) => {
    const log: string[] = [];
    tween(new Node())
      .repeat(
        times,
        tween()
          .delay(0.05)
          .call(() => log.push('round')),
      )
      .call(() => log.push('end'))
      .start();
    steps(20);
    expect(log).toEqual([...Array(rounds).fill('round'), 'end']);
  });

  test('for ever, even when a round takes no time', () => {
    const node = new Node();
    let rounds = 0;
    tween(node).by(0.1, { angle: -90 }).repeatForever().start();
    tween(node)
      .call(() => rounds++)
      .repeatForever()
      .start();
    steps(61);
    // 90 degrees in 0.1 s are 15 per frame, so 61 frames give 915, and no surplus is lost between
    // rounds.
    expect(node.angle).toBeCloseTo(-915, 5);
    // A round that takes no time runs once per frame; otherwise it would repeat without end inside
    // a single step.
    expect(rounds).toBe(61);
  });
});

test('stopping: one tween, all of a target, or from inside; a stopped one starts anew', () => {
  const node = new Node();
  const moving = tween(node).to(0.1, { x: 100 }).start();
  tween(node)
    .delay(0.05)
    .call(() => stopTweens(node))
    .set({ y: 1 })
    .start();
  steps(4);
  const { x } = node;
  steps(10);
  expect([node.x, node.y]).toEqual([x, 0]);
  moving.start();
  steps(7);
  expect(node.x).toBe(100);
});

test('what a chain sets first is seen in the same frame, everything else begins with the next', () => {
  const node = new Node();
  tween(node).set({ x: 5 }).set({ y: 1 }).to(FRAME, { x: 8 }).set({ y: 2 }).start();
  expect([node.x, node.y]).toEqual([5, 1]);
  // The move takes exactly one frame, and the set behind it still happens in that frame.
  steps(1);
  expect([node.x, node.y]).toEqual([8, 2]);
});

test('colours blend by channel, opacity is clamped, other numbers may overshoot', () => {
  const node = new Node();
  const seen: number[] = [];
  node.tint = 0xff0000;
  tween(node)
    .to(2 * FRAME, { tint: 0x0000ff }, { onUpdate: ({ tint }) => seen.push(tint) })
    .start();
  tween(node).by(0.1, { opacity: -400 }).start();
  tween(node)
    .to(0.2, { x: 100 }, { easing: 'backOut', onUpdate: ({ x }) => seen.push(x) })
    .start();
  steps(13);
  // Halfway, red and blue are each 127.5, rounded to 0x80. Blended as one number, the colours
  // would give about 0x7f807f, with green in it.
  expect(seen[0]).toBe(0x800080);
  expect(node.tint).toBe(0x0000ff);
  expect(node.opacity).toBe(0);
  // Tints land in the same list; the limit of 200 keeps out 0x0000ff, which is 255, so the maximum
  // is that of x.
  expect(Math.max(...seen.slice(2).filter((value) => value < 200))).toBeGreaterThan(105);
  expect(node.x).toBe(100);
});
