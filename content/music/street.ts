import type { Effect, Layer, Music, Notes } from '@tools/build/sounds/recipe';
import { blast, collapse, scatter } from './effects';
import { accompany, join, octaves, rest } from './harmony';
import { BAND } from './instruments';
import { BELL, IRON, SKIN, WOOD } from './materials';
import { heroEffects } from './shooters';

// Amy's street: a cakewalk, what else, and the noise that hungry raccoons make.

const HARMONY = `
  F | F | C7 | C7 | F | D7 | G7 | C7 |
  Bb | F | C7 | F | Bb | F D7 | G7 C7 | F`;
const STROLL: Notes = `
  a5! c6 - a5 f5 - a5 - | c6 - a5 f5 - - . . | bb5! c6 - bb5 g5 - e5 - | g5 - e5 c5 - - . . |
  a5! c6 - a5 f5 - a5 - | c6 - d6 - f#5 - a5 - | b5! d6 - b5 g5 - f5 - | e5 - g5 - bb5 - g5 -`;
const SHOW: Notes = `
  d6! - f6 d6 - bb5 d6 - | c6 - a5 - f5 - a5 - | bb5! g5 - e5 g5 - bb5 - | a5 - c6 - f6 - . . |
  d6! - f6 d6 - bb5 d6 - | c6 - a5 - f#5 - a5 - | b5 - d6 - bb5 - e5 - | f5! - . f5 f5! - . .`;
const twice = (notes: Notes): Notes => join(notes, notes);
const bars = (bar: Notes, last = bar): Notes => twice([...Array(15).fill(bar), last].join(' | '));

export const street: Music = {
  tempo: 168,
  loop: true,
  loudness: -21,
  parts: [
    { instrument: BAND.clarinet, notes: join(STROLL, SHOW, rest(8), SHOW), pan: 0.15, room: 0.2, gate: 0.75 },
    { instrument: BAND.mutedTrumpet, notes: join(rest(16), octaves(STROLL, -1), rest(8)), level: -2, pan: -0.15 },
    { instrument: BAND.xylophone, notes: join(rest(8), SHOW, STROLL, SHOW), level: -9, pan: 0.4, gate: 0.5 },
    { instrument: BAND.tuba, notes: twice(accompany(HARMONY, '1 . . . 5 . . .', 36)), level: -3, gate: 0.7 },
    {
      instrument: BAND.banjo,
      notes: twice(accompany(HARMONY, '. . x . . . x .', 57)),
      level: -7,
      pan: -0.35,
      gate: 0.5,
    },
    {
      instrument: BAND.kit,
      notes: bars('kick . stick . kick . stick .', 'kick . stick stick kick stick stick .'),
      level: -7,
    },
    { instrument: BAND.woodblock, notes: bars('c6 . c6? c3 . c6? c3 .'), level: -12, pan: 0.3 },
  ],
};

/** A raccoon has a word to say, most of it vowels. */
const yelp = (at: number, from: number, to: number, seconds: number): Layer => ({
  ...{ say: 'iAo', size: 0.6, at, gain: 0.7, env: [0.01, seconds * 0.5, seconds * 0.5] },
  pitch: [
    [0, from],
    [seconds * 0.3, from * 1.3],
    [seconds, to],
  ],
});

/** Ice cream on four wheels would like to be a tank. */
const motor = (loudness: number, pitch: number): Effect => ({
  loudness,
  layers: [
    {
      ...{ wave: 'saw', env: [0.06, 0.45, 0.4], drive: 4 },
      filter: [
        ['high', 260, 1],
        ['peak', 1100, 1],
        ['low', 2600],
      ],
      pitch: [
        [0, pitch],
        [0.25, 1.7 * pitch],
        [0.9, 1.1 * pitch],
      ],
      tremolo: [
        [
          [0, 13],
          [0.25, 25],
          [0.9, 14],
        ],
        0.7,
      ],
    },
    { wave: 'noise', gain: 0.35, env: [0.05, 0.3, 0.4], filter: ['band', 900, 1.5], tremolo: [19, 0.8] },
  ],
});

export const streetEffects: Record<string, Effect> = {
  ...heroEffects,
  /** Amy rings for cake. */
  mission: {
    loudness: -17,
    room: 0.2,
    layers: [
      { strike: 1320, modes: BELL, repeat: [7, 0.13, 0.97] },
      { play: 'f5 a5 c6 f6! - -', step: 0.12, instrument: BAND.clarinet, at: 0.5, gain: 0.5 },
    ],
  },
  btygonHit: { loudness: -31, layers: [{ strike: 430, modes: SKIN, env: [0, 0.03, 0.08] }] },
  enemyHit: { loudness: -31, layers: [{ strike: 480, modes: SKIN, env: [0, 0.03, 0.08] }] },
  enemyDie: {
    loudness: -22,
    layers: [{ wave: 'noise', env: [0.01, 0.05, 0.2], filter: ['band', 900, 1] }, yelp(0.04, 520, 900, 0.3)],
  },
  enemyAttack: {
    loudness: -18,
    layers: [
      ...scatter(0, { strike: 0, modes: WOOD }, [240, 330, 280, 410], 0.045),
      { strike: 120, modes: SKIN },
      yelp(0.1, 640, 500, 0.2),
    ],
  },
  carHit: { loudness: -31, layers: [{ strike: 760, modes: IRON, env: [0, 0.03, 0.08] }] },
  engine: motor(-26, 82),
  engineClose: motor(-19, 104),
  /** Brakes, and a plate that finds its own way. */
  carBack: {
    loudness: -17,
    layers: [
      ...blast(0, 0.6, 0.7),
      {
        ...{ wave: 'saw', at: 0.08, gain: 0.35, env: [0.03, 0.35, 0.25], filter: ['band', 1900, 3] },
        pitch: [
          [0, 1150],
          [0.6, 760],
        ],
      },
      ...scatter(0.5, { strike: 0, modes: IRON, gain: 0.7 }, [880, 700, 930, 760, 990], 0.09),
    ],
  },
  /** Nothing is left of the van but its horn. */
  carDie: {
    ...collapse,
    layers: [
      ...collapse.layers,
      { play: 'c5+e5! - . c5+e5 - - - -', step: 0.11, instrument: BAND.mutedTrumpet, at: 0.5, gain: 0.7 },
    ],
  },
  girlShout: {
    loudness: -21,
    room: 0.1,
    layers: [
      {
        ...{ say: 'hei', size: 0.8, env: [0.01, 0.16, 0.14] },
        pitch: [
          [0, 480],
          [0.1, 690],
          [0.3, 560],
        ],
      },
    ],
  },
  girlDie: {
    loudness: -19,
    room: 0.1,
    layers: [
      {
        say: 'oouu',
        size: 0.8,
        env: [0.05, 0.4, 0.4],
        pitch: [
          [0, 420],
          [0.9, 220],
        ],
      },
    ],
  },
};
