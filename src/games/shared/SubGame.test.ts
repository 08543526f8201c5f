/*
 * Takes a small game through opening, leaving and failing, with a test game whose tables can be
 * made to fail and whose first screen can be one that doesn't exist. `enter` gathers what the
 * launcher would hear and checks that the cover over the screen comes at once and goes again,
 * whether the game opened or not.
 */
import { expect, it, vi } from 'vitest';
import { engine, node, part, prefab } from '@/engine';
import { type Answer, AudioMgr, answerDone, answerFail, BaseUI, OrderLayer, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { startScreens } from '@/worlds/main/testing/openScreens';
import { SubGame } from './SubGame';

class TestScreen extends BaseUI {}
const row = (name: string) => ({
  ...{ prefab: name, name, showTop: false, zIndex: OrderLayer.main, bundleName: 'test' },
});

class TestGame extends SubGame {
  loads = 0;
  isBroken = false;
  first = 'game';

  protected get settings() {
    const screens = { game: row('game'), gone: row('gone') };
    return { screens, first: this.first, others: ['gone'], music: { id: 'tune', channel: 'test' } };
  }

  protected override load(answer: Answer<void>): void {
    this.loads++;
    // Answers a little later, as real tables do, so that the cover can be seen before the outcome.
    engine.host.setTimeout(() => {
      if (this.isBroken) answerFail(answer, 'no tables');
      else answerDone(answer, undefined);
    }, 0);
  }
}

/**
 * Only `game` has a prefab; `gone` stands in the settings alone, so opening it fails.
 */
const content = { test: { prefabs: { game: prefab(() => node('game', {}, part(TestScreen))) } } };
const isBlocked = () => engine.canvas.getChildByName('block_touch_event') !== null;

async function enter(game: SubGame): Promise<string[]> {
  const news: string[] = [];
  game.enter_App(
    () => news.push('entered'),
    (code) => news.push(`left ${code}`),
    false,
    () => news.push('failed'),
  );
  expect(isBlocked()).toBe(true);
  await runHeadless(0.2);
  expect(isBlocked()).toBe(false);
  return news;
}

it('opens a game, loads its tables once, and closes it', async () => {
  await startScreens({ content });
  const game = new TestGame();
  const audio = AudioMgr.getInstance();
  const music = [vi.spyOn(audio, 'playMusic').mockReturnValue(), vi.spyOn(audio, 'stopMusic')];
  for (let visit = 0; visit < 2; visit++) {
    const news = await enter(game);
    game.exit_App(0);
    // The first call already dropped the exit callback, so the second adds no further "left 0".
    game.exit_App(0);
    expect(news).toEqual(['entered', 'left 0']);
    await runHeadless(0.1);
    expect(UIMgr.getInstance().getOpenIds()).toEqual([]);
  }
  // The first success sets `isInited`, and the second visit skips `load`.
  expect(game.loads).toBe(1);
  // The hub's music isn't mixed with the game's.
  expect(music.map(({ mock }) => mock.calls.at(-1)!.at(-1))).toEqual(['test', 'test']);
});

it('gives the screen back when a game’s tables don’t come, and tries them again', async () => {
  const { tips } = await startScreens({ content });
  const game = new TestGame();
  game.isBroken = true;
  expect([await enter(game), tips.length]).toEqual([['failed'], 1]);
  game.isBroken = false;
  // A failed load leaves `isInited` false, so this visit loads again and the count is 2.
  expect([await enter(game), game.loads]).toEqual([['entered'], 2]);
});

it('says once that a game’s screen doesn’t come', async () => {
  const { tips } = await startScreens({ content });
  const game = new TestGame();
  game.first = 'gone';
  // The tables came, so the one tip is the screen's own; `SubGame` must not add a second.
  expect([await enter(game), tips.length]).toEqual([['failed'], 1]);
});
