import type { Effect, Layer } from '@tools/build/sounds/recipe';
import { BAND } from './instruments';
import { BELL, COIN, GLASS, IRON, SKIN, STONE, WOOD } from './materials';

/** Sixteenths of the battle music, so that what starts with it keeps its time. */
const SIXTEENTH = 60 / 140 / 4;

/** A bang with its rumble; `size` 1 is a bomb. Phones have no bass: the middle carries it. */
export const blast = (at: number, size: number, gain = 1): Layer[] => [
  {
    at,
    gain,
    wave: 'noise',
    env: [0.002, 0.06 * size, 0.75 * size],
    drive: 3,
    filter: [
      ['high', 220],
      [
        'low',
        [
          [0, 6000],
          [0.1, 2200],
          [0.7 * size, 500],
        ],
      ],
    ],
  },
  {
    at,
    gain: gain * 0.5,
    wave: 'triangle',
    pitch: [
      [0, 420 / size],
      [0.1, 150],
      [0.5, 80],
    ],
    env: [0.001, 0.05, 0.4 * size],
    drive: 4,
  },
  { at, gain: gain * 0.5, strike: 290, modes: SKIN },
];

/** Small things that fall one after the other, each a little softer. */
export const scatter = (at: number, modes: Layer & { strike: number }, pitches: number[], every: number): Layer[] =>
  pitches.map((strike, i) => ({
    ...modes,
    strike,
    at: at + every * i * (1 + 0.13 * (i % 3)),
    gain: (modes.gain ?? 1) * 0.86 ** i,
  }));

// ------------------------------------------------------------------------------------------ everywhere

/** A gear's tooth that snaps into place. */
export const click: Effect = {
  loudness: -25,
  layers: [
    { strike: 820, modes: WOOD },
    { strike: 2650, modes: IRON, gain: 0.25, at: 0.014, env: [0, 0.01, 0.05] },
  ],
};

export const gold: Effect = {
  loudness: -21,
  room: 0.1,
  layers: scatter(0, { strike: 0, modes: COIN }, [2349, 2960, 2637], 0.042),
};

export const diamond: Effect = {
  loudness: -20,
  room: 0.25,
  layers: scatter(0, { strike: 0, modes: GLASS }, [2349, 2960, 3520, 4699], 0.048),
};

/** It sounds over every music there is, major and minor, so it has no third. */
export const levelUp: Effect = {
  loudness: -17,
  room: 0.2,
  layers: [
    { play: 'd5 e5 a5 d6! - -', step: 0.07, instrument: BAND.marimba, env: [0, 0.4, 0.35] },
    { play: 'd6? e6? a6? d7 - -', step: 0.07, instrument: BAND.celesta, gain: 0.5, env: [0, 0.4, 0.4] },
    { play: 'd4+a4+d5! -', step: 0.1, at: 0.21, instrument: BAND.brass, gain: 0.7 },
    { strike: 1900, modes: IRON, gain: 0.12, repeat: [4, 0.07, 1] },
  ],
};

/** One level more; the game plays it higher and higher. */
export const step: Effect = {
  loudness: -23,
  layers: [
    { play: 'd5! -', step: 0.1, instrument: BAND.marimba, env: [0, 0.12, 0.2] },
    { strike: 1175, modes: BELL, gain: 0.3, env: [0, 0.06, 0.2] },
    { strike: 620, modes: WOOD, gain: 0.3 },
  ],
};

/** Somebody new reports for duty: two feet land, a short call, his arms ring. */
export const recruit: Effect = {
  loudness: -17,
  room: 0.2,
  layers: [
    { strike: 170, modes: SKIN, at: 0.16 },
    { strike: 230, modes: SKIN, at: 0.22, gain: 0.6 },
    { play: 'd5 d5 a5! - -', step: 0.09, at: 0.24, instrument: BAND.trumpet, env: [0, 0.5, 0.25] },
    { play: 'f#4 f#4 d5! - -', step: 0.09, at: 0.24, instrument: BAND.trombone, gain: 0.55, env: [0, 0.5, 0.25] },
    { strike: 1900, modes: IRON, at: 0.42, gain: 0.25, repeat: [2, 0.08, 0.6] },
  ],
};

