/*
 * Checks that simulated battles outrun real time by a wide margin, measured against the pace of
 * the machine.
 */
import { machinePace } from '@tools/bench/yardstick';
import { expect, test } from 'vitest';
import { battleSpeed } from '../testing/battleSpeed';

test.each([
  ['an ordinary battle', 20, 20, 200],
  ['a crowd', 100, 60, 100],
])('%s of %i against %i plays more than %i times as fast as real time', async (_, own, foe, times) => {
  // For 20 against 20 the quotient must exceed 200.
  const speed = await battleSpeed(own, foe);
  expect(speed / machinePace()).toBeGreaterThan(times);
});
