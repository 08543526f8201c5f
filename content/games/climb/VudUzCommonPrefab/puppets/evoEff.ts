import { ell, flat, INK, line, solid, star } from '@content/figures/paint';
import type { BonePose, Puppet } from '@tools/build/types';

const ease = (t: number) => 1 - (1 - t) ** 3;
const fade = (t: number, from: number) => 1 - Math.min(Math.max((t - from) / (1 - from), 0), 1);
const SPARKS = 8;

/** New clothes: a ring of light opens, and stars fly out of it. */
const spark =
  (i: number) =>
  (t: number): BonePose => {
    const turn = (i / SPARKS) * 2 * Math.PI + 0.3;
    const way = 150 * ease(Math.min(t * 1.6, 1));
    return {
      x: Math.cos(turn) * way,
      y: Math.sin(turn) * way - 60 * t * t,
      angle: 200 * t,
      sx: 1 - t * 0.5,
      sy: 1 - t * 0.5,
      alpha: fade(t, 0.45),
    };
  };
const names = Array.from({ length: SPARKS }, (_, i) => `spark${i}`);

const evoEff: Puppet = {
  pictures: {
    glow: { svg: flat(star(12, 160, 96), '#fff6c9', 0.85) },
    ring: { svg: line(ell(0, 0, 92), INK, 20) + line(ell(0, 0, 92), '#ffd23e', 11) },
    spark: { svg: solid(star(5, 24, 11), '#ffd23e', { s: 3, w: 4.5 }), r: 32 },
  },
  bones: ['glow', 'ring', ...names].map((name) => ({ name, parent: null, x: 0, y: 0, angle: 0 })),
  slots: ['glow', 'ring', ...names].map((name) => ({ name, bone: name, picture: name.replace(/\d/, '') })),
  clips: {
    emission: {
      duration: 1.8,
      bones: {
        glow: (t) => ({
          sx: 0.2 + ease(Math.min(t * 3, 1)),
          sy: 0.2 + ease(Math.min(t * 3, 1)),
          angle: 50 * t,
          alpha: fade(t, 0.3),
        }),
        ring: (t) => ({
          sx: 0.3 + 1.3 * ease(Math.min(t * 2, 1)),
          sy: 0.3 + 1.3 * ease(Math.min(t * 2, 1)),
          alpha: fade(Math.min(t * 1.6, 1), 0.4),
        }),
        ...Object.fromEntries(names.map((name, i) => [name, spark(i)])),
      },
    },
  },
  height: 320,
};

export default { evoEff };
