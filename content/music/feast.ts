import type { Effect, Layer, Music, Notes } from '@tools/build/sounds/recipe';
import { blast, burp, crunch, gulp, scatter } from './effects';
import { accompany, join, octaves, rest } from './harmony';
import { BAND } from './instruments';
import { BELL, GLASS, IRON, SKIN, WOOD } from './materials';
import { heroEffects } from './shooters';

// A king dines: a pompous march for tuba and cutlery.

const HARMONY = 'Dm | A7 | Dm | A7 | Gm | Dm | A7 | Dm | Bb | F | C7 | F | Gm | Dm | E7 | A7';
const ENTRY: Notes = `
  d4! - . d4 f4 - a4 - | g4 - e4 - c#4 - . . | d4! - . d4 f4 - a4 - | bb4 - a4 - e4 - . . |
  bb4! - . bb4 d5 - bb4 - | a4 - f4 - d4 - . . | c#4 - e4 - g4 - a4 - | d4! - - . d4 . . .`;
const COURSE: Notes = `
  f5! - d5 - bb4 - d5 - | c5 - a4 - f4 - a4 - | g4! - bb4 - c5 - e5 - | f5 - - - c5 - . . |
  d5! - bb4 - g4 - bb4 - | a4 - f4 - d4 - f4 - | g#4 - b4 - e5 - d5 - | c#5! - e5 - a4! - . .`;
const twice = (notes: Notes): Notes => join(notes, notes);
const bars = (bar: Notes, last = bar): Notes => twice([...Array(15).fill(bar), last].join(' | '));

export const feast: Music = {
  tempo: 126,
  loop: true,
  loudness: -21,
  parts: [
    { instrument: BAND.trombone, notes: join(ENTRY, rest(8), ENTRY, COURSE), level: -1, pan: 0.1, gate: 0.7 },
    { instrument: BAND.bassoon, notes: join(rest(8), COURSE, octaves(ENTRY, -1), rest(8)), pan: -0.15, gate: 0.7 },
    {
      instrument: BAND.piccolo,
      notes: join(rest(8), octaves(COURSE, 1), rest(8), octaves(COURSE, 1)),
      level: -8,
      pan: 0.3,
    },
    { instrument: BAND.tuba, notes: twice(accompany(HARMONY, '1! . . . 5 . . .', 36)), level: -2, gate: 0.6 },
    { instrument: BAND.pizzicato, notes: twice(accompany(HARMONY, '. . x . . . x .', 57)), level: -5, pan: -0.35 },
    { instrument: BAND.timpani, notes: bars('. . . . . . . .', 'a2 . a2 a2 a2 . a2! .'), level: -6 },
    {
      instrument: BAND.kit,
      notes: bars('kick . stick . kick . stick .', 'kick . stick stick kick kick stick stick'),
      level: -6,
    },
    { instrument: BAND.glockenspiel, notes: bars('. . d6 . . . a6? .'), level: -14, pan: 0.4 },
  ],
};

const ah = (at: number, from: number, to: number): Layer => ({
  ...{ say: 'Aa', size: 1.4, growl: 0.4, at, gain: 0.7, env: [0.06, 0.22, 0.1] },
  pitch: [
    [0, from],
    [0.35, to],
  ],
});

const hey = (at: number, from: number, to: number): Layer => ({
  ...{ say: 'hei', size: 0.8, at, gain: 0.8, env: [0.02, 0.12, 0.08] },
  pitch: [
    [0, from],
    [0.12, to],
  ],
});

/** At the table there is neither fire nor the team with the classic blow. */
const { burn, classic, ...blows } = heroEffects;
export const feastEffects: Record<string, Effect> = {
  ...blows,
  /** The cover is lifted off the dish. */
  mission: {
    loudness: -17,
    room: 0.25,
    layers: [
      { strike: 1100, modes: BELL, repeat: [3, 0.16, 0.9] },
      { strike: 520, modes: IRON, at: 0.55 },
      { play: 'd4+f4! - a4 d5! - -', step: 0.12, instrument: BAND.brass, at: 0.6, gain: 0.6 },
    ],
  },
  /** The fork goes through the cloth, and every glass hears it. */
  atk1: {
    loudness: -15,
    room: 0.15,
    layers: [
      ...blast(0, 0.7, 0.9),
      { strike: 620, modes: IRON },
      { strike: 150, modes: WOOD },
      ...scatter(0.06, { strike: 0, modes: GLASS, gain: 0.35 }, [1760, 2093, 1568, 2349, 1975], 0.07),
    ],
  },
  /** Pepper, "ah… ah…" and three gusts, in time with his sneeze. */
  atk2: {
    loudness: -16,
    layers: [
      { wave: 'noise', env: [0.01, 0.02, 0.05], gain: 0.2, filter: ['band', 4200, 2], repeat: [5, 0.1, 1] },
      ah(0.45, 170, 230),
      ah(0.85, 210, 330),
      ...[1.3, 1.55, 1.8].flatMap((at): Layer[] => [
        { say: 'hu', size: 1.4, growl: 0.8, at, env: [0.005, 0.08, 0.14], pitch: 190 },
        { wave: 'noise', at, env: [0.01, 0.09, 0.2], gain: 0.9, filter: ['band', 1500, 0.8] },
      ]),
    ],
  },
  /** Wings, and "hey, hey!" out of a chest. */
  guest: {
    loudness: -18,
    room: 0.1,
    layers: [
      { wave: 'noise', env: [0.03, 0.02, 0.08], gain: 0.25, filter: ['band', 900, 1.2], repeat: [5, 0.13, 0.9] },
      hey(0.2, 330, 400),
      hey(0.5, 370, 470),
    ],
  },
  /** A bite, and then he wants more. */
  crazy: {
    loudness: -15,
    room: 0.2,
    layers: [
      ...crunch.layers,
      ...gulp.layers.map((layer) => ({ ...layer, at: (layer.at ?? 0) + 0.14 })),
      {
        ...{ say: 'uoAAa', size: 1.5, growl: 1, at: 0.45, env: [0.08, 0.8, 0.4], vibrato: [9, 0.8] },
        pitch: [
          [0, 120],
          [0.3, 210],
          [1.2, 110],
        ],
      },
      { strike: 90, modes: SKIN, at: 1.7 },
    ],
  },
  fail: burp,
};
