/*
 * Plays four shooters on their real screens with a headless host: first whole seeded runs, then
 * single situations. Those begin with `enter`, which opens a game and hands back its screen; the
 * test then drives the battle directly or sends touches and clicks, lets frames go by with `pass`,
 * and reads the nodes or the battle. Nothing moves between two calls of `pass` except by
 * `engine.step`, so waiting times are counted in frames, 60 to a second.
 */
import { playGame } from '@tools/soak/playGames';
import { expect, it, vi } from 'vitest';
import { engine, Label } from '@/engine';
import { type BaseUI, UIMgr } from '@/framework';
import { VentrelGearCtrl } from '@/gearboard';
import { settled } from '@/host/HeadlessHost';
import { startScreens } from '@/worlds/main/testing/openScreens';
import type { HUGE_UIGame } from '../boss/HUGE_UIGame';
import { RuvuZerevu_page_buffctrl } from '../geardragon/RuvuZerevu_page_buffctrl';
import { RuvuZerevu_UIGame } from '../geardragon/RuvuZerevu_UIGame';
import type { BTY_UIGame } from '../rescue/BTY_UIGame';
import type { BALL_UIGame } from '../serpent/BALL_UIGame';
import { Mate } from './rules/Mates';
import { MateButton } from './view/MateButton';
import type { PartyResult } from './view/PartyResult';
import { PartyRow } from './view/PartyRow';
import type { ShooterGame } from './view/ShooterGame';

/**
 * Functions put off each import() until a test asks for that game.
 */
const GAMES = {
  BALL: async () => (await import('../serpent/BALL_App')).BALL_App.instance,
  BTY: async () => (await import('../rescue/BTY_App')).BTY_App.instance,
  HUGE: async () => (await import('../boss/HUGE_App')).HUGE_App.instance,
  RuvuZerevu: async () => (await import('../geardragon/RuvuZerevu_App')).RuvuZerevu_App.instance,
};
type Name = keyof typeof GAMES;

// Seed 2 gets the taller window of 1650; the title names the seed, but not the height.
it.each([
  ['BALL', 1, 1334],
  ['BALL', 2, 1650],
  ['BALL', 3, 1334],
  ['BTY', 1, 1334],
  ['BTY', 2, 1650],
  ['BTY', 3, 1334],
  ['HUGE', 1, 1334],
  ['HUGE', 2, 1650],
  ['HUGE', 3, 1334],
  ['RuvuZerevu', 1, 1334],
  ['RuvuZerevu', 2, 1650],
] as const)('%s survives whatever is tapped, and leaves nothing behind (run %i)', async (name, seed, height) => {
  const { faults, screens } = await playGame(GAMES[name], seed, height);
  expect(faults).toEqual([]);
  // Without this a run that never reached the game would pass, having no faults to show.
  expect(screens).toContain(`${name}_UIGame`);
});

/**
 * Awaiting after each frame lets promises go on, such as those of loading screens; a plain loop of
 * steps would hold them up until its end.
 */
async function pass(frames: number): Promise<void> {
  for (let frame = 0; frame < frames; frame++) {
    engine.step(1 / 60);
    await settled();
  }
}

/** `missing`: a screen that can't be had. */
async function enter<T extends BaseUI = ShooterGame>(name: Name, missing?: string): Promise<T> {
  await startScreens({ seed: 5 });
  const { content } = engine.host;
  // Bound, because the function is called without its object once the replacement below has taken
  // its place.
  const module = content.module.bind(content);
  // Only paths that end in `missing` are refused; all others, and every path when it is left out,
  // go to the loader kept above.
  content.module = (bundle, path) =>
    missing && path.endsWith(missing) ? Promise.reject(new Error('no line')) : module(bundle, path);
  const app = await GAMES[name]();
  app.enter_App(
    () => {},
    () => {},
  );
  // The screen opens over several frames, so it is asked for only after these 20.
  await pass(20);
  return UIMgr.getInstance().getUIById<T>(`${name}_UIGame`)!;
}

