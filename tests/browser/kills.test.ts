/*
 * Has a browser killed twice in play and checks each result for missing tickets and for too long a
 * loss.
 */
import { killInPlay, LONGEST_LOSS } from '@tools/soak/kills';
import { expect, inject, test } from 'vitest';

test('a browser that dies in the middle of play takes at most a second with it, and no purchase', async () => {
  for (const { missing, tickets } of await killInPlay(inject('game'), { kills: 2 })) {
    expect(tickets).toBe(0);
    expect(missing).toBeLessThanOrEqual(LONGEST_LOSS);
  }
}, 120_000);
