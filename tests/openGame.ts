import { launchBrowser } from '@tools/browser';
import type { Browser, Page } from 'playwright-core';
import { afterAll, inject } from 'vitest';
import type { Driver } from '@/driver/Driver';

declare global {
  interface Window {
    game: Driver;
  }
}

let browser: Promise<Browser> | undefined;
// Killed with its test file, it would leave its profile behind.
afterAll(async () => (await browser)?.close());

/** A fresh player's game, unless it isn't awaited; `prepare` gets the empty page. Close the page's context at the end of the test. */
export async function openGame(
  query: Record<string, string> = {},
  size = { width: 450, height: 800 },
  prepare?: (page: Page) => Promise<unknown>,
  isAwaited = true,
): Promise<Page> {
  browser ??= launchBrowser();
  const context = await (await browser).newContext({ viewport: size });
  const page = await context.newPage();
  await prepare?.(page);
  await page.goto(`${inject('game')}?${new URLSearchParams(query)}`, { waitUntil: 'commit' });
  if (isAwaited) await page.waitForFunction(() => window.game);
  return page;
}
