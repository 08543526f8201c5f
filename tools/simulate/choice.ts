import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

/** Ends the program with all names that there are when somebody asks for another one. */
export function checkChoice(option: string, name: string, names: readonly string[]): void {
  if (names.includes(name)) return;
  console.error(`--${option} ${name}: there is only ${names.join(', ')}`);
  process.exit(2);
}

/** The folders beside this file that have all of these files. */
export const gamesWith = (...files: string[]): string[] =>
  readdirSync(import.meta.dirname).filter((name) =>
    files.every((file) => existsSync(join(import.meta.dirname, name, file))),
  );