/** Clock hands race, then everything is swept into another time. */
export const timeTravel: Effect = {
  loudness: -17,
  room: 0.35,
  layers: [
    ...scatter(0, { strike: 0, modes: WOOD, gain: 0.8 }, [900, 680, 950, 720, 1000, 760], 0.085).map((layer, i) => ({
      ...layer,
      at: 0.55 * (1 - 0.78 ** i),
      gain: 0.7,
    })),
    {
      wave: 'noise',
      at: 0.1,
      env: [0.5, 0.05, 0.5],
      gain: 0.4,
      filter: [
        'band',
        [
          [0, 300],
          [0.55, 3800],
          [1, 900],
        ],
        2,
      ],
    },
    {
      wave: 'triangle',
      at: 0.1,
      env: [0.4, 0.05, 0.15],
      gain: 0.3,
      vibrato: [14, 0.6],
      pitch: [
        [0, 180],
        [0.55, 1500],
      ],
    },
    {
      play: 'd4 f#4 a4 c#5 e5 f#5 a5 c#6 e6 a6',
      step: 0.04,
      at: 0.28,
      instrument: BAND.harp,
      gain: 0.7,
      env: [0, 0.5, 0.6],
    },
    { strike: 1175, modes: BELL, at: 0.68, gain: 0.6 },
  ],
};

/** There isn't enough, or no room. */
export const dull: Effect = {
  loudness: -27,
  layers: [
    { strike: 210, modes: WOOD },
    { strike: 150, modes: WOOD, at: 0.05, gain: 0.6 },
  ],
};

/** One key of a typewriter, down and up again. */
export const typewriter: Effect = {
  loudness: -27,
  layers: [
    { wave: 'noise', env: [0, 0.004, 0.03], filter: ['band', 2600, 1.5] },
    { strike: 310, modes: WOOD, gain: 0.7 },
    { strike: 3100, modes: IRON, gain: 0.25, env: [0, 0.01, 0.05] },
    { wave: 'noise', at: 0.055, gain: 0.3, env: [0, 0.002, 0.02], filter: ['band', 3600, 2] },
  ],
};

/** Somebody steps on something round. */
export const trip: Effect = {
  loudness: -20,
  layers: [
    {
      wave: 'triangle',
      env: [0.01, 0.2, 0.1],
      gain: 0.6,
      vibrato: [18, 0.5],
      pitch: [
        [0, 620],
        [0.06, 1150],
        [0.28, 330],
      ],
    },
    { strike: 150, modes: SKIN, at: 0.28 },
    { strike: 420, modes: WOOD, at: 0.29, gain: 0.6 },
    { strike: 610, modes: WOOD, at: 0.37, gain: 0.3 },
  ],
};

// ------------------------------------------------------------------------------------------ board and battle

/** Heard several times a second: two teeth that meet, short and round. */
export const gearHit: Effect = {
  loudness: -27,
  layers: [
    { strike: 460, modes: WOOD },
    { strike: 1080, modes: IRON, gain: 0.28, env: [0, 0.02, 0.08], filter: ['low', 4200] },
    { strike: 620, modes: WOOD, at: 0.026, gain: 0.4 },
  ],
};

/** A gear slides on its peg and locks. */
export const place: Effect = {
  loudness: -23,
  layers: [
    { strike: 340, modes: WOOD },
    { strike: 760, modes: IRON, gain: 0.3, env: [0, 0.03, 0.1] },
    { strike: 1500, modes: WOOD, at: 0.06, gain: 0.35, repeat: [2, 0.035, 0.7] },
  ],
};

/** The call to battle, in time and in tune with the first bar of the battle music. */
export const fanfare: Effect = {
  loudness: -14,
  room: 0.3,
  layers: [
    { play: 'a4 . a4 a4 d5! - a4 . d5 . f5 . a5! - - -', step: SIXTEENTH, instrument: BAND.trumpet },
    { play: 'f4 . f4 f4 a4! - f4 . a4 . d5 . f5! - - -', step: SIXTEENTH, instrument: BAND.trumpet, gain: 0.6 },
    { play: 'd4 . d4 d4 d4! - d4 . f4 . a4 . d5! - - -', step: SIXTEENTH, instrument: BAND.trombone, gain: 0.7 },
    {
      play: 'd3! . . . d3 . . . a2 . a2 . d3!',
      step: SIXTEENTH,
      instrument: BAND.timpani,
      gain: 0.7,
      env: [0, 1.6, 0.6],
    },
    {
      play: 'snare? snare? snare snare snare!',
      step: SIXTEENTH / 2,
      at: SIXTEENTH * 10,
      instrument: BAND.orchestraKit,
      gain: 0.5,
    },
    { strike: 2349, modes: BELL, at: SIXTEENTH * 12, gain: 0.25 },
  ],
};

