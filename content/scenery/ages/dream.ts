import {
  blob,
  box,
  dark,
  each,
  ell,
  flat,
  INK,
  light,
  line,
  poly,
  put,
  solid,
  star,
  tuft,
} from '@content/figures/paint';
import { BONE, GOLD, pole, WOOD, wall } from '../building';
import { strewn } from '../Landscape';
import { cloud, many, ridge, times } from '../nature';
import type { Scene } from '../Scene';

const CUSHION = '#ffd9a8';
const LILAC = '#cbb4f0';

const cushion = (x: number, y: number, turn: number, colour: string) =>
  put(
    wall(blob('-30,-14 -34,-26 -22,-22 22,-22 34,-26 30,-14 32,12 34,24 22,20 -22,20 -34,24 -32,12'), colour, {
      s: 7,
      inner: line('M-12 -8Q0 0 12 -8', dark(colour, 0.25), 3.5) + flat(ell(0, -4, 4), dark(colour, 0.3)),
    }),
    x,
    y,
    turn,
  );

const lamp = (x: number, y: number, colour: string) => solid(ell(x, y, 6, 7), colour, { s: 0, w: 3.5 });

/** Adults need a password. */
const base = (t: string) =>
  line('M-2 -150V-246', INK, 13) +
  line('M-2 -150V-244', WOOD, 6) +
  pole(-2, -232, 26, t, 44) +
  wall(box(-112, -118, 30, 120, 9), WOOD, { s: 6, inner: line('M-104 -90H-90M-104 -66H-90', dark(WOOD, 0.3), 4) }) +
  wall(box(82, -118, 30, 120, 9), WOOD, { s: 6 }) +
  wall(blob('-106,-110* -60,-142 -20,-196 -2,-228* 16,-196 58,-142 106,-110* 98,-60 104,2* -104,2* -98,-60'), t, {
    s: 13,
    hl: [-44, -150, 6, 16, 36],
    inner:
      each(
        [
          [-66, -96, 10],
          [-26, -140, 9],
          [24, -126, 11],
          [70, -92, 9],
          [-82, -40, 9],
          [84, -34, 11],
          [2, -184, 8],
        ],
        ([x, y, r]) => flat(star(5, r, r * 0.48, x, y), '#fff6d8'),
      ) + line('M-2 -228Q-40 -150 -56 -100M-2 -228Q34 -150 58 -100', dark(t, 0.3), 4),
  }) +
  wall(blob('-46,2* -40,-50 -2,-96* 38,-50 46,2*'), '#fff0a8', {
    s: 0,
    inner: flat(blob('-30,2* -26,-40 -2,-70 24,-40 30,2*'), '#ffcf6b') + flat(ell(0, 2, 24, 12), '#a5673a'),
  }) +
  solid(blob('-2,-96* -40,-50 -46,2* -64,2* -60,-46 -30,-84'), light(t, 0.35), { s: 4, w: 4.5 }) +
  solid(blob('-2,-96* 38,-50 46,2* 64,2* 58,-46 28,-84'), light(t, 0.35), { s: 4, w: 4.5 }) +
  line('M-106 -116Q-54 -92 -2 -112T106 -116', INK, 3.5) +
  each(
    [
      [-78, -100, GOLD],
      [-44, -98, '#ff9fc0'],
      [-12, -106, '#8fe6a8'],
      [22, -116, GOLD],
      [54, -120, '#ff9fc0'],
      [82, -116, '#8fe6a8'],
    ] as const,
    ([x, y, colour]) => lamp(x, y, colour),
  ) +
  cushion(-88, -18, -8, CUSHION) +
  cushion(88, -18, 6, LILAC) +
  cushion(84, -54, -10, BONE);

/** The moon sleeps on the job. */
const moon = put(
  flat(ell(0, 0, 176), '#fff', 0.1) +
    flat(ell(0, 0, 128), '#fff', 0.12) +
    flat(blob('24,-84* -52,-70 -84,0 -52,70 24,84* -20,50 -34,0 -20,-50'), '#ffeaa0') +
    flat(blob('24,84* -52,70 -76,30* -40,56 0,72'), '#f7d080') +
    line('M-60 -14Q-52 -6 -44 -12', '#c99a5c', 4.5) +
    flat(ell(-40, 8, 7, 6), '#ffc3a0') +
    line('M-44 26Q-38 30 -33 26', '#c99a5c', 4) +
    flat(blob('28,-86* -24,-92 -58,-70 -74,-40* -40,-56 -6,-66'), '#a9b9f5') +
    flat(blob('20,-92* 50,-70 58,-34 48,-30* 40,-58 10,-78'), '#a9b9f5') +
    flat(ell(50, -24, 11), '#fff'),
  600,
  218,
);

