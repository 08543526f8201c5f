import { blob, box, dark, each, ell, flat, INK, line, poly, put, solid, tuft } from '@content/figures/paint';
import { BONE, pole, WOOD, wall } from '../building';
import { meadow, strewn } from '../Landscape';
import { bush, cloud, fern, flower, many, palm, ridge, rock, scatter } from '../nature';
import type { Scene } from '../Scene';

const ROCK = '#c9bda8';
const HIDE = '#d4955a';
const SKULL = '#ecd3a4';

const fur = Array.from({ length: 10 }, (_, i) => {
  const a = ((155 + (i * 230) / 9) * Math.PI) / 180;
  return `${Math.round(Math.cos(a) * 80)},${Math.round(-112 + Math.sin(a) * 62)}${i === 9 ? '*' : ''}`;
}).join(' ');

const paintedHand = (t: string) =>
  put(
    flat(blob('-9,2 -10,-8 0,-12 10,-8 9,2 0,8'), t) +
      each([-58, -30, 0, 28, 64], (turn) => put(flat(box(-2.5, -22, 5, 14, 2.5), t), 0, -2, turn)),
    0,
    -194,
  );

const horn =
  wall(blob('12,-126* 36,-116* 62,-136 78,-186* 46,-158'), BONE, {
    s: 4,
    w: 5,
    inner: line('M28 -142L46 -122M40 -152L60 -134M52 -162L70 -148', dark(BONE, 0.3), 4),
  }) + wall(blob('64,2* 84,2* 100,-20 106,-48 94,-78* 90,-48 78,-24'), BONE, { s: 5 });

/** A cave with a tent on top, behind the skull of somebody's lunch. */
const base = (t: string) =>
  pole(40, -196, 54, t) +
  solid(poly('-56,-176 -12,-246 -3,-241 -44,-170'), WOOD, { s: 2 }) +
  solid(poly('56,-176 4,-250 -5,-244 44,-170'), WOOD, { s: 2 }) +
  wall(blob('-84,-136* -40,-196 0,-230* 40,-196 84,-136*'), HIDE, {
    inner:
      flat(blob('34,-190 60,-170 50,-150 30,-160'), dark(HIDE, 0.25)) +
      line('M-46 -182L-38 -174M-38 -190L-30 -182', '#fff0cf', 4) +
      paintedHand(t),
  }) +
  wall(tuft('-110,4* -114,-40 -100,-88 -78,-126 -40,-146 12,-150 58,-138 90,-104 106,-56 112,4*', 0.08), ROCK, {
    s: 13,
    inner:
      line('M-92 -60L-78 -52L-82 -36M88 -70L74 -60M98 -30L86 -26', dark(ROCK, 0.3), 4) +
      flat(ell(-86, -98, 20, 10), '#8fd14f', 0.8) +
      flat(ell(92, -84, 14, 9), '#8fd14f', 0.8),
  }) +
  solid(blob('-50,0* -54,-50 -40,-86 40,-86 54,-50 50,0*'), '#4a2f26', { s: 0 }) +
  solid(blob('-46,-76* 2,-70* -6,-32 -24,-4 -48,0*'), t, {
    s: 4,
    w: 4.5,
    inner: line('M-46 -16Q-20 -22 -4 -56', '#fff6e2', 4),
  }) +
  wall(tuft(fur, 0.36), SKULL, {
    s: 7,
    inner:
      flat(blob('-66,-120 -56,-146 -36,-152 -40,-120'), dark(SKULL, 0.25)) +
      flat(blob('66,-120 56,-146 36,-152 40,-120'), dark(SKULL, 0.25)),
  }) +
  horn +
  `<g transform="scale(-1 1)">${horn}</g>` +
  wall(blob('-44,-74* -50,-104 -30,-130 30,-130 50,-104 44,-74* 24,-68 0,-46* -24,-68'), BONE, {
    hl: [-26, -116, 9, 5, -30],
  }) +
  each(
    [-1, 1],
    (k) => solid(ell(k * 24, -99, 11, 12), '#4a2f26', { s: 0, w: 4.5 }) + flat(ell(k * 24 + 2, -97, 4), '#ffd23e'),
  ) +
  solid(blob('-9,-78* 0,-106* 9,-78* 0,-74'), SKULL, { s: 2, w: 4.5 }) +
  flat(ell(-7, -66, 2.5, 3.5), INK) +
  flat(ell(7, -66, 2.5, 3.5), INK);

