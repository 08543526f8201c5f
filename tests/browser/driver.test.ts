/*
 * Tests the driver that finds, taps and drags nodes and sets the speed, on a small stage page
 * instead of the whole game. One page serves all tests; before each of them the stage is cleared
 * and gets a label with a button in it.
 */
import type { Page } from 'playwright-core';
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { fixture } from './fixture';
import type { Stage } from './stage';

declare const stage: Stage;

/**
 * Still empty here: the fixture's own beforeAll fills in browser and url, and has to do so before
 * the hook below reads them.
 */
const site = fixture('stage.html');
let page: Page;

beforeAll(async () => {
  page = await site.browser.newPage({ viewport: { width: 750, height: 667 } });
  await page.goto(site.url);
  await page.waitForFunction(() => 'stage' in window);
});

beforeEach(() =>
  page.evaluate(() => {
    const { add, Button, clear, Label } = stage;
    clear();
    const screen = add(Label, { text: '<b>Hello</b>' }).node;
    screen.name = 'UITest';
    const button = add(Button, {}, screen).node;
    button.name = 'btn';
    button.setSize(100, 60);
    button.setPosition(75, 133);
  }),
);

test('tells where a node is on the page and what it shows', async () => {
  const seen = await page.evaluate(() => {
    const { driver, engine } = stage;
    engine.canvas.getChildByPath('UITest/btn')!.getComponent(stage.Button)!.interactable = false;
    return [driver.node('UITest/btn'), driver.node('UITest')?.text, driver.node('UITest/none'), driver.screens()];
  });
  // The stage of 750 by 1334 is shown at half size in the middle of the page. The button's x is
  // 375 + 75 / 2 = 412.5, its y, which counts upwards on the stage, 333.5 - 133 / 2 = 267.
  const place = { x: 412.5, y: 267, width: 50, height: 30 };
  expect(seen).toEqual([
    { ...place, active: true, visible: true, text: '', enabled: false },
    'Hello',
    null,
    ['UITest'],
  ]);
});

test('taps and drags, and says whether the node received it', async () => {
  const seen = await page.evaluate(async () => {
    const { add, BlockInput, driver, engine } = stage;
    const button = engine.canvas.getChildByPath('UITest/btn')!;
    const heard: string[] = [];
    for (const type of ['click', 'touchmove', 'touchcancel']) button.on(type, () => heard.push(type));
    const free = [await driver.tap('UITest/btn'), await driver.drag('UITest/btn', { x: 300, y: 50 })];
    // Covers the whole stage, so the tap on the button below has to report false, just as one on a
    // missing node does.
    const cover = add(BlockInput).node;
    cover.setSize(750, 1334);
    return [free, await driver.tap('UITest/btn'), await driver.tap('UITest/none'), [...new Set(heard)]];
  });
  expect(seen).toEqual([[true, true], false, false, ['click', 'touchmove', 'touchcancel']]);
});

test('plays whole frames faster, with the clock', async () => {
  const { frames, clock } = await page.evaluate(async () => {
    const { driver, engine } = stage;
    // Compares the engine with the page over 20 pictures: 160 engine frames in that time give 8.
    const measure = async () => {
      const [frame, now, start] = [engine.frameCount, driver.now(), performance.now()];
      for (let i = 0; i < 20; i++) await new Promise(requestAnimationFrame);
      return { frames: (engine.frameCount - frame) / 20, clock: (driver.now() - now) / (performance.now() - start) };
    };
    driver.speed(8);
    const fast = await measure();
    // The page is shared, so the speed goes back before the next test.
    driver.speed(1);
    return fast;
  });
  expect(frames).toBeGreaterThan(7);
  expect(clock).toBeCloseTo(8, 0);
});
