import { blob, box, dark, each, ell, flat, INK, light, line, poly, put, solid, tuft } from '@content/figures/paint';
import { BONE, GOLD, pole, slab, wall } from '../building';
import { strewn } from '../Landscape';
import { many, pebble, ridge, rock, scatter, times } from '../nature';
import type { Scene } from '../Scene';

const SHELL = '#ffe3cf';
const CORAL = '#ffb38a';

/** A turret wound like a sea snail. */
const turret = (x: number, y: number, t: string) =>
  wall(blob('-24,60* -28,10 -20,-14* 20,-14* 28,10 24,60*'), SHELL, {
    s: 8,
    inner: line('M-30 8Q0 18 30 8M-30 34Q0 44 30 34', dark(SHELL, 0.22), 3.5),
  })
    .concat(
      wall(blob('-28,-10* -24,-36 -10,-66 2,-84* 14,-62 26,-36 28,-10* 0,-2'), t, {
        hl: [-11, -38, 4, 10, 16],
        inner: line('M-30 -26Q0 -12 30 -30M-22 -48Q2 -36 24 -52', dark(t, 0.3), 3.5),
      }),
      solid(ell(0, 12, 9, 11), '#2f6d7a', { s: 0, w: 4 }),
    )
    .replace(/^/, `<g transform="translate(${x} ${y})">`)
    .concat('</g>');

const coral = (x: number, colour: string) =>
  put(
    line('M0 2V-34M0 -14L-15 -28V-40M0 -20L14 -32V-46', INK, 17) +
      line('M0 2V-34M0 -14L-15 -28V-40M0 -20L14 -32V-46', colour, 8),
    x,
    0,
  );

/** A shell that opens at the top, with the pearl still in it. */
const base = (t: string) =>
  pole(0, -222, 44, t, 44) +
  turret(-92, -120, t) +
  turret(92, -120, t) +
  wall(
    blob(
      '-70,-60* -104,-110 -92,-160 -66,-182* -52,-204 -34,-206* -18,-224 0,-226 18,-224 34,-206* 52,-204 66,-182* 92,-160 104,-110 70,-60*',
    ),
    SHELL,
    {
      s: 13,
      hl: [-62, -146, 6, 16, 24],
      inner:
        line('M0 -70V-240M-14 -72L-44 -230M14 -72L44 -230M-28 -74L-92 -196M28 -74L92 -196', dark(SHELL, 0.24), 4.5) +
        line('M-110 -120Q0 -196 110 -120', t, 13),
    },
  ) +
  wall(blob('-106,2* -110,-40 -90,-66 -50,-78 0,-82 50,-78 90,-66 110,-40 106,2*'), CORAL, {
    s: 12,
    inner:
      line('M-110 -36Q0 -62 110 -36', dark(CORAL, 0.2), 4.5) +
      each([-84, -62, 62, 84], (x) => flat(ell(x, -20, 5), '#fff1e0')),
  }) +
  wall(blob('-42,0* -44,-44 -24,-72 0,-78 24,-72 44,-44 42,0*'), BONE, { s: 0 }) +
  solid(blob('-32,0* -34,-40 -18,-62 0,-66 18,-62 34,-40 32,0*'), '#1f5a6e', {
    s: 0,
    w: 4.5,
    inner:
      line('M-14 4Q-22 -22 -12 -44M10 4Q20 -18 10 -36', '#57c9a4', 7) +
      flat(ell(0, -50, 3), '#bff3ff') +
      flat(ell(5, -38, 2.2), '#bff3ff'),
  }) +
  solid(ell(0, -92, 15), '#fffdf6', { s: 4, w: 4.5, hl: [-5, -97, 5, 3.5, -30] }) +
  coral(-112, '#ff9fc0') +
  coral(110, GOLD) +
  slab(-54, -4, 108, 9, BONE, 4);

const kelp = (x: number, y: number, size: number, colour: string) =>
  put(
    line('M0 4Q-16 -40 2 -84T0 -190', colour, 9) +
      times(6, (i) =>
        put(
          flat(blob('0,0* 14,-14 38,-18 50,-8* 34,2 14,6'), i % 2 ? light(colour, 0.2) : colour),
          i % 2 ? -4 : 4,
          -26 - i * 28,
          i % 2 ? 190 : -10,
        ),
      ),
    x,
    y,
    0,
    size,
  );

