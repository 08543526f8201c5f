import { put } from '@content/figures/paint';
import { rock } from '@content/games/climb/mountain/rocks';
import { type ChunkName, SHAPES } from '@content/games/climb/mountain/shapes';
import { FLAGS, SIGNS } from '@content/games/climb/mountain/signs';
import type { Picture } from '@tools/build/types';

const rocks = Object.entries(SHAPES).map(([name, { w, h }]): [string, Picture] => [
  name,
  { svg: put(rock(name as ChunkName), w / 2, h / 2), w, h, scale: 1.5 },
]);
const signs = Object.entries({ ...FLAGS, ...SIGNS }).map(([name, { w, h, art }]): [string, Picture] => [
  name,
  // The ink below the foot belongs to the picture.
  { svg: put(art, w / 2, h - 10), w, h, scale: 1.5 },
]);

export default Object.fromEntries([...rocks, ...signs]);
