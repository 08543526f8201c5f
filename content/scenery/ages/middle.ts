import { blob, box, dark, each, ell, flat, light, line, poly, put, solid, tuft } from '@content/figures/paint';
import { arch, battlement, bricks, IRON, pole, WOOD, wall } from '../building';
import { inRows, meadow } from '../Landscape';
import { blades, bush, cloud, cottage, flower, many, pine, ridge, times } from '../nature';
import type { Scene } from '../Scene';

const STONE = '#d9d2c4';

const tower = (x: number, r: number, h: number, t: string) =>
  wall(box(x - r, -h, 2 * r, h + 2, 3), STONE, { s: 11, inner: bricks(x - r + 4, 26 - h, 2 * r - 10, h - 30, STONE) }) +
  wall(box(x - r - 6, -h - 4, 2 * r + 12, 18, 4), light(STONE, 0.3), { s: 4 }) +
  wall(
    blob(
      `${x - r - 10},${-h - 2}* ${x - r * 0.5},${-h - 36} ${x},${-h - 72}* ${x + r * 0.5},${-h - 36} ${x + r + 10},${-h - 2}*`,
    ),
    t,
    {
      hl: [x - r * 0.45, -h - 24, 4, 11, 24],
      inner: line(
        `M${x - r - 12} ${-h - 16}Q${x} ${-h - 4} ${x + r + 12} ${-h - 16}M${x - r} ${-h - 36}Q${x} ${-h - 26} ${x + r} ${-h - 36}`,
        dark(t, 0.3),
        3.5,
      ),
    },
  ) +
  solid(
    blob(`${x - 7},${52 - h}* ${x - 7},${34 - h} ${x},${27 - h} ${x + 7},${34 - h} ${x + 7},${52 - h}*`),
    '#4a3440',
    {
      s: 0,
      w: 4,
    },
  );

const base = (t: string) =>
  pole(62, -196, 40, t, 40) +
  pole(-68, -226, 34, t, 40) +
  wall(box(-62, -128, 124, 130, 2), STONE, { s: 8, inner: bricks(-60, -100, 120, 90, STONE) }) +
  battlement(-64, -148, 128, 5, 30, light(STONE, 0.2)) +
  tower(68, 29, 124, t) +
  tower(-70, 32, 154, t) +
  wall(arch(34, 88), light(STONE, 0.4), { s: 0 }) +
  solid(arch(25, 76), '#4a3440', {
    s: 0,
    w: 4.5,
    inner: line('M-16 0V-90M-5 0V-90M6 0V-90M17 0V-90M-30 -50H30M-30 -32H30', IRON, 4.5),
  }) +
  solid(blob('-14,-126* 14,-126* 14,-106 0,-92* -14,-106'), t, {
    s: 3,
    w: 4.5,
    inner: flat(box(-2.5, -130, 5, 40, 0), '#fff') + flat(box(-20, -118, 40, 5, 0), '#fff'),
  });

const castle = put(
  flat(
    poly(
      '-78,60 -78,-50 -70,-50 -52,-104 -34,-50 -28,-50 -28,-22 -12,-22 -12,-92 -2,-92 18,-156 38,-92 48,-92 48,-22 60,-22 60,-42 68,-42 82,-86 96,-42 102,-42 102,60',
    ),
    '#b4cce2',
  ) +
    flat(poly('18,-156 38,-92 48,-92 48,60 22,60'), '#a5c0da') +
    each(
      [
        [10, -66],
        [-58, -28],
        [78, -20],
      ],
      ([x, y]) => flat(box(x, y, 9, 18, 4.5), '#fff3c4'),
    ) +
    line('M18 -154V-176', '#a5c0da', 4) +
    flat(poly('19,-177 44,-169 19,-161'), '#f3b3a8'),
  500,
  800,
);

const windmill = put(
  flat(poly('-20,6 -13,-66 13,-66 20,6'), '#f4ead6') +
    flat(poly('2,-66 13,-66 20,6 4,6'), '#dccfb6') +
    flat(blob('-17,-62* 0,-92* 17,-62*'), '#e9a58c') +
    flat(box(-6, -18, 11, 24, 5), '#b99a72') +
    each([18, 108, 198, 288], (turn) =>
      put(
        flat(box(-2.5, -58, 5, 58, 1), '#c4a87c') +
          flat(box(2, -57, 14, 40, 2), '#fffaf0') +
          line('M2 -44H16M2 -31H16', '#dccfb6', 2.5),
        0,
        -64,
        turn,
      ),
    ),
  424,
  984,
  0,
  1.15,
);

const fence =
  times(
    13,
    (i) => flat(box(16 + i * 60, 998, 12, 52, 5), '#dcbf92') + flat(box(24 + i * 60, 1000, 4, 48, 2), '#c6a676'),
  ) + each([1010, 1029], (y) => flat(box(-10, y, 780, 9, 3), '#e9d0a6') + flat(box(-10, y + 6, 780, 4, 2), '#c6a676'));

