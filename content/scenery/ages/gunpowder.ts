import { blob, box, dark, each, ell, flat, INK, light, line, poly, put, solid, tuft } from '@content/figures/paint';
import { arch, GOLD, IRON, pole, WOOD, wall } from '../building';
import { meadow } from '../Landscape';
import { bush, cloud, many, palm, ridge, rock, times } from '../nature';
import type { Scene } from '../Scene';

const HULL = '#b87442';
const CABIN = '#e9b45e';

const joint = (y: number, colour: string) => line(`M-110 ${y}Q0 ${y + 9} 110 ${y}`, dark(colour, 0.3), 3.5);

const cabinWindow = (x: number) =>
  solid(blob(`${x - 9},-112* ${x - 9},-130 ${x},-136 ${x + 9},-130 ${x + 9},-112*`), '#ffe88a', {
    s: 0,
    w: 4,
    inner: line(`M${x} -140V-110M${x - 10} -123H${x + 10}`, INK, 2.5),
  });

const porthole = (x: number, t: string) =>
  solid(box(x - 14, -62, 28, 25, 4), t, { s: 0, w: 4.5 }) +
  solid(box(x - 9, -57, 18, 16, 2), '#4a2f26', { s: 0, w: 3 }) +
  solid(ell(x, -48, 11), IRON, { s: 3, w: 4.5 }) +
  flat(ell(x, -48, 5.5), INK);

const skull = put(
  solid(ell(0, 0, 13, 12), '#fff', { s: 2, w: 4 }) +
    flat(ell(-4, 0, 3, 3.5), INK) +
    flat(ell(5, 0, 3, 3.5), INK) +
    solid(box(-6, 9, 12, 7, 2), '#fff', { s: 0, w: 3.5 }),
  0,
  -203,
);

/** The admiral's ship. It ran aground, and they put in a door. */
const base = (t: string) =>
  line('M0 -150V-258', INK, 13) +
  line('M0 -150V-256', WOOD, 7) +
  pole(0, -236, 22, t, 38) +
  wall(blob('-62,-232* 62,-232* 70,-196 60,-164* 0,-172 -60,-164* -52,-198'), '#fff6e2', {
    inner: flat(poly('-80,-216 80,-216 80,-186 -80,-186'), t),
  }) +
  solid(box(-70, -238, 140, 9, 4), WOOD, { s: 2 }) +
  skull +
  wall(blob('-84,-92* -92,-146* 0,-158 92,-146* 84,-92*'), CABIN, { inner: joint(-104, CABIN) }) +
  each([-58, -29, 0, 29, 58], cabinWindow) +
  wall(blob('-98,-142* 0,-156 98,-142* 96,-154* 0,-170 -96,-154*'), t, { s: 3 }) +
  wall(blob('-92,-94* 92,-94* 104,-50 84,0* -84,0* -104,-50'), HULL, {
    s: 12,
    inner: each([-74, -54, -34, -14], (y) => joint(y, HULL)),
  }) +
  wall(blob('-98,-98* 0,-90 98,-98* 98,-84* 0,-76 -98,-84*'), GOLD, { s: 3 }) +
  porthole(-68, t) +
  porthole(68, t) +
  wall(arch(33, 76), GOLD, { s: 0 }) +
  solid(arch(25, 66), '#7a4a2e', {
    s: 4,
    w: 4.5,
    inner: line('M0 0V-70M-13 0V-70M13 0V-70', INK, 3) + line('M-30 -18H30M-30 -44H30', IRON, 6),
  }) +
  solid(ell(8, -30, 4), GOLD, { s: 0, w: 3 }) +
  each(
    [-96, 96],
    (x) =>
      line(`M${x} -152V-168`, INK, 5) +
      solid(blob(`${x - 8},-168* ${x - 10},-184 ${x},-192 ${x + 10},-184 ${x + 8},-168*`), '#ffd95e', { s: 2, w: 4 }),
  );

