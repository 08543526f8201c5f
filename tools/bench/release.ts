/*
 * Builds the production version, serves it compressed from memory on a local port and measures its
 * starts in a browser. The server reports the size of its replies to a list, and the page's own
 * marks tell which of them fall before a given step. One start at a phone's size gives the
 * downloads. Repeated starts on a smaller screen, as they are, with a slowed processor and over a
 * slow line, give the times.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, relative } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import type { Browser } from 'playwright-core';
import { build } from 'vite';
import { launchBrowser } from '../browser';
import { HOME } from '../build/files';
import { type Measure, median } from './Measure';

const TYPES: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript', '.json': 'application/json' };
/**
 * In milliseconds: a page that has not marked the hub by then fails the measurement.
 */
const PATIENCE = 120_000;
const STARTS = 7;
/** After the hub has opened, until it has all that it shows. */
const SETTLING = 1500;
/**
 * 720 by 1280 real pixels, sixteen times as many as SMALL has. Used for the one start whose
 * downloads are counted.
 */
const PHONE = { viewport: { width: 360, height: 640 }, deviceScaleFactor: 2 };
/** Here software draws what a phone's graphics processor draws; that is kept small. */
const SMALL = { viewport: { width: 180, height: 320 } };
/** A phone's line. */
const LINE = { offline: false, latency: 170, downloadThroughput: 9e6 / 8, uploadThroughput: 3e6 / 8 };
/** The page marks each step of its start when it begins. */
const STEPS = ['StartLoading', 'ExcelCfg', 'PlayerCfg', 'OtherCfg', 'EndLoading', 'hub'] as const;
/**
 * Goes with STEPS by index, and names the stretch that ends with that mark: `tables` runs from
 * StartLoading to ExcelCfg.
 */
const NAMES = ['to the first step', 'tables', 'player', 'figures', 'landscape', 'hub'];

type Marks = Record<(typeof STEPS)[number], number>;

/** A new player's first start of the release build. */
export async function measureRelease(): Promise<Measure[]> {
  // Whatever lies in this folder is served later, so the build has to empty it first.
  const outDir = join(HOME, '.build/bench');
  await build({ root: HOME, mode: 'production', logLevel: 'error', build: { outDir, emptyOutDir: true } });
  const sent: { time: number; bytes: number }[] = [];
  const server = await serve(readAll(outDir), (bytes) => sent.push({ time: Date.now(), bytes }));
  const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
  const browser = await launchBrowser();
  try {
    const { marks, began } = await start(browser, url, PHONE);
    // Megabytes sent up to a moment of the page, given in milliseconds since its time origin.
    // `began` is that origin as epoch time, so it can be compared with Date.now() in the server:
    // with a moment of 400, replies up to began + 400 count. A reply counts in full when it is
    // handed over, not when it has arrived.
    const until = (moment: number): number =>
      sent.reduce((sum, { time, bytes }) => sum + (time <= began + moment ? bytes : 0), 0) / 2 ** 20;
    const before = until(marks.StartLoading);
    const hub = until(marks.hub + SETTLING);
    const normal = await repeat(() => start(browser, url, SMALL));
    const slow = await repeat(() => start(browser, url, SMALL, { slower: 4 }));
    const far = await repeat(() => start(browser, url, SMALL, { line: LINE }));
    const quickest = (runs: typeof normal) => Math.min(...runs.map((run) => run.marks.hub)) / 1000;
    return [
      { name: 'download before the loading bar moves', value: before, unit: 'MB', limit: 1.5 },
      { name: 'download up to the playable hub', value: hub, unit: 'MB', limit: 4 },
      ...STEPS.map((step, i) => {
        // Marks count from the start of the page, so a step takes its mark less the one before:
        // StartLoading at 300 and ExcelCfg at 450 give 300 and 150. The first has nothing to
        // subtract.
        const times = normal.map((run) => run.marks[step] - (i ? run.marks[STEPS[i - 1]!] : 0));
        return { name: `start: ${NAMES[i]}`, value: median(times), unit: 'ms' };
      }),
      // Whatever else the machine does can only make it longer.
      { name: 'start to the playable hub', value: quickest(normal), unit: 's', limit: 1.5 },
      { name: 'the same with a quarter of the processor', value: quickest(slow), unit: 's', limit: 4 },
      { name: 'the same over 9 Mbit/s with 170 ms', value: quickest(far), unit: 's', limit: 4 },
      {
        name: 'of that, processor time of the page',
        value: median(slow.map(({ processor }) => processor)),
        unit: 's',
      },
    ];
  } finally {
    // Also after a failed start. The browser goes first, which ends the connections that would
    // keep the server open.
    await browser.close();
    server.close();
  }
}

