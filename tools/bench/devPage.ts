import type { Page } from 'playwright-core';
import { createServer } from 'vite';
import { launchBrowser } from '../browser';
import { HOME } from '../build/files';

/** Drawing in software takes time from the script; it is measured on a small window. */
const WINDOW = { width: 180, height: 320 };

/** Opens a page of this folder and waits until it says that it is ready. */
export async function openPage(file: string, isReady: () => boolean): Promise<{ page: Page; close(): Promise<void> }> {
  const server = await createServer({ root: HOME, logLevel: 'error', server: { port: 0, hmr: false, watch: null } });
  await server.listen();
  const browser = await launchBrowser();
  const close = async (): Promise<void> => {
    await browser.close();
    await server.close();
  };
  try {
    const page = await browser.newPage({ viewport: WINDOW });
    page.on('pageerror', (error) => console.error(error));
    await page.goto(new URL(`tools/bench/${file}`, server.resolvedUrls!.local[0]).href);
    await page.waitForFunction(isReady, null, { timeout: 120_000 });
    return { page, close };
  } catch (error) {
    await close();
    throw error;
  }
}
