import { dull } from '@content/music/effects';
import { WOOD } from '@content/music/materials';
import type { Effect, Layer, Struck } from '@tools/build/sounds/recipe';

/** A bar of a toy xylophone. */
const BAR: Struck['modes'] = [
  [1, 1, 0.34],
  [3, 0.3, 0.12],
  [6.1, 0.12, 0.05],
];
const strike = (pitch: number, at = 0, gain = 1): Layer => ({ strike: pitch, modes: BAR, at, gain });

/** In the key of the battle music, so that any chain of them fits. */
const SCALE = [587.3, 698.5, 784, 880, 1046.5, 1174.7, 1396.9, 1568, 1760, 2093, 2349.3, 2793.8];

/** A block of a growing chain wakes up, each a note higher. */
const notes = SCALE.map((pitch, i): [string, Effect] => [`note${i + 1}`, { loudness: -25, layers: [strike(pitch)] }]);

/** A block clicks into its twin; the larger the new one, the higher. */
const merges = [2, 3, 4, 5, 6].map((level): [string, Effect] => {
  const rise = 2 ** ((level - 2) / 6);
  const layers: Layer[] = [
    { strike: 340 * rise, modes: WOOD },
    { strike: 1500 * rise, modes: WOOD, at: 0.05, gain: 0.35, repeat: [2, 0.035, 0.7] },
    strike(SCALE[level - 2]!, 0.07, 0.6),
    strike(SCALE[level]!, 0.13, 0.7),
  ];
  return [`merge${level}`, { loudness: -22, room: 0.1, layers }];
});

export default {
  ...Object.fromEntries([...notes, ...merges]),
  /** A chain has reached another window. */
  chord: {
    loudness: -21,
    room: 0.2,
    layers: [587.3, 880, 1174.7, 1396.9, 1760].map((pitch, i) => strike(pitch, 0.03 * i, 0.9)),
  },
  /** The light goes out. */
  asleep: { loudness: -28, layers: [strike(880), strike(587.3, 0.11, 0.8)] },
  /** A soldier jumps into the lift. */
  pop: {
    loudness: -31,
    layers: [
      {
        wave: 'sine',
        env: [0.002, 0.01, 0.06],
        pitch: [
          [0, 420],
          [0.05, 900],
        ],
      },
    ],
  },
  dull,
} satisfies Record<string, Effect>;