it('takes the cards away when a skill that was on its way ends the dinner', async () => {
  const { battle, node } = await enter<HUGE_UIGame>('HUGE');
  battle.setThreeBuffPage([1, 2, 3]);
  await pass(5);
  // Proves that the cards were there; otherwise the last check would hold even if they had never
  // opened.
  expect(node.getChildByName('buffPage')).not.toBeNull();
  battle.winGame();
  await pass(2);
  expect(node.getChildByName('buffPage')).toBeNull();
});

it('no hand asks for a team any more when the dinner is over', async () => {
  const { battle, view } = await enter<HUGE_UIGame>('HUGE');
  // A team is complete when its last hero joins. The first is announced at once and the next a
  // second later, so the 1.5 seconds below leave time for two.
  for (let hero = 1; hero <= 12; hero++) battle.addHero(hero);
  await pass(90);
  const isAsking = () => view.mateLayer.getComponentsInChildren(MateButton).some(({ hand }) => hand.activeInHierarchy);
  expect(isAsking()).toBe(true);
  battle.winGame();
  await pass(90);
  expect(isAsking()).toBe(false);
});

it('Amy still speaks beside her cake when a team has been announced', async () => {
  const { battle, street } = await enter<BTY_UIGame>('BTY');
  // Noted before the team is announced, to show afterwards that the announcement hasn't moved the
  // banner.
  const { x } = street.banner;
  battle.view.newMate(new Mate(battle, battle.tables.getMateCfg()[0]!), 1);
  // Half of the one second that the announcement was given, so she speaks while it still runs.
  await pass(30);
  battle.girl.doDangerous();
  expect([street.banner.active, street.banner.x]).toEqual([true, x]);
});

it('tells whoever has lost the network meanwhile how the run ended', async () => {
  const { battle } = await enter('BALL');
  const gone = () => Promise.reject(new Error('no network'));
  // Replaced only after `enter`, so the game itself could load; from here on the result gets
  // nothing through these three.
  Object.assign(engine.host.content, { index: gone, json: gone, module: gone });
  battle.finish(false);
  await pass(90);
  expect(UIMgr.getInstance().getUIById('BALL_UIResult')).not.toBeNull();
});

it('the king’s next life fills his bar, however fast he was hit before', async () => {
  const { battle, feast } = await enter<HUGE_UIGame>('HUGE');
  const { king } = battle;
  for (const marker of king.life.markers) marker.isTaken = true;
  // Little is left of this life, so the blows below soon end it.
  king.hp = 30;
  // A blow every 6 frames, a tenth of a second apart, stopping as soon as the number of lives
  // changes.
  while (king.lifeNum === 4) {
    battle.checkSkillCollider(3);
    await pass(6);
  }
  // Three quarters of a second for the bar to catch up with the new life.
  await pass(45);
  expect(feast.kingBar.hp1.fillRange).toBeCloseTo(king.hp / king.hpMax);
});

function resize(height: number): void {
  engine.host.view = () => ({ width: 750, height });
  engine.resize();
}

it('the king’s bar stays at the window’s upper edge', async () => {
  const { node } = (await enter<HUGE_UIGame>('HUGE')).feast.kingBar;
  const { worldY } = node;
  resize(1500);
  // 1500 is 166 more than 1334, and the bar must rise by the whole difference.
  expect(node.worldY).toBe(worldY + 166);
});

it('the gang comes in at the upper edge of a window that has grown, too', async () => {
  const { battle } = await enter<BTY_UIGame>('BTY');
  resize(1500);
  const came = vi.spyOn(battle.street, 'came');
  // One frame at a time, because the spy keeps the object itself and not a copy: its y may go on
  // changing after the call.
  while (!came.mock.calls.length) await pass(1);
  // Heights count from the middle, so the edge of 1500 is at 750; a precision of -1 allows for
  // less than 5 either way.
  expect(came.mock.calls[0]![0].y).toBeCloseTo(750, -1);
});

