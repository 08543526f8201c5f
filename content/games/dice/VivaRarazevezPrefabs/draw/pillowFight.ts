import { boxAround } from '@content/figures/bounds';
import { C } from '@content/interface/draw/colours';
import { fill, glint, line, shape } from '@content/interface/draw/svg';
import type { BonePose, Puppet } from '@tools/build/types';

// Three alike: everybody is up, and the pillows fly.

const PILLOW =
  'M-60 38Q-78 46 -74 26Q-66 0 -74 -28Q-78 -48 -58 -40Q0 -54 58 -40Q78 -48 74 -28Q66 0 74 26Q78 46 60 38Q0 52 -60 38Z';
const pillow = (colour: string, stripe: string) =>
  shape(PILLOW, colour, { ink: 6.5, dx: -8, dy: -9, inside: line('M-90 0Q0 14 90 0', 17, stripe, 'opacity=".75"') }) +
  line('M-54 -28Q-46 -22 -42 -14M54 -28Q46 -22 42 -14M-54 27Q-46 22 -42 14M54 27Q46 22 42 14', 4) +
  glint(-38, -30, 4.5, 13, -8, 0.9);
const feather =
  fill(
    'M-24 8C-20 -12 4 -18 26 -10C14 8 -6 14 -24 8Z',
    C.white,
    `stroke="${C.ink}" stroke-width="4.5" stroke-linejoin="round"`,
  ) + line('M-30 12L10 -4', 3.5, '#b9c2e0');

const LENGTH = 1.8;
const FEATHERS = 16;
const PILLOWS = 3;
const COLOURS = [
  ['#ffd3e3', '#ff9fc0'],
  ['#cfe6ff', '#8cc0f5'],
  ['#fff0c4', '#ffcf6b'],
] as const;

/** Scattered, but always the same way. */
const chance = (i: number, j: number) => {
  const x = Math.sin(i * 127.1 + j * 311.7) * 43758.5453;
  return x - Math.floor(x);
};

/** 750 wide around the dice. */
export function pillowFight(): Puppet {
  const pictures: Puppet['pictures'] = { feather: { svg: feather, ...boxAround(feather) } };
  COLOURS.forEach(([colour, stripe], i) => {
    const svg = pillow(colour, stripe);
    pictures[`pillow${i + 1}`] = { svg, ...boxAround(svg) };
  });
  const bones: Record<string, (t: number) => BonePose> = {};
  for (let i = 0; i < FEATHERS; i++) {
    const [from, out, high] = [(i % 3) * 236 - 236, 420 * (chance(i, 1) - 0.5), 240 + 180 * chance(i, 2)];
    bones[`feather${i}`] = (t) => {
      const burst = 1 - (1 - Math.min(1, t * 3)) ** 3;
      const sway = Math.sin(t * 9 + i) * 26 * t;
      return {
        x: from + out * burst + sway,
        y: high * burst - 330 * Math.max(0, t - 0.22) ** 1.3,
        angle: 360 * chance(i, 3) + 70 * Math.sin(t * 8 + i * 2),
        sx: 0.7 + 0.5 * chance(i, 4),
        sy: 0.7 + 0.5 * chance(i, 4),
        alpha: t < 0.02 ? 0 : Math.min(1, (1 - t) * 4),
      };
    };
  }
  for (let i = 0; i < PILLOWS; i++) {
    const side = i === 1 ? -1 : 1;
    bones[`pillow${i + 1}`] = (t) => {
      const u = Math.min(1, Math.max(0, t * 1.6 - i * 0.2));
      return {
        x: side * (u - 0.5) * 1000,
        y: 104 + i * 44 + 4 * 130 * u * (1 - u),
        angle: -side * 420 * u,
        alpha: u > 0 && u < 1 ? 1 : 0,
      };
    };
  }
  const names = Object.keys(bones);
  return {
    page: 'joy',
    pictures,
    bones: names.map((name) => ({ name, parent: null, x: 0, y: 0, angle: 0 })),
    slots: names.map((name) => ({ name, bone: name, picture: name.startsWith('pillow') ? name : 'feather' })),
    clips: { animation: { duration: LENGTH, bones } },
  };
}
