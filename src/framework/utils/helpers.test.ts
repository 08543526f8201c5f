/*
 * Checks small helpers for texts, number splitting, node search, simulated taps and puppet
 * pictures, each with a few traced values. Most of them are plain calls; the tap also needs the
 * started engine, since its length is measured in game time.
 */
import { beforeEach, expect, it } from 'vitest';
import { engine, Label, Node, Skeleton, SpriteFrame } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { AutoAIMgr } from './AutoAIMgr';
import { mathLib } from './mathLib';
import { NodeLib } from './NodeLib';
import { richTextLib } from './richTextLib';
import { SpineUtils } from './SpineUtils';
import { stringLib } from './stringLib';

beforeEach(() => {
  engine.reset();
  engine.start(new HeadlessHost());
});

// For 'ab' a negative position becomes 3 + position: -1 gives 2, the end, and -3 gives 0, the
// start. -4 gives -1 and throws, as 3 does, being past the end.
it.each([
  [-1, 'abx'],
  [0, 'xab'],
  [2, 'abx'],
  [-3, 'xab'],
  [3, null],
  [-4, null],
])('inserts at %d', (position, text) => {
  const insert = (): string => stringLib.insertStr('ab', position, 'x');
  if (text === null) expect(insert).toThrow('insert position is error');
  else expect(insert()).toBe(text);
});

it('breaks lines and colours', () => {
  expect(stringLib.formatString('一，二。')).toBe('一，\n二。\n');
  expect(['一，二，', '一'].map(richTextLib.formatString)).toEqual(['一，\n二，', '一']);
  expect(stringLib.getRichText('a{0}b', 5)).toBe('<color=#454443>a</c><color=#f2ac44>5</c><color=#454443>b</c>');
});

it('splits a total, if that is possible', () => {
  // Three numbers of at most 3 reach only 9, so 10 can't be split.
  expect(mathLib.generateValues(1, 3, 10, 3)).toBeNull();
  const values = mathLib.generateValues(1, 3, 6, 3)!;
  expect([values.length, values.reduce((a, b) => a + b), values.every((n) => n >= 1 && n <= 3)]).toEqual([3, 6, true]);
});

it('finds a grandchild before it looks into the next child', () => {
  // Both branches hold a node of the wanted name at the same depth, so the result shows the order
  // of the search.
  const root = new Node('root');
  const deep = root.addChild(new Node('first')).addChild(new Node('wanted'));
  root.addChild(new Node('second')).addChild(new Node('wanted'));
  const label = deep.addComponent(Label);
  expect(NodeLib.findChildByName(root, 'wanted')).toBe(deep);
  // The node found carries only a label, so asking for its sprite yields null and not an error.
  expect([NodeLib.getChildLabel(root, 'wanted'), NodeLib.getChildSprite(root, 'wanted')]).toEqual([label, null]);
});

it('taps for 0.2 s', async () => {
  const button = engine.canvas.addChild(new Node('button'));
  button.setSize(50, 50);
  const heard: number[] = [];
  button.on('touchstart', () => heard.push(engine.time));
  button.on('touchend', () => heard.push(engine.time));
  // The point has to hit the button, which was left at the canvas's origin and measures 50 by 50.
  AutoAIMgr.instance.touch(375, 667);
  await runHeadless(0.5);
  expect(heard[1] - heard[0]).toBeCloseTo(0.2, 1);
});

it('gives a part a picture with room around it', () => {
  const frame = Object.assign(new SpriteFrame('hat'), { width: 10, height: 20 });
  // The picture is stored at scale 2, so offsets in units count double in `left` and `top`: left
  // is 0 + 1 × 2 = 2, and top is 0 + (6 - 2) × 2 = 8. Width and height stay in units.
  frame.place = { texture: 0, x: 0, y: 0, w: 20, h: 40, scale: 2, width: 10, height: 20, left: 0, top: 0 };
  const region = SpineUtils.CreateRegion(frame, { diffWidth: 4, diffHeight: 6, offsetX: 1, offsetY: 2 });
  expect(region.place).toMatchObject({ width: 14, height: 26, left: 2, top: 8 });
  const puppet = engine.canvas.addChild(new Node('puppet')).addComponent(Skeleton);
  expect(() => SpineUtils.changePartImgTexture(puppet, 'head', 'head', frame)).not.toThrow();
});
