import { boxAround } from '@content/figures/bounds';
import { C } from '@content/interface/draw/colours';
import { lighten, line, roundRect, shape, star } from '@content/interface/draw/svg';
import type { BonePose, Puppet, PuppetClip } from '@tools/build/types';
import { leaf } from '../draw/jungle';
import { MOUTH, sweat, type TigerMood, tigerEyes } from '../draw/tiger';

// All stand on the middle of the lane's lower edge, like the tiger.

type Pictures = Puppet['pictures'];
type Motion = (t: number) => BonePose;
const drawn = (art: Record<string, string>): Pictures =>
  Object.fromEntries(Object.entries(art).map(([name, svg]) => [name, { svg, ...boxAround(svg) }]));
const bonesAt = (places: Record<string, readonly [number, number]>): Puppet['bones'] =>
  Object.entries(places).map(([name, [x, y]]) => ({ name, parent: null, x, y: -y, angle: 0 }));
const slotsOf = (names: Record<string, string>): Puppet['slots'] =>
  Object.entries(names).map(([bone, picture]) => ({ name: bone, bone, picture }));
const clip = (duration: number, bones: Record<string, Motion>, more: Partial<PuppetClip> = {}): PuppetClip => ({
  duration,
  bones,
  ...more,
});
const eyes = (...moods: TigerMood[]) => drawn(Object.fromEntries(moods.map((mood) => [mood, tigerEyes(mood)])));

/** He waits for meat. */
const waiting: Puppet = {
  pictures: eyes('hungry', 'blink'),
  bones: bonesAt({ eyes: [0, 0] }),
  slots: slotsOf({ eyes: 'hungry' }),
  clips: {
    idle: clip(
      3.6,
      { eyes: (t) => ({ y: -1.5 * Math.sin(t * Math.PI * 4) }) },
      {
        loop: true,
        swap: [
          { slot: 'eyes', t: 0.5, picture: 'blink' },
          { slot: 'eyes', t: 0.535, picture: 'hungry' },
          { slot: 'eyes', t: 0.58, picture: 'blink' },
          { slot: 'eyes', t: 0.615, picture: 'hungry' },
        ],
      },
    ),
  },
};

const frame = (w: number, h: number, colour: string) =>
  line(roundRect(-w / 2, -h / 2, w, h, 20), 22, colour, 'opacity=".35"') +
  line(roundRect(-w / 2, -h / 2, w, h, 20), 12, colour) +
  line(roundRect(-w / 2, -h / 2, w, h, 20), 5, '#fffbe0');

const drip =
  (delay: number): Motion =>
  (t) => {
    const u = (t * 2 + delay) % 1;
    return { y: -58 * u, alpha: u < 0.8 ? 1 : (1 - u) * 5 };
  };
/** Two alike, and the third reel takes its time. */
const thrilled: Puppet = {
  pictures: { ...eyes('thrilled', 'curious'), ...drawn({ sweat: sweat(), frame: frame(152, MOUTH.h - 14, C.gold) }) },
  bones: bonesAt({ eyes: [0, 0], left: [-196, 58], right: [196, 74], last: [160, MOUTH.y] }),
  slots: slotsOf({ last: 'frame', eyes: 'thrilled', left: 'sweat', right: 'sweat' }),
  clips: {
    animation: clip(
      1,
      {
        eyes: (t) => ({ x: 2.5 * Math.sin(t * Math.PI * 16) }),
        left: drip(0),
        right: drip(0.5),
        last: (t) => ({ sx: 1 + 0.02 * Math.sin(t * Math.PI * 4), alpha: 0.72 + 0.28 * Math.sin(t * Math.PI * 4) }),
      },
      { loop: true, swap: [{ slot: 'eyes', t: 0, picture: 'thrilled' }] },
    ),
    // A pair that he has seen often.
    curious: clip(
      2,
      {
        eyes: (t) => ({ y: 2 * Math.sin(t * Math.PI * 2) }),
        left: () => ({ alpha: 0 }),
        right: () => ({ alpha: 0 }),
        last: () => ({ alpha: 0.55 }),
      },
      { loop: true, swap: [{ slot: 'eyes', t: 0, picture: 'curious' }] },
    ),
  },
};

