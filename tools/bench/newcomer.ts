import type { Browser } from 'playwright-core';
import { Player } from '../../tests/Player';
import { launchBrowser } from '../browser';
import { openSite } from '../site';
import type { Measure } from './Measure';

const PATIENCE = 120_000;
const SMALL = { width: 180, height: 320 };
/** How many levels are won: with them come lessons, results, upgrades and the first new tabs. */
const LEVELS = 3;
const TABS = ['ToggleGear', 'Toggle3'];

/** Frames that a new player feels: everything that is shown for the first time, with a quarter of the processor. */
export async function measureNewcomer(): Promise<Measure[]> {
  const site = await openSite();
  const browser = await launchBrowser();
  try {
    await wakeSound(browser);
    const page = await browser.newPage({ viewport: SMALL });
    page.setDefaultTimeout(PATIENCE);
    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    // Functions that were compiled for this program call it.
    await page.addInitScript('globalThis.__name = (target) => target');
    await page.addInitScript(() => {
      const seen = { longest: 0 };
      Object.assign(window, { seen });
      let last: number | undefined;
      const frame = (now: number): void => {
        if (last !== undefined) seen.longest = Math.max(seen.longest, now - last);
        if (performance.getEntriesByName('hub').length) last = now;
        requestAnimationFrame(frame);
      };
      requestAnimationFrame(frame);
    });
    await page.goto(site.url);
    const player = new Player(page);
    await player.begin(1, 1);
    await player.comeHome();
    while ((await player.level()) <= LEVELS) await player.fight();
    for (const tab of TABS) await player.tap(`ndBottom/${tab}`);
    const longest = await page.evaluate(() => (window as unknown as { seen: { longest: number } }).seen.longest);
    const name = "a newcomer's longest frame with a quarter of the processor";
    return [{ name, value: longest, unit: 'ms', limit: 150 }];
  } finally {
    await browser.close();
    await site.close();
  }
}

/** A phone's sound is always awake; here the first page to use it waits for a program of its own. */
async function wakeSound(browser: Browser): Promise<void> {
  const page = await browser.newPage();
  await page.evaluate(() => new AudioContext().close());
  await page.close();
}
