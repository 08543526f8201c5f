import { bar, icon, kitPicture, redDot, text } from '@content/interface/kit';
import {
  at,
  type ComponentClass,
  type Item,
  Label,
  Layout,
  type NodeDesc,
  node,
  ProgressBar,
  part,
  Sprite,
  Widget,
} from '@/engine';
import { BaseButton } from '@/framework';
import type { TaskStrip } from '@/worlds/shared/hub/TaskStrip';

const TILE = 98;
const GAP = 21;
const TOP = 358;

/** Feature buttons below each other, from the height `top` on; they close up when one hides. */
export const hubColumn = (side: 'left' | 'right', top = TOP, ...tiles: Item[]): NodeDesc =>
  node(
    side,
    { w: TILE, ay: 1, y: top + TILE / 2 },
    part(Widget, { [side]: 17 }),
    part(Layout, { type: 'vertical', spacingY: GAP, resize: 'container' }),
    tiles,
  );

/** "ndTask" */
export const taskStrip = (strip: ComponentClass<TaskStrip>): NodeDesc =>
  node(
    'ndTask',
    { w: 381, h: 73, y: -88 },
    part(Sprite, { frame: kitPicture('row/cream'), type: 'sliced', sizeMode: 'custom' }),
    icon('scroll', { size: 72, x: -178 }),
    text({ name: 'labTask', size: 23, style: 'ink', align: 'left', x: -136, y: 13, w: 208 }),
    bar({ name: 'bar', w: 150, height: 16, x: -61, y: -13 }),
    icon('gem', { size: 42, x: 98, y: 4 }),
    text({ name: 'labReward', size: 28, x: 143, y: 3, w: 64 }),
    redDot({ x: 180, y: 30, active: false }),
    part(BaseButton, { transition: 'scale' }),
    part(strip, {
      labTask: at('labTask', Label),
      labReward: at('labReward', Label),
      bar: at('bar', ProgressBar),
      red: at('red'),
      looks: [kitPicture('row/cream'), kitPicture('row/green')],
    }),
  );
