/*
 * Plays the whole game with three seeds and two window heights, expecting no faults and the
 * playing screen among those shown.
 */
import { playGame } from '@tools/soak/playGames';
import { expect, it } from 'vitest';

const load = async () => (await import('./HUGE_App')).HUGE_App.instance;

it.each([
  [1, 1334],
  [2, 1650],
  [3, 1334],
])('survives whatever is tapped, and leaves nothing behind (run %i)', async (seed, height) => {
  const { faults, screens } = await playGame(load, seed, height);
  expect(faults).toEqual([]);
  expect(screens).toContain('HUGE_UIGame');
});
