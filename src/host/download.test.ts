import { afterEach, expect, it, vi } from 'vitest';
import { downloadWhole } from './download';

afterEach(() => vi.unstubAllGlobals());

it('a file that once came damaged, and stays so in the browser’s store, comes whole from the server', async () => {
  vi.stubGlobal(
    'fetch',
    async (_: string, { cache }: RequestInit) => new Response(cache === 'force-cache' ? '{"gold":' : '{"gold":7}'),
  );
  expect(await downloadWhole('table.json', async (file) => JSON.parse(await file.text()))).toEqual({ gold: 7 });
});
