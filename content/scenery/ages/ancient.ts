import { blob, box, dark, each, ell, flat, INK, light, line, poly, put, solid } from '@content/figures/paint';
import { arch, GOLD, pole, slab, wall } from '../building';
import { inRows } from '../Landscape';
import { bush, cloud, fern, many, palm, pebble, ridge, times } from '../nature';
import type { Scene } from '../Scene';

const MARBLE = '#fff0d2';
const ROOF = '#e07a4b';

const column = (x: number) =>
  wall(box(x - 10, -122, 20, 92, 3), MARBLE, {
    s: 6,
    inner: line(`M${x - 3} -122V-30M${x + 4} -122V-30`, dark(MARBLE, 0.2), 3),
  }) +
  slab(x - 14, -130, 28, 12, MARBLE, 4) +
  slab(x - 14, -38, 28, 12, MARBLE, 4);

const goldenDoor = put(
  solid(arch(27, 88), '#7a3f2c', { s: 0 }) +
    solid(blob('-21,0* -21,-64* 0,-80 21,-64* 21,0*'), '#e89a12', {
      s: 4,
      w: 4,
      inner:
        line('M0 0V-80', INK, 4) +
        each([-20, -42], (y) => flat(ell(-11, y, 4), '#ffe08a') + flat(ell(11, y, 4), '#ffe08a')),
    }),
  0,
  -24,
);

const base = (t: string) =>
  pole(0, -210, 46, t) +
  wall(box(-88, -124, 176, 100, 2), '#c9774f', { s: 0, inner: flat(box(-90, -124, 180, 16, 0), '#5a1f3f', 0.25) }) +
  goldenDoor +
  each([-50, 50], (x) =>
    solid(blob(`${x - 13},-116* ${x + 13},-116* ${x + 13},-56* ${x},-46* ${x - 13},-56*`), t, {
      s: 3,
      w: 4.5,
      inner: flat(ell(x, -84, 7), GOLD),
    }),
  ) +
  each([-82, -32, 32, 82], column) +
  wall(box(-104, -146, 208, 20, 3), MARBLE, {
    s: 5,
    inner: times(12, (i) => flat(box(-96 + i * 17, -140, 9, 14, 0), t)),
  }) +
  wall(poly('-112,-146 0,-208 112,-146'), ROOF, { s: 6 }) +
  solid(poly('-78,-152 0,-194 78,-152'), MARBLE, { w: 4.5 }) +
  solid(ell(0, -166, 12), GOLD, { s: 3, w: 4, hl: [-4, -170, 4, 2.5, -30] }) +
  each([-34, 34], (x) => solid(ell(x, -159, 6), GOLD, { s: 1, w: 3.5 })) +
  each([-112, 112], (x) => solid(ell(x, -150, 9), GOLD, { s: 3, w: 4.5 })) +
  slab(-98, -26, 196, 11, MARBLE) +
  slab(-106, -17, 212, 11, MARBLE) +
  slab(-114, -8, 228, 11, MARBLE);

const pyramid = (x: number, y: number, half: number, colour: string) =>
  flat(poly(`${x - half},${y} ${x},${y - half * 1.25} ${x + half},${y}`), colour) +
  flat(poly(`${x + half * 0.18},${y} ${x},${y - half * 1.25} ${x + half},${y}`), dark(colour, 0.1));

/** The top is still missing. They have been waiting for the crane driver since lunch. */
const buildingSite = put(
  flat(poly('-120,10 -46,-92 -46,-104 -20,-104 -20,-116 26,-116 26,-104 48,-104 48,-92 120,10'), '#eecb98') +
    flat(poly('22,10 16,-116 26,-116 26,-104 48,-104 48,-92 120,10'), '#e0b684') +
    line('M-16 -116V-176L58 -160M-16 -172L-40 -150V-104M54 -160V-138', '#c39a78', 5) +
    flat(box(40, -138, 28, 20, 2), '#f6dcb0') +
    flat(box(40, -126, 28, 8, 2), '#d9b084'),
  214,
  900,
);

/** The nose is in safe hands. */
const sphinx = put(
  flat(blob('-92,6* -96,-22 -70,-42 -20,-50 30,-44* 40,6*'), '#e9b877') +
    flat(blob('-92,6* -96,-22 -78,-36* -66,-14 -70,6*'), '#dba766') +
    flat(blob('4,6* 6,-20 30,-30 60,-8 92,-10 98,6*'), '#f1c88b') +
    flat(blob('4,-30* 2,-76 20,-98 46,-98 64,-76 66,-30* 50,-24 20,-24'), '#7fc4c4') +
    line('M10 -40L20 -76M60 -40L50 -76', '#f6dc9c', 6) +
    flat(blob('18,-46* 18,-80 34,-88 52,-80 52,-46* 36,-32'), '#f4cf98') +
    line('M25 -66H31M41 -66H47', '#8a6a52', 4.5) +
    line('M30 -44Q36 -40 43 -44', '#c08a5c', 4) +
    put(flat(box(-12, -4.5, 24, 9, 4), '#fff3e0') + flat(box(-4, -4.5, 8, 9, 0), '#ffd9bd'), 36, -55, -20) +
    put(flat(box(-12, -4.5, 24, 9, 4), '#fff3e0') + flat(box(-4, -4.5, 8, 9, 0), '#ffd9bd'), 36, -55, 40),
  420,
  966,
);

