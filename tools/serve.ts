import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { createServer } from 'vite';
import { LanguageType } from '../src/framework/Appcfg';
import { Platform } from '../src/platform/BasePlatform';
import { AppName } from '../src/platform/PlatformSetting';
import { buildContent } from './build/build';
import { HOME } from './build/files';
import { report } from './check/report';
import { checkChoice, readOptions } from './options';
import { passedOn, SERVICES, startServices } from './services/startServices';

/** Handed to the page, which reads them from its address, under these names. */
const SETTINGS = { edition: 'app', platform: 'platform', language: 'language' } as const;

/** Builds the content and serves the project's pages until it is stopped. */
export async function serve(path: string, what: string): Promise<void> {
  const { values } = readOptions({
    options: {
      port: { type: 'string', default: '5173', help: 'of the address' },
      open: { type: 'boolean', default: true, help: 'opens no browser' },
      edition: { type: 'string', help: 'one of the names of AppName' },
      platform: { type: 'string', help: 'a pretend host, like h5_wechat' },
      language: { type: 'string', help: 'en, zh, zh_tw or jp' },
    },
    allowNegative: true,
  });
  checkChoice('edition', values.edition, Object.values(AppName));
  checkChoice('platform', values.platform, Object.values(Platform));
  checkChoice('language', values.language, Object.values(LanguageType));
  const { faults } = await buildContent({ log: console.log });
  report(faults);
  // Two servers at a time must not share prepared packages.
  const cacheDir = join(HOME, '.build/vite', values.port);
  const { address: services } = await startServices({ port: 0 });
  process.env.VITE_SERVICES ??= SERVICES;
  const server = await createServer({
    root: HOME,
    cacheDir,
    server: { port: Number(values.port), proxy: passedOn(services) },
  });
  await server.listen();

  const address = new URL(path, server.resolvedUrls!.local[0]!);
  for (const [option, name] of Object.entries(SETTINGS)) {
    const value = values[option as keyof typeof SETTINGS];
    if (value) address.searchParams.set(name, value);
  }
  console.log(`\n${what} is at ${address.href}\nStop it with Ctrl+C.`);
  if (values.open) openBrowser(address.href);
  if (process.env.npm_lifecycle_event) endWithParent();
}

/** The shell between npm and this process keeps the signal for itself when npm is ended. */
function endWithParent(): void {
  const parent = process.ppid;
  setInterval(() => process.ppid === parent || process.exit(), 500).unref();
}

function openBrowser(url: string): void {
  // Windows' shell would cut the address at its first "&".
  const commands: Record<string, string[]> = { darwin: ['open'], win32: ['rundll32', 'url.dll,FileProtocolHandler'] };
  const [command, ...args] = commands[process.platform] ?? ['xdg-open'];
  // Where there is no browser to open, the address stands above.
  const child = spawn(command!, [...args, url], { stdio: 'ignore', detached: true });
  child.on('error', () => {});
  child.unref();
}