const fan = (x: number, y: number, size: number, colour: string) =>
  put(
    flat(tuft('-8,4* -40,-22 -56,-56 -40,-86 -10,-98 22,-94 48,-74 52,-42 34,-16 8,4*', 0.16), colour) +
      line('M0 0L-34 -70M0 0L-8 -84M0 0L22 -80M0 0L40 -50M-14 -30L-42 -42M8 -36L32 -28', light(colour, 0.45), 4),
    x,
    y,
    0,
    size,
  );

const tube = (x: number, y: number, size: number, colour: string) =>
  put(
    each(
      [
        [-18, 46],
        [16, 58],
        [0, 78],
      ],
      ([dx, h]) =>
        flat(box(dx - 9, -h, 18, h + 4, 8), colour) +
        flat(box(dx - 6, -h + 8, 5, h - 16, 2.5), light(colour, 0.5)) +
        flat(ell(dx, -h + 3, 8, 4.5), dark(colour, 0.25)),
    ),
    x,
    y,
    0,
    size,
  );

/** Rays of light, the waves seen from below, and somebody's lunch on a hook. */
const surface =
  each(
    [
      [90, 110, 190],
      [290, 60, 200],
      [480, 150, 230],
      [720, 70, 210],
    ],
    ([x, w, lean]) => flat(poly(`${x},-170 ${x + w},-170 ${x + w * 1.4 - lean},820 ${x - lean},820`), '#ffffff', 0.1),
  ) +
  each(
    [
      [-40, -128, 190],
      [210, -140, 150],
      [430, -122, 210],
      [680, -138, 120],
    ],
    ([x, y, w]) => flat(ell(x + w / 2, y, w / 2, 9), '#bdf3f5', 0.5),
  );

const hook = put(
  line('M0 -420V18Q0 38 -16 38Q-30 38 -28 22', '#e6fbff', 3.5, 0.8) +
    put(
      flat(blob('-34,-6 -20,-20 18,-20 34,-6 30,2 -30,2'), '#f5cf96') +
        flat(blob('-36,2 -20,-4 0,4 18,-3 36,3 20,9 -22,9'), '#a9dc8a') +
        flat(box(-32, 6, 64, 7, 3), '#ff9f8f') +
        flat(blob('-32,13* 32,13* 24,24 -24,24'), '#e9bb80'),
      -22,
      44,
      -10,
      0.9,
    ),
  590,
  250,
);

/** The 8:15 to the reef. */
const bus = put(
  flat(box(-96, -70, 180, 66, 16), '#ffdd7a') +
    flat(box(-96, -30, 180, 26, 10), '#f2c45e') +
    each([-80, -44, -8, 28], (x) => flat(box(x, -58, 28, 24, 6), '#a4e4e6')) +
    flat(box(62, -58, 14, 46, 5), '#a4e4e6') +
    flat(ell(-66, -46, 8, 6), '#ff9f8f') +
    flat(poly('-74,-46 -82,-52 -82,-40'), '#ff9f8f') +
    flat(ell(8, -45, 8, 6), '#fff6d8') +
    flat(poly('0,-45 -8,-51 -8,-39'), '#fff6d8') +
    flat(ell(-66, -47, 1.8), INK) +
    flat(ell(11, -46, 1.8), INK) +
    flat(blob('-84,-66* -70,-84 -56,-70*'), '#8fd6a8') +
    flat(ell(-54, -2, 15), '#7fa3a8') +
    flat(ell(44, -2, 15), '#7fa3a8'),
  410,
  996,
  -7,
);

const wreck = put(
  flat(blob('-150,40* -140,-10 -120,-20 80,-40 130,-70* 128,0 90,50*'), '#8ecfcb') +
    flat(blob('-150,40* -140,-10 -120,-20* -100,10 -60,44*'), '#a6dcd3') +
    line('M-50 -20L-70 -150M20 -30L10 -110M-98 -110L-34 -122', '#8ecfcb', 9) +
    flat(blob('-90,-106* -40,-114* -36,-66 -60,-72 -80,-60*'), '#b9e6dc') +
    each([-80, -30, 20, 70], (x) => flat(ell(x, 4 - x * 0.12, 9), '#6fb9bb')),
  220,
  850,
  -6,
);

/** Whoever pulls it has to refill the sea. */
const plug = put(
  flat(ell(0, 6, 60, 17), '#c9e6d4') +
    flat(ell(0, 2, 46, 12), '#5a6f86') +
    flat(ell(0, -4, 46, 12), '#7b8fa6') +
    line('M-10 -6Q0 -22 10 -6', '#e9c45c', 6) +
    line('M4 -16Q40 -52 70 -20T132 -16', '#e9c45c', 5).replace('/>', ' stroke-dasharray="1 11"/>'),
  340,
  1288,
);

