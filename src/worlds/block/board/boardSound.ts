import { engine } from '@/engine';
import { AudioMgr } from '@/framework';

/** Many at once: a chain sings. */
const VOICES = 12;
const POP_PAUSE = 1 / 8;
let nextPop = 0;

type BoardSound = `note${number}` | `merge${number}` | 'chord' | 'asleep' | 'dull' | 'pop';

export const boardSound = (path: BoardSound, volume = 1): void =>
  AudioMgr.getInstance().playClip({ bundle: 'blocksquaregrids', path }, volume, VOICES);

/** For each soldier who leaves, but not for all of a crowd. */
export function popSound(): void {
  if (engine.time < nextPop && nextPop - engine.time <= POP_PAUSE) return;
  nextPop = engine.time + POP_PAUSE;
  boardSound('pop');
}