/** A ship in the distance; `flag` is what flies from its mast. */
const ship = (x: number, y: number, size: number, sail: string, flag: string) =>
  put(
    line('M0 -20V-128M-44 -20V-96M42 -20V-92', '#b98a78', 5) +
      flat(blob('-30,-112* 30,-112* 38,-78 30,-46* 0,-52 -30,-46* -22,-78'), sail) +
      flat(blob('-66,-86* -26,-86* -22,-62 -26,-38* -46,-42 -66,-38* -60,-62'), light(sail, 0.3)) +
      flat(blob('26,-84* 62,-84* 68,-60 62,-36* 44,-40 26,-36* 32,-60'), light(sail, 0.3)) +
      flag +
      flat(blob('-84,-32* -60,-24 60,-24 92,-42* 78,0 56,12* -56,12* -76,0'), '#d59a84') +
      flat(blob('-76,-6* 82,-10* 74,4 56,12* -56,12* -72,2'), '#c28672') +
      each([-40, -12, 16, 44], (dx) => flat(ell(dx, -8, 5), '#f7d9b8')),
    x,
    y,
    0,
    size,
  );

/** The admiral's washing day. */
const drawers = put(
  flat(blob('0,-12* 38,-14* 42,12* 24,14* 20,2 16,14* -2,14*'), '#fffaf0') +
    each([6, 28], (x) => flat(ell(x, -3, 3), '#ff9d8f')),
  2,
  -124,
);

const lighthouse = put(
  flat(poly('-22,20 -14,-104 14,-104 22,20'), '#fff4e6') +
    flat(poly('-21,-4 -19,-34 19,-34 21,-4'), '#f79d86') +
    flat(poly('-17,-62 -15,-90 15,-90 17,-62'), '#f79d86') +
    flat(poly('8,-104 14,-104 22,20 12,20'), '#a86a6a', 0.18) +
    flat(box(-19, -112, 38, 9, 3), '#d98a78') +
    flat(box(-10, -134, 20, 22, 2), '#fff3a8') +
    flat(blob('-15,-132* 0,-152 15,-132*'), '#e07f70'),
  226,
  960,
);

const waves = (y: number, colour: string, step: number, shift: number) =>
  line(
    `M${-20 + shift} ${y}${Array.from({ length: Math.ceil(800 / step) }, () => `q${step / 4} -7 ${step / 2} 0t${step / 2} 0`).join('')}`,
    colour,
    4,
  );

/** A hat above a fin. */
const shark = put(
  flat(blob('-20,10* -10,-14 10,-30* 12,-8 20,10*'), '#6fa7b0') +
    flat(blob('-12,-26* 2,-44 24,-38 34,-26* 12,-20'), '#5d5470') +
    line('M-12 -26Q10 -18 34 -26', '#ffd98a', 4) +
    line('M-34 12q8 -7 16 0t16 0t16 0t16 0', '#e9fff8', 4),
  404,
  1014,
);

const bottle = put(
  flat(blob('-34,-14 -30,-24 8,-22 18,-16* 34,-16* 34,-6* 18,-6* 8,0 -30,2'), '#a7e3c4') +
    flat(box(-24, -18, 30, 13, 5), '#fff6e0') +
    flat(box(33, -17, 8, 12, 2), '#b98a5c') +
    line('M-24 -20H2', '#e9fff4', 4),
  236,
  1292,
  -16,
);

/** Ready to fire, once the hen is done. */
const cannonballs = put(
  each(
    [
      [-26, -12],
      [0, -12],
      [26, -12],
      [-13, -33],
      [13, -33],
    ],
    ([x, y]) => flat(ell(x, y, 14), '#5d6478') + flat(ell(x - 5, y - 5, 4.5, 3), '#aab3c6'),
  ) +
    flat(tuft('-14,-44 -18,-58 -8,-70 6,-74 14,-66 18,-54 12,-44', 0.24), '#fffaf0') +
    flat(blob('0,-70* 2,-82 8,-78 12,-82 14,-70*'), '#ff8b78') +
    flat(poly('15,-66 25,-62 15,-58'), '#ffc24f') +
    flat(ell(9, -65, 2.2), INK),
  452,
  1300,
);

