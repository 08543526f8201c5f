import { blob, box, dark, each, ell, flat, INK, light, line, poly, put, solid } from '@content/figures/paint';
import { arch, BONE, GOLD, pole, WOOD, wall } from '../building';
import { strewn } from '../Landscape';
import { many, pebble, ridge, rock, shard } from '../nature';
import type { Scene } from '../Scene';

const STONE = '#b7a6cf';
const ICE = '#a8f0ee';

const facet = (x: number, y: number, size: number, colour: string, turn: number) =>
  put(
    wall(poly('-20,6 -24,-70 -4,-112 22,-74 20,6'), colour, {
      s: 0,
      inner:
        flat(poly('-20,6 -24,-70 -4,-112 -6,6'), light(colour, 0.5)) +
        flat(poly('9,6 11,-78 22,-74 20,6'), dark(colour, 0.25)),
    }),
    x,
    y,
    turn,
    size,
  );

/** Grown, not built. Polished on Fridays. */
const base = (t: string) =>
  pole(8, -214, 48, t, 44) +
  facet(-68, -40, 1.1, ICE, -26) +
  facet(72, -40, 1.05, '#ffc4ec', 26) +
  facet(-36, -64, 1.25, t, -9) +
  facet(42, -62, 1.12, t, 13) +
  facet(4, -74, 1.3, ICE, 1) +
  wall(poly('-112,2 -106,-44 -78,-76 -40,-96 6,-102 46,-94 84,-72 108,-40 112,2'), STONE, {
    s: 13,
    inner:
      flat(poly('-112,2 -106,-44 -78,-76 -60,-40 -84,2'), light(STONE, 0.3)) +
      line('M-78 -76L-60 -40L-84 2M84 -72L66 -44L86 2M-40 -96L-46 -66', dark(STONE, 0.25), 4),
  }) +
  wall(arch(44, 92), BONE, { s: 0 }) +
  solid(arch(35, 80), '#7a3f9a', {
    s: 0,
    w: 4.5,
    inner:
      each(
        [
          [-30, -2, 0.5, 14],
          [30, -2, 0.5, -14],
          [-32, -40, 0.36, 70],
          [32, -44, 0.36, -70],
        ],
        ([x, y, size, turn]) => shard(x, y, size, '#e58fe0', turn),
      ) + flat(blob('-18,0* -18,-40 0,-54 18,-40 18,0*'), '#4d2470'),
  }) +
  put(
    line('M0 -18V-8', INK, 4) +
      solid(box(-9, -9, 18, 20, 5), '#ffe27a', { s: 3, w: 4.5 }) +
      solid(box(-11, 9, 22, 6, 2), WOOD, { s: 0, w: 4 }),
    0,
    -86,
  ) +
  facet(-98, 0, 0.42, '#ffc4ec', -16) +
  facet(-74, 2, 0.3, ICE, 12) +
  facet(96, 0, 0.44, GOLD, 14);

const cluster = (x: number, y: number, size: number, colour: string, other: string) =>
  put(
    shard(-30, 0, 0.8, colour, -30) +
      shard(32, 0, 0.74, colour, 28) +
      shard(-12, 0, 1.25, other, -8) +
      shard(16, 2, 0.96, colour, 10) +
      shard(0, 4, 0.5, light(other, 0.3), -2),
    x,
    y,
    0,
    size,
  );

/** Growing from above; mind your head. */
const ceiling = (x: number, size: number, colour: string) =>
  put(shard(-26, 0, 1, colour, 6) + shard(8, 0, 1.5, colour, -2) + shard(40, 0, 0.8, colour, -8), x, -160, 180, size);

const sparkle = (x: number, y: number, r: number) =>
  flat(
    blob(
      `${x},${y - r}* ${x + r * 0.16},${y - r * 0.16} ${x + r},${y}* ${x + r * 0.16},${y + r * 0.16} ${x},${y + r}* ${x - r * 0.16},${y + r * 0.16} ${x - r},${y}* ${x - r * 0.16},${y - r * 0.16}`,
    ),
    '#ffffff',
    0.9,
  );

/** It is allowed to look. */
const mirrorSnail = put(
  flat(blob('-44,0* -40,-8 0,-12 34,-14 42,-34 54,-30 56,-8 44,0*'), '#ffd9b8') +
    line('M46 -32L42 -46M52 -31L56 -45', '#ffd9b8', 4) +
    flat(ell(42, -48, 4), '#fff') +
    flat(ell(57, -47, 4), '#fff') +
    flat(ell(43, -48, 2), INK) +
    flat(ell(58, -47, 2), INK) +
    flat(poly('-34,-8 -30,-40 -6,-58 20,-42 24,-10'), '#7fe4e6') +
    flat(poly('-34,-8 -30,-40 -6,-58 -8,-10'), '#c4f9f4') +
    flat(poly('12,-10 10,-44 20,-42 24,-10'), '#5fc3d6') +
    line('M46 -20Q50 -16 54 -20', '#c98a6c', 3),
  316,
  1296,
);

