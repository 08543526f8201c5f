import { engine } from '@/engine';
import { AudioMgr } from '@/framework';
import { AudioCF, AudioId } from '@/player';

/** Semitones of the steps; whoever buys on and on stays on the last one. */
const SCALE = [0, 2, 4, 7, 9, 12, 14, 16, 19];
/** Seconds after which it begins anew. */
const REST = 1.5;
/** Of the shared sources. */
const SOURCES = 3;

let step = 0;
let last = Number.NEGATIVE_INFINITY;

/** Something was raised by one level: each sounds a tone higher than the one before. */
export function playStep(): void {
  const since = engine.time - last;
  step = since >= 0 && since < REST ? Math.min(step + 1, SCALE.length - 1) : 0;
  last = engine.time;
  AudioMgr.getInstance().playClip({ ...AudioCF[AudioId.step]!, rate: 2 ** (SCALE[step]! / 12) }, 1, SOURCES);
}
