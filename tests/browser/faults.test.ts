/*
 * Starts the game under bad conditions: files that are missing, wrong or never come, blocked
 * storage, broken saves, a lost drawing context. Faults are set up before the game loads, through
 * routes or scripts that run ahead of the page's own. Then outcome waits until the game can be
 * played or offers another try, and fails if neither happens in time.
 */
import type { Page, Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { openGame } from '../openGame';

const AT_ONCE = 4;
const PATIENCE = 90_000;

/**
 * Stricter than outcome, as an offer to try again doesn't count. The hub alone isn't enough
 * either, because the loading screen may still be open.
 */
const isPlayable = (page: Page) =>
  page.waitForFunction(() => window.game?.screens().includes('UIHome') && !window.game.node('UILoading'), null, {
    timeout: PATIENCE,
  });

/** The player can play, or is told what is wrong and can try again. */
async function outcome(page: Page): Promise<string> {
  // Asks again until the result is truthy. The notice belongs to the document and can be there
  // before window.game is, hence the question marks.
  const found = await page.waitForFunction(
    () => {
      const { game } = window;
      if (document.querySelector('.notice button')) return 'offer';
      if (game?.node('UILoading/retry/btnRetry')?.visible) return 'offer';
      return game?.screens().includes('UIHome') && !game.node('UILoading') && 'playable';
    },
    null,
    { timeout: PATIENCE },
  );
  return String(await found.jsonValue());
}

const FAULTS: Record<string, (route: Route) => unknown> = {
  missing: (route) => route.fulfill({ status: 404 }),
  // The status says that all is well, so only the body can give this fault away.
  rubbish: (route) => route.fulfill({ status: 200, body: '<html>Welcome to our hotel' }),
  'never answered': () => {},
};
const FILES = [
  '**/assets/index-*.js',
  '**/assets/Loading-*.js',
  '**/assets/UIHome-*.js',
  '**/content/index-*.json',
  '**/content/load/*.webp',
  '**/content/interface/*.webp',
  '**/content/map/*.webp',
  '**/content/configs/*.json',
  '**/content/fonts/*.woff2',
];

test('whatever is missing at the start, the game is playable or offers to try again', async () => {
  // Nine files with three faults each make 27 cases.
  const cases = FILES.flatMap((file) => Object.keys(FAULTS).map((fault) => [file, fault] as const));
  const bad: string[] = [];
  // Four of these share one list. Taking a case is a single step without a wait, so no two get the
  // same one.
  const work = async (): Promise<void> => {
    for (let next = cases.shift(); next; next = cases.shift()) {
      const [file, fault] = next;
      const page = await openGame({}, undefined, (opened) => opened.route(file, FAULTS[fault]!), false);
      // A case that fails is noted instead of thrown, so its page is still closed and the rest
      // still run.
      await outcome(page).catch(() => bad.push(`${file} ${fault}`));
      await page.context().close();
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, work));
  expect(bad).toEqual([]);
}, 600_000);

test.each(['**/assets/index-*.js', '**/assets/UIHome-*.js'])(
  'code that came damaged, and stays so in the browser’s store, is there whole for the next start: %s',
  async (file) => {
    let isWhole = false;
    const keep = (route: Route): unknown => {
      // A script element's request has another type than fetch, so the file stays damaged until
      // the game's own code fetches it. From then on every request goes through.
      isWhole ||= route.request().resourceType() === 'fetch';
      return isWhole ? route.continue() : route.fulfill({ contentType: 'text/javascript', body: 'export {' });
    };
    const page = await openGame({}, undefined, (opened) => opened.route(file, keep), false);
    expect(await outcome(page)).toBe('offer');
    // The offer may show before that fetch is made, so this waits for it; reloading earlier could
    // meet the damaged file again.
    await expect.poll(() => isWhole).toBe(true);
    await page.reload({ waitUntil: 'commit' });
    expect(await outcome(page)).toBe('playable');
    await page.context().close();
  },
  120_000,
);

test('without site data the game starts like any other', async () => {
  const page = await openGame({}, undefined, (opened) =>
    opened.addInitScript(() => {
      // As Firefox does.
      const refuse = (): never => {
        throw new DOMException('blocked', 'SecurityError');
      };
      // The lock request rejects its promise, while reading localStorage or opening a database
      // throws at once. The game has to survive both kinds.
      Object.defineProperty(navigator, 'locks', { value: { request: async () => refuse() } });
      Object.defineProperty(window, 'localStorage', { get: refuse });
      Object.defineProperty(window, 'BroadcastChannel', { value: refuse });
      IDBFactory.prototype.open = refuse;
    }),
  );
  expect(await outcome(page)).toBe('playable');
  await page.context().close();
}, 120_000);

const USER = 'Ventrel:udata';
const whole = { a: 90_000, b: 900, h: 6, i: 6, j: 1, k: 1, l: 1, m: 1 };

// The first 20 characters end in the middle of the record, so nothing can be read and the gold is
// 0. In the other rows the damage lies beside the gold, and 90,000 has to survive it.
test.each([
  ['cut off', { [USER]: JSON.stringify(whole).slice(0, 20) }, null],
  ['nonsense in some fields', { [USER]: JSON.stringify({ ...whole, b: 'many', g: 7, j: null }) }, 90_000],
  ['of other records than the game has', { [USER]: JSON.stringify(whole), 'Ventrel:GearGuideData': '[]' }, 90_000],
])(
  'a save that is %s never locks the player out',
  async (_, texts, gold) => {
    const page = await openGame({}, undefined, (opened) =>
      opened.addInitScript((save) => localStorage.setItem('gear-ages', save), JSON.stringify({ revision: 1, texts })),
    );
    expect(await outcome(page)).toBe('playable');
    const found = await page.evaluate((key) => (window.game.records()[key] as { goldNum: number }).goldNum, USER);
    expect(found).toBe(gold ?? 0);
    await page.context().close();
  },
  120_000,
);

test('a picture that is lost for good is named, with a way back', async () => {
  const page = await openGame();
  await isPlayable(page);
  await page.evaluate(() => {
    // Nothing restores the context afterwards, so the game can't simply wait for it to come back.
    document.querySelector('canvas')!.getContext('webgl2')!.getExtension('WEBGL_lose_context')!.loseContext();
  });
  await page.locator('.notice button').click();
  await isPlayable(page);
  await page.context().close();
}, 120_000);
