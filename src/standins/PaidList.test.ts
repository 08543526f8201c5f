/*
 * Checks that an order added while opening the database throws is still listed, from the memory of
 * the same `PaidList`.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { PaidList } from './PaidList';

afterEach(() => void vi.unstubAllGlobals());

it('sells where the browser refuses its database', async () => {
  const open = (): never => {
    throw new Error('blocked');
  };
  vi.stubGlobal('indexedDB', { open });
  const paid = new PaidList();
  await paid.add('token-1', 'order 1');
  expect(await paid.all()).toEqual(['order 1']);
});
