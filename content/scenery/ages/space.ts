import { blob, box, dark, each, ell, flat, INK, light, line, poly, put, solid, tuft } from '@content/figures/paint';
import { arch, GOLD, wall } from '../building';
import { inRows } from '../Landscape';
import { many, pebble, ridge, times, tree } from '../nature';
import type { Scene } from '../Scene';

const HULL = '#f2f6fb';
const GLOW = '#6dffc0';

const greenhouse = (t: string) =>
  wall(blob('-108,0* -112,-46 -92,-80 -62,-84 -34,-60 -30,0*'), '#bdf0ff', {
    s: 8,
    hl: [-90, -58, 5, 11, 30],
    inner:
      flat(tuft('-100,-14 -96,-34 -80,-44 -62,-40 -46,-26 -44,-10', 0.3), '#6bb53a') + line('M-72 0V-36', '#9c6230', 5),
  }) + wall(box(-116, -14, 92, 16, 6), t, { s: 4 });

const tank = (t: string) =>
  wall(box(50, -84, 50, 86, 22), '#d5dfea', {
    s: 8,
    hl: [62, -66, 4, 9],
    inner: flat(box(40, -50, 80, 14, 0), t) + line('M40 -50H110M40 -36H110', INK, 3),
  }) +
  line('M74 -84V-112', INK, 6) +
  solid(blob('52,-124* 96,-134* 92,-108 70,-104'), HULL, { s: 4 }) +
  flat(ell(80, -136, 5), GOLD);

const rocket = (t: string) =>
  each([-1, 1], (k) =>
    wall(
      blob(
        [
          [34, -96],
          [62, -66],
          [76, -22],
          [78, 2],
          [50, -8],
          [34, -12],
        ]
          .map(([x, y], i) => `${k * x},${y}${[0, 3, 5].includes(i) ? '*' : ''}`)
          .join(' '),
      ),
      t,
      { s: 6 },
    ),
  ) +
  line('M0 -244V-262', INK, 6) +
  solid(ell(0, -264, 6), GOLD, { s: 2, w: 4.5 }) +
  wall(blob('-40,0* -54,-70 -50,-140 -26,-204 0,-246* 26,-204 50,-140 54,-70 40,0*'), HULL, {
    s: 13,
    hl: [-30, -150, 5, 20, 12],
    inner:
      flat(blob('-60,-194* 0,-186 60,-194* 30,-260 -30,-260'), t) +
      line('M-60 -194Q0 -184 60 -194', INK, 4.5) +
      flat(poly('-70,-104 70,-104 70,-92 -70,-92'), t) +
      line('M-60 -104H60M-60 -92H60', INK, 3),
  });

const base = (t: string) =>
  greenhouse(t) +
  tank(t) +
  rocket(t) +
  solid(ell(0, -146, 24), GOLD, { s: 4 }) +
  solid(ell(0, -146, 16), '#5fd8ff', { s: 0, w: 4.5, hl: [-5, -152, 5, 3, -30] }) +
  wall(arch(32, 82), GOLD, { s: 0 }) +
  solid(arch(24, 72), '#20364a', {
    s: 0,
    w: 4.5,
    inner: line('M0 0V-80', GLOW, 4) + line('M-12 -22L-6 -28L-12 -34M12 -22L6 -28L12 -34', GLOW, 4),
  }) +
  each([-40, 40], (x) => flat(ell(x, -20, 3.5), GLOW));

const stars = each(
  [
    [70, -96, 5],
    [236, -40, 3],
    [420, -110, 4],
    [676, -30, 5],
    [330, 60, 3],
    [566, 110, 4],
    [84, 96, 3],
    [700, 176, 3],
    [396, 250, 4],
    [250, 330, 3],
    [52, 400, 5],
    [640, 404, 4],
    [470, 430, 3],
    [160, 500, 3],
    [716, 540, 3],
    [330, 560, 3],
  ],
  ([x, y, r]) =>
    flat(
      poly(
        `${x},${y - 2.6 * r} ${x + r * 0.7},${y - r * 0.7} ${x + 2.6 * r},${y} ${x + r * 0.7},${y + r * 0.7} ${x},${y + 2.6 * r} ${x - r * 0.7},${y + r * 0.7} ${x - 2.6 * r},${y} ${x - r * 0.7},${y - r * 0.7}`,
      ),
      '#fff6d8',
      0.85,
    ),
);

