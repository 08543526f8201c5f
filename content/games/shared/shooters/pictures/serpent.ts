import { put } from '@content/figures/paint';
import type { Picture } from '@tools/build/types';
import { BOX, BOXES, PLATE, plate } from '../boxes';
import { PIECE, PIECES, TAIL, tail } from '../serpent';

const pictures: Record<string, Picture> = {
  'serpent/tail': { svg: put(tail(), TAIL.w * 0.3, TAIL.h / 2), ...TAIL, trim: false },
};
PIECES.forEach((art, look) => {
  pictures[`serpent/piece${look}`] = { svg: put(art, PIECE.w / 2, PIECE.h / 2), ...PIECE, trim: false };
});
pictures['box/plate'] = { svg: put(plate, PLATE.w / 2, PLATE.h / 2), ...PLATE };
for (const [name, art] of Object.entries(BOXES)) {
  pictures[`box/${name}`] = { svg: put(art, BOX.w / 2, BOX.h / 2), ...BOX };
}
export default pictures;
