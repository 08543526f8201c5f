/*
 * Takes worlds through entering, leaving and coming back in a headless host, and checks what one
 * world does to another: what visits leave behind, whose purse is paid, and which screens still
 * come after content failed to load. A test opens a world with its helper, changes the player or
 * the loader, lets engine time pass with runHeadless, then looks at nodes and open screens.
 */
import { heap } from '@tools/bench/processor';
import { expect, test } from 'vitest';
import { engine, type Node } from '@/engine';
import { labelOf, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { PlayerMgr } from '@/player';
import { BlockSquaresApp } from './block/BlockSquaresApp';
import { blockProfile } from './block/blockProfile';
import { enterBlocks, openBlocks } from './block/testing/openBlocks';
import { CardEvolutionApp } from './card/CardEvolutionApp';
import { cardProfile } from './card/cardProfile';
import { UICardEvolultionID } from './card/config/CardEvolutionConfig';
import { enterCards, openCards } from './card/testing/openCards';
import { QQUIID } from './goose/config/QQConfig';
import { QQWorldApp } from './goose/QQWorldApp';
import { enterGeese } from './goose/testing/enterGeese';
import { openHome } from './main/testing/openHome';
import type { IdleReward } from './shared/gifts/IdleReward';
import { enterWorld } from './shared/testing/enterWorld';

/**
 * The sum starts from 1 for the node itself, so a leaf counts 1 and a parent of two leaves 3.
 */
const count = (node: Node): number => node.children.reduce((sum, child) => sum + count(child), 1);

/** Megabytes. What the compiler adds comes to less. */
const LEAK = 5;
const geese = () => QQWorldApp.getInstance();

test.each([
  { world: 'cards', app: () => CardEvolutionApp.getInstance(), open: openCards, enter: enterCards },
  { world: 'blocks', app: () => BlockSquaresApp.getInstance(), open: openBlocks, enter: enterBlocks },
  { world: 'geese', app: geese, open: enterGeese, enter: () => enterWorld(geese(), QQUIID.UIHome) },
])(
  'leaves nothing behind, however often somebody comes and goes: $world',
  async ({ app, open, enter }) => {
    await open();
    // Leaves first and enters afterwards, so the world has to be open before the call and is open
    // again after it. Both counts are thus taken in the same state.
    const visits = async (times: number): Promise<number> => {
      for (let i = 0; i < times; i++) {
        app().exit();
        await runHeadless(0.1);
        await enter();
      }
      await runHeadless(0.5);
      return count(engine.scene) + count(engine.canvas);
    };
    // Three visits come before the first measurement, so that what is made once and then kept
    // doesn't count as a leak.
    const nodes = await visits(3);
    const before = heap();
    // One node left behind per visit would make 200 more here. In the same way, 5 megabytes let
    // about 25 kilobytes per visit pass.
    expect(await visits(200)).toBe(nodes);
    expect(heap() - before).toBeLessThan(LEAK);
    expect(engine.errors).toEqual([]);
  },
  180_000,
);

test.each([
  { name: 'cards', world: cardProfile, open: openCards, enter: enterCards },
  { name: 'blocks', world: blockProfile, open: openBlocks, enter: enterBlocks },
])('shows the main world’s idle reward in front, and pays there: $name', async ({ world, open, enter }) => {
  await open();
  const home = await enter();
  const main = PlayerMgr.getInstance().getUserData();
  main.data.OffLineTime = engine.now() - 3_600_000;
  const calls = async (): Promise<boolean> => {
    home.showRed();
    await runHeadless(0.1);
    return home.btnOffLine!.getChildByName('red')!.active;
  };
  // It opens with the first win here.
  expect(await calls()).toBe(false);
  world.player.getUserData().passLevel();
  expect(await calls()).toBe(true);
  home.btnOffLine!.emit('click');
  await runHeadless(0.5);
  const idle = UIMgr.getInstance().getUIById<IdleReward>(world.screens.idle!)!;
  expect(idle.node.parent).toBe(home.node);
  const purses = [main, world.player.getUserData()];
  // Taken with the reward open, before the click. The purses are read again without a wait, so the
  // click itself has to pay: 10 more in the main world, 0 in the visited one.
  const before = purses.map((user) => user.getDiamondNum());
  idle.btnGet.emit('click');
  expect(purses.map((user, i) => user.getDiamondNum() - before[i]!)).toEqual([10, 0]);
});

test.each([
  { name: 'cards', world: cardProfile, open: openCards },
  { name: 'blocks', world: blockProfile, open: openBlocks },
])('tells its story by itself, once the player is far enough and has a network: $name', async ({ world, open }) => {
  const home = await open();
  const { content } = engine.host;
  const { module } = content;
  content.module = () => Promise.reject(new Error('no network'));
  world.player.getUserData().passLevel(10);
  // This end of a game meets the failing loader. The attempt mustn't use the story up, since the
  // next endGame, with the loader back, has to bring it.
  home.endGame();
  await runHeadless(1);
  content.module = module;
  home.endGame();
  await runHeadless(4);
  expect(UIMgr.getInstance().getOpenIds()).toContain(world.screens.story);
});

test('shows gold and diamonds as soon as the network that kept them back is there again', async () => {
  await openHome();
  const { content } = engine.host;
  const { module } = content;
  content.module = (bundle, path) =>
    path.endsWith('Top') ? Promise.reject(new Error('no network')) : module(bundle, path);
  await enterCards();
  await runHeadless(1);
  content.module = module;
  // Nothing is asked for again once the loader is back: the screen has to come by itself within
  // these four seconds.
  await runHeadless(4);
  expect(UIMgr.getInstance().getOpenIds()).toContain(UICardEvolultionID.UITop);
});

test('a speed-up that was bought for good runs the battles of other worlds too', async () => {
  await openCards();
  CardEvolutionApp.getInstance().exit();
  // Bought in the main world's data while the card world is closed; the cards have to find it when
  // they are entered again.
  PlayerMgr.getInstance().getUserData().changeIsPaySpeedUp();
  const home = await enterCards();
  home.ndMain.updateTimeSpeed(0);
  expect([cardProfile.player.addSpeed, labelOf(home.btnVideoSpeed, 'layout/labTime').text]).toEqual([1.5, 'MAX']);
});