it('the gear dragon never begins without a gear that makes soldiers', async () => {
  const { battle, gearShop } = await enter<RuvuZerevu_UIGame>('RuvuZerevu');
  // Pressed at once, before any gear has been placed by hand.
  gearShop.btnPlay.emit('click');
  await pass(2);
  expect(battle.isPaused).toBe(false);
  expect(battle.board.grid.getGears().filter(({ isProducer }) => isProducer)).toHaveLength(1);
});

it('a gear that is let go a little above the first row belongs to it', async () => {
  const { battle, gearShop, ventrelGrid } = await enter<RuvuZerevu_UIGame>('RuvuZerevu');
  await pass(30);
  const cell = battle.board.grid.findEmptyGrids()[0]!;
  // Numbers below 6 are the first row, the one that the gear is let go above.
  expect(cell).toBeLessThan(6);
  const { x, y } = ventrelGrid.ndGrids.children[cell]!.worldPosition;
  const offer = gearShop.getGearFromItem(1)!.worldPosition;
  // The gear hovers 50 above the finger, and half a cell is 53.
  const finger = { x, y: y + 53 + 20 - 50 };
  // The finger ends at y + 23 and the gear at y + 73, which is 20 beyond the cell's edge.
  engine.touch('start', 1, offer.x, offer.y);
  engine.touch('move', 1, finger.x, finger.y);
  engine.touch('end', 1, finger.x, finger.y);
  await pass(30);
  expect(battle.board.grid.getGear(cell)?.isProducer).toBe(true);
});

it('a gear can be taken again while the chosen card is still seen', async () => {
  const { battle, gearShop, show, node, ventrelGrid } = await enter<RuvuZerevu_UIGame>('RuvuZerevu');
  gearShop.btnPlay.emit('click');
  await pass(30);
  show.cards([battle.tables.getBuffById(10001)!], () => {});
  await pass(40);
  node.getComponentInChildren(RuvuZerevu_page_buffctrl)!.choices[0]!.emit('touchend');
  const { x, y } = battle.board.grid.getGears().find((gear) => gear.isCanMove())!.node!.worldPosition;
  // No 'end' follows, so the gear is still held when the drag is checked.
  engine.touch('start', 1, x, y);
  await pass(60);
  expect(ventrelGrid.dragGrid).not.toBeNull();
});

it('gears say how quick they are after a card, and while their pointer races', async () => {
  const { battle, gearShop, show, node } = await enter<RuvuZerevu_UIGame>('RuvuZerevu');
  gearShop.btnPlay.emit('click');
  await pass(30);
  const gear = battle.board.grid.getGears().find(({ isProducer }) => isProducer)!;
  // Reads the label anew at each call; a text that isn't a number would give NaN and fail every
  // comparison below.
  const perMinute = () => Number(gear.node!.getComponent(VentrelGearCtrl)!.roleCtrl!.lblSpeed.text);
  const before = perMinute();
  // The callback does nothing, so the quicker pace has to come from the choice of the card itself.
  show.cards([battle.tables.getBuffById(11503)!], () => {});
  await pass(40);
  node.getComponentInChildren(RuvuZerevu_page_buffctrl)!.choices[0]!.emit('touchend');
  await pass(60);
  const quick = perMinute();
  expect(quick).toBeGreaterThan(before);
  // The bond is entered as active by hand, without the heroes or gears that would bring it about.
  battle.bonds.activeJiBanList.push(2);
  battle.bonds.setSkill(2);
  expect(perMinute()).toBeGreaterThan(quick);
  await pass(9 * 60);
  // Exactly the pace from before the skill: its gain has gone, while the card's has stayed.
  expect(perMinute()).toBe(quick);
});

it.each<Name>(['BALL', 'RuvuZerevu'])('%s: after a pause a tap anywhere goes on', async (name) => {
  const screen = await enter(name);
  // Its first gears are chosen before anybody fights.
  if (screen instanceof RuvuZerevu_UIGame) screen.gearShop.onPlay();
  const { battle, halt } = screen;
  halt.btnPause.emit('click');
  await pass(2);
  expect(battle.isPaused).toBe(true);
  // Start and end lie two frames apart, so that each is handled in a frame of its own.
  engine.touch('start', 1, 60, 1100);
  await pass(2);
  engine.touch('end', 1, 60, 1100);
  await pass(2);
  expect([battle.isPaused, halt.pauseLayer.active]).toEqual([false, false]);
});

