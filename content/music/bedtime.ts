import type { Effect, Music, Notes } from '@tools/build/sounds/recipe';
import { accompany, join, octaves, rest } from './harmony';
import { BAND } from './instruments';
import { BELL, GLASS, SKIN, WOOD } from './materials';

// The dragon in pyjamas: somebody hums a lullaby, and somebody else runs away from it.

const AWAKE = 'G | C | G | D7 | G | C | G D7 | G';
const SLEEPY = 'Em | Am | D7 | G | Em | Am | A7 | D7';

/** A music box that is wound up a little too tightly. */
const MUSIC_BOX = `
  d5! . b4 d5 g5 - d5 . | e5 . c5 e5 g5 - e5 . | d5 . b4 g4 b4 - d5 . | c5 a4 . f#4 a4 - . . |
  d5! . b4 d5 g5 - b5 . | a5 . g5 e5 c5 - e5 . | d5 . b4 g4 a4 . f#4 . | g4! . . . . . d5 d5`;
const YAWN = `
  e4! - g4 - b4 - - . | c5 - a4 - e4 - - . | f#4 - a4 - c5 - b4 a4 | b4 - - . g4 . . . |
  e4! - g4 - b4 - e5 - | d5 - c5 - a4 - - . | c#5 - e5 - g5 - e5 c#5 | d5 - - . f#5 a5 f#5 d5`;
/** What the dragon hums with his eyes shut. */
const LULLABY_HARMONY = 'C | G | Am | Em | C | G | A7 | D7';
const LULLABY = `
  g5! - - e5 - - c5 - | d5 - - b4 - - - . | e5 - - c5 - - a4 - | b4 - - - - - . . |
  g5! - - e5 - - c5 - | d5 - - g5 - - b5 - | a5 - g5 - e5 - c#5 - | d5 - - - f#5 - a5 -`;
const TICKING: Notes = Array(8).fill('c6 . c3 . c6 . c3 .').join(' | ');
const PLAY: Notes = Array(8).fill('kick . stick . kick kick stick .').join(' | ');
const TIPTOE: Notes = Array(8).fill('kick? . . . stick? . . .').join(' | ');
const SILENCE = rest(8);

export const bedtimeMusic: Music = {
  tempo: 126,
  loop: true,
  loudness: -21,
  parts: [
    {
      instrument: BAND.celesta,
      notes: join(octaves(MUSIC_BOX, 1), SILENCE, SILENCE, octaves(LULLABY, 1)),
      pan: 0.2,
      room: 0.3,
    },
    { instrument: BAND.marimba, notes: join(MUSIC_BOX, SILENCE, octaves(MUSIC_BOX, -1), SILENCE), level: -4, pan: 0.1 },
    { instrument: BAND.bassoon, notes: join(SILENCE, octaves(YAWN, -1), SILENCE, SILENCE), level: -1, pan: -0.2 },
    { instrument: BAND.clarinet, notes: join(SILENCE, YAWN, MUSIC_BOX, SILENCE), level: -5, pan: -0.3, room: 0.2 },
    { instrument: BAND.horns, notes: join(rest(24), octaves(LULLABY, -1)), level: -3, pan: -0.1, room: 0.4 },
    {
      instrument: BAND.pizzicato,
      notes: join(
        accompany(AWAKE, '1 . x . 5 . x .', 55),
        accompany(SLEEPY, '. . x . . . x .', 55),
        accompany(AWAKE, '1 . x . 5 . x .', 55),
        accompany(LULLABY_HARMONY, '1 . 5 3 . 5 ^1 .', 55),
      ),
      level: -5,
      pan: -0.15,
    },
    {
      instrument: BAND.tuba,
      notes: join(
        accompany(AWAKE, '1 . . . 5 . . .', 38),
        accompany(SLEEPY, '1 . . . 5 . 1 .', 38),
        accompany(AWAKE, '1 . . . 5 . . .', 38),
        accompany(LULLABY_HARMONY, '1 - - - . . . .', 38),
      ),
      level: -5,
      gate: 0.6,
    },
    { instrument: BAND.woodblock, notes: join(TICKING, TICKING, TICKING, SILENCE), level: -10, pan: 0.35 },
    { instrument: BAND.kit, notes: join(PLAY, TIPTOE, PLAY, TIPTOE), level: -9 },
  ],
};

/** A wooden sword on a tree, heard all the time: dull and short. */
export const chop: Effect = {
  loudness: -27,
  layers: [
    { strike: 290, modes: WOOD },
    { strike: 520, modes: WOOD, gain: 0.5, at: 0.012 },
    { wave: 'noise', env: [0, 0.006, 0.05], gain: 0.35, filter: ['band', 1400, 1.2] },
  ],
};

/** The blade breaks. */
export const snap: Effect = {
  loudness: -22,
  layers: [
    { wave: 'noise', env: [0, 0.008, 0.04], gain: 0.9, filter: ['band', 2600, 1] },
    { strike: 880, modes: WOOD },
    { strike: 1320, modes: WOOD, at: 0.03, gain: 0.5 },
    { strike: 700, modes: WOOD, at: 0.12, gain: 0.25 },
  ],
};

/** A present is unwrapped. */
export const present: Effect = {
  loudness: -18,
  room: 0.2,
  layers: [
    { play: 'g5 b5 d6 g6! - -', step: 0.075, instrument: BAND.celesta, env: [0, 0.5, 0.5] },
    { play: 'g4 b4 d5 g5! - -', step: 0.075, instrument: BAND.marimba, gain: 0.7, env: [0, 0.4, 0.3] },
    { strike: 3136, modes: GLASS, at: 0.24, gain: 0.2 },
  ],
};

/** Round over: he is sent home. */
export const gong: Effect = {
  loudness: -16,
  room: 0.4,
  layers: [
    { strike: 196, modes: BELL, env: [0, 0.6, 1.6] },
    { strike: 293, modes: BELL, gain: 0.5, at: 0.01, env: [0, 0.5, 1.2] },
    { strike: 110, modes: SKIN, gain: 0.8 },
    { play: 'g5 b5 d6 g6! - -', step: 0.09, at: 0.25, instrument: BAND.celesta, gain: 0.5, env: [0, 0.5, 0.5] },
  ],
};
