import { blob, box, cog, dark, each, ell, flat, INK, light, line, poly, put, solid } from '@content/figures/paint';
import { arch, GOLD, IRON, pole, WOOD, wall } from '../building';
import { inRows } from '../Landscape';
import { cloud, many, ridge, times } from '../nature';
import type { Scene } from '../Scene';

const BRASS = '#e3b25c';
const COPPER = '#d98a5c';
const DIAL = '#fff6dd';

const gear = (x: number, y: number, r: number, colour: string, turn = 0) =>
  put(
    solid(cog(10, r, r * 0.22), colour, { s: r * 0.14, w: 4.5 }) +
      solid(ell(0, 0, r * 0.3), dark(colour, 0.35), { s: 0, w: 4 }),
    x,
    y,
    turn,
  );

/** It strikes when attacked. */
const base = (t: string) =>
  pole(0, -232, 34, t, 44) +
  gear(-72, -70, 44, COPPER, 8) +
  gear(80, -62, 38, BRASS, 20) +
  gear(62, -116, 24, IRON, 4) +
  wall(box(-54, -184, 108, 186, 6), WOOD, {
    s: 12,
    inner:
      line('M-54 -100H54', dark(WOOD, 0.3), 4) + each([-44, 36], (x) => flat(box(x, -92, 8, 96, 3), light(WOOD, 0.3))),
  }) +
  wall(blob('-74,-176* -40,-206 0,-238* 40,-206 74,-176* 66,-166 -66,-166'), t, {
    hl: [-34, -196, 10, 4, -38],
    inner: line('M-70 -184Q0 -172 70 -184M-44 -206Q0 -196 44 -206', dark(t, 0.3), 3.5),
  }) +
  solid(ell(0, -134, 40), GOLD, { s: 5 }) +
  solid(ell(0, -134, 30), DIAL, {
    s: 0,
    w: 4.5,
    inner: times(12, (i) => put(flat(box(-1.8, -28, 3.6, 7, 1), INK), 0, -134, i * 30)),
  }) +
  line('M0 -134L-12 -146M0 -134L17 -138', INK, 5) +
  flat(ell(-10, -126, 2.8), INK) +
  flat(ell(10, -126, 2.8), INK) +
  line('M-7 -118Q0 -112 7 -118', INK, 3.5) +
  wall(box(-112, -26, 224, 28, 5), COPPER, {
    s: 6,
    inner: each([-98, -74, 74, 98], (x) => flat(ell(x, -13, 4), light(COPPER, 0.6))),
  }) +
  wall(arch(35, 84), GOLD, { s: 0 }) +
  solid(arch(26, 73), '#5a3a34', {
    s: 0,
    w: 4.5,
    inner: line('M0 -80V-34', '#e9c45c', 5) + flat(ell(0, -28, 11), '#ffd35c') + flat(ell(-3, -31, 4, 3), '#fff6c9'),
  }) +
  put(
    line('M0 0H-22', INK, 10) +
      line('M0 0H-22', IRON, 5) +
      solid(blob('-18,0 -34,-18 -46,0 -34,18'), IRON, { s: 3, w: 4.5 }),
    -54,
    -112,
  );

/** A wheel without ink, half sunk into the land. */
const wheel = (x: number, y: number, r: number, colour: string, turn = 0, teeth = 14) =>
  put(
    flat(cog(teeth, r, r * 0.15), colour) +
      flat(ell(0, 0, r * 0.66), light(colour, 0.35)) +
      each([0, 60, 120], (a) => put(flat(box(-r * 0.07, -r * 0.68, r * 0.14, r * 1.36, 0), colour), 0, 0, a)) +
      flat(ell(0, 0, r * 0.22), dark(colour, 0.12)),
    x,
    y,
    turn,
  );

/** The town hall clock. Three minutes to lunch since last year. */
const townClock = put(
  flat(poly('-34,80 -28,-120 28,-120 34,80'), '#e9cfa4') +
    flat(poly('10,-120 28,-120 34,80 14,80'), '#dcbd8f') +
    flat(blob('-40,-116* 0,-180* 40,-116*'), '#c9a08a') +
    flat(ell(0, -80, 34), '#d3a987') +
    flat(ell(0, -80, 27), '#fffaec') +
    line('M0 -80V-98M0 -80L-6 -97', '#8a6a5a', 4) +
    line('M-14 -74Q-10 -70 -6 -74M6 -74Q10 -70 14 -74', '#8a6a5a', 3) +
    flat(ell(0, -65, 3.4, 4), '#8a6a5a') +
    each([-20, 10], (y) => flat(box(-6, y, 12, 20, 6), '#fff3c4')),
  388,
  850,
);

const pipe = (d: string, colour: string) =>
  line(d, dark(colour, 0.15), 20) + line(d, colour, 14) + line(d, light(colour, 0.5), 4);

const chimney = (x: number, y: number, size: number) =>
  put(
    cloud(14, -132, 0.32, 0.85, '#fffaf0', '#f2e2cc') +
      cloud(34, -166, 0.24, 0.7, '#fffaf0', '#f2e2cc') +
      flat(poly('-17,10 -12,-96 12,-96 17,10'), '#d89c7c') +
      flat(poly('3,-96 12,-96 17,10 6,10'), '#c58a6e') +
      flat(box(-17, -108, 34, 14, 4), '#e7b495') +
      flat(box(-15, -60, 30, 8, 2), '#e7b495'),
    x,
    y,
    0,
    size,
  );

