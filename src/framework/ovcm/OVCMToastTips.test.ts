/*
 * Checks the toasts by the text and rounded height of the nodes under uiRoot: turns, stacking,
 * reuse after fading, and what happens when the root is destroyed.
 */
import { beforeEach, expect, it } from 'vitest';
import { engine, Label, Node } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { OVCMToastTips } from './OVCMToastTips';

let toasts: OVCMToastTips;
let root: Node;
const shown = (): string[] =>
  root.children.map((toast) => `${toast.getComponentInChildren(Label)!.text}@${Math.round(toast.y)}`);

beforeEach(() => {
  engine.reset();
  engine.start(new HeadlessHost());
  root = engine.scene.addChild(new Node('uiRoot'));
  toasts = new OVCMToastTips();
});

it('lets one message rise after the other, pushes earlier ones up, and uses faded ones again', async () => {
  for (const text of ['a', 'b', 'c']) toasts.showMsg(text);
  toasts.showMsg('dropped', false);
  expect(shown()).toEqual(['a@0']);
  await runHeadless(0.3);
  expect(shown()[1]).toMatch(/^b@/);
  await runHeadless(0.4);
  // Each rises to 100 and gains 70 (background 60, gap 10) for every later message: a is pushed
  // twice to 240, b once to 170.
  expect(shown()).toEqual(['a@240', 'b@170', 'c@100']);
  const [first] = root.children;
  // c starts at about 0.4 s and takes 1.7 s, so it is gone at about 2.1 s, well before 2.7 s.
  await runHeadless(2);
  expect(shown()).toEqual([]);
  toasts.showMsg('d');
  expect([shown(), root.children[0].opacity]).toEqual([['d@0'], 255]);
  expect(first.isValid).toBe(true);
});

it('goes on when a rising message is destroyed, and without a UI root', async () => {
  toasts.showMsg('a');
  toasts.showMsg('b');
  // Takes the rising toast along; b must still get its turn, now on the canvas.
  root.destroy();
  await runHeadless(0.3);
  expect(engine.canvas.children).toHaveLength(1);
  toasts.show('c', { x: 5, y: 7 });
  expect(engine.canvas.children[1].position).toEqual({ x: 5, y: 7 });
});