/** Won: the battle march once more, and it ends in major. Its clock strikes. */
export const victory: Effect = {
  loudness: -14,
  room: 0.3,
  layers: [
    {
      play: 'a4 a4 . a4 b4 a4 g#4 a4 d5! . f#5 . a5! - - - - -',
      step: 1.2 * SIXTEENTH,
      instrument: BAND.trumpet,
    },
    {
      play: 'f#4 f#4 . f#4 g4 f#4 e4 f#4 a4! . d5 . f#5! - - - - -',
      step: 1.2 * SIXTEENTH,
      instrument: BAND.horns,
      gain: 0.7,
    },
    {
      play: 'd3 . . . a3 . . . d3 . a3 . d4! - - - - -',
      step: 1.2 * SIXTEENTH,
      instrument: BAND.trombone,
      gain: 0.7,
    },
    {
      play: '. . . . . . . . d6 f#6 a6 d7 a6! - - - - -',
      step: 1.2 * SIXTEENTH,
      instrument: BAND.glockenspiel,
      gain: 0.35,
      env: [0, 2, 0.6],
    },
    {
      play: 'kick . stick . snare . stick . kick . snare snare crash! - - - - -',
      step: 1.2 * SIXTEENTH,
      instrument: BAND.kit,
      gain: 0.4,
      env: [0, 2, 0.6],
    },
    { strike: 1175, modes: BELL, at: 12 * 1.2 * SIXTEENTH, gain: 0.25 },
  ],
};

/** Lost: the clock runs down in the middle of the same march, and a spring falls out. */
export const defeat: Effect = {
  loudness: -17,
  room: 0.25,
  layers: [
    { play: 'a4 a4 . a4 bb4 a4 .', step: 0.15, instrument: BAND.mutedTrumpet },
    { play: 'f4 - e4 - d4 - - -', step: 0.17, at: 1.05, instrument: BAND.mutedTrumpet },
    { play: 'a3 - g3 - f3 - - -', step: 0.17, at: 1.05, instrument: BAND.bassoon },
    ...[0, 0.15, 0.3, 0.47, 0.67, 0.91, 1.21, 1.61].map((at, i) => ({
      ...{ strike: i % 2 ? 700 : 950, modes: WOOD, at, gain: 0.35 },
    })),
    {
      ...{ wave: 'triangle' as const, at: 2.15, gain: 0.4, env: [0.002, 0.05, 0.4] as [number, number, number] },
      vibrato: [17, 2] as [number, number],
      pitch: [
        [0, 520],
        [0.45, 210],
      ] as [number, number][],
    },
  ],
};

/** Five stars fall; the last one hits with the damage, half a second after the call. */
export const meteor: Effect = {
  loudness: -16,
  layers: [
    {
      wave: 'noise',
      env: [0.02, 0.25, 0.3],
      gain: 0.5,
      filter: [
        'band',
        [
          [0, 4200],
          [0.45, 700],
        ],
        3,
      ],
    },
    {
      wave: 'triangle',
      env: [0.02, 0.3, 0.15],
      gain: 0.35,
      vibrato: [20, 0.3],
      pitch: [
        [0, 1900],
        [0.45, 480],
      ],
    },
    ...[0.15, 0.25, 0.35].flatMap((at, i) => blast(at, 0.3, 0.3 + 0.06 * i)),
    ...blast(0.46, 0.8),
    ...scatter(0.6, { strike: 0, modes: STONE, gain: 0.25 }, [900, 1300, 760, 1100], 0.07),
  ],
};

