import { blob, box, dark, each, ell, flat, INK, light, line, poly, put, solid } from '@content/figures/paint';
import { GOLD, IRON, pole, wall } from '../building';
import { meadow, strewn } from '../Landscape';
import { bush, cloud, many, ridge, times, tree } from '../nature';
import type { Scene } from '../Scene';

const CONCRETE = '#c8c6ba';
const OLIVE = '#93a85c';
const CHIMNEY = '#d97a55';

const sandbag = (x: number, y: number) =>
  solid(
    blob(`${x - 17},${y} ${x - 14},${y - 12} ${x},${y - 15} ${x + 14},${y - 12} ${x + 17},${y} ${x},${y + 2}`),
    '#e3c68d',
    { s: 4, w: 4.5 },
  );

const star = (x: number, t: string) =>
  put(solid(poly('0,-17 5,-6 17,-5 8,3 11,15 0,9 -11,15 -8,3 -17,-5 -5,-6'), t, { s: 0, w: 4.5 }), x, -60);

const warningStripes = times(
  9,
  (i) =>
    flat(poly(`${-70 + i * 20},-90 ${-60 + i * 20},-90 ${-160 + i * 20},10 ${-170 + i * 20},10`), '#4a3f3a') +
    flat(poly(`${30 + i * 20},-90 ${40 + i * 20},-90 ${-60 + i * 20},10 ${-70 + i * 20},10`), '#4a3f3a'),
);

const base = (t: string) =>
  solid(blob('-84,-206 -96,-232 -76,-252 -50,-246 -44,-262 -18,-258 -26,-236 -52,-222 -68,-200'), '#fffaf4', {
    s: 6,
    w: 0,
  }) +
  wall(poly('-88,-90 -82,-204 -56,-204 -50,-90'), CHIMNEY, {
    s: 6,
    inner: flat(box(-100, -192, 80, 14, 0), '#fff6e2') + flat(box(-100, -160, 80, 14, 0), '#fff6e2'),
  }) +
  line('M64 -170V-246', INK, 5) +
  line('M52 -214H76M56 -230H72', INK, 4) +
  flat(ell(64, -248, 5), '#ff9d45') +
  wall(box(14, -186, 84, 90, 6), OLIVE, {
    s: 10,
    inner:
      flat(blob('10,-130 40,-140 50,-110 20,-100'), dark(OLIVE, 0.25)) +
      flat(blob('70,-190 100,-186 100,-150 80,-160'), dark(OLIVE, 0.25)),
  }) +
  wall(box(8, -194, 96, 14, 5), light(OLIVE, 0.25), { s: 3 }) +
  wall(box(26, -168, 60, 24, 5), '#8fe3ff', {
    s: 0,
    w: 4.5,
    inner: line('M40 -172L28 -140M54 -172L42 -140', '#fff', 6, 0.6) + line('M56 -170V-140', INK, 3),
  }) +
  pole(-24, -128, 76, t) +
  wall(box(-104, -112, 208, 114, 8), CONCRETE, {
    s: 12,
    inner: line('M-90 -70H-60M60 -30H90M62 -84H84', dark(CONCRETE, 0.3), 4),
  }) +
  wall(box(-110, -122, 220, 19, 6), light(CONCRETE, 0.4), { s: 4 }) +
  wall(box(-42, -88, 84, 90, 6), GOLD, { s: 0, inner: warningStripes }) +
  solid(box(-31, -76, 62, 78, 3), IRON, {
    s: 0,
    w: 4.5,
    inner: line('M-40 -62H40M-40 -48H40M-40 -34H40M-40 -20H40M-40 -6H40', dark(IRON, 0.45), 4),
  }) +
  star(74, t) +
  star(-74, t) +
  each(
    [
      [-62, 0],
      [-92, 0],
      [-77, -14],
      [62, 0],
      [92, 0],
      [78, -14],
    ],
    ([x, y]) => sandbag(x, y),
  );

