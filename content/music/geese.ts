import type { Effect, Layer, Music } from '@tools/build/sounds/recipe';
import { accompany, join, octaves, rest } from './harmony';
import { BAND } from './instruments';
import { WOOD } from './materials';

/** A goose through its nose; `tone`: semitones off. */
const honk = (at: number, tone = 0, gain = 1, seconds = 0.16): Layer => ({
  at,
  gain,
  wave: 'saw',
  pitch: [
    [0, 330 * 2 ** (tone / 12)],
    [seconds, 290 * 2 ** (tone / 12)],
  ],
  env: [0.012, seconds * 0.6, seconds * 0.4],
  filter: [
    ['peak', 900, 6],
    ['peak', 1700, 5],
    ['high', 350],
  ],
  drive: 2,
});

/** Crumbs: a short dry rustle. */
const crumbs = (at: number, gain: number): Layer => ({
  at,
  gain,
  wave: 'noise',
  env: [0.004, 0.012, 0.045],
  filter: ['band', 4200, 1.2],
  tremolo: [70, 0.8],
});

/** One goose honks. Silence. All the others answer. */
const ANSWERS = [0, 3, -2, 5, 1, -4, 2, 4, -1, -3, 5, 0];
export const call: Effect = {
  loudness: -16,
  room: 0.25,
  layers: [
    honk(0, 0, 1, 0.22),
    ...ANSWERS.map((tone, i) => honk(0.74 + ((i * 7) % 12) * 0.033, tone, 0.5 + 0.04 * (i % 4))),
  ],
};

/** Soldiers in the order of their ids, each age in its own pitch: a honk, two short ones, a long deep one. */
export const VOICES = [0, 2, -1, 3, 1, -2].flatMap((tone) =>
  [[honk(0, tone)], [honk(0, tone + 5, 0.8, 0.09), honk(0.12, tone + 7, 1, 0.1)], [honk(0, tone - 6, 1, 0.34)]].map(
    (layers): Effect => ({ loudness: -25, room: 0.08, layers }),
  ),
);

/** A beak on a biscuit; heard all the time, so it is quiet. */
export const peck: Effect = {
  loudness: -28,
  layers: [{ strike: 980, modes: WOOD, env: [0, 0.01, 0.03] }, crumbs(0.018, 0.5)],
};

/** Wicker cracks, bread tumbles, and somebody says “honk?”. */
export const gasp: Effect = {
  loudness: -17,
  room: 0.15,
  layers: [
    ...[0, 0.05, 0.085, 0.15, 0.19, 0.27].map((at, i): Layer => ({ at, strike: 620 - 55 * i, modes: WOOD, gain: 1 })),
    ...[0.02, 0.11, 0.22].map((at) => crumbs(at, 1.2)),
    ...[0.34, 0.45, 0.53, 0.6].map((at, i): Layer => ({ at, strike: 460 - 30 * i, modes: WOOD, gain: 1.1 })),
    honk(1.05, 2, 0.22, 0.2),
  ],
};

/** A biscuit is put on its plate. */
export const served: Effect = {
  loudness: -23,
  layers: [{ strike: 1350, modes: WOOD }, { strike: 2900, modes: WOOD, at: 0.03, gain: 0.4 }, crumbs(0.01, 0.35)],
};

// ---- a march for tuba, snare and a wind that is always a bar late, and catches up

const MARCH = 'F | F | C7 | F | F | Bb | C7 | F | Dm | Dm | A7 | Dm | Gm | C7 | F C7 | F';
const TUNE = `
  c5 . f5 f5 e5 f5 a5 . | c6! - a5 . f5 - . . | bb5 . g5 g5 f5 e5 g5 . | f5! - a5 . c5 - . . |
  c5 . f5 f5 e5 f5 a5 . | d6! - c6 . bb5 - . . | g5 a5 bb5 g5 e5 f5 g5 e5 | f5! - - . . . . . |
  d5 . f5 . a5 . f5 . | d5! - e5 . f5 - . . | e5 . g5 . c#5 . e5 . | d5! - - . a4 - . . |
  bb4 . d5 . g5 . bb5 . | a5 g5 e5 c5 bb4 c5 e5 g5 | a5 . f5 . g5 . e5 . | f5! . c5 . f5! . . .`;
/** The trio, for whoever walks with the chest out: broad, and for once all together. */
const TRIO = 'Bb | Bb | F7 | F7 | F7 | F7 | Bb | Bb | Bb | Bb7 | Eb | Eb | C7 | F | C7 | C7';
const PARADE = `
  d5! - - - f5 - - - | bb5 - - - a5 - g5 - | f5 - - eb5 c5 - eb5 - | a4 - c5 - eb5 - . . |
  c5! - - - eb5 - - - | a5 - - - g5 - f5 - | d5 - - f5 bb5 - - - | f5 - - - . . . . |
  d5! - - - f5 - - - | bb5 - - - ab5 - f5 - | g5 - - - bb5 - - - | g5 - eb5 - g5 - . . |
  e5! - g5 - bb5 - g5 - | a5 - f5 - c5 - a4 - | g4 a4 bb4 c5 d5 e5 f5 g5 | bb5! - g5 - e5 - c5! .`;
const bars = TUNE.split('|').map((bar) => bar.trim());
/** The same tune, a bar behind; in the last bars it leaves some out. */
const LATE = ['. . . . . . . .', ...bars.slice(0, 11), ...bars.slice(12, 14), ...bars.slice(14)].join(' | ');
/** It has caught up. */
const IN_TIME = join(rest(8), octaves(PARADE.split('|').slice(8).join('|'), 1));
const over = (figure: string, low: number, trio = figure): string =>
  join(accompany(MARCH, figure, low), accompany(TRIO, trio, low));
const drum = (bar: string, last: string): string => bars.map((_, i) => (i % 4 === 3 ? last : bar)).join(' | ');

export const march: Music = {
  tempo: 126,
  loop: true,
  loudness: -21,
  parts: [
    { instrument: BAND.clarinet, notes: join(TUNE, PARADE), pan: -0.2, gate: 0.7 },
    { instrument: BAND.horns, notes: join(rest(16), octaves(PARADE, -1)), level: -2, pan: 0.1, room: 0.3 },
    { instrument: BAND.ocarina, notes: join(LATE, IN_TIME), level: -7, pan: 0.4, gate: 0.6 },
    { instrument: BAND.bassoon, notes: join(octaves(TUNE, -2), rest(16)), level: -7, pan: -0.4, gate: 0.5 },
    { instrument: BAND.tuba, notes: over('1! . . . 5 . . .', 36), level: -1, gate: 0.6 },
    { instrument: BAND.pizzicato, notes: over('. . x . . . x .', 60, '. . x . x . x .'), level: -6, pan: 0.15 },
    {
      instrument: BAND.orchestraKit,
      notes: join(
        drum('snare . snare? . snare . snare? snare?', 'snare . snare? snare? snare snare? snare! .'),
        drum('snare? . . . snare? . . .', 'snare? . snare? . snare? snare? snare .'),
      ),
      level: -9,
    },
  ],
};