/** The ground jumps under every foe near a soldier. */
export const wave: Effect = {
  loudness: -18,
  layers: [
    ...blast(0, 0.45, 0.8),
    {
      wave: 'triangle',
      env: [0.004, 0.1, 0.35],
      gain: 0.6,
      drive: 2,
      pitch: [
        [0, 620],
        [0.4, 170],
      ],
    },
  ],
};

/** They are blown back to where they came from. */
export const gust: Effect = {
  loudness: -19,
  layers: [
    {
      wave: 'noise',
      env: [0.12, 0.15, 0.45],
      filter: [
        'band',
        [
          [0, 450],
          [0.3, 1900],
          [0.7, 700],
        ],
        2,
      ],
    },
    { say: 'huuu', size: 1.2, breath: 1, env: [0.1, 0.2, 0.3], gain: 0.4, pitch: 200 },
  ],
};

/** Everybody stands in ice. */
export const freeze: Effect = {
  loudness: -19,
  room: 0.2,
  layers: [
    ...scatter(0, { strike: 0, modes: GLASS, gain: 0.8 }, [1568, 2093, 2637, 2349, 3136], 0.045),
    { wave: 'noise', env: [0.004, 0.05, 0.2], tremolo: [55, 1], filter: ['band', 3200, 1.5], gain: 0.4 },
  ],
};

/** They see red. */
export const rage: Effect = {
  loudness: -18,
  layers: [
    {
      ...{ say: 'uAAA', size: 1.15, growl: 0.8, env: [0.03, 0.3, 0.25] },
      pitch: [
        [0, 190],
        [0.25, 350],
        [0.55, 250],
      ],
    },
    { strike: 330, modes: SKIN, repeat: [4, 0.12, 1.1], gain: 0.5 },
  ],
};

/** A base gets cracks, and everybody who looked elsewhere turns round. */
export const crack: Effect = {
  loudness: -18,
  layers: [
    ...blast(0, 0.3, 0.5),
    ...scatter(0.02, { strike: 0, modes: STONE }, [520, 390, 610, 450], 0.06),
    ...scatter(0.05, { strike: 0, modes: WOOD, gain: 0.5 }, [420, 330], 0.11),
  ],
};

/** A base comes down: a crash, stones, planks, and one last pebble. */
export const collapse: Effect = {
  loudness: -15,
  layers: [
    ...blast(0, 1.1),
    ...scatter(0.08, { strike: 0, modes: STONE, gain: 0.7 }, [310, 420, 270, 520, 360, 610, 450], 0.07),
    ...scatter(0.13, { strike: 0, modes: WOOD, gain: 0.6 }, [380, 290, 520, 340, 450], 0.1),
    { strike: 1500, modes: STONE, at: 0.95, gain: 0.25, repeat: [3, 0.06, 0.6] },
  ],
};

/** A boss drops in: a whistle from far above, a heavy foot, and all cups jump. */
export const bossLands: Effect = {
  loudness: -15,
  layers: [
    ...blast(0, 0.9),
    { strike: 150, modes: SKIN, drive: 2 },
    { play: 'd3+g#3! - -', step: 0.14, at: 0.04, instrument: BAND.brass, gain: 0.7, env: [0, 0.25, 0.4] },
    ...scatter(0.16, { strike: 0, modes: IRON, gain: 0.3 }, [1480, 1180, 1650, 1320], 0.06),
  ],
};

/** He sways, groans, and hits the ground like a tree. */
export const bossFalls: Effect = {
  loudness: -15,
  layers: [
    {
      ...{ say: 'AAoou', size: 1.35, growl: 0.7, env: [0.02, 0.45, 0.2] },
      pitch: [
        [0, 230],
        [0.25, 260],
        [0.65, 90],
      ],
    },
    ...blast(0.6, 1, 0.9),
    { play: 'd5 a5 d6! - -', step: 0.07, at: 0.85, instrument: BAND.trumpet, gain: 0.5 },
  ],
};

/** The enemy's last stand: a cow horn from beyond the hill, and drums. */
export const lastWave: Effect = {
  loudness: -18,
  room: 0.3,
  layers: [
    {
      ...{ wave: 'saw', env: [0.06, 0.75, 0.3], vibrato: [5, 0.2] },
      filter: [
        ['peak', 700, 3],
        ['low', 1900],
      ],
      pitch: [
        [0, 185],
        [0.12, 220],
        [0.5, 220],
        [0.62, 294],
        [1.1, 288],
      ],
    },
    { strike: 240, modes: SKIN, at: 0.5, repeat: [5, 0.11, 1.08], gain: 0.5 },
  ],
};

