import type { Curve, Effect, Layer, Spoken } from '@tools/build/sounds/recipe';
import { BAND } from './instruments';
import { BELL, GLASS, IRON, SKIN, STONE, WOOD } from './materials';

/** All soldiers are equally loud, and soft: in battle a few of them are heard all the time. */
const voice = (...layers: Layer[]): Effect => ({ loudness: -25, room: 0.08, layers });

/** A call of `seconds` that glides through pitches which share its time. */
const call = (say: string, pitches: number[], seconds: number, more: Partial<Spoken & Layer> = {}): Layer => ({
  say,
  pitch: glide(pitches, seconds),
  env: [0.008, seconds * 0.45, seconds * 0.55],
  ...more,
});

const glide = (pitches: number[], seconds: number): Curve =>
  pitches.map((pitch, i): [number, number] => [(i / (pitches.length - 1)) * seconds * 0.8, pitch]);

const WOMAN = 0.82;
const CHILD = 0.66;

const swish = (from: number, to: number, seconds: number, more: Partial<Layer> = {}): Layer => ({
  wave: 'noise',
  env: [seconds * 0.4, 0, seconds * 0.6],
  filter: ['band', glide([from, to], seconds), 2],
  gain: 0.4,
  ...more,
});

const bubble = (at: number, pitch: number, gain = 0.6): Layer => ({
  at,
  gain,
  wave: 'sine',
  pitch: glide([pitch, pitch * 2.2], 0.06),
  env: [0.004, 0.025, 0.05],
});

