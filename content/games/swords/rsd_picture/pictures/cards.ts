import { put } from '@content/figures/paint';
import { choiceBoards } from '@content/games/shared/smallgames/draw/choiceBoard';
import { GIFTS } from '@content/games/swords/rsd_prefabs/art/signs';
import type { Picture } from '@tools/build/types';

const gift = (art: string): Picture => ({ svg: put(art, 66, 66, 0, 1.2), w: 132, h: 132, trim: false });

export default {
  ...choiceBoards((quality) => `board/${quality}`, true),
  ...Object.fromEntries(Object.entries(GIFTS).map(([name, art]) => [`buff/${name}`, gift(art)])),
};