const amphora = (x: number, y: number, size: number, colour: string) =>
  put(
    line('M-9 -44Q-22 -42 -15 -28M9 -44Q22 -42 15 -28', dark(colour, 0.2), 5) +
      flat(blob('-7,2* -18,-16 -16,-32 -7,-42 -9,-52* 9,-52* 7,-42 16,-32 18,-16 7,2*'), colour) +
      flat(blob('-10,-12 -11,-30 -4,-36 -5,-14'), light(colour, 0.5)) +
      line('M-15 -24Q0 -19 15 -24', '#fff3dc', 4),
    x,
    y,
    0,
    size,
  );

/** Rolls home the sun, or something. */
const beetle = put(
  flat(ell(34, -22, 25), '#ffd35c') +
    flat(ell(28, -31, 10, 7), '#fff2b8') +
    line('M-6 -8L2 2M-20 -8L-24 3M8 -14L16 -22', '#2f6d7a', 5) +
    flat(blob('-36,-2* -34,-22 -14,-30 4,-22 8,-4 0,2*'), '#3f97a0') +
    flat(blob('-26,-16 -12,-26 0,-20 -10,-14'), '#8fd6d0') +
    line('M-12 -29L-14 1', '#2f6d7a', 3.5) +
    flat(ell(11, -10, 8, 8), '#2f6d7a') +
    flat(ell(13, -13, 2.4), '#fff'),
  352,
  1296,
);

const cactus = (x: number, y: number, size: number, colour: string) =>
  put(
    line('M0 0V-70M0 -26H-24V-48M0 -38H22V-58', colour, 19) +
      line('M-4 -4V-68M-27 -30V-46M18 -42V-56', light(colour, 0.4), 3.5) +
      flat(ell(0, -80, 7, 5), '#ff9fb0'),
    x,
    y,
    0,
    size,
  );

export const ancient: Scene = {
  base,
  rubble: [MARBLE, ROOF, GOLD],
  landscape: {
    sky: ['#3fbcc8', '#b4ebdc', '#ffedc0'],
    sun: { x: 168, y: 226, colour: '#fff0a8', r: 92 },
    haze: '#fff2cf',
    ground: ['#f2cd79', '#dfa957'],
    path: '#fbe8d3',
    layers: {
      sky: cloud(566, -70, 0.9, 0.7) + cloud(560, 150, 0.8, 0.6) + cloud(690, 420, 0.7, 0.5) + cloud(60, 540, 0.6, 0.5),
      far: pyramid(560, 900, 170, '#f3d7a0') + pyramid(420, 910, 110, '#f6deac') + buildingSite,
      mid:
        ridge('#f6dfa4', 880, 905, 895, 915, 925, 900, 885) +
        many(
          palm,
          [
            [26, 968, 0.9],
            [110, 976, 0.62],
            [724, 968, 0.94],
            [648, 976, 0.64],
          ],
          '#a5cf8e',
          '#d9b98a',
        ) +
        sphinx +
        ridge('#f3d48c', 952, 965, 985, 985, 972, 965, 950),
      near:
        many(
          bush,
          [
            [14, 1044, 1.1],
            [742, 1044, 1.1],
          ],
          '#a9c979',
        ) +
        amphora(222, 1044, 0.9, '#e39a6c') +
        amphora(258, 1046, 0.66, '#dd8d62') +
        amphora(556, 1044, 0.8, '#e39a6c') +
        ridge('#f4d182', 1040, 1036, 1042, 1036, 1042, 1036, 1042),
      front:
        cactus(158, 1308, 0.9, '#6fb77a') +
        cactus(584, 1430, 1, '#6fb77a') +
        beetle +
        many(
          pebble,
          [
            [246, 1272, 1],
            [268, 1278, 0.7],
            [500, 1290, 1.1],
            [534, 1262, 0.7],
            [210, 1400, 1.2],
            [430, 1420, 0.9],
          ],
          '#e9b765',
        ) +
        line(
          'M180 1344Q300 1330 420 1344T640 1340M110 1392Q240 1376 370 1392T610 1388M230 1448Q340 1436 450 1450',
          '#d49c4c',
          6,
          0.6,
        ) +
        fern(0, 1350, 1.5, '#8fae5c') +
        fern(750, 1352, 1.6, '#8fae5c'),
    },
    paving: (r) =>
      inRows(
        r,
        4,
        (x, y, row) =>
          flat(box(x, y - 9, 62, 19, 5), ['#f3d9c0', '#fff6e8', '#f7dfc6', '#fdf0dd'][(row + Math.round(r() * 3)) % 4]),
        70,
      ) +
      times(14, (i) => put(flat(box(-6, -6, 12, 12, 1), i % 2 ? '#7fc9c4' : '#e99a72', 0.55), 24 + i * 54, 1100, 45)),
    edge: (x, y, size, i) => pebble(x, y + 2, size * 1.1, i % 2 ? '#e9bd6b' : '#f6dc9a'),
  },
};
