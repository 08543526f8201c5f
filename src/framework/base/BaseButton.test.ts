/*
 * Taps a button through the engine's touch input without a browser and counts its clicks and
 * sounds. Both counters and the node are rebuilt before each test, so no lock carries over.
 */
import { beforeEach, expect, it } from 'vitest';
import { engine, Node } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { AudioMgr } from '../manager/AudioMgr';
import { resetInstances } from '../ovcm/OVCMSingleBase';
import { BaseButton } from './BaseButton';

let node: Node;
let clicks: number;
let sounds: number;

beforeEach(() => {
  engine.reset();
  resetInstances();
  engine.start(new HeadlessHost());
  node = engine.canvas.addChild(new Node('button'));
  node.setSize(100, 100);
  node.addComponent(BaseButton);
  clicks = sounds = 0;
  node.on('click', () => clicks++);
  // Replaced on the shared instance, so this has to follow `resetInstances()`.
  AudioMgr.getInstance().playAudioButtonClicked = () => void sounds++;
});

async function tap(): Promise<void> {
  // The middle of the 750 × 1334 design size.
  engine.touch('start', 1, 375, 667);
  await runHeadless(0.03);
  engine.touch('end', 1, 375, 667);
  await runHeadless(0.03);
}

// The second tap starts 0.06 after the first, well inside the lock.
it('clicks once for a double tap, and again when the lock is over', async () => {
  await tap();
  await tap();
  expect([clicks, sounds]).toEqual([1, 1]);
  await runHeadless(1);
  await tap();
  expect([clicks, sounds]).toEqual([2, 2]);
});

it('answers again after it was hidden while locked', async () => {
  await tap();
  await tap();
  node.active = false;
  node.active = true;
  await tap();
  // The first tap and the last; hiding ends the lock without any waiting.
  expect(clicks).toBe(2);
});

it('stays silent while it is not interactable', async () => {
  node.getComponent(BaseButton)!.interactable = false;
  await tap();
  expect([clicks, sounds]).toEqual([0, 0]);
});
