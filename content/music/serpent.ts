import type { Music, Notes } from '@tools/build/sounds/recipe';
import { accompany, octaves, rest } from './harmony';
import { BAND } from './instruments';

/** A charmer's tune for a very long serpent: it winds by half steps, and the drums crawl along. */
const HARMONY = 'Am | Bb Am | Am | G Am | Dm | Am | Bb | E7';
const TUNE: Notes = `
  e5! - f5 e5 d5 - c5 - | d5 - c5 bb4 a4 - . . | e5 - f5 g5 f5 - e5 - | d5 - b4 - c5! - . . |
  f5! - e5 f5 a5 - f5 - | e5 - d5 c5 a4 - . . | bb4 - d5 - f5 - d5 - | e5! - - g#4 b4 - . .`;
const AGAIN = `${rest(8)} | `;
const twice = (notes: Notes): Notes => `${notes} | ${notes}`;
const bars = (bar: Notes, last = bar): Notes => twice([...Array(7).fill(bar), last].join(' | '));

export const serpent: Music = {
  tempo: 122,
  loop: true,
  loudness: -18,
  parts: [
    { instrument: BAND.ocarina, notes: `${TUNE} | ${rest(8)}`, level: -1, pan: 0.2, room: 0.3 },
    { instrument: BAND.clarinet, notes: `${AGAIN}${TUNE}`, level: -1, pan: 0.1, gate: 0.8 },
    { instrument: BAND.xylophone, notes: `${AGAIN}${octaves(TUNE, 1)}`, level: -8, pan: 0.4, gate: 0.5 },
    { instrument: BAND.bassoon, notes: twice(accompany(HARMONY, '1 . 1 5 . 5 ^1 .', 45)), level: -3, gate: 0.6 },
    { instrument: BAND.pizzicato, notes: twice(accompany(HARMONY, '. . x . . x x .', 57)), level: -5, pan: -0.3 },
    { instrument: BAND.harp, notes: `${AGAIN}${accompany(HARMONY, '1 3 5 ^1 5 3 5 ^1', 57)}`, level: -9, pan: -0.4 },
    { instrument: BAND.kit, notes: bars('kick . . kick . . kick .', 'kick . . kick . kick kick kick'), level: -5 },
    { instrument: BAND.kit, notes: bars('. . stick . . stick . stick'), level: -9, pan: 0.3 },
    { instrument: BAND.woodblock, notes: bars('c6 . c6? c3 . c6? c3 .'), level: -10, pan: -0.2 },
  ],
};
