/*
 * Builds the game in driver mode, serves the result from a local server inside this process and
 * opens it in a browser. Each request that finds a file adds the size of the body it is answered
 * with to one shared counter, which is read once UILoading is seen to be visible, so whatever is
 * asked for later stays out of the result.
 */
import { existsSync, readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import { build } from 'vite';
import { launchBrowser } from '../browser';
import { HOME } from '../build/files';
import type { Measure } from './main';

/**
 * Only these types are sent as brotli; other files go out as they are stored, without a type.
 */
const TYPES: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript', '.json': 'application/json' };
const PATIENCE = 20_000;

/** What a new player's phone has to fetch, compressed as servers do it, until the loading bar moves. */
export async function measureDownload(): Promise<Measure> {
  const outDir = join(HOME, '.build/bench');
  await build({ root: HOME, mode: 'driver', logLevel: 'error', build: { outDir, emptyOutDir: true } });
  let bytes = 0;
  const server = createServer((request, response) => {
    const path = decodeURIComponent(new URL(request.url!, 'http://page').pathname);
    const file = join(outDir, path.endsWith('/') ? `${path}index.html` : path);
    if (!existsSync(file)) return response.writeHead(404).end();
    const type = TYPES[extname(file)];
    const body = type ? brotliCompressSync(readFileSync(file)) : readFileSync(file);
    // Counted after compression and without headers; a file fetched twice counts twice.
    bytes += body.length;
    response.writeHead(200, type ? { 'Content-Type': type, 'Content-Encoding': 'br' } : {}).end(body);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const browser = await launchBrowser();
  try {
    const page = await browser.newPage();
    await page.goto(`http://127.0.0.1:${(server.address() as AddressInfo).port}/`);
    await page.waitForFunction(() => window.game?.node('UILoading')?.visible, null, { timeout: PATIENCE, polling: 20 });
    return { name: 'download before the loading bar moves', value: bytes / 2 ** 20, unit: 'MB', limit: 1.5 };
  } finally {
    await browser.close();
    server.close();
  }
}
