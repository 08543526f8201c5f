import { blob, box, dark, each, ell, flat, INK, light, line, poly, put, solid } from '@content/figures/paint';
import { arch, BONE, bricks, GOLD, pole, wall } from '../building';
import { inRows, meadow } from '../Landscape';
import { bush, cloud, fern, flower, many, ridge, times, tree } from '../nature';
import type { Scene } from '../Scene';

const STONE = '#cfd3c4';
const DRAGON = '#7fc46a';
const BELLY = '#f6e3a0';

const tower = (x: number, t: string) =>
  wall(box(x - 26, -140, 52, 142, 3), STONE, { s: 10, inner: bricks(x - 20, -112, 40, 100, STONE) }) +
  wall(box(x - 32, -146, 64, 17, 4), light(STONE, 0.4), { s: 4 }) +
  wall(blob(`${x - 36},-144* ${x - 16},-176 ${x},-214* ${x + 16},-176 ${x + 36},-144* ${x},-136`), t, {
    hl: [x - 12, -168, 4, 11, 22],
    inner: line(`M${x - 36} -158Q${x} -146 ${x + 36} -158M${x - 24} -178Q${x} -168 ${x + 24} -178`, dark(t, 0.3), 3.5),
  });

/** Lives here, keeps the door, eats the post. */
const dragon =
  wall(blob('-66,-128* -46,-168 -8,-182 32,-176 62,-150 66,-124* 40,-132 0,-138 -40,-132'), DRAGON, {
    s: 8,
    inner: line('M-60 -128Q0 -152 60 -128', BELLY, 9),
  }) +
  each([-48, -24, 34, 54], (x) =>
    solid(
      poly(
        `${x - 9},${-168 + Math.abs(x - 4) * 0.42} ${x},${-188 + Math.abs(x - 4) * 0.42} ${x + 9},${-166 + Math.abs(x - 4) * 0.42}`,
      ),
      GOLD,
      { s: 0, w: 4 },
    ),
  ) +
  each([-1, 1], (k) =>
    solid(
      blob(`${k * 14 + 2},-206* ${k * 20 + 2},-222 ${k * 38 + 2},-234* ${k * 34 + 2},-218 ${k * 25 + 2},-198*`),
      BONE,
      { s: 2, w: 4.5 },
    ),
  ) +
  wall(blob('-30,-164 -34,-190 -18,-208 2,-212 22,-208 38,-190 34,-164 30,-146 2,-138 -26,-146'), DRAGON, {
    s: 8,
    hl: [-16, -196, 7, 4, -30],
    inner: flat(blob('-26,-156 -10,-166 2,-168 14,-166 30,-156 30,-130 -26,-130'), BELLY),
  }) +
  each([-13, 17], (x) => flat(ell(x, -180, 6.5, 8), '#fff') + flat(ell(x + 1.5, -178, 3.6, 5), INK)) +
  line('M-22 -194L-7 -190M26 -194L11 -190', INK, 4.5) +
  flat(ell(-6, -160, 2.6, 3.4), INK) +
  flat(ell(10, -160, 2.6, 3.4), INK) +
  line('M-14 -149Q2 -142 18 -149', INK, 4) +
  solid(poly('-10,-148 -5,-139 -1,-147'), '#fff', { s: 0, w: 3 });

const claw = (x: number) => each([-9, 0, 9], (dx) => solid(ell(x + dx, -122, 6, 9), DRAGON, { s: 0, w: 4 }));

const base = (t: string) =>
  pole(-78, -208, 52, t, 40) +
  pole(78, -208, 52, t, 40) +
  wall(box(-62, -124, 124, 126, 2), STONE, { s: 8, inner: bricks(-60, -108, 120, 100, STONE) }) +
  dragon +
  tower(-78, t) +
  tower(78, t) +
  each([-54, 56], claw) +
  wall(arch(42, 100), GOLD, { s: 0 }) +
  solid(arch(32, 88), '#3b2f7a', {
    s: 0,
    w: 4.5,
    inner:
      flat(ell(0, -40, 26, 32), '#5f58c0') +
      flat(ell(0, -40, 17, 22), '#8fa9f2') +
      flat(ell(0, -40, 8, 11), '#e9fbff') +
      line('M-24 -64Q0 -84 22 -58M24 -18Q0 2 -22 -22', '#c9f6ff', 4),
  }) +
  solid(blob('-12,-110* 12,-110* 12,-96 0,-86* -12,-96'), t, { s: 2, w: 4.5 }) +
  each([-78, 78], (x) =>
    solid(blob(`${x - 7},-76* ${x - 7},-94 ${x},-101 ${x + 7},-94 ${x + 7},-76*`), '#ffe27a', { s: 0, w: 4 }),
  );