const trolley = put(
  shard(-16, -34, 0.5, '#8fecec', -10) +
    shard(10, -34, 0.62, '#ffb3e6', 6) +
    shard(26, -32, 0.4, '#ffe08a', 18) +
    flat(blob('-44,-40* 44,-40* 34,-6* -34,-6*'), '#b08a9c') +
    flat(blob('-44,-40* 44,-40* 42,-32* -42,-32*'), '#d3b0bd') +
    flat(ell(-20, -4, 10), '#7d6a8c') +
    flat(ell(20, -4, 10), '#7d6a8c') +
    flat(ell(-20, -4, 4), '#d3c3dd') +
    flat(ell(20, -4, 4), '#d3c3dd'),
  290,
  1006,
);

/** Do not touch: a bear has been polishing all morning. */
const statue = put(
  flat(poly('-40,6 -34,-14 34,-14 40,6'), '#c7a4d9') +
    flat(poly('-26,-14 -30,-62 -18,-86 -24,-108 -10,-112 0,-104 10,-112 24,-108 18,-86 30,-62 26,-14'), '#a5eef0') +
    flat(poly('-26,-14 -30,-62 -18,-86 -24,-108 -10,-112 0,-104 0,-60 -8,-14'), '#d4fbf6') +
    flat(poly('14,-14 12,-60 18,-86 30,-62 26,-14'), '#7fd3e0') +
    flat(ell(-7, -92, 2.6), '#5f7f9a') +
    flat(ell(8, -92, 2.6), '#5f7f9a') +
    flat(ell(0, -84, 4, 3), '#5f7f9a'),
  470,
  996,
);

export const crystal: Scene = {
  base,
  rubble: [STONE, ICE, '#ffc4ec'],
  landscape: {
    sky: ['#a13fb0', '#ea92d8', '#ffe9f6'],
    haze: '#ffeef9',
    ground: ['#e6a9e4', '#b268c2'],
    path: '#f4f4ff',
    layers: {
      sky:
        each(
          [
            [60, 1.3],
            [230, 0.8],
            [560, 0.9],
            [700, 1.4],
          ],
          ([x, size], i) => ceiling(x, size, i % 2 ? '#c65fce' : '#b24fc0'),
        ) +
        each(
          [
            [150, 210, 16],
            [590, 170, 22],
            [400, 290, 12],
            [70, 420, 18],
            [680, 440, 14],
            [300, 520, 10],
            [520, 560, 12],
          ],
          ([x, y, r]) => sparkle(x, y, r),
        ),
      far:
        cluster(130, 900, 1.9, '#e4a6ea', '#cfa8f2') +
        cluster(620, 900, 2.1, '#e4a6ea', '#b9c4f6') +
        cluster(400, 900, 1.5, '#f0b9ec', '#c4d3f8') +
        ridge('#f2c0ee', 850, 880, 870, 890, 860, 880, 850),
      mid:
        ridge('#f3bdea', 905, 915, 905, 920, 920, 905, 900) +
        cluster(50, 976, 1.15, '#8feaec', '#c4a6f5') +
        cluster(704, 976, 1.2, '#8feaec', '#ffb0dd') +
        trolley +
        statue +
        ridge('#efb4e8', 964, 972, 985, 990, 980, 970, 960),
      near:
        cluster(180, 1044, 0.5, '#9ff0ee', '#d9b9fa') +
        cluster(560, 1044, 0.54, '#ffd0ee', '#9ff0ee') +
        rock(380, 1046, 0.8, '#d3a9dd') +
        ridge('#ebafe8', 1042, 1036, 1042, 1036, 1042, 1036, 1042),
      front:
        mirrorSnail +
        cluster(520, 1306, 0.56, '#8feaec', '#ffd0ee') +
        many(
          pebble,
          [
            [176, 1270, 1.1],
            [420, 1270, 0.9],
            [230, 1330, 1],
            [610, 1330, 1.1],
            [400, 1400, 1.3],
            [180, 1440, 1.1],
          ],
          '#cf8fd9',
        ) +
        cluster(300, 1430, 0.7, '#c47fd3', '#a95fc0') +
        cluster(560, 1450, 0.6, '#c47fd3', '#a95fc0') +
        cluster(0, 1370, 1.4, '#8f4fae', '#a15fc4') +
        cluster(752, 1376, 1.5, '#8f4fae', '#a15fc4'),
    },
    paving: (r) =>
      strewn(r, 22, (x, y, i) =>
        flat(
          poly(`${x - 26 - r() * 12},${y} ${x - 8},${y - 8} ${x + 24},${y - 5} ${x + 30},${y + 4} ${x + 2},${y + 8}`),
          i % 2 ? '#e0dcf8' : '#ffffff',
        ),
      ) + line('M90 1110L130 1128L118 1150M520 1180L560 1164L600 1172', '#cfc9f0', 3.5),
    edge: (x, y, size, i) => shard(x, y + 2, size * 0.5, ['#8feaec', '#e39fe6', '#ffd0ee'][i % 3], (i % 5) * 8 - 16),
  },
};
