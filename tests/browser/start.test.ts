/*
 * Checks how the game starts in a real browser when things are not plain: a second page on the
 * same save, files that fail to load, and a storage that refuses to write. Each test opens its own
 * context through `openGame`, so no save passes from one test to the next.
 */
import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { openGame } from '../openGame';

/**
 * Home alone isn't enough, the loading screen must be gone too. `window.game` may still be
 * undefined on a page that has just been opened.
 */
const isPlayable = (page: Page) =>
  page.waitForFunction(() => window.game?.screens().includes('UIHome') && !window.game.node('UILoading'));
const visible = (page: Page, path: string) => page.waitForFunction((p) => window.game.node(p)?.visible, path);
/**
 * Sent to the page as source text, so it may use nothing from this module. A missing mark gives 0,
 * which fails the test below.
 */
const mark = (name: string) => performance.getEntriesByName(name)[0]?.startTime ?? 0;

test('the game starts, and a second page takes the save over when the player wants it', async () => {
  const first = await openGame();
  await isPlayable(first);
  expect(await first.evaluate(mark, 'hub')).toBeGreaterThan(0);

  // Made in the first page's context, because pages of separate contexts share no storage.
  const second = await first.context().newPage();
  await second.goto(inject('game'));
  const offer = second.locator('.notice button');
  await offer.waitFor();
  // Until the button is pressed, the second page has no game at all.
  expect(await second.evaluate(() => window.game)).toBeUndefined();
  await offer.click();
  await isPlayable(second);
  await first.locator('.notice button').waitFor();
  await first.context().close();
});

test.each([
  ['a table', '**/content/configs/*.json'],
  ['a piece of code', '**/assets/UIHome-*.js'],
])('after a failure of %s the player can try again', async (_, file) => {
  // The route reads this at each request, so setting it to false lets the next one through without
  // a new route.
  let isBroken = true;
  const page = await openGame({}, undefined, (opened) =>
    opened.route(file, (route) => (isBroken ? route.fulfill({ status: 404 }) : route.continue())),
  );
  await visible(page, 'UILoading/retry/btnRetry');
  isBroken = false;
  // A browser may refuse to ask for the same code again; then the second press starts the page anew.
  for (let press = 0; press < 2 && (await page.evaluate(() => window.game.node('UILoading/retry')?.visible)); press++) {
    // Not awaited: the old page may be gone before it has answered.
    await page.evaluate(() => void window.game.tap('UILoading/retry/btnRetry'));
    await page.waitForTimeout(2000);
  }
  await isPlayable(page);
  await page.context().close();
});

test('a storage that is full is reported once, and play goes on', async () => {
  const page = await openGame({}, undefined, (opened) =>
    opened.addInitScript(() => {
      // Installed before the page's own scripts run, so the very first write is already refused.
      const refuse = () => {
        throw new DOMException('full', 'QuotaExceededError');
      };
      IDBObjectStore.prototype.put = Storage.prototype.setItem = refuse;
    }),
  );
  // Both are awaited at once, since the tip vanishes by itself and could be gone before the game
  // is playable.
  await Promise.all([
    isPlayable(page),
    page.waitForFunction(() => window.game?.node('UITips/layout')?.text?.includes('storage')),
  ]);
  await page.waitForFunction(() => !window.game.node('UITips'));
  await page.waitForTimeout(6000);
  expect(await page.evaluate(() => window.game.node('UITips'))).toBeNull();
  await page.context().close();
});
