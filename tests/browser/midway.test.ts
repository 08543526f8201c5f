/*
 * Plays the real game from a planted save and disturbs it midway: the line goes, the clock jumps,
 * code doesn't arrive, the page crashes. `openHub` brings a player to the hub; the tests then tap
 * by node paths and read the purse from the game's own records. Most of them compare the purse
 * before and after a restart, so a reward must be both given and kept.
 */
import { plantSave } from '@tools/soak/kills';
import type { Page } from 'playwright-core';
import { expect, onTestFinished, test } from 'vitest';
import { openGame } from '../openGame';
import { Player } from '../Player';

declare global {
  interface Window {
    /** Milliseconds by which somebody has set the device's clock. */
    clockSet?: number;
    AndroidManager?: { PayCall(...values: unknown[]): void };
  }
}

const HOUR = 3600_000;
const SMALL = { width: 225, height: 400 };
const START = 'EvoluGameCtrl/ndPreDown/btnStart';
const SETTINGS = 'UIHome/root/ndUI/right/btnSetting';
const STORE = 'UIHome/root/ndUI/left/btnStore2';

/** The hub of somebody who is past the lessons. */
async function openHub(level = 6, query: Record<string, string> = {}): Promise<{ page: Page; player: Player }> {
  const page = await openGame(query, SMALL, async (empty) => {
    await plantSave(empty, level);
    // Runs before the game's code on each load. The shift is read at each call, so it can change
    // during play; a reload forgets it, and the clock is right again.
    await empty.addInitScript(() => {
      const now = Date.now.bind(Date);
      Date.now = () => now() + (window.clockSet ?? 0);
    });
  });
  onTestFinished(() => page.context().close());
  const player = new Player(page);
  await player.begin(1);
  await page.evaluate(() => window.game.speed(1));
  return { page, player };
}

const purse = (page: Page, what: 'goldNum' | 'ADNum') =>
  page.evaluate((what) => (window.game.records()['Ventrel:udata'] as Record<typeof what, number>)[what], what);
const gold = (page: Page) => purse(page, 'goldNum');
const tickets = (page: Page) => purse(page, 'ADNum');
/**
 * The hour goes in as an argument because the function runs in the page and can't see this
 * module's constants.
 */
const setBack = (page: Page) =>
  page.evaluate((hour) => {
    window.clockSet = -hour;
  }, HOUR);
const comes = (page: Page, screen: string, timeout: number) =>
  page.waitForFunction((name) => window.game.screens().includes(name), screen, { timeout });
/** Another tap, if a lesson or a shop that came in between took the first one. */
async function tapUntilOpen(player: Player, button: string, screen: string): Promise<void> {
  // A screen that doesn't come within five seconds counts as a lost tap, so four tries wait twenty
  // seconds at most.
  for (let tries = 0; tries < 4; tries++) {
    await player.tap(button);
    const isOpen = await comes(player.page, screen, 5000).catch(() => null);
    if (isOpen) return;
  }
  throw new Error(`${button} doesn't open ${screen}`);
}
/** Buttons are deaf while their screen still comes. */
async function tapWhenOpen(player: Player, screen: string, button: string): Promise<void> {
  await comes(player.page, screen, 30_000);
  await player.page.waitForTimeout(700);
  await player.tap(`${screen}/${button}`);
}
const notice = (page: Page, button: string) => page.locator(`.notice ${button}`);

test.each([
  ['the line is gone', (page: Page) => page.context().setOffline(true)],
  ['the clock is set back an hour', setBack],
])(
  'a battle is fought to its end and paid when %s',
  async (_, happens) => {
    const { page, player } = await openHub();
    const before = await gold(page);
    await player.tap(START);
    // Once the pause button can be used the battle is running, so the disturbance hits the battle
    // and not its preparation.
    await player.goOn('EvoluGameCtrl/corner/btnPased');
    await happens(page);
    await page.waitForTimeout(2000);
    await page.evaluate(() => window.game.speed(60));
    await player.comeHome();
    const earned = await gold(page);
    expect(earned).toBeGreaterThan(before);
    // The reload needs the line again. The purse read after it comes from the save, which proves
    // that the pay was stored and not just shown.
    await page.context().setOffline(false);
    await page.reload();
    await player.begin(2);
    expect(await gold(page)).toBe(earned);
  },
  120_000,
);

test('a clock that is set back during a video takes no reward and leaves the game awake', async () => {
  const { page, player } = await openHub();
  await player.tap(START);
  await player.goOn('EvoluGameCtrl/corner/btnPased');
  await tapUntilOpen(player, 'EvoluGameCtrl/corner/btnVideoSpeed', 'UISpeedUp');
  await tapWhenOpen(player, 'UISpeedUp', 'root/video/btnVideo');
  await page.locator('.standin.video').waitFor();
  // The video is already on screen, so its end has to be found although the clock now stands an
  // hour before its start.
  await setBack(page);
  await page.locator('.standin.video').waitFor({ state: 'detached', timeout: 15_000 });
  await expect.poll(() => player.text('EvoluGameCtrl/corner/btnVideoSpeed')).toMatch(/\d/);
  // Opening the pause screen and tapping in it shows that the buttons still react.
  await tapUntilOpen(player, 'EvoluGameCtrl/corner/btnPased', 'UIPause');
  await player.tap('UIPause/root/btnVideo');
});