/**
 * One after the other, since starts side by side would slow each other down.
 */
async function repeat<T>(job: () => Promise<T>): Promise<T[]> {
  const results: T[] = [];
  for (let i = 0; i < STARTS; i++) results.push(await job());
  return results;
}

/** Opens the page with nothing in store and waits until the hub can be played. */
async function start(
  browser: Browser,
  url: string,
  phone: typeof PHONE | typeof SMALL,
  { slower = 1, line }: { slower?: number; line?: typeof LINE } = {},
) {
  // A new context shares neither cache nor storage with earlier ones, so that each start is a
  // first one.
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  await session.send('Emulation.setCPUThrottlingRate', { rate: slower });
  if (line) await session.send('Network.emulateNetworkConditions', line);
  // Throttling is set by now and covers the whole load. `commit` returns early; the wait for the
  // hub's mark below decides when the start is over.
  await page.goto(url, { waitUntil: 'commit' });
  await page.waitForFunction(() => performance.getEntriesByName('hub').length, null, { timeout: PATIENCE });
  // Read before the settling time, so that work after the start hardly adds to the processor time.
  const { metrics } = await session.send('Performance.getMetrics');
  const { began, marks } = await page.evaluate(() => ({
    began: performance.timeOrigin,
    marks: Object.fromEntries(performance.getEntriesByType('mark').map(({ name, startTime }) => [name, startTime])),
  }));
  // Downloads are counted until this long after the hub, so the page must stay open meanwhile.
  // Runs with a slowed processor give times alone and skip it.
  if (slower === 1) await page.waitForTimeout(SETTLING);
  await context.close();
  const processor = metrics.find(({ name }) => name === 'TaskDuration')!.value;
  return { began, processor, marks: marks as Marks };
}

interface Reply {
  headers: Record<string, string>;
  body: Buffer;
}

/** Everything that the server has, compressed as servers do. */
function readAll(dir: string): Map<string, Reply> {
  const files = readdirSync(dir, { recursive: true, withFileTypes: true }).filter((entry) => entry.isFile());
  const replies = files.map(({ parentPath, name }): [string, Reply] => {
    const file = join(parentPath, name);
    const type = TYPES[extname(name)];
    const headers: Reply['headers'] = type ? { 'Content-Type': type, 'Content-Encoding': 'br' } : {};
    const body = readFileSync(file);
    // Keys are paths as a browser asks for them: `assets\a.js` becomes `/assets/a.js`. Files
    // without an entry in TYPES go out as they are.
    return [`/${relative(dir, file).replaceAll('\\', '/')}`, { headers, body: type ? brotliCompressSync(body) : body }];
  });
  return new Map(replies);
}

function serve(files: Map<string, Reply>, onSent: (bytes: number) => void): Promise<Server> {
  const server = createServer((request, response) => {
    const path = decodeURIComponent(new URL(request.url!, 'http://page').pathname);
    // A path that ends in a slash means its index page: `/` becomes `/index.html`.
    const reply = files.get(path.replace(/\/$/, '/index.html'));
    if (!reply) return response.writeHead(404).end();
    onSent(reply.body.length);
    response.writeHead(200, reply.headers).end(reply.body);
  });
  // Port 0 lets the system choose a free one. It is known only once the server listens, hence the
  // promise.
  return new Promise((resolve) => server.listen(0, '127.0.0.1', () => resolve(server)));
}
