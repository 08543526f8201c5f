/*
 * Opens the crowd page in a browser, lets it time both crowds under three conditions and turns the
 * means into measures with limits. The order matters: the run with bare PixiJS still drawing comes
 * first, as muting isn't taken back, then one with its drawing muted, then several with the
 * processor slowed. The same page is used last to see whether figures that come and go leave
 * memory, nodes or pictures behind.
 */
import type { CDPSession, Page } from 'playwright-core';
import type { Growth, Timing } from './crowdPage';
import { openPage } from './devPage';
import type { Measure } from './Measure';

const FRAMES = 600;
const FEW_FRAMES = 200;
const ROUNDS = 5;

declare global {
  interface Window {
    measure(frames: number): Promise<Timing>;
    muteBare(): Promise<void>;
    births(count: number): Promise<Growth>;
  }
}

/** A crowd of figures, in turns with bare PixiJS moving the same pictures. */
export async function measureCrowd(): Promise<Measure[]> {
  const { page, close } = await openPage('crowd.html', () => !!window.measure);
  try {
    const session = await page.context().newCDPSession(page);
    const drawn = await page.evaluate((frames) => window.measure(frames), FEW_FRAMES);
    await page.evaluate(() => window.muteBare());
    const normal = await page.evaluate((frames) => window.measure(frames), FRAMES);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    const slow: Timing[] = [];
    for (let i = 0; i < ROUNDS; i++) slow.push(await page.evaluate((frames) => window.measure(frames), FEW_FRAMES));
    // Back to full speed before the births, which are judged by what they leave and not by their
    // time.
    await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    return [...timings(drawn, normal, slow), ...(await growth(page, session))];
  } finally {
    await close();
  }
}

/** PixiJS prepares what it draws when it draws, the engine before: each script is measured up to the drawing context. */
function timings(drawn: Timing, normal: Timing, slow: Timing[]): Measure[] {
  const { script, bareMove, bareDraw, sprites } = normal;
  // The limit below allows half as much again or half a millisecond more, whichever is greater:
  // 0.6 ms for the bare script gives 1.1, 2 ms gives 3.
  const bare = bareMove + bareDraw;
  return [
    {
      name: `160 figures (${sprites} pictures): script`,
      value: script,
      unit: 'ms',
      limit: Math.max(bare * 1.5, bare + 0.5),
    },
    { name: 'the same pictures in bare PixiJS: script', value: bare, unit: 'ms' },
    { name: 'of that, only setting their places', value: bareMove, unit: 'ms' },
    {
      name: 'script with the processor slowed to a quarter',
      // Other work on the machine can only make it longer.
      value: Math.min(...slow.map((round) => round.script)),
      unit: 'ms',
      limit: 8,
    },
    { name: 'drawing', value: drawn.draw, unit: 'ms' },
    { name: 'drawing in bare PixiJS, with its preparation', value: drawn.bareDraw, unit: 'ms' },
  ];
}

async function growth(page: Page, session: CDPSession): Promise<Measure[]> {
  const heap = async (): Promise<number> => {
    // Without collecting first, garbage that nothing holds any more would count as growth.
    await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Runtime.getHeapUsage')).usedSize / 2 ** 20;
  };
  // Whatever is set up once at the first births is in place before the memory is read.
  await page.evaluate(() => window.births(2000));
  const before = await heap();
  const { nodes, drawn } = await page.evaluate(() => window.births(10_000));
  const more = (await heap()) - before;
  return [
    { name: '10,000 figures born and freed: memory', value: more, unit: 'MB', limit: 1 },
    { name: '10,000 figures born and freed: nodes left', value: nodes, unit: '', limit: 0 },
    { name: '10,000 figures born and freed: pictures left', value: drawn, unit: '', limit: 0 },
  ];
}