/** Somebody has tasted the moon. */
const cheese = put(
  flat(blob('-70,0 -50,-50 0,-70 40,-58* 44,-40 62,-34* 58,-16 72,0* 52,50 0,70 -50,50'), '#ffe9a8') +
    flat(blob('-70,0 -50,50 0,70 52,50 72,0* 40,34 -10,44 -56,20'), '#f3cf86') +
    each(
      [
        [-30, -18, 14],
        [8, 18, 17],
        [2, -40, 8],
        [-26, 34, 8],
        [38, 4, 8],
      ],
      ([x, y, r]) => flat(ell(x, y, r, r * 0.9), '#ecc47a'),
    ),
  604,
  232,
  0,
  1.15,
);

const ringed = put(
  flat(ell(0, 0, 46), '#f7b6a0') +
    flat(blob('-45,8 0,16 45,4 36,30 0,46 -34,32'), '#e59a94') +
    line('M-40 -14Q0 -4 42 -18', '#ffd3b8', 7) +
    line('M-44 12C-96 40 -70 40 0 10C70 -20 90 -34 44 -16', '#ffe9c4', 8),
  150,
  170,
);

const crater = (x: number, y: number, size: number, colour: string) =>
  put(flat(ell(0, 0, 46, 13), light(colour, 0.5)) + flat(ell(0, 3, 38, 9), dark(colour, 0.18)), x, y, 0, size);

const glassDome = (x: number, y: number, size: number, inside: string) =>
  put(
    flat(blob('-62,0* -60,-44 -30,-74 0,-80 30,-74 60,-44 62,0*'), '#d6f6ff', 0.75) +
      inside +
      line('M-46 -22Q-42 -50 -20 -62', '#fff', 7, 0.9) +
      flat(box(-68, -6, 136, 14, 6), '#f3effc') +
      flat(box(-68, 2, 136, 6, 3), '#c3b6e4'),
    x,
    y,
    0,
    size,
  );

/** One small step for a cow. */
const cow = put(
  line('M-22 -2V-14M-10 -2V-14M10 -2V-14M20 -2V-14', '#8c7fa8', 6) +
    flat(box(-28, -40, 54, 30, 12), '#fffaf4') +
    flat(ell(-10, -32, 9, 7), '#8c7fa8') +
    flat(ell(12, -18, 7, 5), '#8c7fa8') +
    flat(ell(32, -42, 12, 11), '#fffaf4') +
    flat(ell(38, -37, 8, 6), '#ffb9c0') +
    flat(ell(30, -46, 2), INK) +
    flat(ell(32, -42, 20, 20), '#bdf0ff', 0.45) +
    line('M20 -52Q24 -58 31 -59', '#fff', 3.5),
  0,
  -2,
);

const saucer = put(
  flat(blob('-26,-30* -20,-54 0,-62 20,-54 26,-30*'), '#c9f6ff') +
    flat(ell(0, -24, 58, 17), '#b7a6e6') +
    flat(blob('-56,-22 0,-8 56,-22 30,-8 -30,-8'), '#9a86d4') +
    each([-34, -12, 12, 34], (x) => flat(ell(x, -22, 4.5), '#ffe27a')) +
    line('M-26 -10L-34 4M26 -10L34 4', '#8c7fa8', 5) +
    // It cost a fortune, and so did the ticket under the wiper.
    put(
      line('M0 0V-46', '#8c7fa8', 6) + flat(box(-12, -72, 24, 30, 10), '#ffd98a') + flat(ell(0, -60, 6), '#fff'),
      84,
      4,
    ),
  470,
  1002,
);

