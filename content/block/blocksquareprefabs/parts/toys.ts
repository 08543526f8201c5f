import { SHAPES, sizeOf } from '@content/block/blocksquaregrids/sizes';
import { box } from '@content/interface/kit';
import { at, type NodeDesc, node, part, pic, Skeleton, Sprite } from '@/engine';
import { ToyHeap } from '@/worlds/block/hub/ToyHeap';

/** The start button's upper edge, on which the toys stand. */
const GROUND = -371;
/** Level of the toy, its place over the ground, its slant. */
const HEAP: [level: number, x: number, y: number, angle: number][] = [
  [3, 0, 0, 0],
  [5, -42, 84, 2],
  [1, 92, 82, -7],
  [2, -30, 258, -4],
];
const picture = (level: number, mood = '') => pic('blocksquareprefabs', `home/toy${level}${mood}`);

const toy = ([level, x, y, angle]: (typeof HEAP)[number], i: number): NodeDesc =>
  node(
    `toy${i}`,
    { x, y: GROUND + y, angle, ay: 0, h: sizeOf(SHAPES[level - 1]!).h },
    part(Sprite, { frame: picture(level), sizeMode: 'raw' }),
  );

const soldier = (name: string, x: number, y: number): NodeDesc => node(name, { x, y, scale: 0.62 }, part(Skeleton));

/** What the hub shows while nobody fights. `lift`: how much higher than in the main world the lane stands. */
export const toyHeap = (lift: number): NodeDesc =>
  node(
    'idlers',
    {},
    box(
      'soldiers',
      { y: lift },
      soldier('melee', -20, -488),
      soldier('ranged', -120, -468),
      soldier('heavy', 110, -470),
    ),
    HEAP.map(toy),
    part(ToyHeap, {
      figures: ['melee', 'ranged', 'heavy'].map((name) => at(`soldiers/${name}`, Skeleton)),
      toys: HEAP.map((_, i) => at(`toy${i}`)),
      awake: HEAP.map(([level]) => picture(level)),
      shouting: HEAP.map(([level]) => picture(level, '-shout')),
    }),
  );