const hangingStar = (x: number, top: number, y: number, r: number, colour = '#fff0b0') =>
  line(`M${x} ${top}V${y - r}`, '#dfe4ff', 2.5, 0.6) + flat(star(5, r, r * 0.5, x, y), colour);

/** Hills with a quilt, so that the worms stay warm. */
const patches = (y: number, colours: readonly string[], size: number, shift: number) =>
  times(Math.ceil(800 / size), (i) => {
    const x = -20 - shift + i * size;
    return (
      flat(
        poly(`${x},${y} ${x + size},${y} ${x + size},${y + size * 0.62} ${x},${y + size * 0.62}`),
        colours[i % colours.length],
      ) + line(`M${x} ${y}V${y + size * 0.62}`, '#ffffff', 3, 0.75).replace('/>', ' stroke-dasharray="7 8"/>')
    );
  }) + line(`M-20 ${y}H780`, '#ffffff', 3, 0.75).replace('/>', ' stroke-dasharray="7 8"/>');

const pillow = (x: number, y: number, size: number, colour: string, stripe: string) =>
  put(
    flat(blob('-92,6* -104,-14 -88,-30 -96,-62* -60,-74 0,-82 60,-74 96,-62* 88,-30 104,-14 92,6*'), colour) +
      flat(blob('-80,-56 -40,-68 0,-72 -20,-56 -70,-40'), '#fff', 0.6) +
      line('M-90 -24Q0 -8 90 -24M-90 -12Q0 4 90 -12', stripe, 5),
    x,
    y,
    0,
    size,
  );

const lampTree = (x: number, y: number, size: number, shade: string) =>
  put(
    flat(box(-4, -104, 8, 108, 3), '#b3a0d6') +
      flat(ell(0, 2, 26, 7), '#b3a0d6') +
      flat(ell(0, -92, 62, 44), '#fff6c9', 0.35) +
      flat(blob('-24,-144* 24,-144* 44,-92* -44,-92*'), shade) +
      flat(blob('-24,-144* -6,-144* -18,-92* -44,-92*'), light(shade, 0.4)) +
      flat(ell(0, -92, 44, 7), '#fff3b0'),
    x,
    y,
    0,
    size,
  );

/** Number 4,811 is late. */
const jumpingSheep = put(
  each([-50, -16, 18, 52], (x) => flat(box(x - 5, -40, 10, 44, 4), '#fff3e0')) +
    flat(box(-62, -32, 126, 8, 3), '#f2dcc4') +
    flat(box(-62, -14, 126, 8, 3), '#f2dcc4') +
    put(
      line('M-14 -6L-30 2M-8 -6L-22 6M14 -6L32 -2M8 -8L26 4', '#8f86b8', 5) +
        flat(tuft('-26,-8 -34,-20 -26,-34 -8,-40 12,-38 26,-26 26,-10 8,-4 -10,-4', 0.32), '#ffffff') +
        flat(ell(29, -30, 9, 10), '#8f86b8') +
        line('M29 -31H35', '#fff', 2.5),
      4,
      -62,
      -10,
    ),
  392,
  1000,
);

const slipper = (x: number, y: number, turn: number) =>
  put(
    flat(blob('-34,0 -30,-12 0,-14 30,-12 38,0 28,8 -26,8'), '#e79ab8') +
      flat(blob('0,4* -2,-18 14,-26 32,-18 38,0 28,8'), '#ffb9cf') +
      flat(tuft('-4,-14 2,-24 12,-26 12,-16 4,-8', 0.3), '#fff'),
    x,
    y,
    turn,
  );

/** He lost, three nights in a row. */
const bearAndBook = put(
  flat(ell(0, 2, 46, 9), '#6f7fc8', 0.4) +
    flat(ell(-24, -4, 13, 10), '#d9a06c') +
    flat(ell(24, -4, 13, 10), '#d9a06c') +
    flat(ell(0, -22, 24, 24), '#e6b17c') +
    flat(ell(-17, -70, 9), '#d9a06c') +
    flat(ell(17, -70, 9), '#d9a06c') +
    flat(ell(0, -54, 26, 22), '#e6b17c') +
    flat(ell(0, -47, 11, 8), '#fff0d8') +
    flat(ell(0, -51, 4.5, 3.5), INK) +
    line('M-14 -57Q-10 -53 -6 -57M6 -57Q10 -53 14 -57', INK, 3) +
    flat(poly('-26,-26 0,-20 26,-26 26,-4 0,2 -26,-4'), '#8fd6c4') +
    flat(poly('-22,-27 0,-21 22,-27 22,-8 0,-2 -22,-8'), '#fffaf0') +
    line('M0 -20V-3', '#d9cfe6', 3) +
    flat(ell(-23, -16, 6), '#e6b17c') +
    flat(ell(23, -16, 6), '#e6b17c'),
  330,
  1300,
);

