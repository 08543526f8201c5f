import { amount, bar, box, button, counter, icon, text } from '@content/interface/kit';
import { at, type Item, Label, type NodeDesc, node, part, pic, Sprite } from '@/engine';
import { BaseButton } from '@/framework';
import { CardShade } from '@/worlds/card/battle/CardShade';
import { HAND } from '../sizes';

// Below the lane, seen from the window's centre: a hand of three cards and the food for them.

const TOP = -375;
const TYPES = [1, 2, 3] as const;
/** Code moves the soldier between 0 and 3.5, so the card hangs lower than its button's middle. */
const SKIN = -22;
const own = (name: string, path: string, ...more: Item[]): NodeDesc =>
  node(name, { y: SKIN }, part(Sprite, { frame: pic('cardevolutionprefabs', `table/${path}`), sizeMode: 'raw' }), more);
const PRICE = -93;

const soldierButton = (type: 1 | 2 | 3): NodeDesc =>
  node(
    `btnBuy${type}`,
    { x: (type - 2) * 234, y: -522, w: HAND.w, h: HAND.h + 44 },
    own('light', 'playable'),
    own('card', `card${type}`),
    node('sprIcon', { y: 3.5, scale: 1.3 }, part(Sprite, { sizeMode: 'raw' })),
    amount({ name: 'Layout', icon: 'meat', text: 0, size: 40, style: 'light', y: PRICE, names: { text: 'labNum' } }),
    box('ndTop', { active: false }),
    own('ndLock', 'shadow', part(CardShade, { card: at('..'), light: at('../light') })),
    part(BaseButton, { transition: 'none', invertTime: 0.1 }),
  );

/** The table, which also lies below the home screen's start button. */
export const felt = (): NodeDesc =>
  node(
    'felt',
    { w: 774, h: 620, y: TOP - 310 },
    part(Sprite, { frame: pic('cardevolutionprefabs', 'table/felt'), type: 'sliced', sizeMode: 'custom' }),
  );

/** Where a soldier's card will lie. */
const place = (type: 1 | 2 | 3): NodeDesc =>
  node(
    'place',
    { x: (type - 2) * 234, y: -522 + SKIN },
    part(Sprite, { frame: pic('cardevolutionprefabs', 'table/place'), sizeMode: 'raw' }),
    icon('lock', { size: 66, opacity: 150 }),
  );

/** "ndGame" of the battle view. */
export const foodPanel = (): NodeDesc =>
  node(
    'ndGame',
    { active: false },
    TYPES.map(place),
    TYPES.map(soldierButton),
    counter({ name: 'food', icon: 'meat', w: 124, x: -258, y: TOP - 4, scale: 1.3, names: { text: 'labFood' } }),
    bar({ name: 'growth', w: 262, height: 34, colour: 'yellow', x: -10, y: TOP - 4 }),
    button(
      { name: 'btnAddFood', colour: 'purple', height: 84, w: 190, x: 254, y: TOP - 2 },
      icon('video', { size: 50, x: -52, y: 5 }),
      text({ name: 'more', text: '+', size: 37, x: -10, y: 5 }),
      text({ name: 'labNum', size: 37, x: 34, y: 5, w: 80 }),
    ),
  );

/** What the battle view's class binds of it. */
export const foodFields = () => ({
  ndGame: at('ndGame'),
  sprPro: at('ndGame/growth/bar', Sprite),
  labFood: at('ndGame/food/labFood', Label),
  btnBuy: TYPES.map((type) => at(`ndGame/btnBuy${type}`)),
  btnAddFood: at('ndGame/btnAddFood'),
});
