import UIEvolutionWorld from '@content/main/prefabs/prefabs/ui/UIEvolutionWorld';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { engine, instantiate, Label } from '@/engine';
import { type Answer, answerDone, services, UIMgr, type WorldApp } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { PlayerMgr, UIID } from '@/player';
import { Main } from './Main';
import { isPlayable, startApp, waitFor } from './testing/startApp';
import { type OtherWorldId, WorldId, worlds } from './worlds';

const log: string[] = [];
const built = { ...worlds };
const { block, card, goose, main } = WorldId;
const isCovered = () => engine.canvas.getChildByName('UIWorldLoading')?.active ?? false;
const isAtHome = () => UIMgr.getInstance().getUIShowNum(UIID.UIHome) === 1;
const worldId = () => PlayerMgr.getInstance().getWorldID();

/** A world that is entered after a moment. */
function open(
  id: OtherWorldId,
  enter: WorldApp['enter'] = (entered) => void engine.host.setTimeout(entered, 100),
): void {
  const exit = () => void log.push(`${WorldId[id]} left, ${isAtHome() ? 'hub open' : 'hub closed'}`);
  const progress = () => ({ timeLine: 2, age: '石器时代' });
  worlds[id] = async () => ({ preloadData: () => {}, enter, exit, progress });
}

beforeEach(async () => {
  log.length = 0;
  vi.spyOn(services, 'tip');
  startApp();
  await waitFor(isPlayable);
  services.tip = (text) => void log.push(text);
});
afterEach(() => {
  Object.assign(worlds, built);
});

it('goes from world to world and home again; each world stays until the next one is open', async () => {
  open(block);
  open(card);
  const home = isAtHome();
  for (const id of [block, card, main]) {
    Main.instance.enterWorld(id);
    expect(worldId()).not.toBe(id);
    await runHeadless(0.3);
    expect([worldId(), isCovered()]).toEqual([id, true]);
    await runHeadless(1);
    expect(isCovered()).toBe(false);
  }
  expect(home && isAtHome()).toBe(true);
  expect(log).toEqual(['block left, hub closed', 'card left, hub open']);
});

it.each([
  ['does not load', async () => Promise.reject(new Error('no connection')), 0.1],
  ['fails', (_: unknown, __: unknown, fail?: () => void) => fail?.(), 0.1],
  ['says nothing', () => {}, 31],
])('stays where the player was when a world %s', async (what, enter, seconds) => {
  if (what === 'does not load') worlds[goose] = enter as never;
  else open(goose, enter as WorldApp['enter']);
  open(block);
  Main.instance.enterWorld(goose);
  await runHeadless(seconds);
  expect([worldId(), isCovered(), isAtHome()]).toEqual([main, false, true]);
  expect(log.length).toBe(1);
  Main.instance.enterWorld(block);
  await runHeadless(1.5);
  expect([worldId(), isCovered()]).toEqual([block, false]);
});

it('keeps taps from the world that is being left, until it is known whether the other one comes', async () => {
  open(goose, (_, __, fail) => void engine.host.setTimeout(fail!, 500));
  UIMgr.getInstance()
    .getUIById(UIID.UIHome)!
    .node.on('touchend', () => log.push('tapped'));
  const tap = async () => {
    for (const phase of ['start', 'end'] as const) engine.touch(phase, 1, 375, 667);
    await runHeadless(0.1);
  };
  Main.instance.enterWorld(goose);
  await runHeadless(0.1);
  await tap();
  expect(log).toEqual([]);
  await runHeadless(0.5);
  await tap();
  expect(log.at(-1)).toBe('tapped');
});

it('closes the dialogs of the world that is left, or those of the next one would wait for ever', async () => {
  const shown = () => [UIID.UIGameResult, UIID.UIDungeonResult].map((id) => UIMgr.getInstance().getUIShowNum(id));
  open(block);
  UIMgr.getInstance().openUI(UIID.UIGameResult, UIID.UINONE);
  await runHeadless(0.1);
  Main.instance.enterWorld(block);
  await runHeadless(1.5);
  UIMgr.getInstance().openUI(UIID.UIDungeonResult, UIID.UINONE);
  await runHeadless(0.1);
  expect(shown()).toEqual([0, 1]);
});

it.each([
  ['opens', (entered: () => void) => entered],
  ['fails', (_: () => void, fail: () => void) => fail],
])('sends a world away that %s after it was given up', async (_, choose) => {
  open(block, (entered, __, fail) => void engine.host.setTimeout(choose(entered, fail!), 40_000));
  Main.instance.enterWorld(block);
  await runHeadless(41);
  expect([worldId(), isAtHome(), log.at(-1)]).toEqual([main, true, 'block left, hub open']);
});

it('tells how far the player is in worlds where he has not been since the start', async () => {
  const line = { timeLine: 1, age: '' };
  const preloadData = (answer?: Answer<void>): void => {
    Object.assign(line, { timeLine: 3, age: '石器时代' });
    engine.host.setTimeout(() => answerDone(answer, undefined), 100);
  };
  worlds[block] = async () => ({ preloadData, enter: () => {}, exit: () => {}, progress: () => line });
  PlayerMgr.getInstance().getUserData().setTimeLineNum(2);
  const list = engine.canvas.addChild(instantiate(UIEvolutionWorld)).getChildByName('list')!;
  const texts = () =>
    ['lbltime', 'lblage'].map((name) => list.getChildByPath(`world2/${name}`)!.getComponent(Label)!.text);
  expect(texts()).toEqual(['Timeline 1', '']);
  await runHeadless(0.3);
  expect(texts()).toEqual(['Timeline 3', 'Stone Age']);
});