export const dream: Scene = {
  base,
  rubble: [CUSHION, LILAC, BONE],
  landscape: {
    sky: ['#4a5cb8', '#9aa9ee', '#ffe8d6'],
    haze: '#fff0e4',
    ground: ['#a8c0f7', '#7d8fdc'],
    path: '#fff3dc',
    layers: {
      sky:
        moon +
        hangingStar(90, -160, 120, 22) +
        hangingStar(210, -160, 24, 16, '#ffd9ea') +
        hangingStar(300, -160, 250, 18) +
        hangingStar(430, -160, 70, 15, '#ffd9ea') +
        hangingStar(54, -160, 420, 16, '#ffd9ea') +
        hangingStar(700, -160, 460, 18) +
        cloud(560, 330, 1.1, 0.85, '#fff3fb', '#e6d3f2') +
        cloud(150, 340, 0.9, 0.7, '#fff3fb', '#e6d3f2') +
        cloud(240, -90, 0.9, 0.6, '#fff3fb', '#e6d3f2') +
        cloud(60, 590, 0.9, 0.6, '#fff3fb', '#e6d3f2'),
      far:
        pillow(120, 900, 1.7, '#d5cdf8', '#c0b4f0') +
        pillow(600, 900, 1.9, '#f8d0e2', '#efb6d2') +
        pillow(372, 912, 1.5, '#cfe0fb', '#b4cdf5') +
        pillow(380, 812, 1.05, '#ffe9cf', '#f6d2b0') +
        ridge('#dcd3fa', 880, 890, 880, 890, 870, 890, 880),
      mid:
        ridge('#d8cbf8', 910, 920, 915, 925, 925, 910, 905) +
        many(
          lampTree,
          [
            [40, 974, 1.05],
            [118, 978, 0.74],
          ],
          '#ffb9d3',
        ) +
        many(
          lampTree,
          [
            [712, 974, 1.05],
            [636, 978, 0.74],
          ],
          '#9fd8e8',
        ) +
        jumpingSheep +
        ridge('#c9c6f9', 965, 972, 985, 990, 980, 970, 962),
      near:
        pillow(232, 1048, 0.5, '#ffd3e3', '#f7b0cb') +
        pillow(540, 1048, 0.56, '#fff0c9', '#f2d59a') +
        pillow(16, 1050, 0.9, '#fff0c9', '#f2d59a') +
        pillow(738, 1050, 0.9, '#ffd3e3', '#f7b0cb') +
        ridge('#bccbfa', 1042, 1036, 1042, 1036, 1042, 1036, 1042),
      front:
        `<g opacity=".5">${
          patches(1222, ['#9db5f4', '#b3a6f0', '#a9cdf6', '#c3aef0'], 106, 10) +
          patches(1288, ['#b3a6f0', '#8fa9ee', '#b9a0ea', '#9cc4f2'], 106, 62) +
          patches(1354, ['#8fa9ee', '#a598e8', '#8fb9ee', '#a98fe4'], 106, 20) +
          patches(1420, ['#a598e8', '#7d97e4', '#a98fe4', '#86b0ea'], 106, 74)
        }</g>` +
        bearAndBook +
        slipper(500, 1300, -8) +
        slipper(560, 1284, 12) +
        pillow(10, 1366, 1.5, '#f6d9ea', '#e3b3d0') +
        pillow(744, 1372, 1.5, '#fff0cf', '#ecd09a'),
    },
    paving: (r) =>
      strewn(r, 16, (x, y, i) => put(flat(star(5, 10, 5), i % 2 ? '#ffe0ea' : '#e3e3fb'), x, y, i * 25)) +
      line('M-10 1104H760M-10 1186H760', '#f2c9a8', 4).replace('/>', ' stroke-dasharray="14 12"/>'),
    edge: (x, y, size, i) =>
      put(
        line('M-9 -10V10M0 -10V13M9 -10V10', i % 2 ? '#ffc7da' : '#fff0d2', 5) +
          flat(box(-13, -14, 26, 8, 4), '#e7d3f7'),
        x,
        y - 4,
        0,
        size * 1.2,
      ),
  },
};
