import { SKIN, WOOD } from '@content/music/materials';
import type { Effect } from '@tools/build/sounds/recipe';

export default {
  /** A stiff card slides off another one. */
  slip: {
    loudness: -27,
    layers: [
      { wave: 'noise', env: [0.01, 0.02, 0.07], filter: ['band', 3200, 1.4] },
      { strike: 1500, modes: WOOD, at: 0.07, gain: 0.5, repeat: [3, 0.028, 0.75] },
    ],
  },
  /** It lies down in the dust. */
  pat: {
    loudness: -25,
    layers: [
      { wave: 'noise', env: [0.002, 0.015, 0.12], filter: ['low', 1400] },
      { strike: 210, modes: SKIN, gain: 0.7 },
      { strike: 700, modes: WOOD, at: 0.16, gain: 0.35 },
    ],
  },
} satisfies Record<string, Effect>;
