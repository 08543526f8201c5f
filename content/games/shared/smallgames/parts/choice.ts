import { backdrop, type Place, place, ribbon, text } from '@content/interface/kit';
import { at, type Item, Label, type NodeDesc, node, part, RichText, Sprite } from '@/engine';
import { ChoiceCard } from '@/games/shared/ChoiceCard';
import { CHOICE } from '../sizes';

const ROOM = CHOICE.w - 46;
/** Between the middles of two cards. */
export const CHOICE_STEP = 236;

/** A board with its picture, what the thing is called, and what it does. Code fills it. */
export const choiceCard = (options: Place & { name: string }): NodeDesc =>
  node(
    options.name,
    place(options, CHOICE.w, CHOICE.h),
    part(ChoiceCard, {
      board: at('pic', Sprite),
      picture: at('pic/buff', Sprite),
      label: at('name', Label),
      words: at('text', RichText),
    }),
    node('pic', {}, part(Sprite, { sizeMode: 'raw' }), node('buff', { y: 64 }, part(Sprite, { sizeMode: 'raw' }))),
    text({ name: 'name', size: 28, y: -4, w: ROOM + 10 }),
    node(
      'text',
      { y: -83, w: ROOM, h: 96 },
      part(RichText, { size: 25, lineHeight: 29, maxWidth: ROOM, align: 'center', color: 0x3a2618 }),
    ),
  );

export const choiceTitle = (): NodeDesc => ribbon({ w: 320, y: 262, key: '选一个！' });

/** "choice1" to "choice3" under one title, over a game that stands still. `page` is the part with the game's class. */
export const choicePage = (name: string, page: Item, ...items: Item[]): NodeDesc =>
  node(
    name,
    { w: 750, h: 1334 },
    page,
    backdrop({ darkness: 165 }),
    choiceTitle(),
    [1, 2, 3].map((i) => choiceCard({ name: `choice${i}`, x: (i - 2) * CHOICE_STEP, y: 20 })),
    items,
  );
