import type { Music, Notes } from '@tools/build/sounds/recipe';
import { accompany, join, octaves, rest } from './harmony';
import { BAND } from './instruments';

/**
 * A charmer's tune for a very long serpent: it winds by half steps, and the drums crawl along. He plays it, everybody
 * plays it; then the serpent dreams of the sun, in steps of three, until he wakes it up with his tune.
 */
const HARMONY = 'Am | Bb Am | Am | G Am | Dm | Am | Bb | E7';
const TUNE: Notes = `
  e5! - f5 e5 d5 - c5 - | d5 - c5 bb4 a4 - . . | e5 - f5 g5 f5 - e5 - | d5 - b4 - c5! - . . |
  f5! - e5 f5 a5 - f5 - | e5 - d5 c5 a4 - . . | bb4 - d5 - f5 - d5 - | e5! - - g#4 b4 - . .`;
const DREAM_HARMONY = 'F | C | Dm | Am | F | C | Bb | E7';
const DREAM: Notes = `
  a5! - - c6 - - a5 - | g5 - - e5 - - g5 - | f5 - - d5 - - f5 - | e5 - - - c5 - . . |
  a5! - - c6 - - a5 - | g5 - - e5 - g5 c6 - | bb5 - - f5 - - d5 - | e5 - g#5 - b5! - - .`;
/** In the breaths of the tune, when it comes back. */
const HISS: Notes = '. | . . . . . . e6 f6 | . | . . . . . . e6 d#6 | . | . . . . . . e6 f6 | . | . . . . . . e6 g#6';

const silence = rest(8);
const over = (figure: Notes, low: number): Notes =>
  join(...[HARMONY, HARMONY, DREAM_HARMONY, HARMONY].map((harmony) => accompany(harmony, figure, low)));
const drums = (bar: Notes, last = bar): Notes => [...Array(7).fill(bar), last].join(' | ');
const CRAWL = drums('kick . . kick . . kick .', 'kick . . kick . kick kick kick');
const BREATHE = drums('kick? . . . . . kick? .', 'kick? . . kick . kick kick kick');
const STICKS = drums('. . stick . . stick . stick');
const CLOCK = drums('c6 . c6? c3 . c6? c3 .');

export const serpent: Music = {
  tempo: 122,
  loop: true,
  loudness: -21,
  parts: [
    { instrument: BAND.ocarina, notes: join(TUNE, silence, silence, TUNE), level: -1, pan: 0.2, room: 0.3 },
    { instrument: BAND.clarinet, notes: join(silence, TUNE, silence, silence), level: -1, pan: 0.1, gate: 0.8 },
    { instrument: BAND.mutedTrumpet, notes: join(silence, silence, silence, TUNE), level: -6, pan: -0.2, gate: 0.7 },
    {
      instrument: BAND.xylophone,
      notes: join(silence, octaves(TUNE, 1), silence, HISS),
      level: -8,
      pan: 0.4,
      gate: 0.5,
    },
    { instrument: BAND.horns, notes: join(silence, silence, octaves(DREAM, -1), silence), level: -2, room: 0.4 },
    { instrument: BAND.celesta, notes: join(silence, silence, DREAM, silence), level: -6, pan: 0.3, room: 0.4 },
    { instrument: BAND.bassoon, notes: over('1 . 1 5 . 5 ^1 .', 45), level: -3, gate: 0.6 },
    { instrument: BAND.pizzicato, notes: over('. . x . . x x .', 57), level: -5, pan: -0.3 },
    {
      instrument: BAND.harp,
      notes: join(silence, ...[HARMONY, DREAM_HARMONY, HARMONY].map((h) => accompany(h, '1 3 5 ^1 5 3 5 ^1', 57))),
      level: -9,
      pan: -0.4,
    },
    { instrument: BAND.kit, notes: join(CRAWL, CRAWL, BREATHE, CRAWL), level: -5 },
    { instrument: BAND.kit, notes: join(STICKS, STICKS, silence, STICKS), level: -9, pan: 0.3 },
    { instrument: BAND.woodblock, notes: join(CLOCK, CLOCK, silence, CLOCK), level: -10, pan: -0.2 },
  ],
};
