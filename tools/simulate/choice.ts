import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

/** The folders beside this file that have all of these files. */
export const gamesWith = (...files: string[]): string[] =>
  readdirSync(import.meta.dirname).filter((name) =>
    files.every((file) => existsSync(join(import.meta.dirname, name, file))),
  );
