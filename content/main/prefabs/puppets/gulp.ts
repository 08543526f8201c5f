import { QUALITIES, QUALITY } from '@content/interface/draw/colours';
import { circle, fill, roundRect, shape } from '@content/interface/draw/svg';
import type { BonePose, Puppet, PuppetClip } from '@tools/build/types';
import { blush, body, EYES, feet, lid, tongue } from '../draw/gulp';

const BONES = ['feet', 'body', 'throat', 'light', 'tongue', 'lid', 'eyes', 'blush'] as const;
type Bone = (typeof BONES)[number];
/** The origin is the ground; this high lie his lips. */
const LIPS = 112;
/** Height of the throat's drawing: `sy` 1 opens him so far. */
const WIDE = 100;

const span = (t: number, from: number, to: number) => Math.min(Math.max((t - from) / (to - from), 0), 1);
const wave = (t: number, times = 1) => Math.sin(2 * Math.PI * times * t);
const back = (t: number) => 1 + 2.7 * (t - 1) ** 3 + 1.7 * (t - 1) ** 2;

interface Pose {
  /** How far the lid is up. */
  gap?: number;
  /** Above 1 he is tall and thin, below flat and wide. */
  tall?: number;
  size?: number;
  turn?: number;
  x?: number;
  y?: number;
  light?: number;
  tongue?: number;
  blush?: number;
}
const bones = (pose: (t: number) => Pose): PuppetClip['bones'] => {
  const at =
    (bone: (p: Required<Pose>) => BonePose) =>
    (t: number): BonePose =>
      bone({ gap: 0, tall: 1, size: 1, turn: 0, x: 0, y: 0, light: 0, tongue: 0, blush: 0, ...pose(t) });
  const open = ({ gap }: Required<Pose>) => Math.max(gap, 0.01) / WIDE;
  return {
    all: at(({ tall, size, turn, x, y }) => ({ sx: size / Math.sqrt(tall), sy: size * tall, angle: turn, x, y })),
    throat: at((p) => ({ sy: open(p), alpha: p.gap > 1 ? 1 : 0 })),
    light: at((p) => ({ sy: open(p), alpha: p.gap > 1 ? p.light : 0 })),
    tongue: at((p) => ({ sy: Math.max(p.tongue, 0.01), alpha: p.tongue > 0.02 ? 1 : 0 })),
    lid: at(({ gap }) => ({ y: gap })),
    blush: at((p) => ({ alpha: p.blush })),
  };
};
const mood = (t: number, picture: keyof typeof EYES) => ({ slot: 'eyes', t, picture });

const clips: Record<string, PuppetClip> = {
  idle: {
    duration: 2.4,
    loop: true,
    bones: bones((t) => ({ tall: 1 + 0.025 * wave(t), gap: 3 + 3 * wave(t) })),
    swap: [mood(0, 'open'), mood(0.82, 'shut'), mood(0.87, 'open')],
  },
  sleep: {
    duration: 3.2,
    loop: true,
    bones: bones((t) => ({ tall: 1 + 0.05 * wave(t), gap: Math.max(0, 16 * wave(t, 1)) })),
    swap: [mood(0, 'shut')],
  },
  chew: {
    duration: 0.5,
    loop: true,
    bones: bones((t) => ({ gap: 18 * Math.abs(wave(t)), turn: 2 * wave(t), blush: 1 })),
    swap: [mood(0, 'happy')],
  },
  /** A small one: a card jumps out at "out". */
  spit: {
    duration: 0.28,
    bones: bones((t) => ({
      gap: 54 * Math.sin(Math.PI * span(t, 0.15, 1)),
      tall: 1 + 0.16 * Math.sin(2 * Math.PI * (t + 0.5)),
      light: 0.7,
    })),
    swap: [mood(0, 'happy'), mood(0.95, 'open')],
    events: [{ t: 0.4, name: 'out' }],
  },
  /** Something large wants out; he would like to keep it. The skin's light comes through his teeth. */
  strain: {
    duration: 0.8,
    bones: bones((t) => ({
      gap: 6 + 30 * t + 4 * t * wave(t, 9),
      size: 1 + 0.2 * t * t,
      tall: 1 - 0.1 * t,
      x: 5 * t * wave(t, 11),
      turn: 2.5 * t * wave(t, 7),
      light: 1,
      blush: t,
    })),
    swap: [mood(0, 'open'), mood(0.12, 'strain')],
  },
  /** Follows "strain". */
  burp: {
    duration: 0.9,
    bones: bones((t) => ({
      gap: 104 * back(span(t, 0, 0.16)) * (1 - span(t, 0.68, 0.92)),
      size: 1.2 - 0.2 * span(t, 0, 0.3),
      tall: 1 + 0.22 * Math.exp(-5 * t) * Math.cos(22 * t),
      tongue: back(span(t, 0.04, 0.24)) * (1 - span(t, 0.66, 0.85)),
      light: 1 - span(t, 0.4, 0.7),
      blush: 1 - span(t, 0.7, 1),
    })),
    swap: [mood(0, 'happy'), mood(0.9, 'open')],
    events: [{ t: 0.08, name: 'out' }],
  },
};

const mouth = (colour: string, inside = '') =>
  shape(roundRect(-86, -WIDE, 172, WIDE + 20, 16), colour, { ink: 8, flat: true, inside });
const shine = ({ frame, picture }: { frame: string; picture: string }) =>
  mouth(frame, fill(circle(0, 0, 80, 90), picture) + fill(circle(0, 6, 46, 62), '#fff'));

/** His skins are the four qualities: the colour of what he is about to give away. */
const gulp: Puppet = {
  page: 'gulp',
  pictures: {
    feet: { svg: feet(), r: 124, scale: 1.5 },
    body: { svg: body(), r: 112, scale: 1.5 },
    throat: { svg: mouth('#7b2436', fill(circle(0, 10, 60, 60), '#a8384c')), r: 112, scale: 1 },
    tongue: { svg: tongue(), r: 80, scale: 1.5 },
    lid: { svg: lid(), r: 112, scale: 1.5 },
    blush: { svg: blush(), r: 90, scale: 1 },
    ...Object.fromEntries(QUALITIES.map((name) => [name, { svg: shine(QUALITY[name]), r: 112, scale: 1 }])),
    ...Object.fromEntries(Object.entries(EYES).map(([name, draw]) => [name, { svg: draw(), r: 90, scale: 1.5 }])),
  },
  bones: [
    { name: 'all', parent: null, x: 0, y: 0, angle: 0 },
    ...BONES.map((name: Bone) => ({
      name,
      parent: name === 'eyes' || name === 'blush' ? 'lid' : 'all',
      x: name === 'tongue' ? 6 : 0,
      y: name === 'eyes' || name === 'blush' ? 0 : name === 'tongue' ? LIPS - 8 : LIPS,
      angle: 0,
    })),
  ],
  slots: (['feet', 'throat', 'light', 'body', 'tongue', 'lid', 'eyes', 'blush'] as const).map((name) => ({
    name,
    bone: name,
    picture: { light: 'common', eyes: 'open' }[name as string] ?? name,
  })),
  skins: Object.fromEntries(QUALITIES.map((name) => [name, { light: name }])),
  clips,
  height: 215,
};

export default { gulp } satisfies Record<string, Puppet>;
