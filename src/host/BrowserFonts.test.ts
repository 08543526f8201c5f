/*
 * Follows a font load that fails for want of a network, then succeeds without a second call to
 * `use`. The font download and the trial request of the shared `line` meet the same stubbed
 * `fetch`.
 */
import { expect, it, vi } from 'vitest';
import { BrowserFonts } from './BrowserFonts';

it('writes with the game’s own fonts as soon as the network that kept them back is there again', async () => {
  vi.useFakeTimers();
  let isAway = true;
  class Face {
    async load(): Promise<this> {
      return this;
    }
  }
  vi.stubGlobal('FontFace', Face);
  vi.stubGlobal('document', { fonts: new Set() });
  vi.stubGlobal('fetch', async () => {
    if (isAway) throw new Error('no network');
    return new Response('font');
  });
  const index = {
    files: { Round: { file: 'round.woff2' } },
    languages: { en: { families: ['Round'], metrics: null } },
  };
  const fonts = new BrowserFonts('fonts', async () => index as never);
  fonts.onChange = vi.fn();
  // Attached before the clock moves, so the rejection already has its handler.
  const failure = expect(fonts.use('en')).rejects.toThrow('no network');
  await vi.advanceTimersByTimeAsync(2000);
  await failure;
  isAway = false;
  // Pauses between tries start at 1 s and double, so one falls within these 5 s.
  await vi.advanceTimersByTimeAsync(5000);
  expect(fonts.onChange).toHaveBeenCalledWith(['Round']);
  vi.unstubAllGlobals();
  vi.useRealTimers();
});