/** A tree as the people here imagine one. */
const gearTree = (x: number, y: number, size: number, colour: string) =>
  put(
    flat(box(-6, -70, 12, 76, 4), '#b9916c') +
      wheel(0, -100, 46, colour, 10, 11) +
      wheel(-34, -62, 24, light(colour, 0.2), 0, 9) +
      wheel(32, -58, 20, light(colour, 0.1), 8, 8),
    x,
    y,
    0,
    size,
  );

/** Needs winding every twenty metres. */
const mouse = put(
  line('M-40 -8Q-66 -4 -62 -22T-84 -30', '#b9805c', 4) +
    flat(blob('-42,0* -40,-26 -14,-40 18,-30 44,-6 40,0*'), '#c3ccd6') +
    flat(blob('-42,0* -42,-10 0,-8 42,-6 40,0*'), '#9fabb8') +
    flat(ell(8, -34, 11), '#c3ccd6') +
    flat(ell(8, -34, 6), '#f2a98f') +
    flat(ell(26, -18, 3), INK) +
    flat(ell(45, -5, 4.5), '#ff9d8f') +
    line('M-18 -38V-56', '#e9b44c', 6) +
    flat(ell(-28, -62, 11, 8), '#f2c45e') +
    flat(ell(-8, -62, 11, 8), '#f2c45e') +
    flat(ell(-28, -62, 4.5, 3), '#a8734f') +
    flat(ell(-8, -62, 4.5, 3), '#a8734f') +
    flat(ell(-20, 0, 9), '#8a6a5a') +
    flat(ell(20, 0, 9), '#8a6a5a'),
  330,
  1300,
);

const spring = (x: number, y: number, size: number) =>
  put(
    each([0, 1, 2, 3], (i) =>
      line(`M-14 ${-i * 13}Q0 ${8 - i * 13} 14 ${-i * 13}Q0 ${-14 - i * 13} -14 ${-13 - i * 13}`, '#c9b7a4', 5),
    ) + flat(ell(0, -58, 15, 6), '#f2d9a8'),
    x,
    y,
    0,
    size,
  );

export const clockwork: Scene = {
  base,
  rubble: [WOOD, COPPER, GOLD],
  landscape: {
    sky: ['#cf8a4c', '#f2c88c', '#fff5da'],
    sun: { x: 590, y: 220, colour: '#ffefb8' },
    haze: '#fff3da',
    ground: ['#e2aa6c', '#bd7d50'],
    path: '#f3e0b4',
    layers: {
      sky:
        cloud(190, -70, 1, 0.75, '#fff6e6', '#ecd6b8') +
        cloud(560, -100, 0.8, 0.65, '#fff6e6', '#ecd6b8') +
        cloud(160, 190, 1.15, 0.85, '#fff6e6', '#ecd6b8') +
        cloud(672, 330, 0.85, 0.8, '#fff6e6', '#ecd6b8') +
        cloud(50, 470, 0.8, 0.6, '#fff6e6', '#ecd6b8'),
      far:
        wheel(110, 880, 150, '#dcbd98', 5, 18) +
        wheel(640, 900, 170, '#dcbd98', 0, 20) +
        wheel(292, 900, 78, '#e3c9a6', 8, 12) +
        wheel(488, 890, 86, '#e3c9a6', 0, 12) +
        townClock,
      mid:
        ridge('#ecc69a', 900, 915, 905, 920, 925, 910, 900) +
        chimney(236, 976, 0.9) +
        chimney(286, 982, 0.64) +
        chimney(520, 976, 0.8) +
        many(
          gearTree,
          [
            [34, 976, 1],
            [112, 980, 0.7],
            [718, 976, 1],
            [642, 980, 0.7],
          ],
          '#a9c3a0',
        ) +
        ridge('#e2b083', 962, 972, 985, 985, 975, 970, 960),
      near:
        pipe('M-20 1016H196Q214 1016 214 1034V1060', '#9fbcae') +
        pipe('M770 1010H562Q544 1010 544 1028V1060', '#9fbcae') +
        wheel(380, 1052, 42, '#e9c07c', 0, 11) +
        wheel(446, 1054, 28, '#c9a08a', 9, 9) +
        ridge('#dba473', 1042, 1036, 1042, 1036, 1042, 1036, 1042),
      front:
        many(
          wheel,
          [
            [262, 1262, 12],
            [440, 1252, 10],
            [404, 1340, 16],
            [620, 1330, 14],
            [330, 1390, 15],
            [470, 1440, 20],
          ],
          '#ab6d49',
        ) +
        mouse +
        spring(520, 1310, 1) +
        wheel(160, 1290, 26, '#e9b45c', 5, 9) +
        wheel(600, 1420, 34, '#a5674a', 5, 9) +
        wheel(236, 1420, 28, '#a5674a', 12, 9) +
        wheel(-4, 1370, 104, '#9a5f48', 4, 13) +
        wheel(756, 1376, 112, '#9a5f48', 10, 13),
    },
    paving: (r) =>
      inRows(
        r,
        3,
        (x, y) =>
          flat(box(x, y - 13, 110, 30, 4), r() > 0.5 ? '#f9ebc8' : '#ecd5a2') +
          each([8, 102], (dx) => flat(ell(x + dx, y - 6, 3), '#cfae74') + flat(ell(x + dx, y + 10, 3), '#cfae74')),
        116,
      ),
    edge: (x, y, size, i) => put(flat(cog(8, 17, 5), i % 2 ? '#b9805c' : '#e6b679'), x, y, i * 20, size * 1.1),
  },
};
