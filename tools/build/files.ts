import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { BundleIndex } from './types';

/** The folder of the project. */
export const HOME = fileURLToPath(new URL('../..', import.meta.url));

export function digest(...parts: (string | Buffer)[]): string {
  const hash = createHash('sha1');
  for (const part of parts) hash.update(part).update('\0');
  return hash.digest('hex').slice(0, 16);
}

/** Several builds may run at once: a file appears whole or not at all. */
export function write(path: string, data: string | Buffer): void {
  mkdirSync(dirname(path), { recursive: true });
  const temp = `${path}.${process.pid}`;
  writeFileSync(temp, data);
  renameSync(temp, path);
}

export function readJson<T>(path: string): T | null {
  try {
    return JSON.parse(readFileSync(path, 'utf8')) as T;
  } catch {
    return null;
  }
}

/** Files below a folder with one of the endings, as sorted paths from it with `/`; tests are left out. */
export function filesIn(dir: string, ...endings: string[]): string[] {
  if (!existsSync(dir)) return [];
  return readdirSync(dir, { recursive: true, encoding: 'utf8' })
    .map((file) => file.replaceAll('\\', '/'))
    .filter((file) => endings.some((ending) => file.endsWith(ending)) && !file.endsWith('.test.ts'))
    .sort();
}

/** Removes built files that nothing names any more. Young ones stay, for a page or another build that still uses them. */
export function sweep(dir: string, keep: Set<string>, age = 600_000): void {
  for (const file of filesIn(dir, '')) {
    const path = join(dir, file);
    const stat = statSync(path, { throwIfNoEntry: false });
    if (stat?.isFile() && !keep.has(file) && Date.now() - stat.mtimeMs > age) rmSync(path, { force: true });
  }
}

/** Every file that an index names. */
export function builtFiles(index: BundleIndex): string[] {
  const records = [index.skeletons, index.tables, index.sounds, index.clips].flatMap((record) => Object.values(record));
  return [...index.textures, ...records].map(({ file }) => file);
}
