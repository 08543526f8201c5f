import type { Effect, Layer } from '@tools/build/sounds/recipe';
import { blast, diamond, levelUp, scatter } from './effects';
import { BAND } from './instruments';
import { BELL, GLASS, IRON, SKIN, STONE, WOOD } from './materials';

// What heroes, the serpent and its balls sound like.

/** Air that something tears through, from one pitch to another. */
const rush = (from: number, to: number, seconds: number, gain = 1, at = 0): Layer => ({
  ...{ wave: 'noise', at, gain, env: [seconds * 0.3, seconds * 0.2, seconds * 0.5] },
  filter: [
    'band',
    [
      [0, from],
      [seconds, to],
    ],
    2,
  ],
});
/** A tone that bends. */
const bend = (from: number, to: number, seconds: number, more: Partial<Layer> = {}): Layer => ({
  ...{ wave: 'triangle', env: [0.005, seconds * 0.5, seconds * 0.5] },
  pitch: [
    [0, from],
    [seconds, to],
  ],
  ...(more as object),
});

/** Heard all the time: a pea leaves its pipe. */
const bullet: Effect = { loudness: -32, layers: [bend(900, 420, 0.06), { strike: 520, modes: WOOD, gain: 0.4 }] };
/** A soft box takes a pea. */
const dragonHit: Effect = { loudness: -31, layers: [{ strike: 430, modes: SKIN, env: [0, 0.03, 0.08] }] };
/** Planks, a burst, and a hurt "ow" from far ahead. */
const burn: Effect = {
  loudness: -18,
  layers: [
    ...blast(0, 0.5, 0.7),
    ...scatter(0.05, { strike: 0, modes: WOOD, gain: 0.6 }, [420, 330, 560, 390], 0.06),
    {
      say: 'au',
      pitch: [
        [0, 340],
        [0.12, 430],
        [0.4, 210],
      ],
      size: 1.3,
      at: 0.22,
      env: [0.02, 0.2, 0.2],
      gain: 0.5,
    },
  ],
};
const mission: Effect = {
  loudness: -17,
  room: 0.2,
  layers: [
    { strike: 880, modes: BELL, repeat: [3, 0.22, 1] },
    { play: 'e4+b4 . e4+b4 . f4+c5! - - .', step: 0.11, instrument: BAND.brass, gain: 0.6 },
  ],
};
const fail: Effect = {
  loudness: -17,
  room: 0.2,
  layers: [
    { play: 'a4 - g#4 - g4 - f#4! - - - - -', step: 0.13, instrument: BAND.mutedTrumpet },
    ...blast(0, 0.4, 0.4),
  ],
};

/** Two saws. */
const doubleSword: Effect = {
  loudness: -18,
  layers: [
    { ...bend(300, 900, 0.5), wave: 'saw', tremolo: [38, 0.7], gain: 0.25 } as Layer,
    { strike: 1300, modes: IRON, at: 0.38, repeat: [2, 0.08, 0.8] },
  ],
};
const godGun: Effect = { loudness: -17, layers: [rush(400, 3600, 0.4, 0.6), ...blast(0.4, 0.8)] };
const typhoon: Effect = {
  loudness: -18,
  room: 0.2,
  layers: [
    { ...rush(500, 1900, 0.9), tremolo: [9, 0.5] } as Layer,
    { strike: 1760, modes: GLASS, gain: 0.3, repeat: [4, 0.12, 0.8] },
  ],
};
const palm: Effect = {
  loudness: -18,
  layers: [rush(900, 2600, 0.36, 0.5), { strike: 130, modes: SKIN, at: 0.38 }, ...blast(0.38, 0.5, 0.5)],
};
const pinkfire: Effect = {
  loudness: -18,
  layers: [
    {
      say: 'Ao',
      pitch: [
        [0, 180],
        [0.4, 320],
      ],
      growl: 0.7,
      size: 0.9,
      env: [0.05, 0.4, 0.2],
    },
    rush(700, 2200, 1, 0.6, 0.3),
  ],
};
const rake: Effect = {
  loudness: -19,
  layers: [...scatter(0, { strike: 0, modes: IRON }, [900, 1010, 1130, 1270], 0.05), ...blast(0.38, 0.4, 0.6)],
};

/** Gloves on springs. */
const classic: Effect = {
  loudness: -17,
  layers: [
    { ...bend(260, 700, 0.3), vibrato: [22, 2] } as Layer,
    { strike: 360, modes: SKIN, at: 0.36, repeat: [6, 0.09, 0.95] },
  ],
};
const goldGod: Effect = {
  loudness: -15,
  layers: [
    rush(300, 4200, 0.4, 0.7),
    ...blast(0.4, 1.1),
    ...scatter(0.5, { strike: 0, modes: STONE, gain: 0.3 }, [800, 1100, 640], 0.08),
  ],
};
const lotus: Effect = {
  loudness: -17,
  room: 0.2,
  layers: [
    { play: 'c6 e6 g6 c7!', step: 0.09, instrument: BAND.celesta },
    { strike: 110, modes: SKIN, at: 0.4 },
    ...blast(0.4, 0.6, 0.6),
  ],
};

const swordHit: Effect = {
  loudness: -26,
  layers: [
    { strike: 1250, modes: IRON, env: [0, 0.04, 0.1] },
    { strike: 430, modes: SKIN, gain: 0.6 },
  ],
};

/** The serpent's balls. */
const balls: Record<string, Effect> = {
  barrier: { loudness: -20, layers: [{ strike: 660, modes: GLASS }, bend(300, 600, 0.4)] },
  dragonBallGet: diamond,
  dragonBallShow: { loudness: -20, room: 0.2, layers: [{ strike: 1320, modes: BELL, repeat: [2, 0.15, 1] }] },
  electric: {
    loudness: -20,
    layers: [{ ...bend(90, 70, 0.5), wave: 'saw', drive: 4, tremolo: [31, 0.9], filter: ['high', 500] } as Layer],
  },
  fireball: { loudness: -20, layers: [rush(1200, 400, 0.7)] },
  ice: { loudness: -20, layers: scatter(0, { strike: 0, modes: GLASS }, [1760, 2093, 2637, 3136], 0.06) },
  icebreak: { loudness: -20, layers: scatter(0, { strike: 0, modes: GLASS }, [3136, 2093, 2637, 1760, 2349], 0.03) },
  lightningBullet: { loudness: -27, layers: [{ ...bend(1500, 300, 0.09), wave: 'saw', drive: 3 } as Layer] },
  magic: levelUp,
  wind: { loudness: -21, layers: [rush(600, 1800, 0.9)] },
};

export const heroEffects = {
  ...{ bullet, burn, mission, fail, swordHit, buff: levelUp },
  ...{ doubleSword, godGun, typhoon, palm, pinkfire, rake, classic, goldGod, lotus },
} satisfies Record<string, Effect>;
export const towerEffects: Record<string, Effect> = { ...heroEffects, dragonHit, ...balls };
