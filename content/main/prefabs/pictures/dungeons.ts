import { BOSSES } from '@content/figures/bosses';
import { draw, type Figure, soldier } from '@content/figures/Figure';
import { gooseSoldier } from '@content/figures/geese';
import { flip } from '@content/figures/paint';
import { C } from '@content/interface/draw/colours';
import { ICONS, type IconName } from '@content/interface/draw/icons';
import {
  circle,
  clip,
  fill,
  group,
  line,
  mix,
  outlined,
  picture,
  polygon,
  roundRect,
  shape,
} from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';

// The dungeon tab: its cave, and the doors of the dungeons with words on the left and a button on the right.

const DARK = '#2c2750';
const ROCK = '#3d3668';
const BACK = '#544b8a';
const FLOOR = '#6d62a3';

const icon = (name: IconName, x: number, y: number, size: number, turn = 0) => group(x, y, ICONS[name](), size, turn);

/** Pointed rocks that hang from the upper edge, or stand on the lower one. */
const teeth = (y: number, points: readonly (readonly [x: number, length: number])[], colour: string, half = 34) =>
  points
    .map(([x, length]) =>
      fill(
        polygon(
          [
            [x - half, y],
            [x, y + length],
            [x + half, y],
          ],
          9,
        ),
        colour,
      ),
    )
    .join('');

const crystals = (x: number, y: number, colour: string, size = 1) => {
  const stone = (turn: number, h: number, tone: string) =>
    group(
      0,
      0,
      shape(
        polygon(
          [
            [-13, 0],
            [-15, -h * 0.7],
            [0, -h],
            [15, -h * 0.7],
            [13, 0],
          ],
          4,
        ),
        tone,
        { ink: 5 },
      ),
      1,
      turn,
    );
  return group(
    x,
    y,
    stone(-30, 62, mix(colour, C.ink, 0.15)) + stone(28, 56, mix(colour, '#ffffff', 0.15)) + stone(-2, 92, colour),
    size,
  );
};

const torch = (x: number, y: number) =>
  fill(circle(x, y - 10, 120), '#ffcf70', 'opacity=".1"') +
  fill(circle(x, y - 10, 74), '#ffcf70', 'opacity=".16"') +
  group(
    x,
    y,
    shape(polygon('-9 12, -5 70, 5 70, 9 12', 3), C.wood, { ink: 5 }) +
      shape(polygon('-17 -4, -13 18, 13 18, 17 -4', 5), C.steelDark, { ink: 5 }) +
      shape('M-16 -4C-24 -26 -8 -34 -4 -58C10 -44 24 -26 16 -4Z', '#ff9d2e', { ink: 5, dark: '#f2711c' }) +
      fill('M-8 -5C-12 -18 -2 -22 1 -34C8 -24 12 -14 7 -5Z', '#ffe27a'),
  );

const W = 750;
const H = 1650;
const TOP = -H / 2;
/** Who stands in the cave has the ground under his feet here. */
const GROUND = 440;

const cave = (): string =>
  fill(`M${-W / 2} ${TOP}H${W / 2}V${-TOP}H${-W / 2}Z`, ROCK) +
  fill(`M-330 ${GROUND + 40}C-400 40 -330 -420 0 -470C330 -420 400 40 330 ${GROUND + 40}Z`, mix(ROCK, BACK, 0.5)) +
  fill(`M-250 ${GROUND + 20}C-300 120 -230 -250 0 -290C230 -250 300 120 250 ${GROUND + 20}Z`, BACK) +
  teeth(
    TOP,
    [
      [-330, 330],
      [-236, 250],
      [-150, 300],
      [130, 280],
      [226, 350],
      [330, 290],
    ],
    DARK,
    62,
  ) +
  teeth(
    TOP,
    [
      [-286, 390],
      [-60, 230],
      [50, 260],
      [280, 400],
    ],
    mix(DARK, ROCK, 0.45),
    44,
  ) +
  fill(
    `M${-W / 2} ${GROUND - 34}C-220 ${GROUND - 62} 180 ${GROUND - 8} ${W / 2} ${GROUND - 46}V${-TOP}H${-W / 2}Z`,
    mix(FLOOR, ROCK, 0.35),
  ) +
  fill(
    `M${-W / 2} ${GROUND + 4}C-160 ${GROUND - 34} 200 ${GROUND - 16} ${W / 2} ${GROUND + 10}V${-TOP}H${-W / 2}Z`,
    FLOOR,
  ) +
  [
    [-250, 70, 30],
    [120, 96, 44],
    [300, 60, 24],
    [-90, 140, 36],
    [240, 190, 50],
    [-290, 210, 42],
  ]
    .map(([x, y, r]) => fill(circle(x!, GROUND + y!, r!, r! * 0.3), mix(FLOOR, DARK, 0.16)))
    .join('') +
  crystals(-326, GROUND + 10, '#6fe0ff', 1.05) +
  crystals(336, GROUND - 12, '#c58bff', 1.1) +
  crystals(-262, GROUND + 30, '#c58bff', 0.6) +
  torch(-318, 170) +
  torch(318, 170);

