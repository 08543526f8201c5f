import { blob, cog, ell, flat, poly, solid, star } from '@content/figures/paint';
import type { BonePose, Puppet } from '@tools/build/types';

const ease = (t: number) => 1 - (1 - t) ** 3;
const OUT = 0.88;
/** Pops in after `from`, breathes, and leaves at the end. */
const pop =
  (from: number, spin = 0) =>
  (t: number): BonePose => {
    const into = Math.min(Math.max((t - from) / 0.1, 0), 1);
    const out = Math.max((t - OUT) / (1 - OUT), 0);
    const scale = (into < 0.7 ? ease(into / 0.7) * 1.12 : 1.12 - 0.12 * ease((into - 0.7) / 0.3)) * (1 - out * out);
    return { sx: scale, sy: scale, angle: spin * t, alpha: into ? 1 - out : 0 };
  };

export const SECONDS = 3;
export const RIBBON = pop(0.03);

/** The whole banner but its words, which are a label over it. */
const banner: Puppet = {
  pictures: {
    rays: { svg: flat(star(14, 165, 104), '#fff0a8', 0.9) },
    ribbon: {
      w: 560,
      h: 130,
      svg:
        solid(blob('-262,-26* -190,-30* -190,44* -262,42* -236,8*'), '#1f74c9', { s: 5, w: 5.5 }) +
        solid(blob('262,-26* 190,-30* 190,44* 262,42* 236,8*'), '#1f74c9', { s: 5, w: 5.5 }) +
        solid(blob('-214,-40* 0,-46 214,-40* 214,30* 0,24 -214,30*'), '#3fa7ff', {
          s: 7,
          w: 5.5,
          hl: [-180, -26, 18, 5, -2],
        }),
    },
    gear: {
      svg:
        solid(cog(8, 74, 20), '#ffc933', { s: 8, w: 6, hl: [-28, -34, 10, 6, -40] }) +
        solid(ell(0, 0, 44), '#fff6e2', { s: 0, w: 5.5 }),
      r: 90,
    },
    up: { svg: solid(poly('0,-34 34,2 15,2 15,30 -15,30 -15,2 -34,2'), '#6ad13c', { s: 5, w: 5.5 }), r: 50 },
  },
  bones: [
    { name: 'rays', parent: null, x: 0, y: 62, angle: 0 },
    { name: 'ribbon', parent: null, x: 0, y: -28, angle: 0 },
    { name: 'gear', parent: null, x: 0, y: 62, angle: 0 },
    { name: 'up', parent: null, x: 0, y: 62, angle: 0 },
  ],
  slots: ['rays', 'gear', 'up', 'ribbon'].map((name) => ({ name, bone: name, picture: name })),
  clips: {
    animation: {
      duration: SECONDS,
      bones: { rays: pop(0.05, 60), gear: pop(0, -90), up: pop(0.06), ribbon: RIBBON },
    },
  },
  height: 260,
};

export default { banner };
