import type { Music, Notes } from '@tools/build/sounds/recipe';
import { accompany, octaves, rest } from './harmony';
import { BAND } from './instruments';

/**
 * The battle march in D minor: a clock is wound up (a a, a bb a g# a) and lets go. Ticking, over which the opening
 * fanfare sounds; the tune small; the tune with brass; a hero's tune in F; the clockwork alone; the tune with everybody.
 */
const BARS = { opening: 2, small: 8, brass: 8, hero: 8, clock: 6, all: 8 };

/** A part rests where it has nothing to play. */
const score = (sections: Partial<Record<keyof typeof BARS, Notes>>): Notes =>
  Object.entries(BARS)
    .map(([name, bars]) => sections[name as keyof typeof BARS] ?? rest(bars))
    .join(' | ');
/** The bar again and again, with another one at the end. */
const groove = (bars: number, bar: Notes, last = bar): Notes => [...Array(bars - 1).fill(bar), last].join(' | ');

const OPENING = 'D5 | D5';
const MARCH = 'Dm | Dm A7 | A7 | A7 Dm | D7 | Gm | Dm A7 | Dm';
const HERO = 'F | Eb | Bb | F | F | Bb | Gm | A7';
const CLOCK = 'Dm G#dim | G#dim | Dm G#dim | G#dim | Bb7 | A7';

const TUNE = `
  a4 a4 . a4 bb4 a4 g#4 a4 | d5! . f5 . e5 - . . | g4 g4 . g4 a4 g4 f#4 g4 | c#5! . e5 . d5 - . . |
  d5 d5 . d5 eb5 d5 c#5 d5 | g5! . bb5 . a5 - g5 . | f5 e5 d5 c#5 bb4 a4 g4 e4 | f4 . a4 . d5! - . .`;
/** A slow voice against the busy tune. */
const ANSWER = 'd4 - f4 - | a4 - g4 - | e4 - c#4 - | e4 - f4 - | f#4 - a4 - | bb4 - g4 - | a4 - g4 - | f4 - - .';

const HERO_TUNE = `
  c4! - - f4 - - a4 - | g4 - - eb4 - - g4 - | f4 - - d4 - - f4 - | c4 - - - - - . . |
  c4! - - f4 - - a4 - | bb4! - - a4 - - f4 - | g4 - - f4 - - d4 - | e4 - c#4 - a3 - . .`;
const HERO_AGAIN = `${rest(4)} | ${octaves(HERO_TUNE, 1).split('|').slice(4).join('|')}`;
/** Small wheels run where the hero takes breath. */
const WHEELS = `
  ${rest(3)} | . . . . . . . . f5 g5 a5 bb5 c6 a5 f5 a5 | ${rest(3)} | . . . . . . . . a5 g5 f5 e5 d5 c#5 bb4 a4`;

/** The bassoon asks, the piccolo answers, then everything is wound up again. */
const QUESTION = `d3! . f3 . g#3 - - . | . | d3! . f3 . b3 - - . | ${rest(3)}`;
const REPLY = `. | . . . . d6 c#6 d6 . | . | . . . . f6 e6 f6 . | ${rest(2)}`;
const WINDING = `
  ${rest(4)} | bb4 . d5 . bb4 . d5 . f5 . d5 . f5 . g#5 . | a4 bb4 a4 g#4 a4 c#5 a4 g#4 a4 e5 c#5 a4 g5 e5 c#5 a4`;

/** In the rests of the tune. */
const CUCKOO = `. | . . . . . . g5 e5 | . | . . . . . . a5 f5 | ${rest(4)}`;
const POM_POM = `${rest(7)} | . . . . . . a2! d3!`;
const ROLL = 'snare? snare? snare? snare? '.repeat(4);
const LOUDER = 'snare? snare? snare? snare? snare snare snare snare '.repeat(2).replace(/snare $/, 'snare! ');

