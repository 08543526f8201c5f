/*
 * Follows the rest of one game, 600 seconds long, within a run and from one run to the next. A
 * next run is a second `startAt` with the same storage and a later or earlier clock;
 * `CacheUtils.flush` comes before it, so that the save is there to be read.
 */
import { expect, it } from 'vitest';
import { engine } from '@/engine';
import { CacheUtils } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { startPlayer } from '@/player/testing/startPlayer';
import { Common_PlayerMgr } from './Common_PlayerMgr';
import type { commonSubData } from './commonSubData';

const NOON = Date.UTC(2024, 0, 1, 12);
const GAME = 3;

/** A start of the program at this time, with the save of the one before. */
async function startAt(seconds: number, storage: Map<string, string>): Promise<commonSubData> {
  await startPlayer({ now: NOON + seconds * 1000, storage });
  Common_PlayerMgr.getInstance().preload();
  await runHeadless(0.1);
  return Common_PlayerMgr.getInstance().getSubUserData()!;
}

it('counts a game’s rest down while the program runs', async () => {
  const data = await startAt(0, new Map());
  // A game never played has no stamp, hence -1, and no rest.
  expect([data.getSubgameTimeByIndex(GAME), data.getCurrentTime(GAME)]).toEqual([-1, 0]);
  data.setSubgameTimeByIndex(GAME);
  data.calculateTime();
  expect(data.getCurrentTime(GAME)).toBe(600);
  await runHeadless(5);
  expect(data.getCurrentTime(GAME)).toBe(595);
  // 595 less 1000 stops at 0, and reaching 0 clears the stamp as well.
  data.updateSubGamesTime(1000);
  expect([data.getCurrentTime(GAME), data.getSubgameTimeByIndex(GAME)]).toEqual([0, 0]);
});

// After 200 seconds 400 are left; after 601 none; a clock one day back leaves all 600.
it.each([
  ['goes on while it is closed', 200, 400],
  ['ends while it is closed', 601, 0],
  ['doesn’t grow when the clock was set back', -86_400, 600],
])('a rest %s', async (_, later, left) => {
  const storage = new Map<string, string>();
  (await startAt(0, storage)).setSubgameTimeByIndex(GAME);
  CacheUtils.flush();
  const data = await startAt(later, storage);
  expect(Math.abs(data.getCurrentTime(GAME) - left)).toBeLessThanOrEqual(1);
  // A rest that is over has nothing left to count.
  if (!left) return;
  // Two minutes later the player starts once more: the time counts, whatever the clock said before.
  CacheUtils.flush();
  const again = await startAt(later + 120, storage);
  // 400 becomes 280. After the clock was set back 600 becomes 480, because the stamp was moved to
  // the new time.
  expect(Math.abs(again.getCurrentTime(GAME) - (left - 120))).toBeLessThanOrEqual(1);
});

it('a clock set back while the program runs gives nothing back', async () => {
  const data = await startAt(0, new Map());
  data.setSubgameTimeByIndex(GAME);
  data.updateSubGamesTime(500);
  const { now } = engine;
  engine.now = () => NOON - 3_600_000;
  data.calculateTime();
  // The stamp alone would give 600 again, as no time seems to have passed; the smaller 100 wins.
  expect(data.getCurrentTime(GAME)).toBe(100);
  engine.now = now;
});