const rainbow = each(['#ffc0b5', '#ffe0a8', '#fdf5b0', '#bfe9b5', '#b5e0ea'], (colour, i) =>
  line(`M${-60 + i * 14} 900A${330 - i * 14} ${400 - i * 14} 0 0 1 ${600 - i * 14} 900`, colour, 15, 0.55),
);

const floatingCastle = put(
  flat(poly('-110,20 110,20 74,58 40,74 10,130 -20,84 -50,94 -78,50'), '#b9d3c4') +
    flat(poly('20,20 110,20 74,58 40,74 10,130 4,70'), '#a3c3b6') +
    flat(
      poly(
        '-64,20 -64,-40 -56,-40 -42,-86 -28,-40 -20,-40 -20,-14 -8,-14 -8,-70 0,-70 14,-130 28,-70 36,-70 36,-14 48,-14 48,-34 56,-34 66,-70 78,-34 84,-34 84,20',
      ),
      '#f3ecd2',
    ) +
    flat(poly('14,-130 28,-70 36,-70 36,20 16,20'), '#e0d8ba') +
    flat(poly('-58,-40 -42,-86 -26,-40'), '#f3b79c') +
    flat(poly('-4,-70 14,-130 32,-70'), '#f3b79c') +
    flat(poly('54,-34 66,-70 80,-34'), '#f3b79c') +
    each(
      [
        [10, -50],
        [-46, -20],
        [62, -14],
      ],
      ([x, y]) => flat(box(x, y, 9, 17, 4.5), '#ffdf8a'),
    ) +
    flat(blob('-118,20 -60,10 0,8 60,10 118,20 60,32 20,26 -30,34 -70,28'), '#a9d99a') +
    cloud(-70, 66, 0.7, 0.9) +
    cloud(76, 76, 0.6, 0.9),
  566,
  650,
  0,
  0.95,
);

/** Magic beans. No refund. */
const beanstalk = put(
  line('M0 10Q-26 -90 6 -190T-4 -390T10 -600T0 -860T8 -1150', '#7fc48a', 22) +
    line('M-4 10Q-30 -90 2 -190T-8 -390T6 -600T-4 -860T4 -1150', '#a9dca0', 6) +
    times(12, (i) =>
      put(
        flat(blob('0,0* 16,-26 50,-34 70,-20* 50,0 20,8'), i % 2 ? '#97d394' : '#86c98c'),
        i % 2 ? 4 : -6,
        -60 - i * 92,
        i % 2 ? 0 : 205,
        1 - i * 0.03,
      ),
    ),
  150,
  960,
);

/** It is not a hill. Please walk quietly. */
const sleeper = put(
  times(7, (i) =>
    flat(
      poly(
        `${-96 + i * 27},${-54 - Math.sin((i + 1) * 0.42) * 36} ${-84 + i * 27},${-80 - Math.sin((i + 1.4) * 0.42) * 38} ${-70 + i * 27},${-54 - Math.sin((i + 2) * 0.42) * 36}`,
      ),
      '#f2c98a',
    ),
  ) +
    flat(blob('-150,20* -110,-40 -50,-88 10,-94 70,-70 104,-24 150,-16 158,20*'), '#8fce8c') +
    flat(blob('-110,-30 -50,-76 10,-82 -20,-60 -80,-20'), '#aee0a0') +
    flat(blob('84,20* 82,-22 108,-46 146,-44 168,-22 170,20*'), '#8fce8c') +
    line('M116 -20Q124 -13 133 -20', '#4f8f66', 5) +
    flat(ell(158, -8, 3, 4), '#4f8f66') +
    flat(blob('100,-42* 94,-62 106,-70* 114,-46*'), '#fff0cf') +
    each(
      [
        [180, -44, 8],
        [198, -68, 11],
        [220, -98, 14],
      ],
      ([x, y, r]) => line(`M${x - r} ${y - r}H${x + r}L${x - r} ${y + r}H${x + r}`, '#ffffff', r * 0.45, 0.9),
    ),
  310,
  1000,
);

const toadstool = (x: number, y: number, size: number, colour: string) =>
  put(
    flat(blob('-11,4* -8,-30 -10,-46 10,-46 8,-30 12,4*'), '#fff3dc') +
      flat(blob('-42,-38* -36,-68 0,-84 36,-68 42,-38* 0,-28'), colour) +
      each(
        [
          [-20, -54, 7],
          [4, -68, 8],
          [22, -50, 6],
        ],
        ([dx, dy, r]) => flat(ell(dx, dy, r, r * 0.8), '#fffaf0'),
      ),
    x,
    y,
    0,
    size,
  );

