import { picture, sliced } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';
import { emptyPlace, felt, houseOfCards, looseCard, playable, shadow, soldierCard } from '../art/table';
import { HAND, LEAF, LOOSE } from '../sizes';

const pictures: Record<string, Picture> = {
  'table/felt': sliced(40, 80, [8, 50, 8, 8], felt()),
  'table/place': picture(HAND.w, HAND.h, emptyPlace(), { scale: 1 }),
  'table/shadow': picture(HAND.w, HAND.h, shadow(), { scale: 1 }),
  'table/playable': picture(HAND.w + 22, HAND.h + 22, playable(), { scale: 1 }),
};
for (const type of [1, 2, 3] as const)
  pictures[`table/card${type}`] = picture(HAND.w + 10, HAND.h + 10, soldierCard(type), { scale: 1.5 });
LOOSE.forEach((card, i) => {
  pictures[`home/loose${i + 1}`] = picture(LEAF.w, LEAF.h, looseCard(card), { scale: 1.25, trim: false });
});
for (const made of Object.values(pictures)) made.page = 'table';

export default {
  ...pictures,
  // The foot of the house stands 10 above the lower edge.
  'home/tower': picture(560, 640, `<g transform="translate(0 300)">${houseOfCards()}</g>`, {
    scale: 1.25,
    alone: true,
  }),
} satisfies Record<string, Picture>;