/** The heart of somebody whose home is nearly down. */
export const heartbeat: Effect = {
  loudness: -27,
  layers: [0, 0.15].flatMap((at, i): Layer[] => [
    { strike: 210 - 30 * i, modes: SKIN, at, gain: 1 - 0.25 * i, drive: 2 },
    { strike: 420, modes: WOOD, at, gain: 0.25 },
  ]),
};

// ------------------------------------------------------------------------------------------ answers

/** A task is done: a stamp comes down, and a bell says that somebody may collect. */
export const taskDone: Effect = {
  loudness: -21,
  room: 0.15,
  layers: [
    { strike: 380, modes: WOOD },
    { play: 'a5 d6! -', step: 0.09, at: 0.07, instrument: BAND.kalimba, env: [0, 0.2, 0.3] },
    { strike: 2349, modes: BELL, at: 0.16, gain: 0.25 },
  ],
};

/** Something legendary comes to light. No coins: it isn't money. */
export const legendary: Effect = {
  loudness: -16,
  room: 0.4,
  layers: [
    { play: 'd4+a4 - d4+a4+d5 - a4+d5+a5! - - - - -', step: 0.1, instrument: BAND.horns },
    { play: 'd5 a5 d6 a6 d7 a7! - - - -', step: 0.07, at: 0.1, instrument: BAND.harp, gain: 0.8 },
    ...scatter(0.45, { strike: 0, modes: GLASS, gain: 0.4 }, [2349, 3520, 4699, 3136, 3520], 0.09),
  ],
};

/** The last card is out: he closes his mouth, and sighs. */
export const allOut: Effect = {
  loudness: -21,
  room: 0.15,
  layers: [
    { strike: 260, modes: WOOD },
    {
      ...{ say: 'haaa', size: 1.2, breath: 0.8, env: [0.05, 0.2, 0.3], at: 0.12, gain: 0.6 },
      pitch: [
        [0, 190],
        [0.5, 120],
      ],
    },
    { play: 'a5 e6 a6! - -', step: 0.08, at: 0.1, instrument: BAND.celesta, gain: 0.7 },
  ],
};

// ------------------------------------------------------------------------------------------ slot machine

/** The lever: a ratchet, then the spring lets go. */
export const lever: Effect = {
  loudness: -21,
  layers: [
    ...scatter(0, { strike: 0, modes: IRON, gain: 0.5, env: [0, 0.01, 0.05] }, [1250, 1330, 1420, 1510], 0.034),
    { strike: 320, modes: WOOD, at: 0.17 },
    {
      wave: 'triangle',
      at: 0.17,
      gain: 0.45,
      env: [0.002, 0.03, 0.2],
      vibrato: [28, 1.5],
      pitch: [
        [0, 420],
        [0.2, 250],
      ],
    },
  ],
};

/** Heard at every step of every reel. */
export const reelTick: Effect = { loudness: -33, layers: [{ strike: 1250, modes: WOOD, env: [0, 0.012, 0.03] }] };

export const reelStop: Effect = {
  loudness: -21,
  layers: [
    { strike: 320, modes: WOOD },
    { strike: 640, modes: IRON, gain: 0.4, env: [0, 0.03, 0.1] },
    { strike: 1568, modes: BELL, gain: 0.4, at: 0.03, env: [0, 0.06, 0.3] },
  ],
};

/** The jackpot: bells run up, the band cheers, coins rain. As `levelUp`, it fits any music. */
export const jackpot: Effect = {
  loudness: -16,
  room: 0.2,
  layers: [
    {
      play: 'd6 e6 a6 d7 a6 d7 e7 d7 e7 a7! - -',
      step: 0.06,
      instrument: BAND.glockenspiel,
      gain: 0.6,
      env: [0, 0.8, 0.6],
    },
    { play: 'd4+a4+d5 . d4+a4+d5 d4+a4+d5 a4+d5+e5! - - -', step: 0.09, at: 0.06, instrument: BAND.brass },
    { play: 'kick . snare snare crash!', step: 0.09, at: 0.06, instrument: BAND.kit, gain: 0.5, env: [0, 0.6, 0.6] },
    ...scatter(0.45, { strike: 0, modes: COIN, gain: 0.4 }, [2349, 2960, 2637, 3136, 2489, 2794, 3322, 2349], 0.07),
  ],
};

