/*
 * Plays the card world in a real browser, from the main hub to the second age. Player handles the
 * main world and single taps, while play runs inside the page and fights battle after battle until
 * its goal is met. Reloading in between shows that the level was kept.
 */
import { plantSave } from '@tools/soak/kills';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openGame } from '../openGame';
import { Player } from '../Player';

const TITLE = 'UICardEvolutionHome/EvoluGameCtrl/title/labName';
const EVOLVE = 'UICardEvolutionHome/ndGearAgeInfo/ages/ndMid/btnEvo';
const AGE = 'UICardEvolutionHome/ndGearAgeInfo/ages/ndLeft';

/**
 * Needs the main hub. It leaves the game at speed 1, so whoever wants to play faster sets the
 * speed again afterwards.
 */
async function enter(page: Page, player: Player): Promise<void> {
  await player.tap('UIHome/ndBottom/Toggle6');
  // Content has to come within half a minute of the game's time.
  await page.evaluate(() => window.game.speed(1));
  await player.tap('UIEvolutionWorld/list/world3/btnEnter');
  await page.waitForFunction(
    () => window.game.screens().includes('UICardEvolutionTop') && !window.game.node('UIWorldLoading')?.visible,
  );
}

/** Runs in the page: buys soldiers and whatever helps, and answers all questions, until the title or the button is as wished. */
async function play({ title, button }: { title?: string; button?: string }): Promise<void> {
  // The function is sent to the page as source, so the constants above don't exist here and the
  // paths are built anew.
  const { game } = window;
  const hub = 'UICardEvolutionHome';
  const answers = {
    UICardEvolutionResult: 'root/btnGet',
    UICardEvolutionRelive: 'root/btnClose',
    UICardEvolutionMainLine: 'btnClose',
    UICardEvolutionMainLinePop: 'root/btnColse',
  };
  const canTap = (path: string): boolean => !!game.node(path)?.visible && !!game.node(path)?.enabled;
  // Judged only while the start button can be tapped, that is between battles. Looking for the
  // button means opening the gear tab: on success that tab stays open for the caller's tap,
  // otherwise the way leads back to the battle tab. Without a title, a button has to be given.
  const isDone = async (): Promise<boolean> => {
    if (!canTap(`${hub}/EvoluGameCtrl/ndPreDown/btnStart`)) return false;
    if (title) return !!game.node(`${hub}/EvoluGameCtrl/title/labName`)?.text.includes(title);
    await game.tap(`${hub}/ndBottom/ToggleGear`);
    for (const soldier of [2, 3]) await game.tap(`${hub}/ndGearAgeInfo/recruits/recruit${soldier}/ndLock/btnLock`);
    if (canTap(button!)) return true;
    await game.tap(`${hub}/ndBottom/Toggle3`);
    return false;
  };
  while (!(await isDone())) {
    // Screen and path join to one address, such as UICardEvolutionResult/root/btnGet. An open
    // question goes before starting or buying.
    const open = Object.entries(answers).find(([screen]) => game.screens().includes(screen));
    if (open) await game.tap(open.join('/'));
    else if (canTap(`${hub}/EvoluGameCtrl/ndPreDown/btnStart`))
      await game.tap(`${hub}/EvoluGameCtrl/ndPreDown/btnStart`);
    else for (const soldier of [3, 2, 1]) await game.tap(`${hub}/EvoluGameCtrl/ndGame/btnBuy${soldier}`);
    await new Promise((resolve) => requestAnimationFrame(resolve));
  }
}

test('the card world is entered and played up to its second age, with a reload on the way', async () => {
  const page = await openGame({ language: 'en' }, { width: 270, height: 480 }, (empty) => plantSave(empty, 40));
  const player = new Player(page);
  await player.begin(1);
  await enter(page, player);
  await player.tap('UICardEvolutionHome/EvoluGameCtrl/ndPreDown/btnStart');
  await page.waitForFunction(() => window.game.screens().includes('UICardEvolutionGuide'));
  await page.evaluate(() => window.game.speed(15));
  await page.evaluate(play, { title: '3' });

  // This reload checks for errors before the page goes, so those of the first half aren't missed.
  await player.reload(2);
  await enter(page, player);
  expect(await player.text(TITLE)).toContain('3');
  await page.evaluate(() => window.game.speed(15));
  await page.evaluate(play, { button: EVOLVE });
  const age = await player.text(AGE);
  await player.tap(EVOLVE);
  await expect.poll(() => player.text(AGE), { timeout: 30_000 }).not.toBe(age);

  await player.expectNoErrors();
  await page.context().close();
}, 300_000);
