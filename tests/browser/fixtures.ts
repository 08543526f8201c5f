import { launchBrowser } from '@tools/browser';
import { HOME } from '@tools/build/files';
import type { Browser } from 'playwright-core';
import { createServer } from 'vite';
import { afterAll, beforeAll } from 'vitest';

/** Serves the pages of this folder, which hold parts of the game without the game, to the tests of one file. */
export function fixtures(): { browser: Browser; url(page: string): string } {
  const made = {} as { browser: Browser; url(page: string): string; close(): Promise<void> };
  beforeAll(async () => {
    const server = await createServer({ root: HOME, logLevel: 'error', server: { port: 0, hmr: false, watch: null } });
    await server.listen();
    const base = server.resolvedUrls!.local[0];
    Object.assign(made, {
      browser: await launchBrowser(),
      url: (page: string) => new URL(`tests/browser/${page}`, base).href,
      close: () => server.close(),
    });
  });
  afterAll(async () => {
    await made.browser?.close();
    await made.close?.();
  });
  return made;
}