/** In the order of their ids: three for each age. */
export const VOICES: Effect[] = [
  // Stone age: club, stone, little dinosaur
  voice(call('h@ao', [105, 150, 85], 0.34, { growl: 0.4, size: 1.12 }), {
    strike: 330,
    modes: WOOD,
    at: 0.15,
    gain: 0.5,
  }),
  voice(call('huAm', [300, 430, 380], 0.24, { size: WOMAN }), { strike: 950, modes: STONE, at: 0.13, gain: 0.5 }),
  voice(call('ooaae', [170, 270, 230, 140], 0.46, { growl: 0.75, size: 0.95, drive: 1.5 })),

  // Ancient empires: shield, bow, elephant
  voice(call('haaa', [150, 200, 130], 0.28), { strike: 620, modes: IRON, at: 0.07, gain: 0.35 }),
  voice(
    { wave: 'triangle', pitch: glide([420, 330], 0.2), vibrato: [55, 0.7], env: [0.001, 0.02, 0.22] },
    swish(1500, 5000, 0.16, { at: 0.02 }),
    call('iaa', [260, 340], 0.16, { size: WOMAN, at: 0.04, gain: 0.7 }),
  ),
  voice(
    {
      wave: 'saw',
      pitch: glide([290, 470, 560, 520, 380], 0.5),
      env: [0.02, 0.28, 0.22],
      tremolo: [38, 0.45],
      drive: 2,
      filter: [
        ['high', 350],
        ['peak', 1300, 2],
        ['low', 4200],
      ],
    },
    { wave: 'noise', env: [0.03, 0.25, 0.2], filter: ['band', 1700, 1.5], gain: 0.18 },
  ),

  // Middle ages: a knight in his bucket, a bird call, a horse
  voice(
    call('ooii', [135, 190, 150], 0.3, {
      filter: [
        ['peak', 820, 7],
        ['peak', 1650, 7],
        ['low', 2600],
      ],
    }),
    { strike: 740, modes: IRON, at: 0.2, gain: 0.3 },
  ),
  voice(
    { wave: 'sine', pitch: glide([1500, 2050, 1900], 0.12), env: [0.01, 0.07, 0.05] },
    { wave: 'sine', pitch: glide([1550, 1250], 0.15), env: [0.01, 0.08, 0.08], at: 0.15 },
    { wave: 'triangle', pitch: 240, vibrato: [50, 0.6], env: [0.001, 0.01, 0.16], at: 0.26, gain: 0.6 },
  ),
  voice(
    call('eeeAA', [560, 880, 820, 640, 400], 0.56, {
      size: 0.88,
      growl: 0.25,
      vibrato: [12, 1.3],
      tremolo: [12, 0.5],
      breath: 0.2,
    }),
  ),

  // Gunpowder: musketeer, drummer, cannon
  voice(
    call('haa', [215, 240], 0.13),
    call('haaa', [270, 215], 0.24, { at: 0.13 }),
    swish(2200, 6500, 0.18, { at: 0.1, gain: 0.3 }),
  ),
  voice(
    { play: 'snare snare? snare!', step: 0.04, instrument: BAND.orchestraKit, env: [0, 0.1, 0.12], gain: 0.6 },
    call('huom', [150, 110], 0.22, { at: 0.08 }),
  ),
  voice(
    call('aa@', [110, 125, 95], 0.28, { growl: 0.65, size: 1.15 }),
    { wave: 'noise', at: 0.24, env: [0.001, 0.03, 0.25], drive: 3, filter: ['low', glide([3500, 500], 0.25)] },
    { strike: 170, modes: SKIN, at: 0.24, gain: 0.8 },
  ),

  // Modern times: shovel, bubble gum, a tank that honks
  voice(
    { strike: 820, modes: STONE, gain: 0.6 },
    swish(900, 2600, 0.14, { gain: 0.5 }),
    call('m@@', [115, 150, 105], 0.24, { at: 0.1, growl: 0.25 }),
  ),
  voice(
    { wave: 'triangle', pitch: glide([230, 420, 900], 0.32), vibrato: [17, 0.4], env: [0.02, 0.24, 0.03], gain: 0.7 },
    { wave: 'noise', at: 0.29, env: [0, 0.004, 0.03], filter: ['band', 1900, 1] },
    { wave: 'sine', pitch: glide([1300, 350], 0.05), at: 0.29, env: [0, 0.01, 0.05] },
  ),
  voice(
    {
      wave: 'saw',
      pitch: glide([98, 131, 110], 0.45),
      tremolo: [24, 0.6],
      env: [0.004, 0.26, 0.2],
      drive: 3,
      filter: ['band', 600],
    },
    ...[349, 440].map(
      (pitch): Layer => ({
        wave: 'square',
        pitch,
        env: [0.008, 0.06, 0.04],
        repeat: [2, 0.12],
        filter: ['low', 2600],
        gain: 0.4,
      }),
    ),
  ),

  // Space: light blade, television, alien machine
  voice(
    {
      wave: 'saw',
      pitch: glide([175, 290, 190], 0.42),
      env: [0.03, 0.16, 0.25],
      filter: ['peak', glide([500, 2400, 600], 0.42), 4],
      tremolo: [52, 0.35],
    },
    { wave: 'triangle', pitch: glide([900, 1500, 800], 0.3), env: [0.03, 0.1, 0.2], gain: 0.25 },
  ),
  voice(
    ...[784, 1175, 988, 1568].map(
      (pitch, i): Layer => ({
        wave: 'square',
        pitch: glide([pitch, pitch * 1.08], 0.06),
        at: i * 0.075,
        env: [0.003, 0.035, 0.03],
        ring: 70,
        filter: ['low', 3800],
      }),
    ),
  ),
  voice(
    {
      wave: 'sine',
      pitch: glide([420, 860, 560, 760], 0.45),
      fm: [0.5, 0.25],
      vibrato: [9, 0.5],
      env: [0.02, 0.25, 0.2],
    },
    { wave: 'saw', pitch: glide([90, 240], 0.2), env: [0.01, 0.1, 0.1], filter: ['band', 900, 2], gain: 0.35 },
  ),

  // Under the sea: diver, octopus child, captain in a teapot
  voice(
    { strike: 410, modes: BELL, gain: 0.35, env: [0, 0.1, 0.25] },
    call('uou', [130, 165, 120], 0.3, { filter: ['low', 900], gain: 0.9 }),
    ...[0.1, 0.18, 0.24, 0.33].map((at, i) => bubble(at, 330 + 90 * i)),
  ),
  voice(
    call('hii', [540, 600], 0.11, { size: CHILD }),
    call('hiii', [660, 560], 0.17, { size: CHILD, at: 0.12 }),
    bubble(0.24, 480),
    bubble(0.3, 640),
  ),
  voice(
    call('aaA', [165, 190, 150], 0.34, { growl: 0.3, vibrato: [8, 0.7] }),
    { strike: 1850, modes: GLASS, at: 0.04, gain: 0.4, env: [0, 0.04, 0.2] },
    { wave: 'sine', pitch: glide([1500, 2100], 0.2), at: 0.25, env: [0.04, 0.08, 0.08], gain: 0.3 },
  ),

  // In the sky: propeller boy, thunder granny, hen
  voice(call('uiii', [400, 560, 700], 0.36, { size: CHILD }), {
    wave: 'noise',
    env: [0.02, 0.25, 0.12],
    tremolo: [30, 1],
    filter: ['band', 1100, 1.2],
    gain: 0.3,
  }),
  voice(
    ...[400, 370, 340].map((pitch, i) =>
      call('hee', [pitch * 1.1, pitch], 0.11, { size: WOMAN, at: i * 0.11, growl: 0.3 }),
    ),
    { wave: 'noise', at: 0.33, env: [0, 0.04, 0.12], tremolo: [47, 1], filter: ['band', 3000, 1], gain: 0.6 },
  ),
  voice(
    call('o', [430, 400], 0.08, { size: CHILD }),
    call('o', [450, 410], 0.08, { size: CHILD, at: 0.11 }),
    call('aAA', [480, 760, 620], 0.28, { size: CHILD, at: 0.22, growl: 0.35 }),
  ),

  // Clockwork: alarm, cuckoo, hamster
  voice(
    { strike: 1480, modes: BELL, repeat: [4, 0.09], env: [0, 0.03, 0.12] },
    { strike: 1661, modes: BELL, at: 0.045, repeat: [4, 0.09], env: [0, 0.03, 0.12] },
  ),
  voice(
    { strike: 700, modes: WOOD, gain: 0.5 },
    { play: 'g5 . e5 -', step: 0.09, at: 0.03, instrument: BAND.ocarina, env: [0, 0.32, 0.12] },
  ),
  voice(
    { wave: 'sine', pitch: glide([1500, 2200, 1800], 0.09), env: [0.005, 0.05, 0.04], fm: [1, 0.1] },
    { wave: 'sine', pitch: glide([1700, 2500, 1900], 0.11), env: [0.005, 0.06, 0.05], at: 0.12, fm: [1, 0.1] },
    { strike: 900, modes: WOOD, repeat: [7, 0.05, 0.95], gain: 0.45 },
  ),

  // Crystal: dwarf, diamond lady, golem with a miner
  voice(call('hooo', [125, 165, 110], 0.3, { size: 0.95, growl: 0.15 }), {
    strike: 1760,
    modes: GLASS,
    at: 0.12,
    gain: 0.6,
    env: [0, 0.06, 0.3],
  }),
  voice(call('aaaa', [620, 700, 698], 0.48, { size: WOMAN, vibrato: [6.5, 0.5] }), {
    strike: 2794,
    modes: GLASS,
    at: 0.2,
    gain: 0.2,
    repeat: [2, 0.07],
    env: [0, 0.04, 0.2],
  }),
  voice(
    call('aoo', [110, 135, 95], 0.42, { size: 1.15, growl: 0.6, drive: 2 }),
    { wave: 'noise', env: [0.02, 0.2, 0.15], tremolo: [26, 0.9], filter: ['band', 520, 1.2], gain: 0.4 },
    call('i', [760, 900], 0.12, { size: CHILD, at: 0.36, gain: 0.6 }),
  ),

  // Dreams: pillow, sheep, bed
  voice(
    { wave: 'noise', env: [0.012, 0.02, 0.2], filter: ['low', glide([1800, 350], 0.15)] },
    call('huuo', [330, 420, 340], 0.25, { size: CHILD, at: 0.04, breath: 0.35 }),
  ),
  voice(call('mAAAA', [300, 345, 335, 300], 0.52, { size: WOMAN, vibrato: [9, 0.7], tremolo: [9, 0.65], growl: 0.15 })),
  voice(
    {
      wave: 'triangle',
      pitch: glide([290, 450, 320, 380], 0.4),
      vibrato: [27, 2],
      env: [0.002, 0.08, 0.35],
      drive: 2,
      filter: ['peak', 1100, 2],
    },
    call('oo', [420, 520], 0.16, { size: WOMAN, at: 0.2, gain: 0.7 }),
  ),

  // Legends: hero, frog, dragon with princess
  voice(call('iaaaa', [180, 270, 250, 200], 0.42), {
    strike: 2350,
    modes: IRON,
    at: 0.05,
    gain: 0.2,
    env: [0, 0.05, 0.25],
  }),
  voice(
    call('oa', [105, 130], 0.13, { size: 0.8, tremolo: [42, 0.9], growl: 0.3 }),
    call('Ai', [150, 210], 0.14, { size: 0.75, at: 0.16, tremolo: [42, 0.6], growl: 0.2 }),
    { strike: 2637, modes: GLASS, at: 0.28, gain: 0.25, env: [0, 0.04, 0.15] },
  ),
  voice(
    call('uoaa', [95, 140, 90], 0.36, { size: 1.25, growl: 0.8, drive: 1.5 }),
    { wave: 'noise', at: 0.1, env: [0.06, 0.08, 0.2], filter: ['band', glide([700, 2200], 0.3), 0.9], gain: 0.3 },
    call('haa', [520, 640], 0.19, { size: WOMAN, at: 0.3, gain: 0.7 }),
  ),
];
