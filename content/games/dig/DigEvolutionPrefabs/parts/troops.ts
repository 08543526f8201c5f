import { badge, box, icon, inLine, picture, stretched, text } from '@content/interface/kit';
import { BlockInput, type NodeDesc, node, part, pic, Sprite, Widget } from '@/engine';
import { BaseButton } from '@/framework';

const SIZE = { w: 196, h: 168 };
const STEP = 214;
/** Over the window's lower edge. */
const HEIGHT = 135;

/** A soldier that food buys. The cover swallows touches: who rests can't be bought. */
const troopButton = (i: number): NodeDesc =>
  stretched(
    'row/cream',
    { name: `btnBuy${i + 1}`, w: SIZE.w + 9, h: SIZE.h + 9, x: (i - 1) * STEP },
    part(BaseButton, { transition: 'scale', invertTime: 0.1 }),
    stretched('panel/well', { name: 'well', w: SIZE.w - 24, h: 100, y: 24 }),
    box('sprIcon', { y: 3.5 }, node('picture', { w: 112, h: 112, y: 21 }, part(Sprite, { sizeMode: 'custom' }))),
    inLine(
      { name: 'Layout', y: -52, gap: 6 },
      icon('meat', { size: 46 }),
      text({ name: 'labNum', text: '4', size: 34 }),
    ),
    badge({ name: 'ndTop', text: 'GM', w: 60, x: 70, y: 76, active: false }),
    node(
      'lock',
      { ...SIZE, opacity: 140 },
      part(Sprite, {
        ...{ frame: pic('DigEvolutionImgs', 'troop/lock'), sizeMode: 'custom' },
        ...{ type: 'filled', fillDir: 'vertical', fillRange: 1 },
      }),
      part(BlockInput),
    ),
  );

/** "bottomMoveNode": three soldiers, and the food that is left. */
export const troopCounter = (): NodeDesc =>
  box(
    'foot',
    {},
    part(Widget, { bottom: 0 }),
    box(
      'bottomMoveNode',
      { y: HEIGHT },
      picture('panel/foot', { name: 'wood', w: 760, h: 620, y: -186, type: 'sliced' }),
      [0, 1, 2].map(troopButton),
      stretched(
        'plate/counter',
        { name: 'food', w: 170, h: 60, y: 122 },
        icon('meat', { size: 62, x: -72 }),
        text({ name: 'labFoodDown', size: 32, x: 18, w: 100, digits: true }),
      ),
    ),
  );