it.each<Name>(['BALL', 'BTY', 'HUGE'])('%s: without a line nobody is held in the game', async (name) => {
  // Two games in turn, each lacking another screen: first the settings behind the pause, then the
  // result.
  const { battle, halt } = await enter(name, 'UISetting');
  battle.setPaused(true);
  halt.closeNode.emit('click');
  await pass(30);
  expect(battle.isPaused).toBe(false);
  const over = await enter(name, 'UIResult');
  over.battle.finish(false);
  // Five seconds, after which the game's screen must have closed although no result could open.
  await pass(5 * 60);
  expect(UIMgr.getInstance().getUIShowNum(`${name}_UIGame`)).toBe(0);
});

it.each<[Name, number]>([
  ['BALL', 12],
  ['RuvuZerevu', 15],
])('%s: the serpent begins outside, and all its boxes show their numbers', async (name, seconds) => {
  const screen = (await enter(name)) as BALL_UIGame | RuvuZerevu_UIGame;
  const { serpent } = screen.battle;
  // The window is 750 wide with 0 in its middle, so -375 is its left edge.
  expect(serpent.head.x).toBeLessThan(-375);
  if (screen instanceof RuvuZerevu_UIGame) screen.gearShop.onPlay();
  await pass(seconds * 60);
  const labels = screen.serpent.hpParent.getComponentsInChildren(Label).filter(({ node }) => node.activeInHierarchy);
  const live = serpent.colliderArr.filter(({ isDie }) => !isDie);
  // Keeps the comparison below from passing on two empty lists.
  expect(live.length).toBeGreaterThan(2);
  expect(labels.map(({ text }) => text)).toEqual(live.map(({ hp }) => String(hp)));
});

// A lost run tells the boxes beaten, here one of a two-digit number; a won one tells its time, the
// 12 seconds played below.
it.each([
  ['lost', false, /^箱子 1\/\d\d$/],
  ['won', true, /^用时 00:12$/],
])('the result of a run that is %s says how far it got and who was there', async (_name, isWon, words) => {
  const { battle } = await enter<BALL_UIGame>('BALL');
  await pass(12 * 60);
  const [box] = battle.serpent.colliderArr;
  // Damage equal to the box's hp, so that this one is beaten.
  battle.serpent.handleDamage(box!, box!.hp, box!);
  battle.finish(isWon);
  await pass(60);
  const { node, reachedBar } = UIMgr.getInstance().getUIById<PartyResult>('BALL_UIResult')!;
  expect(reachedBar.node.activeInHierarchy).toBe(true);
  expect(reachedBar.words.text).toMatch(words);
  const seen = node.getComponentInChildren(PartyRow)!.node.children.filter(({ active }) => active);
  expect(seen.map(({ name }) => name)).toEqual(battle.heroes.map(({ row }) => row.itemIcon));
});

it.each<Name>(['BALL', 'BTY', 'HUGE'])(
  '%s: a finger on the row moves it twice as far as one beside it',
  async (name) => {
    const { ndCardGroup: row } = (await enter(name)).view;
    const { x, y, width, height } = row.worldRect();
    // The first touch, at 900, is beside the row and the second at half its height; the finger
    // goes 30 to the right both times.
    const moved = [900, y + height / 2].map((touched) => {
      // Taken for each touch, as the first has already moved the row.
      const before = row.x;
      engine.touch('start', 1, x + width / 2, touched);
      engine.touch('move', 1, x + width / 2 + 30, touched);
      engine.touch('end', 1, x + width / 2 + 30, touched);
      engine.step(1 / 60);
      return row.x - before;
    });
    expect(moved).toEqual([30, 60]);
  },
);
