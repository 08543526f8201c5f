/*
 * Opens the site once for the test run, provides its address as `game` and returns `close` as the
 * teardown.
 */
import { openSite } from '@tools/site';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  export interface ProvidedContext {
    /** Address of the built game. */
    game: string;
  }
}

export default async function setup({ provide }: TestProject): Promise<() => Promise<void>> {
  const { url, close } = await openSite();
  provide('game', url);
  return close;
}