const house = (x: number, y: number, w: number, h: number, colour: string, lit: string) =>
  flat(box(x, y - h, w, h, 2), colour) +
  flat(box(x + w * 0.74, y - h, w * 0.26, h, 0), dark(colour, 0.08)) +
  times(Math.floor(h / 30), (row) =>
    each([0.16, 0.46], (part) => flat(box(x + w * part, y - h + 14 + row * 30, w * 0.16, 14, 1), lit)),
  );

/** What a town needs most stands on the tallest roof. */
const doughnut = put(
  line('M-18 30V58M18 30V58', '#a9a892', 6) +
    `<path d="${ell(0, 0, 44)}${ell(0, 0, 15)}" fill="#e6bd84" fill-rule="evenodd"/>` +
    `<path d="${blob('-38,-4 -26,-32 4,-39 30,-26 38,2 28,14 20,26 6,22 -8,30 -18,18 -32,14')}${ell(0, 0, 15)}" fill="#f7a9b4" fill-rule="evenodd"/>` +
    each(
      [
        [-24, -10, 30],
        [-10, -28, -30],
        [16, -26, 50],
        [28, -4, 0],
        [14, 20, -40],
        [-18, 16, 20],
      ],
      ([x, y, turn]) => put(flat(box(-5, -2, 10, 4, 2), '#fffbe8'), x, y, turn),
    ),
  424,
  664,
);

const waterTower = put(
  line('M-24 40L-16 -40M24 40L16 -40M-21 14L18 -14M21 14L-18 -14', '#b0a98c', 5) +
    flat(box(-32, -88, 64, 50, 6), '#d9b48c') +
    flat(box(10, -88, 22, 50, 4), '#c79f78') +
    flat(poly('-38,-86 0,-112 38,-86'), '#b98f70') +
    line('M-32 -72H32M-32 -54H32', '#c79f78', 3.5),
  560,
  884,
);

/** Strictly military. */
const laundry = put(
  line('M-96 0V-56M96 0V-56', '#b79a6c', 7) +
    line('M-96 -50Q0 -34 96 -50', '#9f9878', 3.5) +
    flat(blob('-78,-46* -48,-42* -46,-14* -57,-12* -61,-26 -66,-13* -78,-15*'), '#c9d79a') +
    flat(blob('-32,-41* -8,-39* -4,-26 6,-16 0,-8 -16,-10 -30,-20'), '#ffd3a6') +
    line('M-31 -35H-8', '#ff9d6c', 4) +
    flat(blob('14,-40* 62,-44* 60,-20* 40,-12* 38,-26 20,-12*'), '#fffaf0') +
    each(
      [
        [26, -34],
        [46, -34],
        [36, -26],
      ],
      ([x, y]) => flat(ell(x, y, 3.4), '#ff9fb0'),
    ) +
    each([-74, -52, -28, -12, 18, 58], (x) => flat(box(x - 2, -49, 4, 10, 1.5), '#b98a5c')),
  290,
  1004,
);

const hedgehog = (x: number, y: number, size: number) =>
  put(
    line('M-26 2L24 -46M26 2L-24 -46M0 6V-54', '#8e9289', 11) +
      line('M-24 -2L22 -46M24 -2L-22 -46', '#b4b8ab', 4) +
      flat(ell(0, -58, 16, 7), '#c9a76c') +
      flat(ell(-3, -66, 8, 7), '#fff3c4') +
      flat(poly('5,-68 13,-65 5,-62'), '#ffae4f') +
      flat(ell(0, -68, 1.8), INK),
    x,
    y,
    0,
    size,
  );

/** On manoeuvre. */
const duck = (x: number, y: number, size: number, feathers: string) =>
  put(
    line('M-4 0V-8M6 0V-8', '#ff9d45', 4) +
      flat(blob('-22,-22* -16,-8 4,-5 18,-12 18,-24 4,-24'), feathers) +
      flat(ell(12, -32, 11, 10), feathers) +
      flat(blob('-2,-33* -1,-45 13,-48 25,-34*'), '#7f9350') +
      flat(poly('22,-31 33,-28 22,-25'), '#ff9d45') +
      flat(ell(16, -30, 2), INK),
    x,
    y,
    0,
    size,
  );
