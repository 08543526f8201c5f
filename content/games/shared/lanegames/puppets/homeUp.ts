import { boxAround } from '@content/figures/bounds';
import { ICONS } from '@content/interface/draw/icons';
import { circle, fill, group, line, star, wedges } from '@content/interface/draw/svg';
import type { BonePose, Puppet } from '@tools/build/types';

const ART = {
  light: fill(wedges(0, 0, 190, 16), '#fff6c2', 'opacity=".8"') + fill(circle(0, 0, 96), '#fff', 'opacity=".75"'),
  ring: line(circle(0, 0, 80), 22, '#ffe45c'),
  arrow: group(0, 0, ICONS.up(), 1.5),
  spark: fill(star(0, 0, 26, 11, 4), '#fff'),
};
const SPARKS = [-120, -66, 0, 70, 124];

const pictures: Puppet['pictures'] = Object.fromEntries(
  Object.entries(ART).map(([name, svg]) => [name, { svg, ...boxAround(svg) }]),
);
const fade = (t: number, from: number) => (t < from ? 1 : Math.max(0, 1 - (t - from) / (1 - from)));
const spark =
  (x: number, i: number) =>
  (t: number): BonePose => {
    const u = Math.min(Math.max((t - 0.12 * (i % 3)) / 0.6, 0), 1);
    return { x: x * 0.3 * u, y: 190 * u, angle: 200 * u, alpha: u > 0 ? 1 - u : 0 };
  };

/** Over a home that reaches its next age. */
const homeUp: Puppet = {
  pictures,
  bones: ['light', 'ring', 'arrow', ...SPARKS.map((_, i) => `spark${i}`)].map((name, i) => ({
    ...{ name, parent: null, angle: 0 },
    x: i < 3 ? 0 : SPARKS[i - 3]!,
    y: i < 3 ? 0 : 60,
  })),
  slots: [
    ...['light', 'ring', 'arrow'].map((name) => ({ name, bone: name, picture: name })),
    ...SPARKS.map((_, i) => ({ name: `spark${i}`, bone: `spark${i}`, picture: 'spark' })),
  ],
  clips: {
    animation: {
      duration: 1.1,
      bones: {
        light: (t) => ({
          sx: 0.4 + 0.9 * Math.sqrt(t),
          sy: 0.4 + 0.9 * Math.sqrt(t),
          angle: 30 * t,
          alpha: fade(t, 0.3),
        }),
        ring: (t) => ({ sx: 0.3 + 1.6 * t, sy: 0.3 + 1.6 * t, alpha: fade(t, 0.2) }),
        arrow: (t) => ({ y: 110 * t, sx: Math.min(1, t * 6), sy: Math.min(1, t * 6), alpha: fade(t, 0.7) }),
        ...Object.fromEntries(SPARKS.map((x, i) => [`spark${i}`, spark(x, i)])),
      },
    },
  },
};

export default { homeUp } satisfies Record<string, Puppet>;
