import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { build, preview } from 'vite';
import { buildContent } from './build/build';
import { HOME } from './build/files';
import type { Services } from './services/Services';
import { passedOn, SERVICES, startServices } from './services/startServices';

export interface Site {
  url: string;
  services: Services;
  close(): Promise<void>;
}

/** Builds the game as it is released, with its driver, and serves it together with the maker's services. */
export async function openSite(platform = ''): Promise<Site> {
  await buildContent();
  const outDir = join(HOME, `.build/site-${process.pid}${platform}`);
  const services = await startServices({ port: 0 });
  const settings = { VITE_SERVICES: SERVICES, VITE_PLATFORM: platform };
  Object.assign(process.env, settings);
  await build({ root: HOME, mode: 'driver', logLevel: 'warn', build: { outDir, emptyOutDir: true } });
  // Tests that run beside the site know none of them.
  for (const name of Object.keys(settings)) delete process.env[name];
  const server = await preview({
    root: HOME,
    logLevel: 'warn',
    build: { outDir },
    preview: { port: 4900, proxy: passedOn(services.address) },
  });
  return {
    url: server.resolvedUrls!.local[0]!,
    services: services.services,
    async close() {
      await server.close();
      await services.stop();
      rmSync(outDir, { recursive: true, force: true });
    },
  };
}
