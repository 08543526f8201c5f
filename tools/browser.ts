import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'msedge'];
const PLACES = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
  'C:\\Program Files (x86)\\Microsoft\\Edge\\Application\\msedge.exe',
];

/** The browser named by `CHROMIUM`, or one that is installed; null if there is none. */
export function findBrowser(): string | null {
  return process.env.CHROMIUM || findProgram(...NAMES) || (PLACES.find((path) => existsSync(path)) ?? null);
}

/** The first of these programs that is installed. */
export function findProgram(...names: string[]): string | null {
  const dirs = (process.env.PATH ?? '').split(delimiter);
  const paths = names.flatMap((name) => dirs.map((dir) => join(dir, name)));
  return paths.find((path) => existsSync(path)) ?? null;
}

/** Installs Debian's packages, where that is possible. */
export function installPackages(...names: string[]): void {
  if (process.getuid?.() !== 0 || spawnSync('apt-get', ['--version']).status !== 0) return;
  console.error(`installing ${names.join(', ')} …`);
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const apt = (...args: string[]) => spawnSync('apt-get', ['-qq', ...args], { env, stdio: ['ignore', 'ignore', 2] });
  apt('update');
  apt('install', '-y', '--no-install-recommends', ...names);
}

/** Installs Debian's Chromium when there is no browser and that is possible. */
export function provideBrowser(): string | null {
  const found = findBrowser();
  if (found) return found;
  installPackages('chromium');
  const installed = findBrowser();
  if (!installed) console.error('There is no Chromium or Chrome: install one, or name it with CHROMIUM=/path/to/it.');
  return installed;
}

/** A browser for tests, pictures and measurements. */
export function launchBrowser(...args: string[]): Promise<Browser> {
  const executablePath = findBrowser();
  if (!executablePath) throw new Error('no browser: name one with CHROMIUM=/path/to/it');
  const sandbox = process.getuid?.() === 0 ? ['--no-sandbox'] : [];
  // Vitest lets no test end its process, so one that waits for the browser to close would outlive Ctrl+C, busy for ever.
  const signals = { handleSIGINT: !process.env.VITEST, handleSIGTERM: false, handleSIGHUP: false };
  return chromium.launch({
    ...signals,
    executablePath,
    args: [...sandbox, '--autoplay-policy=no-user-gesture-required', ...args],
  });
}
