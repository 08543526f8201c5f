/*
 * Checks on a fake clock when `Line` gives a job up and how its pauses grow. Each test gets a new
 * `Line`, cut off at first, and its trial requests end in the stubbed `fetch`.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Line } from './Line';

let line: Line;
let isAway: boolean;
const tries = vi.fn(async () => {
  if (isAway) throw new Error('no network');
});

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', tries.mockClear());
  line = new Line();
  isAway = true;
});

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

it('gives up what never comes, but nothing while anything arrives', async () => {
  const waiting = expect(line.carry(new Promise(() => {}), 'goose')).rejects.toThrow("'goose'");
  for (let second = 0; second < 60; second++) {
    line.hear();
    await vi.advanceTimersByTimeAsync(1000);
  }
  expect(line.jobs).toBe(1);
  // The last tick of the loop set the silence to 0; eight more ticks reach the limit.
  await vi.advanceTimersByTimeAsync(9000);
  await waiting;
  expect(line.jobs).toBe(0);
});

it('is tried by one request for all who wait, less and less often', async () => {
  const back = vi.fn();
  for (let i = 0; i < 50; i++) void line.back().then(back);
  await vi.advanceTimersByTimeAsync(120_000);
  // Tries fall at 1, 3, 7, 15 and 31 s, then every 16 s: ten in all.
  expect(tries.mock.calls.length).toBeLessThan(15);
  isAway = false;
  expect(back).not.toHaveBeenCalled();
  // Cuts the current pause short, so no time has to pass.
  line.wake();
  await vi.advanceTimersByTimeAsync(0);
  expect(back).toHaveBeenCalledTimes(50);
});

it('what stays missing is asked for less and less often, whatever else comes', async () => {
  isAway = false;
  let asked = 0;
  const ask = (): void => {
    asked++;
    // An arrival doesn't shorten the pause; asking again at once keeps it growing.
    line.hear();
    void line.back().then(ask);
  };
  ask();
  await vi.advanceTimersByTimeAsync(120_000);
  expect(asked).toBeLessThan(15);
});