const signpost = put(
  flat(box(-6, -84, 13, 90, 3), '#b88a58') +
    flat(poly('-46,-84 34,-84 50,-68 34,-52 -46,-52'), '#dcb27a') +
    line('M-32 -68H22', '#b88a58', 5),
  336,
  1308,
);

/** Retired. */
const helmetPot = put(
  each([-12, 2, 14], (x, i) => flower(x, -32 - (i % 2) * 6, 0.9, ['#ff8b78', '#fff', '#ffd35c'][i])) +
    flat(blob('-24,-34* 24,-34* 22,-10 12,2* -12,2* -22,-10'), '#c3ccd6') +
    flat(blob('10,-34* 24,-34* 22,-10 12,2* 4,2*'), '#a5b2c0') +
    flat(box(-20, -24, 40, 7, 3), '#5c6675') +
    line('M0 -34V-2', '#e9c45c', 5),
  500,
  1308,
);

/** On guard. */
const sheep = put(
  line('M-12 0V-12M12 0V-12', '#8a7a6c', 5) +
    flat(tuft('-24,-10 -30,-22 -22,-34 -6,-38 12,-36 24,-26 24,-12 8,-6 -10,-6', 0.3), '#fffdf6') +
    flat(ell(27, -30, 9, 10), '#8a7a6c') +
    flat(blob('16,-34* 18,-46 30,-48 38,-36*'), '#b9c4d0') +
    flat(ell(30, -29, 2), '#fff'),
  560,
  976,
);

export const middle: Scene = {
  base,
  rubble: [STONE, '#c4bbab', WOOD],
  landscape: {
    sky: ['#84c3ff', '#cde9ff', '#fff3d6'],
    sun: { x: 150, y: 236 },
    haze: '#fff6dd',
    ground: ['#8ecb52', '#72ba42'],
    path: '#e9dfca',
    layers: {
      sky:
        cloud(196, -70, 1, 0.75) +
        cloud(520, -104, 0.7, 0.6) +
        cloud(552, 86, 1.1) +
        cloud(214, 74, 0.56, 0.7) +
        cloud(330, 352, 0.75, 0.65) +
        cloud(716, 470, 0.9, 0.55) +
        cloud(70, 540, 0.95, 0.5),
      far:
        ridge('#c9def0', 700, 760, 840, 800, 790, 830, 760) +
        castle +
        ridge('#cfe6d2', 850, 880, 900, 850, 838, 870, 880),
      mid:
        ridge('#c0e2a4', 900, 890, 920, 935, 905, 890, 910) +
        cottage(222, 966, 0.9) +
        cottage(292, 976, 0.7) +
        windmill +
        many(
          pine,
          [
            [26, 992, 1],
            [92, 990, 0.7],
            [734, 992, 1],
            [668, 992, 0.7],
            [604, 988, 0.48],
          ],
          '#9ccf96',
        ) +
        sheep +
        ridge('#b0dd88', 962, 972, 985, 985, 972, 980, 965),
      near:
        many(
          bush,
          [
            [10, 1044, 1.25],
            [230, 1044, 0.6],
            [520, 1044, 0.7],
            [744, 1044, 1.25],
          ],
          '#8ccb62',
        ) +
        fence +
        ridge('#96d25c', 1042, 1036, 1042, 1036, 1042, 1036, 1042),
      front:
        meadow(['#7bbd46', '#74b640', '#68b33b']) +
        many(
          flower,
          [
            [146, 1280, 1],
            [224, 1296, 1.1],
            [262, 1402, 1.05],
            [448, 1424, 0.9],
          ],
          '#ff8b78',
        ) +
        many(
          flower,
          [
            [180, 1268, 0.8],
            [420, 1322, 1],
            [306, 1380, 1],
            [196, 1398, 0.85],
            [552, 1408, 1],
          ],
          '#fff',
        ) +
        signpost +
        helmetPot +
        bush(0, 1348, 1.6, '#62a83a') +
        bush(752, 1348, 1.7, '#62a83a') +
        flat(ell(0, 1352, 105, 13), '#62a83a') +
        flat(ell(750, 1352, 112, 13), '#62a83a') +
        many(
          blades,
          [
            [38, 1372, 0.7],
            [92, 1366, 0.8],
            [652, 1368, 0.8],
            [712, 1372, 0.7],
          ],
          '#8ed058',
        ),
    },
    paving: (r) =>
      inRows(r, 6, (x, y, row) =>
        flat(
          ell(x, y, 17 + r() * 9, 4 + row * 0.5 + r() * 1.4),
          ['#dccfb4', '#f7f0e0', '#d6c8ab'][Math.round(r() * 2)],
        ),
      ),
  },
};
