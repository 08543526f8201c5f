/*
 * Builds the game for release, from the command line to the finished folder. The choices are
 * checked first and handed to the build through environment variables; then the content is built
 * and checked, and a fault there ends the program before Vite writes anything. At the end it
 * prints the size of what was written.
 */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { build } from 'vite';
import { AppName } from '../src/platform/PlatformSetting';
import { buildContent } from './build/build';
import { HOME } from './build/files';
import { hostsIn } from './build/onePlatform';
import { checkContent } from './check/content';
import { report } from './check/report';
import { checkChoice, readOptions } from './options';

/** Writes the release build. */
const { values } = readOptions({
  options: {
    driver: { type: 'boolean', help: 'play tests can steer it' },
    out: { type: 'string', default: 'dist', help: 'the folder' },
    platform: { type: 'string', help: 'for this host: with its adapter only, without stand-ins for a shop and videos' },
    edition: { type: 'string', help: 'one of the names of AppName' },
  },
});
const hosts = hostsIn(readFileSync(join(HOME, 'src/platform/adapters/registry.ts'), 'utf8'));
// With a mistyped name the build would succeed, and nobody could start the game.
checkChoice('platform', values.platform, hosts);
checkChoice('edition', values.edition, Object.values(AppName));
// Vite also takes VITE_ variables from the process environment, so they have to be set before its
// build starts.
if (values.platform) process.env.VITE_PLATFORM = values.platform;
if (values.edition) process.env.VITE_APP = values.edition;

const { faults: broken } = await buildContent({ log: console.log });
/**
 * The check only runs on content that was built without faults.
 */
const faults = broken.length ? broken : await checkContent();
if (faults.length) {
  report(faults);
  console.error(`the content has ${faults.length} faults, nothing is released`);
  process.exit(1);
}
/**
 * The folder is taken relative to the project, and the build empties it first.
 */
const outDir = join(HOME, values.out);
await build({
  root: HOME,
  mode: values.driver ? 'driver' : 'production',
  logLevel: 'warn',
  build: { outDir, emptyOutDir: true },
});

const files = readdirSync(outDir, { recursive: true, encoding: 'utf8' }).map((file) => statSync(join(outDir, file)));
/**
 * The listing has folders too, which count as 0; 5,242,880 bytes are shown as 5.0 MB.
 */
const bytes = files.reduce((sum, file) => sum + (file.isFile() ? file.size : 0), 0);
console.log(`${values.out}/ holds the game, ${(bytes / 2 ** 20).toFixed(1)} MB`);
