/*
 * Checks how content is brought ahead in quiet moments, with fake timers and a stubbed network in
 * place of a browser. Each test opens a bundle through index, starts the endless keepOpened loop
 * and moves the clock on.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { BrowserContent } from './BrowserContent';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

it('brings code that may be needed without a network also when the first try failed', async () => {
  vi.useFakeTimers();
  const bundle = { textures: [], skeletons: {}, tables: {}, clips: {}, sounds: {} };
  const catalog = JSON.stringify({ bundles: { menu: bundle }, code: { menu: ['menu.js'] } });
  const taken: string[] = [];
  let isAway = false;
  vi.stubGlobal('navigator', { onLine: true });
  vi.stubGlobal('document', {
    // Without a preload link the catalog comes from index.json, through the stubbed fetch.
    querySelector: () => null,
    createElement: () => ({}),
    head: { append: ({ href }: HTMLLinkElement) => taken.push(href) },
  });
  vi.stubGlobal('fetch', async () => {
    if (isAway) throw new Error('no network');
    return new Response(catalog);
  });
  const content = new BrowserContent('content', {}, null as never);
  // Must precede the outage: it caches the catalog and marks the bundle as opened, and only opened
  // bundles are brought.
  await content.index('menu');
  isAway = true;
  // Not awaited, because the loop never ends.
  void content.keepOpened();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(taken).toEqual([]);
  isAway = false;
  await vi.advanceTimersByTimeAsync(10_000);
  expect(taken).toEqual(['menu.js']);
});

it('what the server no longer has is asked for once, and keeps nothing else back', async () => {
  vi.useFakeTimers();
  const bundle = { textures: [{ file: 'gone' }, { file: 'here' }], skeletons: {}, tables: {}, clips: {}, sounds: {} };
  const asked: string[] = [];
  vi.stubGlobal('document', { querySelector: () => null });
  vi.stubGlobal('fetch', async (url: string, { cache }: RequestInit) => {
    // The catalog is requested with 'no-cache', so this leaves it out of the record.
    if (cache === 'force-cache') asked.push(url);
    if (url.endsWith('gone')) return new Response('', { status: 404 });
    return new Response(JSON.stringify({ bundles: { menu: bundle }, code: {} }));
  });
  const content = new BrowserContent('content', {}, null as never);
  await content.index('menu');
  void content.keepOpened();
  // Long enough for many rounds, so a refused file that stayed wanted would show up again.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(asked).toEqual(['content/menu/gone', 'content/menu/here']);
});
