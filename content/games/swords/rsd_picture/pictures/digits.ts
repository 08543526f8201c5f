import { digit } from '@content/games/swords/rsd_prefabs/art/digits';
import type { Picture } from '@tools/build/types';

/** The game sets them 30 and 35 apart. */
const pictures: Record<string, Picture> = {};
for (let i = 0; i < 10; i++) {
  pictures[`hurt_num/${i}`] = {
    svg: `<g transform="translate(20 25)">${digit(i, 32, '#ffffff', 4)}</g>`,
    ...{ w: 40, h: 50, trim: false },
  };
  pictures[`hurt_num_baoji/${i}`] = {
    svg: `<g transform="translate(25 30)">${digit(i, 42, '#ffe04a', 5)}</g>`,
    ...{ w: 50, h: 60, trim: false },
  };
}
export default pictures;
