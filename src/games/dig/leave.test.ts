/*
 * Enters the game on a tall window, lets it run into the mine, checks the titles there, then
 * leaves and checks that the camera is back.
 */
import { expect, test } from 'vitest';
import { engine, Node } from '@/engine';
import { UIMgr } from '@/framework';
import { settled } from '@/host/HeadlessHost';
import { startScreens } from '@/worlds/main/testing/openScreens';
import { DigEvoluGameCtrl } from './DigEvoluGameCtrl';

test('on a tall phone the formula hides no counter; whoever leaves the mine finds the window where it was', async () => {
  await startScreens({ seed: 3, height: 1650 });
  // The mine's panel finds its camera by this name below the root; without it, moving the window
  // is skipped.
  const camera = UIMgr.getInstance().getUIRoot().addChild(new Node('Main Camera'));
  const app = (await import('./DigEvolutionApp')).DigEvolutionApp.instance;
  const ignore = (): void => {};
  app.enter_App(ignore, ignore);
  const pass = async (frames: number): Promise<void> => {
    for (let frame = 0; frame < frames; frame++) {
      engine.step(1 / 60);
      // Lets pending loads finish, which stepping frames alone would not.
      if (frame % 12 === 0) await settled();
    }
  };
  // Four seconds of play.
  await pass(240);
  expect(camera.y).toBeLessThan(0);
  const { numTitle, digTimesTitle } = UIMgr.getInstance().getUIRoot().getComponentInChildren(DigEvoluGameCtrl)!.ndGame;
  const formula = numTitle.worldRect();
  expect(formula.y + formula.height).toBeLessThan(digTimesTitle.worldRect().y);
  app.exit_App(0);
  // The hub that opens now has no part in it.
  for (let frame = 0; frame < 30; frame++) engine.step(1 / 60);
  // A tween that outlived the panel would have moved the camera again or raised an error by now.
  expect([camera.x, camera.y, engine.errors]).toEqual([0, 0, []]);
});
