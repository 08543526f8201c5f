/*
 * Checks that instances are kept per class, and that timers replace each other, outlast a paused
 * engine and go away by tag, with time advanced through runHeadless.
 */
import { beforeEach, expect, it } from 'vitest';
import { engine } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { OVCMSingleBase } from './OVCMSingleBase';
import { OVCMTimer } from './OVCMTimer';

beforeEach(() => {
  engine.reset();
  engine.start(new HeadlessHost());
});

it('makes one instance for each derived class', () => {
  class A extends OVCMSingleBase {}
  class B extends A {}
  expect(A.getInstance()).toBe(A.getInstance());
  // B inherits getInstance from A, but the lookup key is the class it is called on.
  expect(B.getInstance()).not.toBe(A.getInstance());
  expect(B.getInstance()).toBeInstanceOf(B);
});

it('runs one timer per tag, target and callback, also while the engine is paused', async () => {
  const timer = new OVCMTimer();
  const calls: unknown[] = [];
  const tick = (data: unknown): void => void calls.push(data);
  const other = (): void => void calls.push('other');
  timer.addTimer('app', tick, null, 1000, 1);
  timer.addTimer('app', tick, null, 1000, 2);
  timer.addTimer('app', other, null, 500, undefined, true);
  engine.pause();
  await runHeadless(2.1);
  // The second tick replaced the first, so 2.1 s bring data 2 at 1 s and at 2 s, after the single
  // shot at 0.5 s.
  expect(calls).toEqual(['other', 2, 2]);
  timer.addTimer('app', other, null, 1000);
  timer.removeTimerByTag('app');
  timer.removeTimerByTag('unknown');
  // The interval was removed before its first second was over, so no fourth call comes; the
  // unknown tag changes nothing.
  await runHeadless(2);
  expect(calls).toHaveLength(3);
});