// ------------------------------------------------------------------------------------------ digging

/** The drill grabs its first ore. */
export const oreGrabbed: Effect = {
  loudness: -20,
  layers: [
    { strike: 520, modes: STONE },
    { wave: 'noise', env: [0, 0.01, 0.07], gain: 0.5, filter: ['band', 1800, 1.2] },
    { strike: 2100, modes: COIN, at: 0.05, gain: 0.6 },
    { strike: 2800, modes: COIN, at: 0.1, gain: 0.5 },
  ],
};

/** One more ore on the way. */
export const oreAdded: Effect = {
  loudness: -23,
  layers: [
    { strike: 680, modes: STONE },
    { strike: 2500, modes: COIN, at: 0.03, gain: 0.45, env: [0, 0.03, 0.12] },
  ],
};

export const oreCollected: Effect = {
  loudness: -20,
  room: 0.15,
  layers: [
    { play: 'a5 d6! -', step: 0.06, instrument: BAND.kalimba, env: [0, 0.15, 0.25] },
    ...scatter(0.06, { strike: 0, modes: COIN, gain: 0.4 }, [2349, 2960], 0.05),
  ],
};

export const bomb: Effect = {
  loudness: -15,
  layers: [...blast(0, 1), ...scatter(0.12, { strike: 0, modes: STONE, gain: 0.35 }, [700, 980, 560, 1250, 820], 0.08)],
};

// ------------------------------------------------------------------------------------------ the greedy chest

/** He doesn't want to give it away: hinges and planks under strain, higher and higher. */
export const creak: Effect = {
  loudness: -22,
  layers: [
    {
      wave: 'saw',
      env: [0.1, 0.5, 0.08],
      tremolo: [
        [
          [0, 24],
          [0.7, 62],
        ],
        1,
      ],
      filter: [
        'band',
        [
          [0, 620],
          [0.7, 1500],
        ],
        5,
      ],
      pitch: [
        [0, 105],
        [0.7, 215],
      ],
    },
    ...scatter(0.1, { strike: 0, modes: WOOD, gain: 0.3 }, [420, 520, 470, 610, 700], 0.11),
  ],
};

/** `size` 1.4 is a big one. */
const burpOf = (size: number, seconds: number): Layer[] => [
  {
    say: 'h@oAe@m',
    size,
    growl: 1,
    breath: 0.15,
    env: [0.01, seconds * 0.75, seconds * 0.25],
    tremolo: [27, 0.5],
    pitch: [
      [0, 175 / size],
      [seconds * 0.25, 205 / size],
      [seconds, 120 / size],
    ],
  },
  { strike: 190, modes: WOOD, gain: 0.6 },
];
export const burp: Effect = { loudness: -17, room: 0.2, layers: burpOf(1.35, 0.62) };
export const smallBurp: Effect = { loudness: -21, layers: burpOf(0.8, 0.24) };

/** Teeth go through a piece of the calendar. */
export const crunch: Effect = {
  loudness: -20,
  layers: [0, 0.05, 0.12].flatMap((at, i): Layer[] => [
    { wave: 'noise', at, env: [0, 0.012, 0.06], gain: 1 - 0.25 * i, drive: 2, filter: ['band', 2100 - 400 * i, 1.4] },
    { strike: 620 - 90 * i, modes: WOOD, at, gain: 0.6 },
  ]),
};

/** Down it goes. */
export const gulp: Effect = {
  loudness: -20,
  layers: [0, 0.19].map((at) => ({
    wave: 'sine' as const,
    at,
    env: [0.012, 0.05, 0.07] as [number, number, number],
    fm: [0.5, 0.6] as [number, number],
    pitch: [
      [0, 640],
      [0.07, 300],
      [0.13, 520],
    ] as [number, number][],
  })),
};
