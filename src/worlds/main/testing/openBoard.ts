/*
 * Opens the gear board in a run without a picture and plays it by touches. `openBoard` has to come
 * first: it starts the player, sets the level and opens the game screen. Tests then touch the
 * points in `AT`, with frames between the touches so that the board can follow. The readers at the
 * end ask the shared `MainBoard` instance, not the screen, what lies in a cell and which stage is
 * on.
 */
import { engine, type Vec2 } from '@/engine';
import { AudioMgr } from '@/framework';
import type { VentrelGearCtrlData } from '@/gearboard';
import { runHeadless } from '@/host/HeadlessHost';
import { AudioCF, type EvoluGameStage, emVentrelUIID, type PlayerMgr } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import { MainBoard } from '../gears/MainBoard';
import type { VentrelGame } from '../gears/VentrelGame';
import { mountScreens } from './openScreens';

export const CENTRE = { x: 375, y: 667 };
/** The middle of the shop's slots, prices and buttons, and of a cell. */
export const AT = {
  // Slots count from 1 with slot 2 in the middle: slot 1 lies 230 to the left, at x 145.
  slot: (slot: number): Vec2 => at((slot - 2) * 230, -170),
  price: (slot: number): Vec2 => at((slot - 2) * 230, -352),
  refresh: at(-243, -459),
  bin: at(0, -459),
  meatVideo: at(243, -459),
  play: at(0, -581),
  // Cells count from 0 at the top left, six to a row: cell 7 is in column 1 of row 1, at (216,
  // 921).
  cell: (cell: number): Vec2 => at(-265 + 106 * (cell % 6), 360 - 106 * Math.floor(cell / 6)),
};
function at(x: number, y: number): Vec2 {
  return { x: CENTRE.x + x, y: CENTRE.y + y };
}

export interface TestBoard {
  player: PlayerMgr;
  game: VentrelGame;
}

interface Options {
  lesson?: boolean;
  storage?: Map<string, string>;
  seed?: number;
  level?: number;
}

/** A new run of the program with the test screen open, where the board plays without a battle. */
export async function openBoard({ lesson = false, level = 1, ...options }: Options = {}): Promise<TestBoard> {
  const sounds = Object.fromEntries(Object.values(AudioCF).map(({ path }) => [path, 0.2]));
  const player = await startPlayer({ ...options, content: { audio: { sounds } } });
  AudioMgr.getInstance().init(AudioCF);
  if (!lesson) player.getGearGuideData().finishedGuide();
  const user = player.getUserData();
  // The highest level never drops below the level asked for, and a higher one from storage stays.
  // It is set before the screen opens, which then finds it in place.
  Object.assign(user.data, { level, levelMax: Math.max(level, user.getLevelMax()) });
  const screens = mountScreens();
  screens.openUI(emVentrelUIID.game, -1);
  await runHeadless(0.6);
  return { player, game: screens.getUIById<VentrelGame>(emVentrelUIID.game)! };
}

export async function tap(point: Vec2, seconds = 0.4): Promise<void> {
  engine.touch('start', 1, point.x, point.y);
  await runHeadless(0.05);
  engine.touch('end', 1, point.x, point.y);
  await runHeadless(seconds);
}

/** A gear hangs above the finger; `to` is where the gear itself should be. */
export async function drag(from: Vec2, to: Vec2, seconds = 0.4): Promise<void> {
  await lift(from, to);
  // The finger lets go 50 below the target: for a gear at y 921 it is at 871.
  engine.touch('end', 1, to.x, to.y - 50);
  await runHeadless(seconds);
}

/**
 * Leaves the finger down, so that a test can look at the hanging gear; the caller has to end touch
 * 1.
 */
export async function lift(from: Vec2, to: Vec2): Promise<void> {
  engine.touch('start', 1, from.x, from.y);
  await runHeadless(0.02);
  engine.touch('move', 1, to.x, to.y - 50);
  await runHeadless(0.02);
}

export const gearAt = (cell: number): VentrelGearCtrlData | null => MainBoard.getInstance().grid.getGear(cell);
export const idAt = (cell: number): number | undefined => gearAt(cell)?.cfg.ID;
export const stage = (): EvoluGameStage => MainBoard.getInstance().level.stage;