const WIN = 2;
const SPARKS = 12;
const GLOW = { z1: '#6ec6ff', z2: '#b98aff', z3: '#8b95ff', z4: C.gold } as const;
const spark = (colour: string) => shape(star(0, 0, 30, 13, 5, -90, 5), colour, { ink: 5, flat: true });
/** Three alike: he beams, and whatever he ate comes out with a roar. */
const won: Puppet = {
  pictures: {
    ...eyes('happy'),
    ...drawn(
      Object.fromEntries(
        Object.entries(GLOW).flatMap(([skin, colour]) => [
          [`frame-${skin}`, frame(MOUTH.w + 6, MOUTH.h + 6, colour)],
          [`spark-${skin}`, spark(lighten(colour, 0.25))],
        ]),
      ),
    ),
  },
  bones: bonesAt({
    eyes: [0, 0],
    frame: [0, MOUTH.y],
    ...Object.fromEntries(Array.from({ length: SPARKS }, (_, i) => [`spark${i}`, [0, MOUTH.y] as const])),
  }),
  slots: slotsOf({
    frame: 'frame-z4',
    eyes: 'happy',
    ...Object.fromEntries(Array.from({ length: SPARKS }, (_, i) => [`spark${i}`, 'spark-z4'])),
  }),
  skins: Object.fromEntries(
    Object.keys(GLOW).map((skin) => [
      skin,
      {
        frame: `frame-${skin}`,
        ...Object.fromEntries(Array.from({ length: SPARKS }, (_, i) => [`spark${i}`, `spark-${skin}`])),
      },
    ]),
  ),
  clips: {
    animation: clip(WIN, {
      eyes: (t) => ({ y: 7 * Math.abs(Math.sin(t * Math.PI * 6)) * (1 - t) }),
      frame: (t) => ({ alpha: t > 0.86 ? (1 - t) * 7 : 0.65 + 0.35 * Math.cos(t * Math.PI * 12) }),
      ...Object.fromEntries(
        Array.from({ length: SPARKS }, (_, i): [string, Motion] => [
          `spark${i}`,
          (t) => {
            const a = (i * 2 * Math.PI) / SPARKS + 0.26;
            const u = Math.min(1, t * 1.5 + 0.04 * (i % 3));
            const far = 1 - (1 - u) ** 3;
            return {
              x: Math.cos(a) * 330 * far,
              y: Math.sin(a) * 240 * far - 70 * u * u,
              angle: 200 * u,
              sx: 0.5 + 0.8 * far,
              sy: 0.5 + 0.8 * far,
              alpha: u >= 1 ? 0 : Math.min(1, (1 - u) * 3),
            };
          },
        ]),
      ),
    }),
  },
};

/** A reel that pays; stands on the reel's middle. */
const paid: Puppet = {
  pictures: drawn({ frame: frame(152, 138, C.gold) }),
  bones: bonesAt({ frame: [0, 0] }),
  slots: slotsOf({ frame: 'frame' }),
  clips: { animation: clip(0.5, { frame: (t) => ({ alpha: 0.7 + 0.3 * Math.cos(t * Math.PI * 2) }) }, { loop: true }) },
};

const LEAVES = 18;
const GREENS = ['#4fae4a', '#6cc657', '#86d66a'] as const;
const chance = (i: number, j: number) => {
  const x = Math.sin(i * 91.7 + j * 47.3) * 43758.5453;
  return x - Math.floor(x);
};
/** The bushes lose all their leaves at once. */
const burst: Puppet = {
  pictures: drawn(Object.fromEntries(GREENS.map((colour, i) => [`leaf${i}`, leaf(colour, 0.56)]))),
  bones: bonesAt(
    Object.fromEntries(Array.from({ length: LEAVES }, (_, i) => [`leaf${i}`, [i % 2 ? 340 : -340, 440] as const])),
  ),
  slots: Array.from({ length: LEAVES }, (_, i) => ({ name: `leaf${i}`, bone: `leaf${i}`, picture: `leaf${i % 3}` })),
  clips: {
    animation: clip(
      1.8,
      Object.fromEntries(
        Array.from({ length: LEAVES }, (_, i): [string, Motion] => [
          `leaf${i}`,
          (t) => {
            const side = i % 2 ? -1 : 1;
            const out = 1 - (1 - t) ** 3;
            return {
              x: side * (40 + 330 * chance(i, 1)) * out,
              y: (180 + 420 * chance(i, 2)) * out - 420 * t * t,
              angle: side * (-40 + 300 * chance(i, 3)) * t + 50 * Math.sin(t * 7 + i),
              alpha: Math.min(1, (1 - t) * 5),
            };
          },
        ]),
      ),
    ),
  },
};

export default {
  'tiger/waiting': waiting,
  'tiger/thrilled': thrilled,
  'tiger/won': won,
  'reel/paid': paid,
  leaves: burst,
} satisfies Record<string, Puppet>;
