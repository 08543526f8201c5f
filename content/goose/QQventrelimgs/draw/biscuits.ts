import { C } from '@content/interface/draw/colours';
import { dish, gearOutline, type Material } from '@content/interface/draw/gears';
import { circle, clip, fill, group, line, mix, polygon, shape } from '@content/interface/draw/svg';
import { P } from './dyes';

const TEETH = 8;
const INK = 5;

/** Bakeries and tins. They mesh like any gear, and nobody eats them before the battle is over. */
const DOUGH: Record<Material, { face: string; dark: string; light: string }> = {
  wood: { face: P.biscuit, dark: P.crust, light: '#fbe0a6' },
  iron: { face: '#a8683c', dark: '#7a4527', light: '#fff6e6' },
  gold: { face: '#ffb3c4', dark: '#e57f98', light: '#ffffff' },
  tool: { face: '#9fb1bd', dark: '#6f8492', light: '#dbe6ec' },
  strength: { face: '#ff8f4a', dark: '#d95c22', light: '#ffd08a' },
  strengthOff: { face: '#c9bfae', dark: '#978c7c', light: '#e4dccd' },
};

const around = (
  count: number,
  radius: number,
  offset: number,
  draw: (x: number, y: number, degrees: number, i: number) => string,
) =>
  Array.from({ length: count }, (_, i) => {
    const degrees = i * (360 / count) + offset;
    const a = (degrees * Math.PI) / 180;
    return draw(radius * Math.cos(a), radius * Math.sin(a), degrees, i);
  }).join('');

const SPRINKLES = ['#ffffff', '#7fd8ff', '#ffe26a', '#9fe08a'];

/** Holes, icing, sprinkles: the level is read without its colour too. */
function topping(make: Material): string {
  const { dark, light } = DOUGH[make];
  switch (make) {
    case 'wood':
      return (
        around(TEETH, 47, 0, (x, y) => fill(circle(x, y, 2.9), dark)) +
        around(TEETH, 39.5, 22.5, (x, y) => fill(circle(x, y, 2.3), dark))
      );
    case 'iron':
      return line(
        Array.from({ length: 33 }, (_, i) => {
          const a = (i * Math.PI) / 16;
          const r = i % 2 ? 38.5 : 48;
          return `${i ? 'L' : 'M'}${(r * Math.cos(a)).toFixed(1)} ${(r * Math.sin(a)).toFixed(1)}`;
        }).join(''),
        4,
        light,
      );
    case 'gold':
      return (
        around(TEETH, 49, 0, (x, y, turn, i) => group(x, y, line('M-2.5 0H2.5', 4.5, SPRINKLES[i % 4]), 1, turn + 40)) +
        around(TEETH, 39.5, 22.5, (x, y, turn, i) =>
          group(x, y, line('M-2.5 0H2.5', 4.5, SPRINKLES[(i + 2) % 4]), 1, turn - 30),
        )
      );
    case 'tool':
    case 'strengthOff':
      return around(TEETH, 48.5, 0, (x, y) => fill(circle(x, y, 3), dark));
    case 'strength':
      return around(TEETH, 47, 0, (x, y, turn) => group(x, y, line('M-3 -5L3 0L-3 5', 3.4, '#ffe9c4'), 1, turn));
  }
}

export const biscuitThickness = (make: Material) =>
  fill(
    gearOutline(),
    mix(DOUGH[make].dark, C.ink, 0.4),
    `stroke="${C.ink}" stroke-width="${INK}" stroke-linejoin="round"`,
  );

export function biscuit(make: Material): string {
  const { face, dark } = DOUGH[make];
  const iced = make === 'gold';
  return (
    shape(gearOutline(), iced ? '#e2a04c' : face, { ink: INK, dx: -3, dy: -4, dark: iced ? P.crust : dark }) +
    (iced
      ? shape(gearOutline(0, { root: 43.5, tip: 54, rootWidth: 11.5, tipWidth: 6.4 }), face, {
          ink: 0,
          dx: -2,
          dy: -3,
          dark,
        })
      : '') +
    topping(make) +
    line('M-39 -16A42 42 0 0 1 -16 -39', 4, '#fff', 'opacity=".6"')
  );
}

