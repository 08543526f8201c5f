/*
 * Plays the rescue game headless, through its real screens and touches. The first test lets
 * playGame tap through three seeded runs and looks at the faults and the screens it reports. The
 * second opens the app, steps the engine until the game screen is there, and compares how far the
 * row follows two equal drags.
 */
import { playGame } from '@tools/soak/playGames';
import { expect, it } from 'vitest';
import { engine } from '@/engine';
import { UIMgr } from '@/framework';
import { settled } from '@/host/HeadlessHost';
import { startScreens } from '@/worlds/main/testing/openScreens';
import { BTY_UIID } from './BTY_Configs';
import type { BTY_UIGame } from './BTY_UIGame';

const load = async () => (await import('./BTY_App')).BTY_App.instance;

it.each([
  [1, 1334],
  [2, 1650],
  [3, 1334],
])('survives whatever is tapped, and leaves nothing behind (run %i)', async (seed, height) => {
  const { faults, screens } = await playGame(load, seed, height);
  expect(faults).toEqual([]);
  // Without this a run that never got as far as the game would pass with no faults.
  expect(screens).toContain('BTY_UIGame');
});

it('a finger on the row moves it twice as far as one beside it', async () => {
  await startScreens({ seed: 5 });
  const app = await load();
  app.enter_App(
    () => {},
    () => {},
  );
  for (let frame = 0; frame < 20; frame++) {
    engine.step(1 / 60);
    // Waits after every frame, so that what the app started asynchronously can finish before the
    // next one.
    await settled();
  }
  const { view } = UIMgr.getInstance().getUIById<BTY_UIGame>(BTY_UIID.UIGame)!;
  const row = view.ndCardGroup;
  const moved = [900, row.worldY].map((y) => {
    const before = row.x;
    // Read anew for each drag, since the first one has already moved the row.
    const x = row.worldX + 75;
    engine.touch('start', 1, x, y);
    engine.touch('move', 1, x + 30, y);
    engine.touch('end', 1, x + 30, y);
    engine.step(1 / 60);
    return row.x - before;
  });
  expect(moved).toEqual([30, 60]);
});
