/*
 * Plays a small made-up puppet on a headless host and checks what it reports, where its hand
 * stands and which pictures its slots show. Callbacks write into a shared log that the tests empty
 * as they read it, while poses are read from a shared buffer that is filled on demand. The puppet
 * is loaded anew through the bundle before each test, so loading has to finish before its data can
 * be set. Most expected values follow from the clip lengths: move lasts 1 s, attack 0.5 s and die
 * 0.3 s.
 */
import type { BuiltPuppetClip, BuiltSkeleton } from '@tools/build/types';
import { beforeEach, describe, expect, test } from 'vitest';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { assets, engine, Node, POSE_SIZE, Skeleton, SkeletonData, SpriteFrame } from '.';

/** The hand moves from x 0 to 10 units; the sword stays at (5, 7). */
function clip(duration: number, more: Partial<BuiltPuppetClip> = {}): BuiltPuppetClip {
  // Each list holds one track of a slot, in the order a, b, c, d, x, y, alpha. A track with one
  // value stays constant. Otherwise the values after the first are differences: x 0, 80, 80 means
  // 0, 80, 160, which is 0, 5 and 10 units at 16 to the unit. The sword's alpha runs 255, 0, 255
  // in the same way.
  const still = [[4096], [0], [0], [4096]];
  const poses = [
    [...still, [0, 80, 80], [0], [255]],
    [...still, [80], [112], [255, -255, 255]],
  ];
  return { duration, loop: false, frames: 3, poses, swaps: [], events: [], ...more };
}

/**
 * The width serves as the picture's identity: tests tell pictures apart by it.
 */
const frame = (width: number, texture = 0) => ({
  texture,
  x: 0,
  y: 0,
  w: 1,
  h: 1,
  scale: 1,
  width,
  height: 1,
  left: 0,
  top: 0,
});

/**
 * Skins map a slot's index to a picture's index, so red gives the hand picture 2, of width 3.
 * Royal gives it picture 3, of width 4, which lies on the second texture. A picture of -1 leaves
 * the slot empty.
 */
const FIGHTER: BuiltSkeleton = {
  fps: 30,
  pictures: [frame(1), frame(2), frame(3), frame(4, 1)],
  slots: [
    { name: 'hand', picture: 0 },
    { name: 'sword', picture: -1 },
  ],
  skins: { red: { 0: 2 }, royal: { 0: 3 } },
  clips: {
    move: clip(1, { events: [{ t: 0, name: 'step' }] }),
    attack: clip(0.5, { events: [{ t: 0.25, name: 'blow' }], swaps: [{ slot: 1, t: 0.25, picture: 1 }] }),
    die: clip(0.3),
  },
  foot: { x: 0, y: 0 },
  height: 150,
};

const textureOf = (file: string) => ({ file, width: 1, height: 1, bytes: 1 });

let log: string[] = [];
let unit: Skeleton;
let fighter: SkeletonData;

const steps = (seconds: number): void => {
  for (let i = 0; i < Math.round(seconds * 60); i++) engine.step(1 / 60);
};
/**
 * Empties the log as it returns it, so each expectation sees what came since the last one.
 */
const taken = (): string[] => log.splice(0);

const pose = new Float32Array(2 * POSE_SIZE);
/**
 * Index 4 is the x of slot 0, the hand.
 */
const hand = (): number => {
  unit.pose(pose);
  return pose[4];
};

beforeEach(async () => {
  engine.reset();
  engine.start(new HeadlessHost({ content: { units: { skeletons: { fighter: FIGHTER } } } }));
  assets.loadBundle('units', (_, bundle) => bundle!.load('fighter', SkeletonData, () => {}));
  // Gives the loading a few frames to finish; the next line relies on the data being there.
  await runHeadless(3 / 60);
  fighter = assets.getBundle('units')!.get('fighter', SkeletonData)!;
  unit = engine.canvas.addChild(new Node('unit')).addComponent(Skeleton);
  unit.data = fighter;
  log = [];
  unit.onComplete((name) => log.push(`end ${name}`));
  unit.onEvent((name, animation) => log.push(`${name} of ${animation}`));
});