// ---- the pointer: a goose on a plate. It turns, and pecks whatever it faces.

export const plate = () =>
  shape(circle(0, 0, 45), P.plate, { ink: INK, dx: -3, dy: -4, dark: '#cfc3a8' }) +
  line(circle(0, 0, 37), 3.5, P.leaf) +
  line(circle(0, 0, 30), 2, '#ddd2ba');

/** Seen from above, beak to the right. */
export const peckingGoose = () => {
  const body =
    'M-38 -9C-28 -12 -14 -10 -6 -10C-2 -22 12 -26 24 -22C36 -18 40 -9 40 0C40 9 36 18 24 22C12 26 -2 22 -6 10C-14 10 -28 12 -38 9C-43 4 -43 -4 -38 -9Z';
  const side = (k: 1 | -1) =>
    fill(circle(21, k * 12, 5, 5.6), C.ink) +
    fill(circle(22.6, k * 12 - 2, 1.8), '#ffffff') +
    line(`M11 ${k * 19}L28 ${k * 15.5}`, 4);
  return (
    shape(polygon('32 -12, 47 -8, 62 -2.5, 62 2.5, 47 8, 32 12', 4), '#ff9a35', {
      ink: INK,
      dx: -1,
      dy: -3,
      dark: '#d9701a',
    }) +
    line('M46 -3H50M46 3H50', 2.6) +
    shape(body, '#fffaf0', { ink: INK, dx: -1, dy: -5, dark: '#d8cbc4' }) +
    side(-1) +
    side(1)
  );
};
/** Its collar. */
export const collarBell = () =>
  shape(circle(0, 0, 14), P.leaf, { ink: INK, dx: -2, dy: -3, dark: P.leafDark }) +
  shape(circle(0, 0, 6.5), C.gold, { ink: 0, dx: -1, dy: -2, dark: C.goldDark });

// ---- the board

/** Cells are plates on a picnic cloth. */
export const setPlate = (free: boolean) =>
  fill(circle(0, 1, 37), P.clothDark) +
  fill(circle(0, 0, 34), '#a9d3b4') +
  line(circle(0, 0, 26), 2.5, '#8fc09d') +
  (free ? line('M-12 0H12M0 -12V12', 7, '#ffffff', 'opacity=".9"') : fill(circle(0, 0, 4), '#8fc09d'));

/** A wing that has lifted things. */
export const flexedWing = () =>
  shape(
    'M40 22C30 36 -8 40 -26 28C-40 18 -38 -6 -32 -20L-35 -36L-22 -30L-15 -43L-5 -32L8 -38C9 -24 4 -14 -8 -11C-10 -6 -10 -2 -9 3C2 -14 30 -14 41 4Z',
    '#fffaf0',
    { ink: 7, dx: -3, dy: -6, dark: '#d8c6c0' },
  ) + line('M4 6C10 0 20 0 26 6M-22 -20V-10', 5, '#d8c6c0');

export const strengthFace = (on: boolean) =>
  fill(circle(0, 0, 37), C.ink) + fill(circle(0, 0, 33), on ? '#ffd98f' : '#d8d1c6') + group(1, 0, flexedWing(), 0.56);

/** What everybody fights about. */
export const loaf = () => {
  const d = 'M-40 14C-48 2 -42 -18 -26 -24C-6 -32 22 -30 36 -18C48 -8 48 10 38 18C20 28 -24 28 -40 14Z';
  return group(
    0,
    0,
    shape(d, '#e6a24c', { ink: 7, dx: -4, dy: -9, dark: '#b8702c' }) +
      clip(d, [-20, 2, 24].map((x) => line(`M${x - 7} 2L${x + 5} -22`, 8, '#ffe0a0')).join('')) +
      line('M-32 -8C-28 -14 -24 -17 -18 -19', 6, '#fff0cc'),
    1.02,
    -14,
  );
};
export const glazeDish = (make: 'wood' | 'iron' | 'gold') =>
  dish({ wood: '#8a5a2c', iron: '#5a3320', gold: '#a04a62' }[make]);