const volcano =
  flat(blob('120,980* 250,820 318,690 350,658* 374,668 402,666 424,658* 452,690 520,810 660,980*'), '#b4dbe6') +
  flat(blob('402,666 424,658* 452,690 520,810 660,980* 470,980* 460,820 420,730'), '#a3cfde') +
  flat(
    blob('318,690 350,658* 374,668 402,666 424,658* 452,690* 450,722 430,704 414,742 392,706 372,728 352,700 330,716'),
    '#ffc9a3',
  ) +
  flat(blob('350,658* 374,650 402,650 424,658* 402,668 374,669'), '#ff9d7a');

const paw =
  each([0, 1, 2], (i) => flat(ell(i * 7 - 7, -8 - (i % 2) * 3, 2.6, 4), '#e0c382')) + flat(ell(0, 0, 8, 6), '#e0c382');

/** Somebody's neck behind the hill, chewing a fern. */
const longNeck = put(
  flat(blob('-34,60* -22,10 -16,-40 -12,-84 0,-104 22,-104 40,-92* 36,-82 14,-80* 10,-30 20,20 40,60*'), '#a6d8b4') +
    flat(blob('-22,10 -16,-40 -12,-84* -4,-40 -8,10'), '#c2e8c4') +
    flat(ell(14, -94, 3, 4), '#5f8f78') +
    flat(blob('34,-88* 58,-100 74,-94* 60,-84'), '#7fbf6a'),
  300,
  940,
);

export const stone: Scene = {
  base,
  rubble: [ROCK, BONE, HIDE],
  landscape: {
    sky: ['#86d8ff', '#c6f1ff', '#f2fde6'],
    sun: { x: 596, y: 214 },
    haze: '#f4fff0',
    ground: ['#8fd14f', '#72bc41'],
    path: '#f3dda6',
    layers: {
      sky:
        cloud(226, -58, 0.8, 0.7) +
        cloud(566, -78, 1.05) +
        cloud(140, 196, 1.25) +
        cloud(664, 318, 0.95) +
        cloud(40, 452, 0.8, 0.6) +
        cloud(560, 520, 0.8, 0.5),
      far:
        put(cloud(6, -54, 0.5, 0.9) + cloud(34, -104, 0.36, 0.8) + cloud(0, -140, 0.24, 0.7), 372, 640) +
        ridge('#c4e6ea', 800, 830, 880, 850, 780, 800, 850) +
        volcano,
      mid:
        longNeck +
        ridge('#bfe6b4', 900, 880, 910, 930, 900, 880, 905) +
        many(
          palm,
          [
            [30, 978, 0.95],
            [118, 982, 0.66],
            [722, 978, 0.93],
            [640, 984, 0.66],
            [562, 980, 0.46],
          ],
          '#93d08c',
        ) +
        ridge('#aadf8a', 950, 965, 985, 975, 960, 975, 955),
      near:
        many(
          fern,
          [
            [196, 1030, 0.62],
            [560, 1030, 0.6],
          ],
          '#86cc62',
        ) +
        many(
          bush,
          [
            [20, 1044, 1.25],
            [280, 1044, 0.7],
            [478, 1044, 0.75],
            [736, 1044, 1.25],
          ],
          '#86cc62',
        ) +
        rock(372, 1048, 1, '#cfc9b8') +
        rock(412, 1050, 0.62, '#cfc9b8') +
        ridge('#98d85c', 1040, 1036, 1042, 1036, 1042, 1036, 1042),
      front:
        meadow(['#7cc444', '#76bd40', '#68b33b']) +
        many(
          flower,
          [
            [168, 1276, 1.1],
            [206, 1292, 0.85],
            [458, 1322, 1],
            [300, 1372, 1],
            [262, 1408, 0.85],
            [556, 1404, 1],
          ],
          '#ffffff',
        ) +
        many(
          flower,
          [
            [524, 1280, 1.05],
            [300, 1256, 0.8],
            [180, 1412, 1.05],
            [452, 1424, 0.9],
          ],
          '#ffa3cb',
        ) +
        rock(366, 1284, 1, '#cdc6b2') +
        rock(400, 1290, 0.6, '#cdc6b2') +
        fern(-4, 1346, 1.5, '#5fae37') +
        fern(754, 1346, 1.6, '#5fae37'),
    },
    paving: (r) =>
      strewn(r, 34, (x, y, i) => flat(ell(x, y, 6 + r() * 9, 3 + r() * 2.5), i % 3 ? '#e6cb8c' : '#fdeecb')) +
      scatter(paw, [
        [90, 1126, 1, 80],
        [420, 1148, 1, 80],
        [640, 1170, 1, 80],
      ]),
  },
};