export const gunpowder: Scene = {
  base,
  rubble: [HULL, CABIN, GOLD],
  landscape: {
    sky: ['#ff8d8a', '#ffc09c', '#fff0c6'],
    sun: { x: 566, y: 640, r: 96, colour: '#fff2b6', halo: '#fff6d8' },
    haze: '#fff0d0',
    ground: ['#6cc5a4', '#3f9f8c'],
    path: '#efcb9c',
    layers: {
      sky:
        cloud(190, -60, 1, 0.75, '#fff1e6', '#ffd3bd') +
        cloud(560, -100, 0.7, 0.6, '#fff1e6', '#ffd3bd') +
        cloud(150, 180, 1.15, 0.85, '#fff1e6', '#ffd3bd') +
        cloud(600, 250, 0.8, 0.7, '#fff1e6', '#ffd3bd') +
        cloud(40, 470, 0.8, 0.6, '#fff1e6', '#ffd3bd') +
        cloud(706, 510, 0.7, 0.6, '#fff1e6', '#ffd3bd'),
      far:
        flat(blob('-40,850* 0,800 70,780 130,800 180,840 230,850*'), '#e8b9a4') +
        flat(blob('-40,850* 0,800 70,780 60,810 20,830 0,850*'), '#f3cdb4') +
        flat(box(-10, 846, 770, 300, 0), '#9fd8cf') +
        flat(
          blob('470,850* 660,850* 640,866 660,880 620,896 640,916 500,916 520,896 476,880 500,866'),
          '#fff0c0',
          0.8,
        ) +
        ship(368, 884, 1.05, '#fff3df', drawers) +
        ship(610, 866, 0.5, '#ffe6cd', '') +
        ship(150, 870, 0.42, '#ffe6cd', ''),
      mid:
        flat(blob('-40,958* 60,950 170,960 290,950 410,960 530,950 650,960 790,950* 790,1060* -40,1060*'), '#93d6cc') +
        waves(906, '#c6efe2', 74, 0) +
        waves(934, '#b4e6dc', 90, 30) +
        flat(blob('-60,1060* -60,930 60,928 170,950 290,960 340,990 320,1060*'), '#b5dba6') +
        flat(blob('-60,930 60,928 170,950 290,960 340,990* 290,972 170,962 60,940 -60,942'), '#d9ecc0') +
        flat(blob('830,1060* 830,930 740,940 640,950 560,975 540,1060*'), '#b5dba6') +
        flat(blob('830,930 740,940 640,950 560,975* 640,962 740,952 830,942'), '#d9ecc0') +
        lighthouse +
        many(
          palm,
          [
            [40, 962, 0.86],
            [126, 976, 0.56],
            [716, 962, 0.9],
            [634, 976, 0.58],
          ],
          '#8fcaa0',
          '#d9ab88',
        ) +
        waves(978, '#c6efe2', 66, 10) +
        shark,
      near:
        many(
          bush,
          [
            [14, 1044, 1.15],
            [742, 1044, 1.15],
            [250, 1046, 0.6],
          ],
          '#7cc9a0',
        ) +
        rock(520, 1046, 0.9, '#cbbcb0') +
        ridge('#83d3ac', 1040, 1034, 1042, 1036, 1042, 1034, 1040),
      front:
        meadow(['#59b596', '#4fab8f', '#379584']) +
        bottle +
        cannonballs +
        each(
          [
            [160, 1268],
            [560, 1276],
            [330, 1398],
            [200, 1440],
          ],
          ([x, y]) =>
            put(
              each([0, 72, 144, 216, 288], (turn) =>
                put(flat(blob('-6,0* -5,-12 0,-18 5,-12 6,0*'), '#ffb48f'), 0, 0, turn),
              ) + flat(ell(0, 0, 5), '#ffd9b8'),
              x,
              y,
            ),
        ) +
        rock(10, 1346, 2.6, '#8fb0a8') +
        rock(736, 1350, 2.9, '#8fb0a8'),
    },
    paving: () =>
      times(5, (row) => {
        const y = 1094 + row * 22;
        const shift = (row * 97) % 180;
        return (
          line(`M-10 ${y}H760`, '#d9ad7c', 4) +
          times(6, (i) => {
            const x = -60 + shift + i * 180;
            return (
              line(`M${x} ${y}V${y + 22}`, '#d9ad7c', 4) +
              flat(ell(x + 9, y + 11, 2.6), '#b98a5c') +
              line(`M${x + 40} ${y + 9}H${x + 84}M${x + 96} ${y + 14}H${x + 120}`, '#f9ddb4', 3)
            );
          })
        );
      }),
  },
};
