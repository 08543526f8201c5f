import { levelGear } from '@content/interface/draw/gears';
import { icon } from '@content/interface/draw/icons';
import { picture, sliced } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';
import {
  bag,
  cellLight,
  dash,
  type Mood,
  port,
  SKILLS,
  type Skill,
  skillBlock,
  slot,
  soldierBlock,
  sparkle,
  tile,
  wall,
} from '../art/blocks';
import { drawer, producer, toyCase } from '../art/case';
import { BAG_SIZES, bagName, moods } from '../names';
import { CASE, CELL, LIGHT, SHAPES, sizeOf } from '../sizes';

/** Beside the light around a block. */
const RIM = 4;
const MOODS: Mood[] = ['awake', 'asleep', 'shout'];
/** A block in each of its moods. */
const inMoods = (name: string, w: number, h: number, draw: (mood: Mood) => string) =>
  Object.fromEntries(
    moods(name).map((path, i) => [`grids/${path}`, picture(w + RIM, h + RIM, draw(MOODS[i]!), { trim: false })]),
  );

const pictures: Record<string, Picture> = {
  'grids/tile': picture(CELL, CELL, tile(), { trim: false }),
  'grids/port': picture(CELL, CELL, port(), { trim: false }),
  'grids/light': picture(LIGHT, LIGHT, cellLight(), { trim: false }),
  'grids/dash': picture(CELL, 20, dash(), { trim: false }),
  'grids/slot': picture(100, 100, slot()),
  'grids/sparkle': picture(44, 44, sparkle()),
  'grids/level': picture(66, 66, levelGear()),
  // The price of a bag; code shows it at 0.4.
  'grids/COMMON_Rou': picture(130, 130, icon('meat', 0, 0, 106), { scale: 1 }),
  'grids/case': picture(CASE.w, CASE.h, toyCase(), { scale: 1.5 }),
  'grids/drawer': sliced(40, 80, [8, 20, 8, 8], drawer()),
  'grids/producer': picture(108, 96, producer(true), { trim: false }),
  'grids/producer-locked': picture(108, 96, producer(false), { trim: false }),
  ...Object.assign(
    {},
    ...SHAPES.map((shape, i) => {
      const { w, h } = sizeOf(shape);
      return inMoods(`soldier${i + 1}`, w, h, (mood) => soldierBlock(i + 1, mood));
    }),
    ...(Object.keys(SKILLS) as Skill[]).map((skill) => inMoods(skill, CELL, CELL, (mood) => skillBlock(skill, mood))),
  ),
};
for (const size of BAG_SIZES) {
  const [columns, rows] = size;
  pictures[`grids/${bagName(size)}`] = picture(columns * CELL, rows * CELL, bag(columns, rows), { trim: false });
}
for (const length of [1, 2, 3, 4, 5, 6])
  pictures[`grids/wall${length}`] = picture(length * CELL + 18, 32, wall(length));
for (const made of Object.values(pictures)) made.page = 'board';

export default pictures;
