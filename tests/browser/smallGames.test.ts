/*
 * Drives each game of the launcher through one test: a page is opened with a planted save, the
 * game is entered, played by its row's function and left by its row's taps, until home is visible
 * again. The helpers run their loops inside the page and look at `window.game` once per animation
 * frame. These loops have no limit of their own; the 180 seconds of the test end one that never
 * meets its condition. A function that plays must leave the game where the first path of its `out`
 * list can be tapped.
 */
import { plantSave } from '@tools/soak/kills';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openGame } from '../openGame';
import { Player } from '../Player';

const LAUNCHER = 'UIMoreGame/root/list/content';

/** Whoever wants to tell a story first is tapped away. */
async function openLauncher(page: Page): Promise<void> {
  // The tap is repeated each frame until UIMoreGame is among the screens, so a tap that had no
  // effect costs only a frame. If the launcher is already open, nothing is tapped.
  await page.evaluate(async () => {
    while (!window.game.screens().includes('UIMoreGame')) {
      await window.game.tap('UIHome/root/ndUI/right/btnMoreGame');
      await new Promise((resolve) => requestAnimationFrame(resolve));
    }
  });
}

/** Plays a game on the lane to its end: takes the gifts that come, else taps the first part of its machine that is seen. */
const playLane =
  (game: string, ...machine: string[]) =>
  (page: Page) =>
    page.evaluate(
      async ([result, ...parts]) => {
        // A node that doesn't exist counts as unseen, just like a hidden one, so parts may come
        // and go while the loop runs.
        const isSeen = (path: string): boolean => !!window.game.node(path)?.visible;
        // The result's button is split off from the parts, so it ends the loop without being
        // tapped; the tap belongs to the row's `out` list.
        while (!isSeen(result!)) {
          // Order is priority: the gift panel stands before the machine, and for DigEvolution
          // `view` before `btnBuy1`. The search starts afresh each frame, so a gift that appears
          // is taken before the machine is tapped again.
          const part = parts.find(isSeen);
          if (part) await window.game.tap(part);
          await new Promise((resolve) => requestAnimationFrame(resolve));
        }
      },
      [
        ...[`${game}UIResult/root/btnBackHome`, `${game}UIBuff/root/ndParent`],
        ...machine.map((part) => `${game}Game/${part}`),
      ],
    );

/** Drags the heroes of a shooter aside. */
const pushHeroes = (screen: string) => async (page: Page) => {
  // The position is read anew in the page at each call, which lets the poll below follow the row.
  // A missing row throws.
  const row = () => page.evaluate((path) => window.game.node(path)!.x, `${screen}/field/row`);
  // The drag is made at speed 1; `fightOn` raises the speed only after it.
  await page.evaluate(() => window.game.speed(1));
  const before = await row();
  await page.mouse.move(60, 200);
  await page.mouse.down();
  await page.mouse.move(150, 200, { steps: 4 });
  await page.mouse.up();
  // The finger travels 90 pixels to the right, from 60 to 150, and the row has to end more than 50
  // of its own units further right than it began. Polling allows for the row moving some frames
  // after the mouse.
  await expect.poll(row).toBeGreaterThan(before + 50);
};
/** Fights until somebody has won, and takes the cards that come. */
const fightOn = (game: string) => async (page: Page) => {
  // This has to come before the speed is raised, because it sets the speed back to 1.
  await pushHeroes(`${game}_UIGame`)(page);
  await page.evaluate(
    async ([card, result]) => {
      window.game.speed(30);
      while (!window.game.node(result!)?.visible) {
        if (window.game.node(card!)?.visible) await window.game.tap(card!);
        await new Promise((resolve) => requestAnimationFrame(resolve));
      }
    },
    [`${game}_UIGame/buffPage/choice1`, `${game}_UIResult/root/btnBackHome`],
  );
};
/** Out of a shooter in the middle of it. */
const giveUp = (game: string) => [
  `${game}_UIGame/controls/btnPause`,
  `${game}_UIGame/pauseLayer/closeNode`,
  `${game}_UISetting/root/btnBackHome`,
];

