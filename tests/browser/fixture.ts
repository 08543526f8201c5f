/*
 * Builds one test page with Vite, serves the result and starts a browser, all in hooks of the test
 * file that calls it.
 */
import { join } from 'node:path';
import { launchBrowser } from '@tools/browser';
import { HOME } from '@tools/build/files';
import type { Browser } from 'playwright-core';
import { build, preview } from 'vite';
import { afterAll, beforeAll } from 'vitest';

/** Serves a page of this folder, which holds parts of the game without the game, to the tests of one file. */
export function fixture(page: string): { browser: Browser; url: string } {
  // Handed out empty and filled by beforeAll, so its fields are to be read inside hooks and tests,
  // not while the file loads.
  const site = {} as { browser: Browser; url: string };
  let close: (() => Promise<void>) | undefined;
  beforeAll(async () => {
    const root = join(HOME, 'tests/browser');
    const outDir = join(HOME, '.build/fixtures', page);
    const shared = { configFile: false, root, logLevel: 'error', publicDir: false } as const;
    await build({
      ...shared,
      resolve: { alias: { '@content': join(HOME, 'content'), '@': join(HOME, 'src') } },
      build: { outDir, emptyOutDir: true, target: 'es2022', minify: false, rollupOptions: { input: join(root, page) } },
    });
    // Vite moves to another port when this one is taken, so the address is read from the server.
    const server = await preview({ ...shared, build: { outDir }, preview: { port: 4950 } });
    close = () => server.close();
    site.url = new URL(page, server.resolvedUrls!.local[0]).href;
    site.browser = await launchBrowser();
  });
  afterAll(async () => {
    await site.browser?.close();
    await close?.();
  });
  return site;
}
