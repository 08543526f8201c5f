import type { Picture } from '@tools/build/types';
import { cardPicture } from '../art/cardPicture';
import { COMMON } from '../art/common';
import { EPIC } from '../art/epic';
import { LEGENDARY } from '../art/legendary';
import { RARE } from '../art/rare';
import { SKILLS } from '../art/skills';

/** In the order of the tables. */
const named = (name: string, drawings: readonly (() => string)[]) =>
  drawings.map((draw, i): [string, Picture] => [`${name}${i + 1}`, cardPicture(draw())]);

export default Object.fromEntries([
  ...named('card', [...LEGENDARY, ...EPIC, ...RARE, ...COMMON]),
  ...named('skill', SKILLS),
]);
