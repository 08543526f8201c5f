import { availableParallelism } from 'node:os';
import type { SoundRecipe } from './types';
import { Workers } from './Workers';

/** Each thread holds the sound bank, which is large. */
const THREADS = Math.min(4, availableParallelism());

let workers: Workers | null = null;
let open = 0;

/** Renders in threads, which end with the last sound that is asked for. */
export async function renderSound(recipe: SoundRecipe): Promise<{ file: Buffer; duration: number }> {
  workers ??= new Workers(THREADS, new URL('./sounds/worker.mjs', import.meta.url));
  open++;
  try {
    const { file, duration } = await workers.run<{ file: Uint8Array; duration: number }>('render', recipe);
    return { file: Buffer.from(file), duration };
  } finally {
    open--;
    if (!open) {
      const idle = workers;
      workers = null;
      await idle.close();
    }
  }
}
