/*
 * Plays the launcher as a player would: taps on its items, watched or failed videos, and games
 * that merely note that they were entered. Before each test the player stands at level 5 and the
 * launcher is opened anew; `view`, `data`, `entered`, `leave` and `isBroken` are shared and set
 * again there. Time moves through `runHeadless`, so a test has to wait before it looks at what a
 * load or the refresh has done.
 */
import { subGameCfg } from '@content/main/configs/features';
import { mainSet } from '@content/main/configs/sets';
import { beforeEach, expect, it } from 'vitest';
import { engine, Label, type Node, Sprite } from '@/engine';
import { type SubGameApp, services, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { emVentrelUIID } from '@/player';
import { openScreen, startScreens, type TestScreens } from '@/worlds/main/testing/openScreens';
import { Common_PlayerMgr } from './Common_PlayerMgr';
import type { commonSubData } from './commonSubData';
import type { UISubPlayGameView } from './UISubPlayGameView';

/** The launcher's order, and the first of its games. */
const GAMES = [9, 8, 7, 6, 5, 4, 3, 2, 1, 0];
const FIRST = 9;

let test: TestScreens;
let view: UISubPlayGameView;
let data: commonSubData;
let entered: number[];
/** Leaves the game that was entered last. */
let leave: (code: number) => void;
let isBroken: boolean;

/**
 * Answers at once. A broken game calls `onFail` alone, so `entered` and `leave` keep what they
 * had.
 */
const game = (id: number): SubGameApp => ({
  enter_App(onEntered, onExit, _standAlone, onFail) {
    if (isBroken) {
      onFail?.();
      return;
    }
    entered.push(id);
    leave = onExit;
    onEntered();
  },
  exit_App() {},
});
const isOpen = () => UIMgr.getInstance().getUIShowNum(emVentrelUIID.UIMoreGame) === 1;
const item = (place = 0): Node => view.ndLayout.children[place]!;
const text = (node: Node, path: string) => node.getChildByPath(path)!.getComponent(Label)!.text;

/**
 * The click starts a promise; the short run lets it settle before anything is expected.
 */
async function tap(place = 0): Promise<void> {
  item(place).emit('click');
  await runHeadless(0.1);
}
async function open(): Promise<void> {
  view = await openScreen(emVentrelUIID.UIMoreGame);
  data = Common_PlayerMgr.getInstance().getSubUserData()!;
}

beforeEach(async () => {
  test = await startScreens();
  Object.assign(test.player.getUserData().data, { level: 5, levelMax: 5 });
  entered = [];
  isBroken = false;
  services.games = { load: async (id) => game(id) };
  await open();
});

it('lists the games with their covers, also when the network was away at first', async () => {
  const tables = { GameJsonCfg: mainSet(), SubGameJsonCfg: { SubGameCfg: subGameCfg } };
  test = await startScreens({ content: { configs: { tables } } });
  const { content } = engine.host;
  const { json } = content;
  // The first opening meets a table that can't be loaded. Then the network is back, and the errors
  // so far are dropped, so that the last expectation sees just those that come later.
  content.json = () => Promise.reject(new Error('no network'));
  await open();
  view.closeUI();
  content.json = json;
  engine.errors.length = 0;
  await runHeadless(4);
  await open();
  const frames = view.ndLayout.children.map((node) => node.getComponent(Sprite)!.frame?.name);
  // Two games with the same cover, or two without one, would make the set smaller than the list.
  expect(new Set(frames).size).toBe(GAMES.length);
  expect(frames[0]).toBe('qx_zy_jzboss');
  expect(engine.errors).toEqual([]);
});

it('leads into a game once, which rests afterwards', async () => {
  // No time passes between this click and the next, so the second one comes while the game is
  // still loading and `isEntering` turns it away.
  item().emit('click');
  await tap();
  await runHeadless(0.5);
  expect([entered, isOpen()]).toEqual([[FIRST], false]);
  leave(0);
  expect(data.getCurrentTime(FIRST)).toBe(600);
});

it('says what opens a game', async () => {
  test.player.getUserData().data.levelMax = 4;
  // The mask follows the level at the next refresh, which comes once a second.
  await runHeadless(1);
  expect([item().getChildByName('ndMask')!.active, text(item(), 'labInfo')]).toEqual([true, '通过4关解锁']);
  await tap();
  expect([entered, test.tips]).toEqual([[], ['通关战役4解锁本玩法']]);
  // Opens the game although `levelMax` is still 4. No wait is needed, as a tap asks for the lock
  // itself.
  test.player.getUserData().data.timeLineNum = 2;
  await tap();
  expect(entered).toEqual([FIRST]);
});

it('skips the rest of a game for a video; a failed one changes nothing', async () => {
  data.setSubgameTimeByIndex(FIRST);
  await runHeadless(2);
  expect(text(item(), 'Layout/labTime')).toMatch(/^59\ds$/);
  await tap();
  // The first video is still undecided, so this tap must not ask for another.
  await tap();
  expect(test.videos).toHaveLength(1);
  test.videos.pop()!.failed();
  // The failed video has set `isEntering` back, which is why the next tap gets a new one.
  expect([entered, isOpen()]).toEqual([[], true]);
  await tap();
  test.videos.pop()!.watched();
  expect([entered, test.player.getDailyData().getVideoTime().videoTime]).toEqual([[FIRST], 1]);
});

it('keeps what was paid for a game that doesn’t open', async () => {
  data.setSubgameTimeByIndex(FIRST);
  isBroken = true;
  await tap();
  test.videos.pop()!.watched();
  isBroken = false;
  // The failed entry has ended the rest, so this tap leads in without a second video.
  await tap();
  expect([entered, test.videos]).toEqual([[FIRST], []]);
});

it('plays no video for a game that can’t be had', async () => {
  data.setSubgameTimeByIndex(FIRST);
  // The load fails before `pay` is reached: one tip, no video, and the launcher stays.
  services.games = { load: () => Promise.reject(new Error('no network')) };
  await tap();
  expect([test.videos, test.tips.length, isOpen()]).toEqual([[], 1, true]);
});

it('has a list without its table', async () => {
  test = await startScreens({ content: { configs: { tables: { GameJsonCfg: {} } } } });
  await open();
  expect(view.ndLayout.children).toHaveLength(GAMES.length);
});
