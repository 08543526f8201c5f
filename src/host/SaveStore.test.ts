/*
 * Runs the store on fake time against a database whose open request never fires an event.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { SaveStore } from './SaveStore';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('keeps nobody waiting for a database that never answers, however long the game has been played', async () => {
  const silent = { open: () => ({}) } as unknown as IDBFactory;
  const store = new SaveStore('save', silent, null);
  void store.open();
  await vi.advanceTimersByTimeAsync(10_000);
  for (let second = 0; second < 60; second++) {
    store.set('gold', String(second));
    void store.flush();
    await vi.advanceTimersByTimeAsync(1000);
  }
  const written = vi.fn();
  void store.flush().then(written);
  // At worst one write is under way and one waits behind it: two limits of 8000 ms make 16
  // seconds, inside these 20.
  await vi.advanceTimersByTimeAsync(20_000);
  expect(written).toHaveBeenCalled();
});