const DOOR = { w: 694, h: 202 };
const EDGE = roundRect(-DOOR.w / 2, -DOOR.h / 2, DOOR.w, DOOR.h, 30);
const door = (colour: string, view: string): Picture =>
  picture(
    DOOR.w + 14,
    DOOR.h + 34,
    outlined(roundRect(-DOOR.w / 2, -DOOR.h / 2 + 9, DOOR.w, DOOR.h, 30), mix(colour, C.ink, 0.5)) +
      fill(EDGE, colour) +
      clip(EDGE, view) +
      line(EDGE, 5),
    { page: 'dungeons' },
  );
const hollow = (x: number, colour: string) =>
  fill(`M${x - 150} 120C${x - 170} -60 ${x - 90} -94 ${x} -96C${x + 90} -94 ${x + 170} -60 ${x + 150} 120Z`, colour);
const figure = (one: Figure, x: number, y: number, size: number) => group(x, y, flip(draw(one)), size);
/** Two of them watch the treasure. */
const guarded = (left: Figure, right: Figure): Picture =>
  door(
    '#5b86c9',
    hollow(14, '#35568f') +
      icon('gems', -84, 66, 0.56) +
      icon('chest', 18, 50, 0.92) +
      figure(left, -46, 88, 0.62) +
      figure(right, 96, 88, 0.62),
  );
const boss = (n: number, x: number, y: number, size: number) => figure(BOSSES[n - 1]!('red'), x, y, size);

const SCENE = { w: 580, h: 300 };
const FRAME = roundRect(-SCENE.w / 2, -SCENE.h / 2, SCENE.w, SCENE.h, 24);
const scene = (): string =>
  fill(FRAME, BACK) +
  clip(
    FRAME,
    fill(circle(0, 40, 210, 170), mix(BACK, '#ffffff', 0.12)) +
      teeth(
        -SCENE.h / 2,
        [
          [-250, 90],
          [-190, 60],
          [-120, 76],
          [130, 66],
          [200, 96],
          [262, 70],
        ],
        DARK,
        36,
      ) +
      fill(`M-300 100C-120 78 120 112 300 88V160H-300Z`, FLOOR) +
      crystals(-252, 122, '#6fe0ff', 0.62) +
      crystals(256, 118, '#c58bff', 0.66),
  ) +
  line(FRAME, 5);

export default {
  'dungeon/cave': picture(W, H, cave(), { scale: 1, alone: true }),
  'dungeon/door1': guarded(soldier(1, 1, 'red'), soldier(2, 1, 'red')),
  'dungeon/doorOfGeese': guarded(gooseSoldier(1, 1, 'red'), gooseSoldier(2, 1, 'red')),
  'dungeon/door4': door(
    '#b8586c',
    hollow(18, '#7d3048') + boss(9, -34, 118, 0.33) + boss(4, 108, 130, 0.33) + boss(7, 38, 138, 0.42),
  ),
  'dungeon/scene': picture(SCENE.w + 12, SCENE.h + 12, scene(), { page: 'dungeons' }),
} satisfies Record<string, Picture>;