const starfish = (colour: string) =>
  flat(blob('0,-16 5,-5 16,-4 8,5 10,16 0,9 -10,16 -8,5 -16,-4 -5,-5'), colour) +
  each([-1, 1], (k) => flat(ell(k * 3.5, -1, 1.3), INK));

const scallop = (colour: string) =>
  flat(blob('-4,8* -15,-2 -12,-13 0,-17 12,-13 15,-2 4,8*'), colour) +
  line('M0 4V-12M-3 4L-8 -9M3 4L8 -9', light(colour, 0.6), 2.2);

const openClam = put(
  flat(blob('-44,-4* -50,-40 -24,-62 0,-66 24,-62 50,-40 44,-4*'), '#d9a7e0') +
    line('M0 -8V-58M-10 -8L-26 -54M10 -8L26 -54', '#f0d0f2', 4) +
    flat(ell(0, -10, 42, 12), '#ffdbe8') +
    flat(ell(0, -20, 13), '#fffdf6') +
    flat(ell(-4, -24, 4.5, 3.5), '#ffffff') +
    flat(blob('-46,-8* 0,4 46,-8* 36,12 0,18 -36,12'), '#c78fd2'),
  560,
  1296,
);

export const undersea: Scene = {
  base,
  rubble: [SHELL, CORAL, GOLD],
  landscape: {
    sky: ['#1d7fb6', '#4fc0d4', '#c4f5e4'],
    haze: '#d3f7e8',
    ground: ['#7fd8c0', '#36a3a0'],
    path: '#f8ecca',
    layers: {
      sky: surface + hook,
      far:
        ridge('#8fd9d6', 790, 830, 870, 840, 800, 790, 830) +
        wreck +
        ridge('#a5e3d6', 870, 880, 870, 880, 860, 870, 870),
      mid:
        many(
          kelp,
          [
            [26, 968, 1.15],
            [78, 972, 0.85],
            [128, 978, 0.62],
            [724, 968, 1.15],
            [672, 972, 0.8],
            [626, 978, 0.58],
          ],
          '#7fcfa6',
        ) +
        ridge('#a9e4c9', 915, 930, 920, 930, 930, 920, 910) +
        bus +
        ridge('#97dcc0', 968, 975, 985, 990, 985, 972, 965),
      near:
        fan(220, 1044, 0.9, '#ffb3c8') +
        tube(286, 1044, 0.7, '#ffd38a') +
        fan(552, 1044, 0.78, '#d9b3ee') +
        tube(40, 1044, 1, '#ffb08f') +
        fan(716, 1044, 1.1, '#ffb3c8') +
        rock(500, 1046, 0.8, '#b9d6cc') +
        ridge('#88dbc2', 1042, 1036, 1042, 1036, 1042, 1036, 1042),
      front:
        plug +
        openClam +
        tube(150, 1306, 0.9, '#ff9f8f') +
        many(
          kelp,
          [
            [-6, 1390, 0.82],
            [44, 1404, 0.7],
            [752, 1392, 0.84],
            [704, 1410, 0.72],
          ],
          '#2c8f86',
        ) +
        scatter(starfish('#ffb36c'), [
          [226, 1262, 1.2, 20],
          [470, 1322, 1, -10],
          [300, 1420, 1.4, 40],
        ]) +
        scatter(scallop('#ffd9c9'), [
          [420, 1262, 1, -20],
          [210, 1350, 1.1, 16],
          [530, 1390, 1.3, -8],
        ]) +
        many(
          pebble,
          [
            [246, 1330, 1],
            [610, 1350, 1.1],
            [400, 1380, 1],
            [160, 1440, 1.3],
          ],
          '#5fbfb0',
        ),
    },
    paving: (r) =>
      strewn(r, 30, (x, y, i) => flat(ell(x, y, 6 + r() * 9, 2.5 + r() * 2), i % 3 ? '#efdcae' : '#fff9e6')) +
      scatter(scallop('#f7c9b4'), [
        [120, 1130, 0.9, 30],
        [560, 1176, 1, -20],
      ]) +
      scatter(starfish('#f7c08a'), [[386, 1164, 0.9, 12]]),
    edge: (x, y, size, i) =>
      put(
        line('M-8 2Q-14 -14 -8 -28M0 2Q6 -18 0 -36M9 2Q4 -12 11 -24', i % 2 ? '#4fb8a4' : '#6fd0b4', 6),
        x,
        y,
        0,
        size * 1.1,
      ),
  },
};
