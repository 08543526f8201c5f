/*
 * Taps both screen edges in turn on a headless engine and watches when the label appears and goes.
 */
import { expect, it } from 'vitest';
import { engine, Node } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { UIMgr } from '../manager/UIMgr';

it('shows the rights holder after quick taps on both edges in turn, and takes no touch from anybody', async () => {
  engine.reset();
  engine.start(new HeadlessHost());
  const root = new Node('uiRoot');
  engine.addPersistRoot(root);
  let taps = 0;
  root.on('touchstart', () => taps++);
  UIMgr.getInstance().Init(root);
  UIMgr.getInstance().addTipsNode();
  UIMgr.getInstance().addTipsNode();
  expect(root.children).toHaveLength(1);
  const label = root.children[0].children[0];
  // The first tap only sets its side to 0, so the required 30 are reached with tap 31; until then
  // the label must stay hidden.
  for (let i = 0; i < 31; i++) {
    expect(label.active).toBe(false);
    engine.touch('start', i, i % 2 ? 50 : 700, 300);
    engine.touch('end', i, 50, 300);
    await runHeadless(0.1);
  }
  expect([label.active, taps]).toEqual([true, 31]);
  await runHeadless(2.1);
  expect(label.active).toBe(false);
});
