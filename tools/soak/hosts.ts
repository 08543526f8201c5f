import type { Browser, Page } from 'playwright-core';
import { Platform } from '../../src/platform/BasePlatform';
import { Player } from '../../tests/Player';
import { launchBrowser } from '../browser';
import { standInScript } from '../hosts/standInScript';
import { openSite } from '../site';
import { plantSave } from './kills';

const { ANDROID_233, GOOGLE, WECHAT, BYTEDANCE, KuaiShou, BiliBili, OPPO, VIVO, PPX, Ios, Implode, H5d233 } = Platform;
/** All with rewarded videos. */
export const HOSTS = [
  ...[GOOGLE, ANDROID_233, WECHAT, BYTEDANCE, KuaiShou, BiliBili],
  ...[OPPO, VIVO, PPX, Ios, Implode, H5d233],
];

const SIZE = { width: 270, height: 480 };
const PATIENCE = 60_000;
const POTIONS = 'Ventrel:MedicineData';

interface Options {
  /** Of the page's address. */
  query?: Record<string, string>;
  /** Runs in the page before the game. */
  script?: string;
}

/**
 * Starts the game on a pretend host, drinks a potion for a video that the host reports twice, and starts again. Answers
 * with the number of paid potions: after the video, and after the restart.
 */
export async function drinkOnHost(browser: Browser, url: string, { query, script }: Options): Promise<number[]> {
  const page = await (await browser.newContext({ viewport: SIZE })).newPage();
  page.setDefaultTimeout(PATIENCE);
  if (script) await page.addInitScript(script);
  await plantSave(page, 40);
  await page.goto(`${url}?${new URLSearchParams({ language: 'en', video: 'twice', host: 'yes', ...query })}`);
  await start(page);
  for (const button of ['btnProp', 'btn']) await new Player(page).tap(button);
  // What the host repeats comes a moment later.
  await page.waitForFunction((key) => JSON.stringify(window.game.records()[key]).includes('"video":1'), POTIONS);
  await page.waitForTimeout(1500);
  const paid = await potions(page);
  await page.reload();
  await start(page);
  const kept = await potions(page);
  const errors = await page.evaluate(() => window.game.errors());
  await page.context().close();
  if (errors.length) throw new Error(errors.join('\n'));
  return [paid, kept];
}

const start = (page: Page) =>
  page.waitForFunction(() => window.game?.screens().includes('UIHome') && !window.game.node('UILoading'));

const potions = (page: Page): Promise<number> =>
  page.evaluate((key) => {
    const { medicines } = window.game.records()[key] as { medicines: { video: number }[] };
    return medicines.reduce((sum, { video }) => sum + video, 0);
  }, POTIONS);

/** Builds the game for every host, one after the other, and plays each build; true when all of them pay once. */
export async function soakHosts(): Promise<boolean> {
  const browser = await launchBrowser();
  const bad: string[] = [];
  for (const platform of HOSTS) {
    const site = await openSite(platform);
    const result = await drinkOnHost(browser, site.url, { script: await standInScript(platform) }).catch(String);
    await site.close();
    console.log(platform, result);
    if (String(result) !== '1,1') bad.push(platform);
  }
  await browser.close();
  return bad.length === 0;
}
