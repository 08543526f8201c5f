/*
 * Checks in two games that a finger put down just after the tap on play steers once the game goes
 * on. Each helper opens its game, brings up the pause and returns a function that reads the
 * steered place, so one test body serves both.
 */
import { expect, it } from 'vitest';
import { engine } from '@/engine';
import { UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { UIID } from '@/player';
import { openScreen, startScreens } from '@/worlds/main/testing/openScreens';
import { openClimb } from '../climb/testing/openClimb';
import { emVudUzEvolutionUIID } from '../climb/VudUzEvolutionConfig';
import type { VudUzEvolutionUITop } from '../climb/VudUzEvolutionUITop';
import { BTY_App } from '../rescue/BTY_App';
import type { BTY_UIGame } from '../rescue/BTY_UIGame';
import type { GamePause } from './GamePause';

/** Each halts its game, and says what a thumb moves there. */
async function climb(): Promise<() => number> {
  const { drive } = await openClimb();
  UIMgr.getInstance().getUIById<VudUzEvolutionUITop>(emVudUzEvolutionUIID.UITop)!.btnPaused.emit('click');
  // Read anew at each call, since the test compares the place before and after a move.
  return () => drive.touchPos.x;
}
async function rescue(): Promise<() => number> {
  await startScreens();
  BTY_App.instance.enter_App(
    () => {},
    () => {},
  );
  await runHeadless(0.5);
  const { halt, view } = UIMgr.getInstance().getUIById<BTY_UIGame>('BTY_UIGame')!;
  halt.btnPause.emit('click');
  halt.closeNode.emit('click');
  return () => view.ndCardGroup.x;
}

it.each([
  ['climb', climb, emVudUzEvolutionUIID.UISetting],
  ['rescue', rescue, 'BTY_UISetting'],
])('%s: a thumb that is back before the pause has gone steers when play goes on', async (_, halt, pause) => {
  const place = await halt();
  await openScreen(UIID.UITouch);
  const { x, y } = UIMgr.getInstance().getUIById<GamePause>(pause)!.btnPlay.worldPosition;
  engine.touch('start', 1, x, y);
  await runHeadless(0.05);
  engine.touch('end', 1, x, y);
  await runHeadless(0.05);
  // Only a twentieth of a second after the tap ended, so the pause may still be closing.
  engine.touch('start', 1, 200, 300);
  await runHeadless(0.5);
  const before = place();
  // The same finger moves 30 to the right without a new start, so the earlier touch must have
  // reached the game.
  engine.touch('move', 1, 230, 300);
  await runHeadless(0.1);
  expect(place()).not.toBe(before);
});