/** By the ids of the launcher: a game's screen, what is done there, and what leads out. */
const GAMES: [id: number, screen: string, play: (page: Page, player: Player) => Promise<void>, out: string[]][] = [
  [
    2,
    'RSD_UIGame',
    async (page, player) => {
      await page.mouse.move(135, 350);
      await page.mouse.down();
      await page.mouse.move(160, 350, { steps: 4 });
      // The finger stays down while this waits for the level to leave '0', and is lifted only
      // afterwards. The wait has its own limit of a minute, as a poll otherwise gives up after a
      // second.
      await expect.poll(() => player.text('RSD_UIGame/hud/top/exBar/level'), { timeout: 60_000 }).not.toBe('0');
      await page.mouse.up();
    },
    ['RSD_UIGame/hud/top/pause', 'RSD_UIGame/buttons/pauseUI/btnBackHome'],
  ],
  [
    3,
    'VivaRarazevezGame',
    playLane('VivaRarazevez', 'ndMain/ndBottom/btnDice'),
    ['VivaRarazevezUIResult/root/btnBackHome'],
  ],
  [
    4,
    'SlotEvolutionGame',
    playLane('SlotEvolution', 'ndMain/ndBottom/btnDice'),
    ['SlotEvolutionUIResult/root/btnBackHome'],
  ],
  [
    6,
    'DigEvolutionGame',
    playLane('DigEvolution', 'ndMain/ndBottom/view', 'ndMain/foot/bottomMoveNode/btnBuy1'),
    ['DigEvolutionUIResult/root/btnBackHome'],
  ],
  [7, 'ClawMachineGame', playLane('ClawMachine', 'root/grab/grabButton'), ['ClawMachineUIResult/root/btnBackHome']],
  [0, 'BALL_UIGame', pushHeroes('BALL_UIGame'), giveUp('BALL')],
  [1, 'BTY_UIGame', fightOn('BTY'), ['BTY_UIResult/root/btnBackHome']],
  [9, 'HUGE_UIGame', fightOn('HUGE'), ['HUGE_UIResult/root/btnBackHome']],
  [
    5,
    'RuvuZerevu_UIGame',
    async (page, player) => {
      const shop = 'RuvuZerevu_UIGame/panel/gearShop';
      // While the offers slide in or out, taps miss the buttons.
      await page.waitForFunction(async (path) => {
        // Two readings 300 ms apart must agree. For a missing node both would be undefined and
        // therefore equal, which is why visibility is asked as well.
        const before = window.game.node(path)?.y;
        await new Promise((resolve) => setTimeout(resolve, 300));
        return window.game.node(path)?.visible && window.game.node(path)?.y === before;
      }, shop);
      await page.evaluate(() => window.game.speed(1));
      await player.tap(`${shop}/btnPlay`);
      // The pause button in the way out is tapped only once the shop is hidden or gone.
      await page.waitForFunction((path) => !window.game.node(path)?.visible, shop);
    },
    [
      'RuvuZerevu_UIGame/panel/beam/btnPause',
      'RuvuZerevu_UIGame/pauseLayer/closeNode',
      'RuvuZerevu_UISetting/root/btnBackHome',
    ],
  ],
  [
    8,
    'VudUzEvolutionGame',
    async (page) => {
      const climber = 'VudUzEvolutionGame/main/VudUzPlayer';
      await page.waitForFunction((path) => window.game.node(path)?.visible, climber);
      // Pressed in the middle of the 270 pixel wide window and pulled straight up by 150 pixels.
      // The finger is held until the check below has passed.
      await page.mouse.move(135, 350);
      await page.mouse.down();
      await page.mouse.move(135, 200, { steps: 8 });
      // The hammer goes where the finger goes.
      await page.waitForFunction(
        (path) => window.game.node(`${path}/HammerHead`)!.y < window.game.node(path)!.y,
        climber,
      );
      await page.mouse.up();
    },
    ['VudUzEvolutionUITop/top/btnPaused', 'VudUzEvolutionUISetting/root/btnBackHome'],
  ],
];

// Each row is spread over the parameters of the test, and its id fills the %d of the name.
test.each(GAMES)(
  'game %d is entered from the launcher, played and left',
  async (id, screen, play, out) => {
    // The mouse positions in the table are pixels of this window, so changing its size means
    // changing them too.
    const page = await openGame({ language: 'en' }, { width: 270, height: 480 }, plantSave);
    const player = new Player(page);
    await player.begin(1);
    await openLauncher(page);
    await player.tap(`${LAUNCHER}/game${id}`);
    await page.waitForFunction((name) => window.game.screens().includes(name), screen);
    // Home has to be hidden while the game is open; a missing node passes as well.
    expect(await page.evaluate(() => !!window.game.node('UIHome')?.visible)).toBe(false);
    await play(page, player);
    // From here on the game rests, which would soon be over at the test's speed.
    await page.evaluate(() => window.game.speed(1));
    // One tap after the other, in the order of the list: the pause button comes before the buttons
    // of the pause layer and the settings.
    for (const path of out) await player.tap(path);
    await page.waitForFunction((name) => !window.game.screens().includes(name), screen);
    await page.waitForFunction(() => window.game.node('UIHome')?.visible);
    await openLauncher(page);
    // Opening the launcher a second time shows that home still takes taps after the game, and the
    // entry of this game must have its Layout visible.
    await page.waitForFunction((path) => window.game.node(path)?.visible, `${LAUNCHER}/game${id}/Layout`);
    // Asked last, so that it covers entering, playing and leaving.
    await player.expectNoErrors();
    await page.context().close();
  },
  180_000,
);