describe('completion', () => {
  test('comes once per play, at every end of a loop, and names its animation', () => {
    unit.setAnimation(0, 'attack');
    steps(2);
    expect(taken()).toEqual(['blow of attack', 'end attack']);
    // Restarted after 0.4 s of 0.5 s, neither play reaches its end, but both pass the blow at 0.25
    // s.
    unit.setAnimation(0, 'attack');
    steps(0.4);
    unit.setAnimation(0, 'attack');
    steps(0.4);
    expect(taken()).toEqual(['blow of attack', 'blow of attack']);
    unit.setAnimation(0, 'move', true);
    // The event at 0 is told as each round begins, so 2.1 s hold three steps but two ends.
    steps(2.1);
    expect(taken()).toEqual(['step of move', 'end move', 'step of move', 'end move', 'step of move']);
    expect(unit.current).toBe('move');
  });

  test('may start the next animation, which loses no time', () => {
    unit.onComplete((name) => {
      log.push(`${name} ${engine.frameCount}`);
      unit.setAnimation(0, 'attack');
    });
    const begin = engine.frameCount;
    unit.setAnimation(0, 'attack');
    // Seven steps make 1.54 s, and plays end at 0.5, 1.0 and 1.5 s, in steps 3, 5 and 7. If the
    // rest of a step were lost, each play would take three steps and the second end would come in
    // step 6.
    for (let i = 0; i < 7; i++) engine.step(0.22);
    expect(taken().filter((line) => line.startsWith('attack'))).toEqual([3, 5, 7].map((i) => `attack ${begin + i}`));
  });

  test('never reaches the next user of a pooled node, but waits while a screen is hidden', () => {
    unit.setAnimation(0, 'die');
    steps(0.1);
    // The node is disabled but still hangs in a tree whose top is active, so the animation is kept
    // and goes on from 0.1 s later.
    engine.canvas.active = false;
    steps(1);
    expect(taken()).toEqual([]);
    engine.canvas.active = true;
    steps(0.25);
    expect(taken()).toEqual(['end die']);
    unit.setAnimation(0, 'die');
    steps(0.1);
    const { node } = unit;
    // Taken out in the middle of a play, the puppet forgets its animation; the end must not be
    // heard after the node is added again.
    node.removeFromParent();
    engine.canvas.addChild(node);
    steps(1);
    expect([taken(), unit.current]).toEqual([[], '']);
    unit.setAnimation(0, 'die');
    steps(0.5);
    // This play had already ended, so no completion is outstanding and the name is kept.
    node.removeFromParent();
    expect(unit.current).toBe('die');
  });
});

describe('the clock', () => {
  test('stands still at 0 and when paused, runs back silently and wraps a loop below 0', () => {
    unit.setAnimation(0, 'move', true);
    steps(0.25);
    expect(hand()).toBeCloseTo(2.5);
    taken();
    unit.timeScale = 0;
    steps(1);
    unit.timeScale = 1;
    unit.paused = true;
    steps(1);
    expect(hand()).toBeCloseTo(2.5);
    unit.paused = false;
    unit.timeScale = -2;
    // Goes back 0.5 s from 0.25 s, to -0.25 s, which wraps to 0.75 s in a loop of 1 s.
    steps(0.25);
    expect(hand()).toBeCloseTo(7.5);
    // Six whole rounds back lead to 0.75 s again. The next 0.3 s forwards then cross the end once
    // and begin a new round.
    steps(3);
    expect(taken()).toEqual([]);
    unit.timeScale = 1;
    steps(0.3);
    expect(taken()).toEqual(['end move', 'step of move']);
  });

  test('plays what was queued after the end, or after the round of a loop', () => {
    // Nothing plays yet, so this one starts at once and the next two queue behind it.
    unit.addAnimation(0, 'attack');
    unit.addAnimation(0, 'move', true);
    unit.addAnimation(0, 'die', false, 0.5);
    steps(0.55);
    expect(unit.current).toBe('move');
    // At 1.75 s the first round of move is over, since 1.5 s, but the delay of 0.5 s holds die
    // back until about 2.0 s.
    steps(1.2);
    expect(unit.current).toBe('move');
    steps(0.3);
    expect(unit.current).toBe('die');
    expect(unit.duration('die')).toBe(0.3);
  });

  test('refuses what the puppet does not have, and forgets everything with its data', () => {
    // The refusal logs a warning, which is expected here.
    engine.log.level = 'off';
    unit.setAnimation(0, 'move', true);
    expect(unit.setAnimation(0, 'fly')).toBe(false);
    engine.log.level = 'info';
    expect(unit.current).toBe('move');
    unit.data = null;
    steps(2);
    expect([unit.current, unit.duration('move')]).toEqual(['', 0]);
  });
});

