/*
 * Runs the same purchase on each platform in `HOSTS`, one after another in a shared browser, and
 * expects the pair [1, 1] from each.
 */
import { launchBrowser } from '@tools/browser';
import { drinkOnHost, HOSTS } from '@tools/soak/hosts';
import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, test } from 'vitest';

let browser: Browser;
beforeAll(async () => {
  browser = await launchBrowser();
});
afterAll(() => browser.close());

test.each(HOSTS)(
  'on %s the game starts, pays once for a video that is reported twice, and keeps it',
  async (platform) => {
    expect(await drinkOnHost(browser, inject('game'), { query: { platform } })).toEqual([1, 1]);
  },
  120_000,
);
