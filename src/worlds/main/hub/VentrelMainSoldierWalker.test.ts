/*
 * Checks the walking soldier in a headless engine: his cycle of waiting, walking and speaking, and
 * his arrival after a failed load. Both tests open the home with openHome and move time on with
 * runHeadless before they look at the result.
 */
import { beforeAll, expect, it, vi } from 'vitest';
import { engine } from '@/engine';
import { answerFail } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import type { WalkerRow } from '@/player';
import { mainProfile } from '../mainProfile';
import { openHome } from '../testing/openHome';
import { VentrelMainSoldierWalker } from './VentrelMainSoldierWalker';

// The first opening takes in the whole hub.
beforeAll(async () => void (await openHome()), 60_000);

const row = { Soldier: 1, XPos: 100, YPos: -450, MoveFace: -1, MoveSpeed: 10, ResetTime: 6 } as WalkerRow;

// The last column is when the words show within a cycle: 2 + 3 = 5 until 5 + 1.4 = 6.4. The
// infinite start keeps them hidden throughout.
it.each([
  ['waits, walks with a word, and begins again', { StartTime: 2, TrxtTime: 3, TrxtSuTime: 1.4 }, [5, 6.4]],
  ['speaks for two seconds unless told otherwise', { StartTime: 2, TrxtTime: 2.9 }, [4.9, 6.9]],
  ['has nothing to say', { StartTime: 2 }, [Number.POSITIVE_INFINITY, 0]],
])('%s', async (_, more, [from = 0, to = 0]) => {
  const { home } = await openHome();
  const node = home.animation!.getChildByName('ndSoldier')!.clone();
  node.active = true;
  engine.canvas.addChild(node);
  const walker = node.getComponent(VentrelMainSoldierWalker)!;
  walker.init({ ...row, ...more }, mainProfile);
  await runHeadless(0.25);
  for (let second = 0.25; second < 16; second += 0.5) {
    // A cycle is StartTime 2 plus ResetTime 6. Samples at quarter seconds stay clear of the
    // moments of change, and 16 seconds cover two cycles.
    const inCycle = second % 8;
    // After the wait he moves left by 10 a second: 5.25 seconds in, x is about 67.5.
    expect(Math.abs(node.x - (100 - 10 * Math.max(0, inCycle - 2)))).toBeLessThan(1);
    expect([second, walker.nodeTips.active]).toEqual([second, inCycle > from && inCycle < to]);
    await runHeadless(0.5);
  }
});

it('comes when the network that kept it back is there again', async () => {
  // Must be in place before the home opens, so that the first load already fails.
  const load = vi.spyOn(VentrelMainSoldierWalker.prototype, 'loadResFromBundle');
  load.mockImplementation((_bundle, _path, _type, answer) => answerFail(answer, 'no network'));
  const { home } = await openHome();
  const seen = () =>
    home.animation!.getComponentsInChildren(VentrelMainSoldierWalker).some(({ skeAni }) => skeAni.data);
  const before = seen();
  load.mockRestore();
  await runHeadless(4);
  expect([before, seen()]).toEqual([false, true]);
});