const peeking = put(
  flat(ell(0, 0, 62, 17), '#d7cdf0') +
    flat(ell(0, 4, 50, 11), '#76689f') +
    flat(blob('-26,6* -30,-24 -16,-42 0,-46 16,-42 30,-24 26,6*'), '#a5e08a') +
    line('M-10 -42L-18 -58M10 -42L18 -58', '#a5e08a', 5) +
    flat(ell(-19, -60, 5), '#ffd35c') +
    flat(ell(19, -60, 5), '#ffd35c') +
    each([-11, 11], (x) => flat(ell(x, -22, 8, 10), '#fff') + flat(ell(x + 2, -20, 4, 5), INK)) +
    flat(blob('-50,4* -26,10 26,10 50,4* 40,14 0,17 -40,14'), '#d7cdf0'),
  356,
  1290,
);

const bootprints = times(6, (i) =>
  put(
    flat(box(-5, -10, 10, 13, 5), '#9184bf') + flat(box(-4, 5, 8, 6, 3), '#9184bf'),
    150 + i * 25,
    1318 - (i % 2) * 14,
    80,
  ),
);

export const space: Scene = {
  base,
  rubble: [HULL, '#d5dfea', GOLD],
  landscape: {
    sky: ['#2c2863', '#6152ae', '#c3aef0'],
    haze: '#e6dafc',
    ground: ['#cfc5ea', '#a596cf'],
    path: '#efedf9',
    layers: {
      sky: stars + ringed + cheese,
      far:
        ridge('#a48fdc', 800, 770, 830, 860, 800, 750, 790) +
        crater(330, 880, 0.6, '#b09ce2') +
        ridge('#b8a7e6', 850, 880, 870, 890, 860, 880, 860),
      mid:
        ridge('#c6b8ec', 905, 925, 905, 915, 925, 905, 895) +
        glassDome(262, 966, 1.15, tree(0, 0, 0.5, '#9ad48f')) +
        glassDome(66, 972, 1.05, tree(-18, 0, 0.44, '#9ad48f') + tree(18, 0, 0.36, '#a9dc98')) +
        glassDome(690, 972, 1.05, tree(-14, 0, 0.42, '#9ad48f') + tree(20, 0, 0.48, '#a9dc98')) +
        saucer +
        put(cow, 376, 972, 0, 0.9) +
        ridge('#d2c6f0', 966, 975, 985, 990, 985, 975, 965),
      near:
        crater(150, 1026, 0.8, '#d2c6f0') +
        crater(540, 1028, 0.7, '#d2c6f0') +
        crater(330, 1020, 0.45, '#d2c6f0') +
        ridge('#dbd1f3', 1042, 1036, 1042, 1036, 1042, 1036, 1042),
      front:
        bootprints +
        peeking +
        crater(560, 1270, 0.7, '#b8abdc') +
        crater(190, 1404, 1, '#a99bd2') +
        crater(500, 1436, 1.3, '#a99bd2') +
        many(
          pebble,
          [
            [236, 1264, 1],
            [480, 1322, 1.1],
            [300, 1380, 1.2],
            [610, 1388, 1],
            [60, 1440, 1.4],
          ],
          '#bcaee0',
        ) +
        crater(20, 1330, 2, '#a99bd2') +
        crater(736, 1340, 2.1, '#a99bd2'),
    },
    paving: (r) =>
      inRows(
        r,
        3,
        (x, y) =>
          line(box(x, y - 14, 108, 32, 6), '#d3cdea', 4) +
          each([8, 100], (dx) => flat(ell(x + dx, y - 6, 2.6), '#c2b9e0')),
        122,
      ) + times(13, (i) => flat(box(14 + i * 60, 1094, 26, 6, 3), '#8fe6d4')),
    edge: (x, y, size, i) => pebble(x, y + 2, size * 1.2, i % 2 ? '#b9acdf' : '#dcd3f4'),
  },
};
