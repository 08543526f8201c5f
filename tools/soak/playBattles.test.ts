/*
 * Soaks briefly with a fixed seed: four worlds must come through without faults, and a pay-out
 * made to come twice must be reported with its seed and battle.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { GameUserData } from '@/player';
import { playBattles } from './playBattles';

afterEach(() => void vi.restoreAllMocks());

test.for(['main', 'geese', 'cards', 'blocks'] as const)(
  'the books balance after battles in which anything happens: %s',
  { timeout: 60_000 },
  async (world, { signal }) => {
    expect(await playBattles({ world, seed: 7, battles: 12 }, signal)).toMatchObject({ battles: 12, faults: [] });
  },
);

test('a pay-out that comes twice is found, and where to see it again', async ({ signal }) => {
  // Kept before the spy takes its place; calling `addGoldNum` by name inside the spy would recurse
  // without end.
  const pay = GameUserData.prototype.addGoldNum;
  vi.spyOn(GameUserData.prototype, 'addGoldNum').mockImplementation(function (this: GameUserData, amount) {
    pay.call(this, amount);
    pay.call(this, amount);
  });
  const { faults } = await playBattles({ seed: 7, battles: 12 }, signal);
  expect(faults[0]).toMatch(/^--seed 7, battle \d+: gold: \d+ instead of \d+$/);
}, 60_000);
