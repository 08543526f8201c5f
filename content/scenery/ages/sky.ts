import { blob, box, dark, each, ell, flat, INK, light, line, poly, put, solid, tuft } from '@content/figures/paint';
import { arch, GOLD, pole, WOOD, wall } from '../building';
import { strewn } from '../Landscape';
import { cloud, cottage, ridge, scatter, times, tree } from '../nature';
import type { Scene } from '../Scene';

const WHITE = '#fffdfa';
const PLASTER = '#fff0dc';
const PUFF = '-30,16 -46,2 -38,-18 -20,-24 -8,-38 14,-34 24,-20 42,-12 46,6 30,16 0,20';

const propeller = put(
  solid(blob('0,0 -22,-12 -46,-8 -46,6 -22,10'), WOOD, { s: 3, w: 4.5 }) +
    solid(blob('0,0 22,-12 46,-8 46,6 22,10'), WOOD, { s: 3, w: 4.5 }) +
    solid(ell(0, 0, 8), GOLD, { s: 2, w: 4.5 }),
  0,
  -118,
  -14,
);

const balloon = (x: number, y: number, size: number, colour: string) =>
  put(
    solid(blob('-8,30* -30,2 -26,-26 0,-40 26,-26 30,2 8,30*'), colour, { s: 7, hl: [-11, -20, 5, 8, 30] }) +
      solid(poly('-7,38 0,29 7,38'), colour, { s: 0, w: 4 }),
    x,
    y,
    0,
    size,
  );

/** Tied down, in case it wants to leave again. */
const base = (t: string) =>
  line('M-76 -70L-84 -160M80 -66L88 -150', INK, 4) +
  balloon(-84, -186, 0.92, t) +
  balloon(88, -176, 0.8, GOLD) +
  pole(0, -216, 46, t, 42) +
  wall(poly('-40,-6 -34,-152 34,-152 40,-6'), PLASTER, {
    s: 12,
    inner: line('M-30 -90H-16M18 -46H32M-34 -34H-22', dark(PLASTER, 0.25), 4),
  }) +
  wall(blob('-52,-148* -30,-182 0,-222* 30,-182 52,-148* 0,-138'), t, {
    hl: [-18, -178, 5, 11, 28],
    inner: line('M-46 -166Q0 -152 46 -166M-30 -190Q0 -178 30 -190', dark(t, 0.3), 3.5),
  }) +
  propeller +
  wall(tuft('-34,-30 -64,-26 -78,-46 -66,-64 -44,-66 -34,-56*', 0.3), WHITE, { s: 5 }) +
  wall(tuft('34,-30 64,-26 80,-44 68,-62 46,-66 34,-56*', 0.3), WHITE, { s: 5 }) +
  wall(
    tuft(
      '-100,4 -116,-14 -108,-36 -84,-44 -66,-58 -40,-50 0,-46 40,-50 66,-58 86,-44 110,-36 116,-14 100,4 60,6 0,6 -60,6',
      0.24,
    ),
    WHITE,
    { s: 12, hl: [-84, -30, 10, 5, -20] },
  ) +
  wall(arch(34, 84), light(t, 0.1), { s: 0 }) +
  solid(arch(25, 73), WOOD, {
    s: 4,
    w: 4.5,
    inner: line('M-9 0V-80M9 0V-80', dark(WOOD, 0.3), 3.5) + solid(ell(0, -48, 10), '#bdf0ff', { s: 0, w: 4 }),
  }) +
  solid(ell(16, -26, 4), GOLD, { s: 0, w: 3 }) +
  solid(box(-30, -5, 60, 10, 4), GOLD, { s: 3, w: 4.5 });

const puff = (x: number, y: number, size: number, colour = '#ffffff', low = '#dbe6fa') =>
  put(flat(tuft(PUFF, 0.32), low) + put(flat(tuft(PUFF, 0.32), colour), -1.5, -4, 0, 0.95), x, y, 0, size);

/** Rock below, meadow on top, whatever fits in between. */
const island = (x: number, y: number, size: number, top: string) =>
  put(
    flat(poly('-88,0 88,0 56,34 30,44 12,92 -10,60 -34,72 -56,30'), '#cdbfd9') +
      flat(poly('20,0 88,0 56,34 30,44 12,92 4,40'), '#b9aacb') +
      top +
      flat(blob('-96,0 -60,-12 0,-16 60,-12 96,0 60,12 20,8 -20,14 -60,8'), '#b4e0a0'),
    x,
    y,
    0,
    size,
  );

const waterfall = flat(blob('34,-4* 50,-4* 56,60 52,150* 46,120 40,156* 36,60'), '#d6f6ff');

const rainbow = each(['#ffb3b0', '#ffdba3', '#fff3ad', '#bfe8b8', '#b5d6fb'], (colour, i) =>
  line(`M${150 + i * 15} 960A${230 - i * 15} ${230 - i * 15} 0 0 1 ${610 - i * 15} 960`, colour, 16, 0.8),
);

/** The people below have ordered rain for Tuesday. */
const tap = put(
  line('M-64 -40H-10', '#b9c4d6', 17) +
    flat(box(-44, -74, 11, 34, 4), '#b9c4d6') +
    flat(box(-62, -84, 46, 14, 7), '#ff9f9a') +
    flat(blob('-24,-52* 4,-52 22,-40 24,-16* 4,-16* 0,-32 -24,-32*'), '#c9d3e2') +
    flat(blob('-24,-52 4,-52 18,-44 0,-44 -24,-44'), '#eef3fa') +
    flat(blob('14,-12* 22,4 14,12 6,4'), '#6fc6ff') +
    flat(blob('15,24* 21,36 15,42 9,36'), '#6fc6ff', 0.8),
  316,
  1302,
);

