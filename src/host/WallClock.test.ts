/*
 * Checks on fake time that timers keep to the clock's own time through a change of speed, a very
 * long wait and a device clock that is moved.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WallClock } from './WallClock';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

test('timers that are already running follow a faster clock', () => {
  const clock = new WallClock();
  const start = clock.now();
  const rung: string[] = [];
  const at = (name: string) => () => rung.push(`${name} ${Math.round(clock.now() - start)}`);
  clock.setTimeout(at('once'), 1000);
  const ticker = clock.setInterval(at('tick'), 400);
  vi.advanceTimersByTime(500);
  clock.speed = 10;
  // 500 ms have run, and 60 more at tenfold speed make 1100: past 800 and 1000, short of the tick
  // at 1200.
  vi.advanceTimersByTime(60);
  clock.clear(ticker);
  vi.advanceTimersByTime(1000);
  expect(rung).toEqual(['tick 400', 'tick 800', 'once 1000']);
  clock.speed = 1;
  expect(clock.now() - start).toBe(500 + 10 * 1060);
});

test('waits longer than the browser can', () => {
  const clock = new WallClock();
  const ring = vi.fn();
  // One browser timer reaches about 24.8 days, so the first ring finds this one not yet due and
  // arms it for the rest.
  clock.setTimeout(ring, 40 * 86_400_000);
  vi.advanceTimersByTime(39 * 86_400_000);
  expect(ring).not.toHaveBeenCalled();
  vi.advanceTimersByTime(2 * 86_400_000);
  expect(ring).toHaveBeenCalledOnce();
});

test('a clock that is set back during the game changes nothing, and a sleep counts', () => {
  const clock = new WallClock();
  const [start, ring] = [clock.now(), vi.fn()];
  clock.setTimeout(ring, 1000);
  vi.setSystemTime(Date.now() - 3_600_000);
  vi.advanceTimersByTime(1001);
  expect([ring.mock.calls.length, Math.round(clock.now() - start)]).toEqual([1, 1001]);
  // A lead of more than a second counts as a jump and is added to the clock's start.
  vi.setSystemTime(start + 7_200_000);
  expect(clock.now() - start).toBe(7_200_000);
});
