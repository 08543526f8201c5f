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
    async (_: string, { cache }: RequestInit) => new Response(cache === 'force-cache' ? '{"gold":' : '{"gold":7}'),
  );
  expect(await downloadWhole('table.json', async (file) => JSON.parse(await file.text()))).toEqual({ gold: 7 });
});