test('the pose is blended between samples, and the next animation is reached from where the last one was left', () => {
  unit.setAnimation(0, 'move');
  steps(0.25);
  unit.pose(pose);
  expect([pose[4], pose[POSE_SIZE + 4], pose[POSE_SIZE + 5]]).toEqual([2.5, 5, 7]);
  expect(pose[POSE_SIZE + 6]).toBeCloseTo(0.5);
  steps(0.75);
  unit.setAnimation(0, 'attack');
  expect(hand()).toBeCloseTo(10);
  // After 0.05 s, 0.03 of the 0.08 s of blending remain. Attack itself has the hand at 1, so it is
  // seen at 1 + (10 - 1) * 0.375, about 4.4.
  steps(0.05);
  const between = hand();
  expect(between).toBeGreaterThan(1);
  expect(between).toBeLessThan(9);
  // Interrupts a blend: the new one starts from the mixed pose, not from where attack alone would
  // put the hand.
  unit.setAnimation(0, 'die');
  expect(hand()).toBeCloseTo(between);
  steps(0.1);
  expect(hand()).toBeCloseTo(10 / 3);
  // Leaving the tree marks the pose as unseen, so the next animation starts without a blend, at
  // exactly 0.
  unit.node.removeFromParent();
  engine.canvas.addChild(unit.node);
  unit.setAnimation(0, 'move');
  expect(hand()).toBe(0);
});

test('pictures follow the skin and the swaps of the animation', () => {
  const widths = () => [unit.picture(0)?.width, unit.picture(1)?.width];
  expect(widths()).toEqual([1, undefined]);
  unit.skin = 'red';
  unit.setAnimation(0, 'attack');
  steps(0.2);
  expect(widths()).toEqual([3, undefined]);
  steps(0.1);
  expect(widths()).toEqual([3, 2]);
});

test('a slot may show a picture from elsewhere, until the puppet gets other data', () => {
  const hat = Object.assign(new SpriteFrame('hat'), { width: 9 });
  unit.setPicture('hand', hat);
  // There is no such slot, so this changes nothing.
  unit.setPicture('tail', hat);
  expect([unit.picture(0)?.width, unit.picture(1)?.width]).toEqual([9, undefined]);
  unit.setPicture('hand', null);
  expect(unit.picture(0)?.width).toBe(1);
  unit.setPicture('hand', hat);
  // Setting the same data again would be ignored; going through null makes it count as a change
  // and drops the hat.
  unit.data = null;
  unit.data = fighter;
  expect(unit.picture(0)?.width).toBe(1);
});

test('a part of an animation is played by itself', () => {
  unit.setAnimation(0, 'attack', true);
  // A round lasts 0.2 s and the blow lies exactly on its start, which still counts as inside. The
  // 25 frames hold two full rounds and the start of a third.
  unit.setRange(0.25, 0.45);
  steps(0.41);
  expect(taken()).toEqual(['blow of attack', 'end attack', 'blow of attack', 'end attack', 'blow of attack']);
  unit.setAnimation(0, 'attack');
  // The end is cut to the clip's 0.5 s, leaving 0.2 s to play, and the blow at 0.25 s is skipped.
  // Eleven frames fall short of the end and two more pass it.
  unit.setRange(0.3, 9);
  steps(0.19);
  expect(taken()).toEqual([]);
  steps(0.03);
  expect(taken()).toEqual(['end attack']);
});

test('a skin on a page of its own is worn when that page has come, whoever asks for it', async () => {
  engine.log.level = 'off';
  const asked: string[] = [];
  const { content } = engine.host;
  const { index } = content;
  content.index = async (name) => ({ ...(await index(name)), textures: ['all', 'royal'].map(textureOf) });
  content.texture = async (_, file) => {
    // The second request, the first one for the royal page, fails.
    if (asked.push(file) === 2) throw new Error('no connection');
    return file;
  };
  assets.removeBundle('units');
  assets.loadBundle('units', (_, bundle) => bundle!.load('fighter', SkeletonData, (__, data) => (unit.data = data)));
  await runHeadless(3 / 60);
  expect(asked).toEqual(['all']);
  const wear = async (skin: string): Promise<unknown> => {
    unit.skin = skin;
    await runHeadless(1 / 60);
    return unit.picture(0)?.width;
  };
  // Royal's page didn't come, so the puppet goes on wearing red.
  expect([await wear('red'), await wear('royal')]).toEqual([3, 3]);
  // The connection is back.
  await runHeadless(3);
  expect(unit.picture(0)?.width).toBe(4);
  unit.skin = '';
  unit.skin = 'royal';
  // Read without waiting: the page is already there, so the skin changes at once and nothing is
  // requested again.
  expect(unit.picture(0)?.texture).toBe('royal');
  expect(asked).toEqual(['all', 'royal', 'royal']);
});
