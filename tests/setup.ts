import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { buildContent } from '@tools/build/build';
import { HOME } from '@tools/build/files';
import { passedOn, SERVICES, startServices } from '@tools/services/startServices';
import { build, preview } from 'vite';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  export interface ProvidedContext {
    /** Address of the built game. */
    game: string;
  }
}

/** Builds the game as it is released, with its driver, and serves it to the tests. */
export default async function setup({ provide }: TestProject): Promise<() => Promise<void>> {
  await buildContent();
  const outDir = join(HOME, `.build/site-${process.pid}`);
  const services = await startServices({ port: 0 });
  process.env.VITE_SERVICES = SERVICES;
  await build({ root: HOME, mode: 'driver', logLevel: 'warn', build: { outDir, emptyOutDir: true } });
  const server = await preview({
    root: HOME,
    logLevel: 'warn',
    build: { outDir },
    preview: { port: 4900, proxy: passedOn(services.address) },
  });
  provide('game', server.resolvedUrls!.local[0]!);
  return async () => {
    await server.close();
    await services.stop();
    rmSync(outDir, { recursive: true, force: true });
  };
}
