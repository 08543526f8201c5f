import { boxAround } from '@content/figures/bounds';
import { C } from '@content/interface/draw/colours';
import { circle, fill, group, outlined, shape, star } from '@content/interface/draw/svg';
import type { BonePose, Puppet } from '@tools/build/types';

const FOOT = -45;

/** The player's own colour: what falls in here comes out of the own gate. Drawn upwards from its foot. */
const bucket = group(
  0,
  FOOT + 10,
  fill(circle(0, -20, 62, 14), C.ink) +
    outlined('M-64 -22V30H64V-22Q40 -6 0 -6Q-40 -6 -64 -22Z', C.own, 5) +
    fill('M34 -9Q52 -13 61 -19V29H34Z', C.ownDark) +
    group(
      0,
      11,
      fill('M-13 -11H13V2C13 11 4 15 0 17C-4 15 -13 11 -13 2Z', C.white) +
        fill('M-3 -11H3V16H-3ZM-13 -3H13V3H-13Z', C.own),
    ),
);
const spark = shape(star(0, 0, 17, 8, 5, -90, 4), C.gold, { ink: 4.5, flat: true });
const SPARKS = [-70, 0, 70];

/** It swallows, and swells with joy. */
const swallow = (t: number): BonePose => {
  const u = t < 0.2 ? -t / 0.2 : Math.cos((t - 0.2) * 14) * -1 * (1 - t) ** 2;
  return { sy: 1 + 0.15 * u, sx: 1 - 0.08 * u };
};
const fly =
  (x: number) =>
  (t: number): BonePose => {
    const u = Math.max(0, (t - 0.15) / 0.85);
    return { x: x * u, y: 210 * u - 170 * u * u, angle: 3 * x * u, alpha: u > 0 ? Math.min(1, (1 - u) * 3) : 0 };
  };

export default {
  bucket: {
    pictures: { bucket: { svg: bucket, ...boxAround(bucket) }, spark: { svg: spark, ...boxAround(spark) } },
    bones: [
      { name: 'bucket', parent: null, x: 0, y: FOOT, angle: 0 },
      ...SPARKS.map((x, i) => ({ name: `spark${i}`, parent: null, x: 0.3 * x, y: 20, angle: 0 })),
    ],
    slots: [
      { name: 'bucket', bone: 'bucket', picture: 'bucket' },
      ...SPARKS.map((_, i) => ({ name: `spark${i}`, bone: `spark${i}`, picture: null })),
    ],
    clips: {
      emission: {
        duration: 0.7,
        bones: { bucket: swallow, ...Object.fromEntries(SPARKS.map((x, i) => [`spark${i}`, fly(x)])) },
        swap: SPARKS.flatMap((_, i) => [
          { slot: `spark${i}`, t: 0, picture: 'spark' },
          { slot: `spark${i}`, t: 0.98, picture: null },
        ]),
      },
    },
  },
} satisfies Record<string, Puppet>;
