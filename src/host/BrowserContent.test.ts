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
    querySelector: () => null,
    createElement: () => ({}),
    head: { append: ({ href }: HTMLLinkElement) => taken.push(href) },
  });
  vi.stubGlobal('fetch', async () => {
    if (isAway) throw new Error('no network');
    return new Response(catalog);
  });
  const content = new BrowserContent('content', {}, null as never);
  await content.index('menu');
  isAway = true;
  void content.keepOpened();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(taken).toEqual([]);
  isAway = false;
  await vi.advanceTimersByTimeAsync(10_000);
  expect(taken).toEqual(['menu.js']);
});
