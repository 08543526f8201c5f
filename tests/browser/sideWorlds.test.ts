import { plantSave } from '@tools/soak/kills';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openGame } from '../openGame';
import { Player } from '../Player';

/** What a player meets in a world. Paths begin in its hub. */
interface World {
  id: number;
  hub: string;
  /** Screens that ask for an answer, and the button that gives one. */
  answers: Record<string, string>;
  /** What is bought between battles. */
  wares: string[];
  /** What is tapped in a battle. */
  taps: string[];
  /** What is dragged in a battle, and the window beside which it comes to rest. */
  drags: [from: string, beside: string][];
}

const CARDS: World = {
  id: 3,
  hub: 'UICardEvolutionHome',

  answers: {
    UICardEvolutionResult: 'root/btnGet',
    UICardEvolutionRelive: 'root/btnClose',
    UICardEvolutionMainLine: 'btnClose',
    UICardEvolutionMainLinePop: 'root/btnColse',
  },
  wares: [2, 3].map((soldier) => `ndGearAgeInfo/recruits/recruit${soldier}/ndLock/btnLock`),
  taps: [3, 2, 1].map((soldier) => `EvoluGameCtrl/ndGame/btnBuy${soldier}`),
  drags: [],
};
const BOARD = 'EvoluGameCtrl/grid';
const BLOCKS: World = {
  id: 2,
  hub: 'BlockSquares-UIBlockSquareHome',

  answers: {
    UIBlockGameResult: 'root/btnGet',
    UIBlockEvolutionRelive: 'root/btnClose',
    UIBlockMainLine: 'btnClose',
    UIBlockMainLinePop: 'root/btnColse',
    UIBlockSelectBuff: 'root/btnClose',
  },
  wares: ['RoleItem3', 'RoleItem2', 'RoleItem'].map((row) => `ndGearAgeInfo/roles/${row}/btn`),
  taps: [`${BOARD}/btnBuyBlock`],
  drags: [1, 2, 3].map((window) => [`${BOARD}/shop/slot_1`, `${BOARD}/roles/role_${window}/back`]),
};

const START = 'EvoluGameCtrl/ndPreDown/btnStart';
const EVOLVE = 'ndGearAgeInfo/ages/ndMid/btnEvo';

async function enter(page: Page, player: Player, { id, hub }: World): Promise<void> {
  await player.tap('UIHome/ndBottom/Toggle6');
  // Content has to come within half a minute of the game's time.
  await page.evaluate(() => window.game.speed(1));
  await player.tap(`UIEvolutionWorld/list/world${id}/btnEnter`);
  await page.waitForFunction(
    (hub) => !!window.game.node(hub)?.visible && !window.game.node('UIWorldLoading')?.visible,
    hub,
  );
}

/** Runs in the page: buys whatever helps, and answers all questions, until the title is as wished, or the next age can be paid. */
async function play({ world, title }: { world: World; title?: string }): Promise<void> {
  const { game } = window;
  const { hub, answers, wares, taps, drags } = world;
  const canTap = (path: string): boolean => !!game.node(path)?.visible && !!game.node(path)?.enabled;
  const start = `${hub}/EvoluGameCtrl/ndPreDown/btnStart`;
  const isDone = async (): Promise<boolean> => {
    if (!canTap(start)) return false;
    if (title && game.node(`${hub}/EvoluGameCtrl/title/labName`)?.text.includes(title)) return true;
    await game.tap(`${hub}/ndBottom/ToggleGear`);
    if (!title && canTap(`${hub}/ndGearAgeInfo/ages/ndMid/btnEvo`)) return true;
    for (const ware of wares) if (canTap(`${hub}/${ware}`)) await game.tap(`${hub}/${ware}`);
    await game.tap(`${hub}/ndBottom/Toggle3`);
    return false;
  };
  let turn = 0;
  while (!(await isDone())) {
    const open = Object.entries(answers).find((path) => game.node(path.join('/'))?.visible);
    if (open) await game.tap(open.join('/'));
    else if (canTap(start)) await game.tap(start);
    // Still among the soldiers: back to the lane.
    else if (canTap(`${hub}/ndGearAgeInfo`)) await game.tap(`${hub}/ndBottom/Toggle3`);
    else {
      for (const path of taps) await game.tap(`${hub}/${path}`);
      const drag = drags[turn++ % drags.length];
      const window = drag && game.node(`${hub}/${drag[1]}`);
      if (window) await game.drag(`${hub}/${drag[0]}`, { x: window.x + window.width * (1 + (turn % 4)), y: window.y });
    }
    await new Promise((resolve) => requestAnimationFrame(resolve));
  }
}

test.each([
  ['cards', CARDS],
  ['blocks', BLOCKS],
])(
  'a side world is entered and played up to its second age, with a reload on the way: %s',
  async (_, world) => {
    const page = await openGame({ language: 'en' }, { width: 270, height: 480 }, (empty) => plantSave(empty, 40));
    const player = new Player(page);
    const fast = () => page.evaluate(() => window.game.speed(60));
    await player.begin(1);
    await enter(page, player, world);
    await player.tap(`${world.hub}/${START}`);
    await fast();
    await page.evaluate(play, { world, title: '3' });

    await player.reload(2);
    await enter(page, player, world);
    expect(await player.text(`${world.hub}/EvoluGameCtrl/title/labName`)).toContain('3');
    await fast();
    await page.evaluate(play, { world });
    const age = await player.text(`${world.hub}/ndGearAgeInfo/ages/ndLeft`);
    await player.tap(`${world.hub}/${EVOLVE}`);
    await expect.poll(() => player.text(`${world.hub}/ndGearAgeInfo/ages/ndLeft`), { timeout: 30_000 }).not.toBe(age);

    await player.expectNoErrors();
    await page.context().close();
  },
  300_000,
);
