import { BELL, IRON, WOOD } from '@content/music/materials';
import type { Effect } from '@tools/build/sounds/recipe';

/** The rope runs off its drum. */
const motor: Effect = {
  loudness: -27,
  layers: [
    {
      ...{ wave: 'saw', env: [0.05, 0.75, 0.35], filter: ['low', 900, 0.8], tremolo: [23, 0.5] },
      pitch: [
        [0, 70],
        [0.25, 118],
        [0.9, 124],
        [1.15, 84],
      ],
    },
    { strike: 420, modes: IRON, gain: 0.25, repeat: [9, 0.115, 0.95] },
  ],
};
const clack: Effect = {
  loudness: -23,
  layers: [
    { strike: 760, modes: IRON },
    { strike: 310, modes: WOOD, at: 0.02 },
  ],
};
/** It swings under its load. */
const creak: Effect = {
  loudness: -30,
  layers: [
    {
      ...{ wave: 'saw', env: [0.04, 0.16, 0.14], filter: ['band', 1300, 3], tremolo: [34, 0.8] },
      pitch: [
        [0, 300],
        [0.18, 390],
        [0.34, 330],
      ],
    },
  ],
};
const thud: Effect = {
  loudness: -25,
  layers: [
    {
      wave: 'sine',
      env: [0.002, 0.02, 0.16],
      pitch: [
        [0, 420],
        [0.14, 190],
      ],
    },
    { strike: 390, modes: WOOD, gain: 0.5 },
  ],
};
const pop: Effect = {
  loudness: -20,
  layers: [
    {
      wave: 'sine',
      env: [0.003, 0.03, 0.07],
      pitch: [
        [0, 320],
        [0.09, 980],
      ],
    },
    { strike: 1174, modes: BELL, at: 0.08, gain: 0.5 },
    { strike: 1568, modes: BELL, at: 0.16, gain: 0.6 },
  ],
};
/** A gift, in the key of the battle music. */
const surprise: Effect = {
  loudness: -20,
  layers: [698, 880, 1174, 1396].map((strike, i) => ({ strike, modes: BELL, at: 0.07 * i, gain: 0.6 + 0.1 * i })),
};
const ready: Effect = { loudness: -26, layers: [{ strike: 1396, modes: BELL }] };

export default { motor, clack, creak, thud, pop, surprise, ready };
