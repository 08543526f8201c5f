import { blob, box, dark, each, ell, flat, INK, light, line, mix, put, solid } from '@content/figures/paint';
import { random } from '@content/scenery/nature';

// Terraces, one for each bend of the serpent: its paths hang from the window's upper edge, 100 apart. Nothing here has an
// ink line; what matters moves in front of it.

export const FIELD = { w: 820, row: 100, rows: 14 };
const GRASS = ['#c9dd86', '#bfd67c'];
const PATH = '#f0dca2';

/** One terrace, 820 × 100, its path in the middle; `odd` ones are a shade darker. */
export function terrace(odd: boolean, seed: number): string {
  const r = random(seed);
  const grass = GRASS[odd ? 1 : 0]!;
  const wave = (y: number, depth: number) =>
    Array.from({ length: 13 }, (_, i) => `${i * 70 - 10},${Math.round(y + (r() - 0.5) * depth)}`);
  const path = blob([...wave(20, 6), ...wave(82, 6).toReversed()].join(' '), true, 0.3);
  const tufts = each(
    Array.from(
      { length: 7 },
      (_, i) => [Math.round(40 + i * 116 + r() * 60), 94 + Math.round(r() * 3), 0.6 + r() * 0.4] as const,
    ),
    ([x, y, size]) => put(line('M-9 0Q-8 -7 -12 -12M0 0V-15M9 0Q8 -7 12 -12', dark(grass, 0.16), 4), x, y, 0, size),
  );
  const pebbles = each(
    Array.from({ length: 9 }, () => [Math.round(r() * 800), Math.round(30 + r() * 44), 3 + r() * 5] as const),
    ([x, y, size]) => flat(ell(x, y, size, size * 0.6), dark(PATH, 0.1)),
  );
  return (
    flat(box(0, 0, FIELD.w, 101, 0), grass) +
    flat(box(0, 0, FIELD.w, 9, 0), light(grass, 0.35)) +
    put(flat(path, dark(PATH, 0.14)), 0, -5) +
    flat(path, PATH) +
    pebbles +
    tufts
  );
}

/** Above the first terrace: the sky has no room here. */
export const hedge = () =>
  flat(box(0, 0, FIELD.w, 60, 0), mix(GRASS[0]!, '#5c9a5a', 0.55)) +
  each(
    Array.from({ length: 15 }, (_, i) => i),
    (i) => flat(ell(i * 60 - 10, 52 + (i % 3) * 4, 44, 26), i % 2 ? '#84b963' : '#92c56c'),
  );

// ---- the wall, seen from where the heroes stand; its upper edge is where the serpent must not come

const STONE = '#cfc6b4';
export const WALL = { w: 820, h: 300 };

const PLANK = '#d9a566';
/** The walk behind the wall, 42 for each plank. */
const planks = (count: number) =>
  each(
    Array.from({ length: count }, (_, i) => i),
    (i) =>
      flat(box(0, i * 42, 820, 43, 0), i % 2 ? PLANK : mix(PLANK, '#c98846', 0.25)) +
      flat(box(0, i * 42, 820, 4, 0), dark(PLANK, 0.2)) +
      each([0, 1, 2], (k) =>
        line(`M${110 + k * 290 + (i % 2) * 140} ${i * 42 + 4}V${i * 42 + 40}`, dark(PLANK, 0.2), 3.5),
      ),
  );

/** Battlements, a walk of planks, and the rails of the heroes' cart. The line of defeat is at y = 0. */
export const wall = () =>
  each(
    Array.from({ length: 9 }, (_, i) => i * 92 - 368),
    (x) =>
      solid(box(x - 31, -34, 62, 62, 8), STONE, {
        s: 7,
        w: 5.5,
        hl: [x - 16, -24, 8, 3.5, -8],
        inner: line(`M${x - 40} -4H${x + 40}M${x - 6} -4V30`, dark(STONE, 0.3), 3.5),
      }),
  ) +
  solid(box(-420, 14, 840, 34, 4), STONE, {
    s: 6,
    w: 5.5,
    inner: each(
      Array.from({ length: 12 }, (_, i) => i * 74 - 400),
      (x) => line(`M${x} 10V52`, dark(STONE, 0.25), 3.5),
    ),
  }) +
  put(planks(5), -410, 50) +
  solid(box(-420, 236, 840, 18, 3), '#a86a32', { s: 4, w: 5 });

export const RAIL = { w: 820, h: 34 };
export const rail = () =>
  each(
    Array.from({ length: 18 }, (_, i) => i * 48 - 408),
    (x) => solid(box(x - 9, -14, 18, 30, 3), '#8a5a32', { s: 3, w: 4 }),
  ) +
  line('M-420 0H420', INK, 15) +
  line('M-420 -1H420', '#a9b8c8', 8) +
  line('M-420 -3H420', '#e4edf5', 2.5);

/** The heroes' cart: one for each, and they couple. 150 apart. */
export const CART = { w: 156, h: 76 };
const wheel = () => solid(ell(0, 0, 15), '#9fb0c4', { s: 4, w: 5 }) + flat(ell(0, 0, 4.5), INK);
export const cart = () =>
  line('M-84 4H84', INK, 13) +
  line('M-84 4H84', '#75879d', 6) +
  put(wheel(), -44, 24) +
  put(wheel(), 44, 24) +
  solid(box(-67, -24, 134, 44, 12), '#3fa7ff', {
    s: 7,
    w: 5.5,
    hl: [-40, -16, 12, 3.5, -4],
    inner: flat(box(-80, 10, 160, 14, 0), '#1f74c9'),
  });