/** Counting them does not help up here. */
const flock = (x: number, y: number, size: number) =>
  put(
    line('M-12 0V-10M12 0V-10', '#9c93b8', 5) +
      flat(tuft('-26,-8 -34,-20 -26,-34 -8,-40 12,-38 26,-26 26,-10 8,-4 -10,-4', 0.32), '#fff6e6') +
      flat(tuft('-26,-8 -30,-14 0,-10 26,-12 8,-4 -10,-4', 0.2), '#ead9e6') +
      flat(ell(28, -28, 9, 10), '#9c93b8') +
      flat(ell(31, -30, 2), '#fff'),
    x,
    y,
    0,
    size,
  );

/** Out of breath. It is a long ladder. */
const ladder = put(
  line('M-15 60V-40M15 60V-40M-15 -26H15M-15 -4H15M-15 18H15M-15 40H15', '#d9a468', 8) +
    line('M-17 60V-40M13 60V-40', '#f2cb96', 3) +
    flat(ell(0, -50, 21, 19), '#ffd2a3') +
    flat(blob('-24,-54* -20,-74 0,-82 20,-74 24,-54*'), '#8fd07a') +
    flat(box(-30, -59, 60, 8, 4), '#79ba64') +
    line('M-10 -48L-4 -46M10 -48L4 -46', INK, 3.5) +
    flat(ell(0, -38, 5, 6), '#8a4a44') +
    line('M30 -62L38 -66M31 -52H40', '#8fd0f2', 4) +
    flat(box(-25, -38, 13, 13, 6), '#ffd2a3') +
    flat(box(12, -38, 13, 13, 6), '#ffd2a3'),
  506,
  1296,
);

export const sky: Scene = {
  base,
  rubble: [PLASTER, WHITE, GOLD],
  landscape: {
    sky: ['#3fa4f5', '#9ad6ff', '#fff3f4'],
    sun: { x: 174, y: 214 },
    haze: '#fff6fa',
    ground: ['#fdfcff', '#d3def6'],
    path: '#ffe2c4',
    layers: {
      sky:
        cloud(196, -86, 1.1, 0.9) +
        cloud(590, -60, 0.8, 0.8) +
        cloud(586, 140, 1.2, 0.95) +
        cloud(320, 64, 0.56, 0.8) +
        cloud(60, 380, 1, 0.85) +
        cloud(700, 420, 1, 0.85) +
        cloud(400, 430, 0.6, 0.6) +
        cloud(180, 590, 0.8, 0.7),
      far:
        rainbow +
        island(590, 690, 0.8, tree(-40, 0, 0.6, '#a9d8a0') + cottage(20, 0, 0.9) + waterfall) +
        island(150, 760, 0.6, tree(-30, 0, 0.66, '#a9d8a0') + tree(20, 0, 0.9, '#b5dfa6')) +
        puff(40, 880, 2.6, '#ffffff', '#e6ebfb') +
        puff(300, 916, 2.2, '#ffffff', '#e6ebfb') +
        puff(520, 900, 2.4, '#ffffff', '#e6ebfb') +
        puff(720, 880, 2.6, '#ffffff', '#e6ebfb'),
      mid:
        times(9, (i) => puff(i * 96 - 10, 976 - (i % 3) * 14, 2.1, '#cfe4fb', '#b7d2f3')) +
        flock(262, 934, 1.05) +
        flock(330, 944, 0.8) +
        flock(470, 940, 1) +
        times(9, (i) => puff(i * 98 - 20, 1020 - (i % 2) * 10, 1.8, '#e6f0fd', '#cbdcf5')),
      near:
        times(11, (i) => puff(i * 78 - 10, 1052 - (i % 3) * 6, 1.3, '#ffffff', '#e3e8f8')) +
        ridge('#fbfbff', 1056, 1054, 1056, 1054, 1056),
      front:
        puff(300, 1292, 1.8, '#ffffff', '#c3d2f0') +
        tap +
        ladder +
        puff(506, 1366, 1.7, '#ffffff', '#c3d2f0') +
        each(
          [
            [150, 1300, 0.9],
            [630, 1280, 0.8],
            [400, 1420, 1.3],
            [210, 1430, 1],
            [620, 1450, 1.2],
          ],
          ([x, y, size]) => puff(x, y, size, '#f6f8ff', '#c3d2f0'),
        ) +
        puff(0, 1346, 3, '#ffffff', '#c3d2f0') +
        puff(752, 1352, 3.1, '#ffffff', '#c3d2f0'),
    },
    paving: (r) =>
      strewn(r, 28, (x, y, i) => flat(ell(x, y, 12 + r() * 16, 4 + r() * 3), i % 2 ? '#ffd8b3' : '#fff0de')) +
      scatter(line('M-10 0Q-4 -7 0 0Q4 -7 10 0', '#f2bd94', 3.5), [
        [130, 1130],
        [420, 1170],
        [610, 1120],
      ]),
    edge: (x, y, size, i) => puff(x, y + 2, size * 0.85, i % 2 ? '#ffffff' : '#f4f7ff', '#d9e3f8'),
  },
};
