import { boxAround } from '@content/figures/bounds';
import { C } from '@content/interface/draw/colours';
import { circle, fill, shape, star, wedges } from '@content/interface/draw/svg';
import type { BonePose, Puppet } from '@tools/build/types';
import { half } from '../draw/mole';

type Motion = (t: number) => BonePose;
const pictures = (art: Record<string, string>): Puppet['pictures'] =>
  Object.fromEntries(Object.entries(art).map(([name, svg]) => [name, { svg, ...boxAround(svg) }]));
const around = (count: number) => Array.from({ length: count }, (_, i) => (i * 2 * Math.PI) / count + 0.3);

const SMOKE = around(7);
/** A bomb goes off. */
const bang: Puppet = {
  pictures: pictures({
    flash: fill(star(0, 0, 120, 62, 11), '#ffb02e') + fill(star(0, 0, 78, 40, 11), '#fff3a8'),
    smoke: shape(circle(0, 0, 34, 31), '#6a6174', { ink: 5, dark: '#4a4656' }),
  }),
  bones: [...SMOKE.map((_, i) => `smoke${i}`), 'flash'].map((name) => ({ name, parent: null, x: 0, y: 0, angle: 0 })),
  slots: [
    ...SMOKE.map((_, i) => ({ name: `smoke${i}`, bone: `smoke${i}`, picture: 'smoke' })),
    { name: 'flash', bone: 'flash', picture: 'flash' },
  ],
  clips: {
    animation: {
      duration: 0.8,
      bones: {
        flash: (t) => {
          const size = t < 0.12 ? 0.3 + 8 * t : 1.26 - 0.4 * (t - 0.12);
          return { sx: size, sy: size, angle: 40 * t, alpha: t < 0.22 ? 1 : Math.max(0, 1 - (t - 0.22) * 6) };
        },
        ...Object.fromEntries(
          SMOKE.map((a, i): [string, Motion] => [
            `smoke${i}`,
            (t) => {
              const far = 1 - (1 - t) ** 3;
              const size = (0.6 + 0.2 * (i % 3)) * (1 - 0.8 * t * t);
              const [x, y] = [96 * Math.cos(a) * far, 80 * Math.sin(a) * far + 50 * t * t];
              return { x, y, sx: size, sy: size, angle: 90 * t, alpha: Math.min(1, (1 - t) * 4) };
            },
          ]),
        ),
      },
    },
  },
};

const STARS = around(10);

const rise = (t: number): number => {
  if (t < 0.16) return 1.15 * Math.sin((t / 0.16) * (Math.PI / 2));
  return t < 0.24 ? 1.15 - 1.9 * (t - 0.16) : 1;
};
/** A wave is beaten: the mole cheers between stars. */
const won: Puppet = {
  pictures: pictures({
    rays: fill(wedges(0, 0, 210, 14), '#fff3a8', 'opacity=".75"') + fill(circle(0, 0, 104), '#fff6c2', 'opacity=".9"'),
    star: shape(star(0, 0, 30, 13, 5, -90, 5), C.gold, { ink: 5, flat: true }),
    mole: half(-1) + half(1),
  }),
  bones: ['rays', 'mole', ...STARS.map((_, i) => `star${i}`)].map((name) => ({
    name,
    parent: null,
    x: 0,
    y: 0,
    angle: 0,
  })),
  slots: [
    { name: 'rays', bone: 'rays', picture: 'rays' },
    ...STARS.map((_, i) => ({ name: `star${i}`, bone: `star${i}`, picture: 'star' })),
    { name: 'mole', bone: 'mole', picture: 'mole' },
  ],
  skins: { z5: {} },
  clips: {
    animation: {
      duration: 1.5,
      bones: {
        rays: (t) => ({ sx: rise(t), sy: rise(t), angle: 50 * t, alpha: Math.min(1, (1 - t) * 5) }),
        mole: (t) => ({
          ...{ sx: 1.5 * rise(t), sy: 1.5 * rise(t), angle: 9 * Math.sin(t * 16), alpha: Math.min(1, (1 - t) * 5) },
          y: 26 * Math.abs(Math.sin(t * 12)) * (1 - t),
        }),
        ...Object.fromEntries(
          STARS.map((a, i): [string, Motion] => [
            `star${i}`,
            (t) => {
              const far = 1 - (1 - t) ** 3;
              const [x, y] = [300 * Math.cos(a) * far, 170 * Math.sin(a) * far - 60 * t * t];
              return {
                x,
                y,
                angle: 220 * t,
                sx: 0.5 + 0.7 * far,
                sy: 0.5 + 0.7 * far,
                alpha: Math.min(1, (1 - t) * 4),
              };
            },
          ]),
        ),
      },
    },
  },
};

export default { bang, won } satisfies Record<string, Puppet>;