/** Kisses: two gold. Selfies: three. */
const frog = put(
  flat(ell(0, 6, 62, 15), '#8fe0d0') +
    flat(blob('-50,2 -20,-8 30,-8 52,2 28,12 6,4 -4,13 -30,12'), '#4fae6a') +
    flat(blob('-30,4* -34,-16 -18,-32 18,-32 34,-16 30,4*'), '#8fdc6f') +
    flat(blob('-16,4* -14,-12 0,-18 14,-12 16,4*'), '#dff5a8') +
    each(
      [-15, 15],
      (x) => flat(ell(x, -36, 10), '#8fdc6f') + flat(ell(x, -37, 6), '#fff') + flat(ell(x + 1, -36, 3), INK),
    ) +
    line('M-12 -20Q0 -12 12 -20', '#4f8f4a', 4) +
    flat(poly('-13,-46 -15,-64 -6,-55 0,-68 6,-55 15,-64 13,-46'), '#ffd35c') +
    line('M-26 2H-38M26 2H38', '#6fc257', 7),
  356,
  1296,
);

/** He took the stone along. */
const emptySpot = put(
  flat(ell(0, 0, 40, 11), '#3a8f6c') +
    flat(ell(0, 2, 30, 7), '#2c7458') +
    line('M-52 0V-34M52 0V-34M-52 -28Q0 -10 52 -28', '#e9c45c', 5) +
    each([-52, 52], (x) => flat(ell(x, -38, 6), '#ffe08a')),
  520,
  1290,
);

export const legend: Scene = {
  base,
  /** Nobody hurts the dragon. */
  crack: [
    [62, -290],
    [56, -232],
    [64, -190],
    [52, -150],
    [60, -126],
    [14, -104],
    [-9, -72],
    [11, -34],
    [-4, 12],
  ],
  rubble: [STONE, '#aeb7a4', GOLD],
  landscape: {
    sky: ['#12808a', '#7fd2b0', '#fff3b4'],
    sun: { x: 596, y: 200, colour: '#fff3b0' },
    haze: '#fff6c9',
    ground: ['#5cc07f', '#2f8f6c'],
    path: '#ffe28a',
    layers: {
      sky:
        beanstalk +
        cloud(300, -80, 0.9, 0.6, '#f6fff0', '#c9eddc') +
        cloud(650, -110, 0.8, 0.6, '#f6fff0', '#c9eddc') +
        cloud(360, 130, 0.9, 0.7, '#f6fff0', '#c9eddc') +
        cloud(690, 330, 0.9, 0.8, '#f6fff0', '#c9eddc') +
        cloud(40, 330, 1, 0.7, '#f6fff0', '#c9eddc') +
        cloud(330, 500, 0.6, 0.5, '#f6fff0', '#c9eddc'),
      far: rainbow + floatingCastle + ridge('#bfe6bd', 850, 870, 890, 900, 870, 850, 830),
      mid:
        ridge('#b5e0a8', 900, 915, 910, 925, 920, 905, 900) +
        sleeper +
        many(
          tree,
          [
            [30, 976, 1],
            [720, 972, 1.05],
            [642, 978, 0.74],
          ],
          '#8fcf9c',
          '#c4a27c',
        ) +
        ridge('#98d695', 962, 975, 985, 985, 975, 968, 960),
      near:
        toadstool(216, 1046, 0.8, '#ffab9c') +
        toadstool(252, 1046, 0.5, '#ffc48a') +
        toadstool(548, 1046, 0.86, '#e3b0ee') +
        many(
          bush,
          [
            [16, 1044, 1.2],
            [738, 1044, 1.2],
          ],
          '#6cc088',
        ) +
        ridge('#74cc8c', 1042, 1036, 1042, 1036, 1042, 1036, 1042),
      front:
        meadow(['#46a878', '#3fa073', '#2a8262']) +
        frog +
        emptySpot +
        toadstool(166, 1306, 0.8, '#ff9d8f') +
        many(
          flower,
          [
            [230, 1270, 1],
            [450, 1326, 1],
            [300, 1400, 1.1],
            [560, 1410, 1],
          ],
          '#fff3b0',
        ) +
        many(
          flower,
          [
            [600, 1284, 0.9],
            [206, 1420, 1],
            [430, 1440, 0.9],
          ],
          '#e9c4f7',
        ) +
        fern(-4, 1350, 1.6, '#2f8a68') +
        fern(754, 1350, 1.7, '#2f8a68'),
    },
    paving: (r) =>
      inRows(
        r,
        5,
        (x, y) => flat(box(x, y - 7, 50, 15, 4), ['#ffefb5', '#f7cf68', '#ffe9a0'][Math.floor(r() * 3)]),
        58,
      ),
  },
};
