/*
 * Serves the bench page from a local Vite server and measures the crowd in it in three runs: with
 * drawing, with the bare renderer muted, and muted with a slowed processor. Muting is not undone,
 * so the run that needs real drawing comes first. The throttling is lifted again before `growth`
 * counts what births leave behind. Browser and server are closed even if a measurement throws.
 */
import type { CDPSession, Page } from 'playwright-core';
import { createServer } from 'vite';
import { launchBrowser } from '../browser';
import { HOME } from '../build/files';
import type { Measure } from './main';
import type { Growth, Timing } from './page';

const FRAMES = 600;
const FEW_FRAMES = 200;
/** Drawing in software takes time from the script; it is measured on a small window. */
const WINDOW = { width: 180, height: 320 };

declare global {
  interface Window {
    measure(frames: number): Promise<Timing>;
    muteBare(): Promise<void>;
    births(count: number): Promise<Growth>;
  }
}

/** A crowd of figures, in turns with bare PixiJS moving the same pictures. */
export async function measureCrowd(): Promise<Measure[]> {
  // Port 0 lets the system choose a free port, so the address has to be read from the server once
  // it listens. Nothing is watched, so a saved file cannot reload the page during a run.
  const server = await createServer({ root: HOME, logLevel: 'error', server: { port: 0, hmr: false, watch: null } });
  await server.listen();
  const browser = await launchBrowser();
  try {
    const page = await browser.newPage({ viewport: WINDOW });
    await page.goto(new URL('tools/bench/page.html', server.resolvedUrls!.local[0]).href);
    await page.waitForFunction(() => window.measure);
    const session = await page.context().newCDPSession(page);
    const drawn = await page.evaluate((frames) => window.measure(frames), FEW_FRAMES);
    // From here on, `bareDraw` is script alone. The figures for drawing are therefore taken from
    // the run before.
    await page.evaluate(() => window.muteBare());
    const normal = await page.evaluate((frames) => window.measure(frames), FRAMES);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    const slow = await page.evaluate((frames) => window.measure(frames), FRAMES);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    return [...timings(drawn, normal, slow), ...(await growth(page, session))];
  } finally {
    await browser.close();
    await server.close();
  }
}

/** PixiJS prepares what it draws when it draws, the engine before: each script is measured up to the drawing context. */
function timings(drawn: Timing, normal: Timing, slow: Timing): Measure[] {
  // Taken from the muted run, so `bare` holds what PixiJS computes without the cost of the
  // context's calls.
  const { script, bareMove, bareDraw, sprites } = normal;
  // The larger of two margins becomes the limit below, so tiny times aren't failed by noise: 0.4
  // ms allows 0.9, where half as much again would be 0.6; 2 ms allows 3. The two meet at 1 ms.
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
    { name: 'script with the processor slowed to a quarter', value: slow.script, unit: 'ms', limit: 8 },
    { name: 'drawing', value: drawn.draw, unit: 'ms' },
    { name: 'drawing in bare PixiJS, with its preparation', value: drawn.bareDraw, unit: 'ms' },
  ];
}

async function growth(page: Page, session: CDPSession): Promise<Measure[]> {
  const heap = async (): Promise<number> => {
    // Without a collection first, figures already freed would still count as used. The result is
    // in units of 2 ** 20 bytes.
    await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Runtime.getHeapUsage')).usedSize / 2 ** 20;
  };
  // A round that isn't counted: whatever is set up once and then kept is already in `before` and
  // doesn't pass for growth.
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