test('a screen whose code never comes gives way to the next one', async () => {
  const { page, player } = await openHub();
  // Never answering differs from failing: the screen's code stays on its way, and no error tells
  // the game to give up.
  await page.route('**/assets/*.js', () => {});
  await player.tap(SETTINGS);
  // Gives the request time to run into the handler before it is removed again.
  await page.waitForTimeout(500);
  await page.unroute('**/assets/*.js');
  await player.tap(STORE);
  await page.waitForFunction(() => window.game.screens().includes('UIStore'), null, { timeout: 25_000 });
});

test('a world that went with an old release is offered by a restart, and nothing is lost', async () => {
  const { page, player } = await openHub(40);
  const before = await gold(page);
  const html = await (await page.request.get(page.url())).text();
  // Makes the page name other content than the running game knows, as after a release:
  // `content/index-x1y2` becomes `content/index-abcdef`.
  const newer = html.replace(/(content\/index-)\w+/, '$1abcdef');
  await page.route('**/assets/*.js', (route) => route.fulfill({ status: 404 }));
  await page.route(`${new URL(page.url()).origin}/`, (route) =>
    route.fulfill({ body: newer, contentType: 'text/html' }),
  );

  await player.tap('UIHome/ndBottom/Toggle6');
  await player.tap('UIEvolutionWorld/list/world3/btnEnter');
  // The first offer is refused and the world tried again, since a refusal must not prevent a
  // second offer.
  await notice(page, '.refusal').click();
  await player.tap('UIHome/ndBottom/Toggle3');
  await player.tap('UIHome/ndBottom/Toggle6');
  await player.tap('UIEvolutionWorld/list/world3/btnEnter');
  await notice(page, 'button').first().waitFor();
  // From here the real files answer again, so the accepted restart can succeed.
  await page.unrouteAll();
  await notice(page, 'button').first().click();
  await page.waitForFunction(() => !document.querySelector('.notice'));
  await player.begin(2);
  expect(await gold(page)).toBe(before);
});

test('the second tap of a double tap on a price does not answer what the first one has asked', async () => {
  const { page, player } = await openHub();
  await player.tap(STORE);
  // Not awaited yet: the observer has to be watching before the tap that brings up the box.
  const answers = page.evaluate(
    () =>
      new Promise<boolean>((resolve) => {
        new MutationObserver(() => {
          const button = document.querySelector('.standin .no');
          const { x, y, width, height } = button?.getBoundingClientRect() ?? new DOMRect();
          // Asks what a tap on the middle of the button would hit at the moment it appears. False
          // means that something else still catches it, such as the second half of a double tap.
          if (button) resolve(document.elementFromPoint(x + width / 2, y + height / 2) === button);
        }).observe(document.body, { childList: true, subtree: true });
      }),
  );
  await tapWhenOpen(player, 'UIStore', 'root/rootAd/item1/btnGet');
  expect(await answers).toBe(false);
  // Playwright waits until the button itself receives the click, so this also proves that the box
  // becomes usable.
  await page.locator('.standin .no').click();
});

test.each([
  ['between the payment and its goods', true],
  ['when the goods have just come', false],
])(
  'a page that dies %s gives them once',
  async (_, isDeaf) => {
    const { page, player } = await openHub();
    await player.tap(STORE);
    await tapWhenOpen(player, 'UIStore', 'root/rootAd/item1/btnGet');
    const sold = await player.amount('UIStore/root/rootAd/item1/num');
    if (isDeaf) {
      await page.evaluate(() => {
        // The game no longer hears of the payment, so the page dies with the video paid and the
        // goods outstanding.
        window.AndroidManager!.PayCall = () => {};
      });
    }
    await page.locator('.standin.box .yes').click();
    if (isDeaf) await page.waitForTimeout(1000);
    else await expect.poll(() => tickets(page)).toBe(sold);
    // Waiting begins before the crash is caused, or the event could pass unheard. The command
    // itself may get no answer from a dead page, so it isn't awaited.
    const dead = page.waitForEvent('crash');
    const session = await page.context().newCDPSession(page);
    session.send('Page.crash').catch(() => {});
    await dead;

    const next = await page.context().newPage();
    await next.goto(page.url());
    const reborn = new Player(next);
    await reborn.begin(2);
    await expect.poll(() => tickets(next), { timeout: 25_000 }).toBe(sold);
    // Another start and three seconds of waiting would reveal a second delivery, which would leave
    // twice `sold` in the purse.
    await reborn.reload(3);
    await next.waitForTimeout(3000);
    expect(await tickets(next)).toBe(sold);
  },
  120_000,
);
