// The project's commands, in plain JavaScript: they work on a fresh clone, before anything is installed.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';

const HOME = fileURLToPath(new URL('..', import.meta.url));
const COMMANDS = {
  start: 'tools/start.ts',
  test: 'tools/test.ts',
  build: 'tools/release.ts',
  content: 'tools/build/main.ts',
  gallery: 'tools/gallery/main.ts',
  bench: 'tools/bench/main.ts',
  simulate: 'tools/simulate/main.ts',
  soak: 'tools/soak/main.ts',
};

function fail(text) {
  console.error(text);
  process.exit(1);
}

/** Whether `node_modules` holds what the lock file names; npm writes its own list at the end of an installation. */
function installed() {
  const read = (file) => JSON.parse(readFileSync(join(HOME, file), 'utf8')).packages;
  // Has to come before the first read, which would throw without the file.
  if (!existsSync(join(HOME, 'node_modules/.package-lock.json'))) return false;
  const there = read('node_modules/.package-lock.json');
  // The entry with the empty path is the project itself. Optional packages may be absent, as npm
  // leaves out those for other systems; any other must be there in the same version.
  return Object.entries(read('package-lock.json')).every(
    ([path, { version, optional }]) => !path || optional || there[path]?.version === version,
  );
}

function install() {
  console.error('installing packages …');
  const windows = process.platform === 'win32';
  const args = ['ci', '--no-audit', '--no-fund', '--loglevel=error'];
  // On Windows npm is a command script, which needs a shell to run. Its output goes to stderr,
  // leaving stdout to the command.
  const options = { cwd: HOME, stdio: ['ignore', 2, 2], shell: windows };
  if (spawnSync('npm', args, options).status !== 0) {
    fail('the packages could not be installed; is there a connection to the package registry?');
  }
}

/**
 * Takes the command out of the arguments, so that the script finds only its own options: "build
 * --out x" leaves "--out x".
 */
const [command] = process.argv.splice(2, 1);
const script = COMMANDS[command];
if (!script) fail(`usage: node tools/run.mjs ${Object.keys(COMMANDS).join(' | ')}`);
const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) fail(`Node 20.19 or newer is needed, this is ${process.version}`);

process.chdir(HOME);
if (!installed()) install();
/**
 * tsx is itself one of the installed packages, so it can only be imported from here on. Once
 * registered, it lets Node import the TypeScript file below.
 */
const { register } = await import('tsx/esm/api');
register();
await import(pathToFileURL(join(HOME, script)).href);
