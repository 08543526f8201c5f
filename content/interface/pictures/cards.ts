import type { Picture } from '@tools/build/types';
import { CARD, cardBack, cardFrame, emptySlot, lockedSlot } from '../draw/cards';
import { C, QUALITIES } from '../draw/colours';
import { cog } from '../draw/icons/solid';
import { picture, shape } from '../draw/svg';
import { onPages } from '../pages';

const at = (drawing: string) => picture(CARD.width + 14, CARD.height + 20, drawing, { trim: false });

const pictures: Record<string, Picture> = {
  'card/empty': at(emptySlot()),
  'card/locked': at(lockedSlot()),
  'card/back': at(cardBack() + shape(cog(24, 34, 8), C.gold, { dark: C.goldDark, dx: -3, dy: -3 })),
};
for (const quality of QUALITIES) pictures[`card/${quality}`] = at(cardFrame(quality));

export default onPages(pictures);
