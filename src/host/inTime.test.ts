/*
 * Checks on fake time that a promise which never settles is given up.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { inTime } from './inTime';

afterEach(() => void vi.useRealTimers());

it('gives up code that never comes', async () => {
  vi.useFakeTimers();
  // The expectation is attached before time moves, or the rejection would find no handler.
  const waiting = expect(inTime(new Promise(() => {}), 'goose')).rejects.toThrow("'goose'");
  await vi.advanceTimersByTimeAsync(15_000);
  await waiting;
});
