import type { Effect, Layer, Music, Notes } from '@tools/build/sounds/recipe';
import { accompany, join, octaves, rest } from './harmony';
import { BAND } from './instruments';
import { GLASS, IRON, SKIN, STONE, WOOD } from './materials';

/**
 * A walk in G, made to be heard for a long time: a tune for the ocarina, its answer for the clarinet, a call into the
 * valley that comes back as an echo, and the tune once more with the harp alone.
 */
const TUNE = `
  d5 - - g4 a4 - b4 - | d5 - b4 - a4 - - . | g4 - - a4 b4 - a4 - | e4 - g4 - a4 - - . |
  d5 - - g4 a4 - b4 - | d5 - e5 - d5 - b4 - | a4 - - b4 a4 - f#4 - | g4 - - - - . . .`;
const HARMONY = 'G | G | C | D | G | Em | Am D | G';

const ANSWER = `
  e5 - - d5 b4 - - - | g4 - a4 - b4 - - . | c5 - - b4 a4 - - - | d5 - - - - . . . |
  e5 - - d5 b4 - g4 - | e4 - g4 - a4 - b4 - | a4 - - - g4 - f#4 - | g4 - - - - - . .`;
const ANSWER_HARMONY = 'Em | G | Am | D | Em | C | Am D | G';

const CALL = `
  g4 . d5 - b4 - - . | . | g4 . e5 - c5 - - . | . |
  g4 . d5 - b4 - d5 - | e5 - d5 - b4 - - . | a4 . e5 - d5 - c5 - | b4 - - - - - . .`;
const ECHO = '. | g5? . d6? - b5? - - . | . | g5? . e6? - c6? - - . | . | . | . | . . . . g5? . b5? -';
const CALL_HARMONY = 'G | G | C | C | G | Em | Am D | G';

const score = (tune: Notes, answer: Notes, call: Notes, again: Notes): Notes => join(tune, answer, call, again);
const silence = rest(8);
const over = (figure: Notes, low: number): Notes =>
  score(
    accompany(HARMONY, figure, low),
    accompany(ANSWER_HARMONY, figure, low),
    accompany(CALL_HARMONY, figure, low),
    accompany(HARMONY, figure, low),
  );

export const climb: Music = {
  tempo: 100,
  loop: true,
  loudness: -22,
  parts: [
    { instrument: BAND.ocarina, notes: score(TUNE, silence, ECHO, silence), level: -2, pan: 0.2, room: 0.4 },
    { instrument: BAND.clarinet, notes: score(silence, ANSWER, silence, silence), level: -2, pan: -0.2, room: 0.3 },
    { instrument: BAND.horns, notes: score(silence, silence, CALL, silence), level: -3, room: 0.5 },
    { instrument: BAND.harp, notes: score(silence, silence, silence, octaves(TUNE, 0)), level: -1, room: 0.4 },
    {
      instrument: BAND.celesta,
      notes: score(silence, silence, silence, octaves(TUNE, 1)),
      level: -9,
      pan: 0.4,
      room: 0.5,
    },
    { instrument: BAND.kalimba, notes: over('1 . 5 3 . ^1 5 .', 60), level: -7, pan: -0.35 },
    { instrument: BAND.pizzicato, notes: over('. . x . . . x .', 57), level: -9, pan: 0.3 },
    {
      instrument: BAND.strings,
      notes: score(
        silence,
        accompany(ANSWER_HARMONY, 'x - - - - - - -', 55),
        accompany(CALL_HARMONY, 'x - - - - - - -', 55),
        silence,
      ),
      level: -12,
      room: 0.5,
    },
    { instrument: BAND.tuba, notes: over('1? . . . 5? . . .', 38), level: -9, gate: 0.6 },
    { instrument: BAND.woodblock, notes: Array(32).fill('c5? . . . g4? . . .').join(' | '), level: -14, pan: 0.4 },
  ],
};

/** The hammer finds hold: what she waits for all the time, so it is short, and clearly heard over the music. */
export const hammerHold: Effect = {
  loudness: -19,
  layers: [
    { strike: 165, modes: SKIN, gain: 0.6, env: [0, 0.02, 0.09] },
    { strike: 310, modes: STONE },
    { strike: 520, modes: WOOD, gain: 0.7, at: 0.004 },
    { strike: 1900, modes: IRON, gain: 0.2, at: 0.002, env: [0, 0.01, 0.08] },
  ],
};

/** One terrace higher. */
export const terrace: Effect = {
  loudness: -17,
  room: 0.3,
  layers: [
    { play: 'd5 g5 b5 d6! - -', step: 0.08, instrument: BAND.ocarina, env: [0.01, 0.4, 0.3] },
    { play: 'd5 g5 b5 d6! - -', step: 0.08, instrument: BAND.marimba, gain: 0.6, env: [0, 0.4, 0.3] },
    { strike: 2349, modes: GLASS, at: 0.26, gain: 0.2 },
  ],
};

/** A slide whistle, all the way down. */
export const slideDown: Effect = {
  loudness: -21,
  room: 0.2,
  layers: [
    {
      wave: 'triangle',
      pitch: [
        [0, 1250],
        [0.12, 1400],
        [1, 420],
      ],
      env: [0.03, 0.75, 0.25],
    },
    { wave: 'noise', env: [0.03, 0.7, 0.25], gain: 0.05, filter: ['band', 1600, 2] },
  ],
};

/** She sits down hard, and small birds sing. */
export const softLanding: Effect = {
  loudness: -19,
  layers: [
    { strike: 140, modes: SKIN },
    { strike: 260, modes: WOOD, gain: 0.5 },
    ...[0.18, 0.34, 0.62, 0.78].map(
      (at): Layer => ({
        at,
        wave: 'sine',
        gain: 0.16,
        pitch: [
          [0, 2300],
          [0.05, 3000],
          [0.09, 2500],
        ],
        env: [0.005, 0.05, 0.04],
      }),
    ),
  ],
};