const ducks =
  duck(452, 1294, 1.5, '#fffaf0') +
  many(
    duck,
    [
      [374, 1296, 0.9],
      [322, 1290, 0.9],
      [262, 1298, 0.9],
    ],
    '#ffe06a',
  );

/** It has been there since the last time line. */
const gum = put(
  flat(blob('-16,2 -14,-6 -2,-8 12,-6 17,1 6,6 -8,6'), '#ff9fc0') +
    line('M0 -4Q6 -18 10 -22', '#ff9fc0', 5) +
    line('M-8 -3H-2', '#ffd3e2', 3),
  470,
  1160,
);

export const modern: Scene = {
  base,
  rubble: [CONCRETE, OLIVE, CHIMNEY],
  landscape: {
    sky: ['#9dbfa4', '#dbe3bd', '#fff4d2'],
    sun: { x: 604, y: 224, colour: '#fff3bd' },
    haze: '#fff6dc',
    ground: ['#b9c163', '#8c9c48'],
    path: '#d9d6cf',
    layers: {
      sky:
        cloud(190, -66, 1, 0.7, '#fffdf2', '#dfe6cc') +
        cloud(566, -96, 0.8, 0.6, '#fffdf2', '#dfe6cc') +
        cloud(150, 210, 1.1, 0.8, '#fffdf2', '#dfe6cc') +
        cloud(660, 330, 0.8, 0.75, '#fffdf2', '#dfe6cc') +
        cloud(60, 500, 0.8, 0.5, '#fffdf2', '#dfe6cc'),
      far:
        house(-14, 930, 84, 190, '#d3d6b4', '#f9f3c9') +
        house(60, 930, 70, 130, '#dbdcbd', '#f9f3c9') +
        house(136, 930, 86, 210, '#cdd2ae', '#f9f3c9') +
        house(232, 930, 76, 150, '#d9dbb9', '#f9f3c9') +
        house(370, 930, 108, 214, '#cdd2ae', '#f9f3c9') +
        house(318, 930, 62, 110, '#dddfc2', '#f9f3c9') +
        house(486, 930, 72, 120, '#d6d9b6', '#f9f3c9') +
        house(610, 930, 80, 180, '#cdd2ae', '#f9f3c9') +
        house(684, 930, 84, 140, '#d9dbb9', '#f9f3c9') +
        doughnut +
        waterTower,
      mid:
        ridge('#d6d996', 905, 915, 905, 915, 925, 905, 900) +
        many(
          tree,
          [
            [30, 966, 0.95],
            [108, 972, 0.66],
            [722, 966, 0.95],
            [650, 972, 0.66],
          ],
          '#b9c884',
          '#bda27c',
        ) +
        ridge('#cbd07f', 958, 965, 980, 980, 972, 965, 955) +
        laundry,
      near:
        many(
          bush,
          [
            [16, 1044, 1.15],
            [740, 1044, 1.15],
          ],
          '#aab866',
        ) +
        hedgehog(500, 1044, 0.9) +
        hedgehog(560, 1048, 0.62) +
        ridge('#c2c968', 1040, 1036, 1042, 1036, 1042, 1036, 1042),
      front:
        meadow(['#a2ae52', '#9aa74e', '#81903f']) +
        ducks +
        bush(0, 1348, 1.6, '#7f8f43') +
        bush(752, 1348, 1.7, '#7f8f43') +
        flat(ell(0, 1352, 105, 13), '#7f8f43') +
        flat(ell(750, 1352, 112, 13), '#7f8f43'),
    },
    paving: (r) =>
      strewn(r, 26, (x, y) => flat(ell(x, y, 3 + r() * 5, 2 + r() * 1.5), '#c6c2ba')) +
      times(8, (i) => flat(box(i * 108 - 30, 1142, 56, 10, 3), '#fffdf2')) +
      flat(ell(150, 1176, 30, 9), '#bdb9b2') +
      line('M134 1173H166M130 1178H170', '#aaa69f', 3) +
      line('M300 1100L316 1112L308 1122L326 1132', '#bdb9b2', 4) +
      gum,
  },
};