export const battle: Music = {
  tempo: 140,
  loop: true,
  loudness: -21,
  parts: [
    // Tunes
    {
      instrument: BAND.xylophone,
      notes: score({ small: TUNE, hero: WHEELS, clock: WINDING, all: octaves(TUNE, 1) }),
      level: -3,
      pan: 0.25,
    },
    {
      instrument: BAND.bassoon,
      notes: score({ small: octaves(TUNE, -1), clock: QUESTION }),
      level: -2,
      pan: -0.2,
      gate: 0.6,
    },
    { instrument: BAND.mutedTrumpet, notes: score({ brass: TUNE }), level: -3, pan: 0.1, gate: 0.7 },
    { instrument: BAND.horns, notes: score({ hero: HERO_TUNE }), level: -2, room: 0.4 },
    { instrument: BAND.trumpet, notes: score({ hero: HERO_AGAIN, all: TUNE }), level: -1, pan: 0.1, gate: 0.75 },
    { instrument: BAND.trombone, notes: score({ all: octaves(TUNE, -1) }), level: -5, pan: -0.3, gate: 0.7 },
    { instrument: BAND.clarinet, notes: score({ brass: ANSWER }), level: -6, pan: -0.4 },
    { instrument: BAND.horns, notes: score({ all: ANSWER }), level: -6, pan: -0.4, room: 0.4 },
    { instrument: BAND.piccolo, notes: score({ clock: REPLY }), level: -5, pan: 0.4, gate: 0.6, room: 0.4 },

    {
      instrument: BAND.ocarina,
      notes: score({ small: CUCKOO, all: octaves(CUCKOO, 1) }),
      level: -3,
      pan: 0.5,
      gate: 0.7,
      room: 0.4,
    },

    // Chords
    {
      instrument: BAND.pizzicato,
      notes: score({
        opening: accompany(OPENING, '1 . 5 . ^1 . 5 .', 50),
        small: accompany(MARCH, '. . x . . . x .', 60),
        brass: accompany(MARCH, '. x . x . x . x', 60),
        hero: accompany(HERO, '1 5 3 ^1 5 3 ^1 5', 60),
        clock: accompany(CLOCK, '1 . 5 . 3 . 5 .', 57),
        all: accompany(MARCH, '. x . x . x . x', 60),
      }),
      level: -5,
      pan: -0.15,
    },
    {
      instrument: BAND.strings,
      notes: score({
        hero: accompany(HERO, 'x - - x - - x -', 57),
        clock: `${rest(4)} | ${accompany('Bb7 | A7', 'x - - - - - - -', 57)}`,
      }),
      level: -8,
      room: 0.4,
    },
    {
      instrument: BAND.banjo,
      notes: score({ all: accompany(MARCH, '1 5 3 ^1 5 3 ^1 5', 57) }),
      level: -9,
      pan: 0.5,
    },

    // Basses
    {
      instrument: BAND.tuba,
      notes: score({
        small: accompany(MARCH, '1 . . . 5 . . .', 41),
        brass: accompany(MARCH, '1 . . . 5 . . .', 41),
        hero: accompany(HERO, '1! . . 1 . . 5 .', 41),
        all: accompany(MARCH, '1! . 1 . 5 . 5 .', 41),
      }),
      level: -4,
      gate: 0.7,
    },
    {
      instrument: BAND.timpani,
      notes: score({
        opening: 'd3! . . . d3 . a2 . | d3! . . . d3 a2 a2 a2',
        small: POM_POM,
        brass: POM_POM,
        clock: `${rest(5)} | ${'a2 '.repeat(16)}`,
        all: POM_POM,
      }),
      level: -5,
    },
    { instrument: BAND.bells, notes: score({ clock: `d4 | . | d4 | ${rest(3)}` }), level: -8, pan: -0.3, room: 0.5 },

    // The clock and the drums
    {
      instrument: BAND.woodblock,
      notes: score({
        opening: groove(2, 'c6! . c3 . c6 . c3 .'),
        small: groove(8, 'c6 . c3 . c6 . c3 .'),
        brass: groove(8, 'c6 . c3 . c6 . c3 .'),
        clock: groove(6, 'c6! c6? c6? c6? c3 c6? c6? c6? c6 c6? c6? c6? c3 c6? c6? c6?'),
        all: groove(8, 'c6 . c3 . c6 . c3 .'),
      }),
      level: -8,
      pan: 0.3,
    },
    {
      instrument: BAND.kit,
      notes: score({
        opening: groove(2, 'hat . hat? . hat . hat? .'),
        small: groove(8, '. hat . hat . hat . hat'),
        brass: groove(8, 'hat? hat hat? hat hat? hat hat? hat'),
        hero: groove(8, 'crash? . . hat . . hat .', 'hat . . hat . . hat .'),
        all: groove(8, 'hat? open hat? open hat? open hat? open'),
      }),
      level: -11,
      pan: -0.25,
    },
    {
      instrument: BAND.kit,
      notes: score({
        opening: '. | . . . . . . kick kick',
        small: groove(8, 'kick . stick . kick . stick .', 'kick . stick . kick . stick stick'),
        brass: groove(8, 'kick . snare . kick kick snare .', 'kick . snare . kick . snare! snare!'),
        hero: groove(8, 'kick! . . kick . . kick .'),
        clock: `kick! | . | kick! | . | kick | kick`,
        all: groove(8, 'kick! . snare! . kick kick snare! .', 'kick . snare . kick! . kick! kick!'),
      }),
      level: -5,
    },
    {
      instrument: BAND.orchestraKit,
      notes: score({
        hero: groove(
          8,
          'snare! . snare? snare? snare . snare? snare? snare . snare? snare? snare! . snare snare',
          'snare! . snare? snare? snare . snare? snare? snare snare snare snare snare! snare! snare! snare!',
        ),
        clock: `${rest(4)} | ${ROLL} | ${LOUDER}`,
      }),
      level: -7,
      pan: 0.1,
      room: 0.3,
    },
    {
      instrument: BAND.kit,
      notes: score({
        hero: `crash | ${rest(3)} | crash | ${rest(3)}`,
        all: `crash! | ${rest(3)} | crash | ${rest(3)}`,
      }),
      level: -9,
      room: 0.3,
    },
  ],
};
