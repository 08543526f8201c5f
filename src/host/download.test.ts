/*
 * Replaces `fetch` to check how slow files are waited for and how damaged ones are renewed.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { download, downloadWhole } from './download';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

it('a file that comes slowly is waited for, also when the server doesn’t say how long it is', async () => {
  vi.useFakeTimers();
  const body = new ReadableStream({
    async start(file) {
      // Ten pieces, 3 seconds apart, take 30 seconds. Without a Content-Length, `receive` reads
      // them one by one and calls `line.hear` for each.
      for (let i = 0; i < 10; i++) {
        await new Promise((resolve) => setTimeout(resolve, 3000));
        file.enqueue(new Uint8Array(1000));
      }
      file.close();
    },
  });
  vi.stubGlobal('fetch', async () => new Response(body));
  const size = download('table.json').then((file) => file.size, String);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await size).toBe(10_000);
});

it('a file that once came damaged, and stays so in the browser’s store, comes whole from the server', async () => {
  vi.stubGlobal(
    'fetch',
    async (_: string, { cache }: RequestInit) => new Response(cache === 'reload' ? '{"gold":7}' : '{"gold":'),
  );
  expect(await downloadWhole('table.json', async (file) => JSON.parse(await file.text()))).toEqual({ gold: 7 });
});

it('what a device can’t unpack at all is asked of the server only once, however often it is wanted', async () => {
  const renewals = vi.fn();
  vi.stubGlobal('fetch', async (_: string, { cache }: RequestInit) => {
    if (cache !== 'force-cache') renewals();
    return new Response('sound');
  });
  const fail = () => Promise.reject(new Error('no codec'));
  // `renewed` outlives a single test, so this url must differ from `table.json`, which is already
  // in it. Round one asks the server anew; the next two rethrow after the stored file fails.
  for (let i = 0; i < 3; i++) await expect(downloadWhole('sound.m4a', fail)).rejects.toThrow('no codec');
  expect(renewals).toHaveBeenCalledTimes(1);
});
