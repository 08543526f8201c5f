/*
 * Lets a new game run for two seconds and expects its error list to be empty.
 */
import { expect, test } from 'vitest';
import { openGame } from './openGame';

test('the game starts without an error', async () => {
  const page = await openGame();
  await page.waitForTimeout(2000);
  expect(await page.evaluate(() => window.game.errors())).toEqual([]);
  await page.context().close();
});
