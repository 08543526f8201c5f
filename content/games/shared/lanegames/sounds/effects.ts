import { dull } from '@content/music/effects';
import { BELL, IRON, WOOD } from '@content/music/materials';
import type { Effect } from '@tools/build/sounds/recipe';

/** An alarm clock, just long enough. */
const alarm: Effect = {
  loudness: -22,
  layers: [
    { strike: 1760, modes: BELL, repeat: [7, 0.062, 0.97] },
    { strike: 2090, modes: BELL, at: 0.031, gain: 0.8, repeat: [7, 0.062, 0.97] },
  ],
};

/** The springs of a mattress. */
const springs: Effect = {
  loudness: -24,
  layers: [
    {
      wave: 'triangle',
      pitch: [
        [0, 180],
        [0.09, 330],
        [0.2, 250],
        [0.34, 420],
      ],
      env: [0.004, 0.12, 0.26],
    },
    { strike: 610, modes: IRON, gain: 0.35, repeat: [3, 0.07, 0.7] },
  ],
};

/** The same from under a blanket. */
const stir: Effect = { ...springs, loudness: -31 };

const tick: Effect = { loudness: -32, layers: [{ strike: 1300, modes: WOOD }] };

export default { alarm, springs, stir, dull, tick };
