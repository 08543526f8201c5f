import type { ChildProcess } from 'node:child_process';
import { existsSync } from 'node:fs';

/** Waits until a program has made this file, by which it says that it is ready. */
export async function fileOf(program: ChildProcess, path: string): Promise<void> {
  while (!existsSync(path)) {
    if (program.exitCode !== null) throw new Error(`${program.spawnfile} has ended at once`);
    await new Promise((resolve) => setTimeout(resolve, 50));
  }
}
