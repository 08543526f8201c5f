import { bar, box, icon, iconButton, stretched, text } from '@content/interface/kit';
import { type Item, type NodeDesc, node, part, pic, Sprite } from '@/engine';
import { CHESTS } from '../sizes';

const BAR = { w: 360, x: 14 };

/**
 * What hangs from the window's upper edge: "btnPased", and "top" with the level "lblExp", the bar "exp/bar" and "ndBox",
 * whose children are the chests by quality. `place` keeps the row there, `component` is the game's class.
 */
export const topRow = (place: Item, component: Item): NodeDesc =>
  node(
    'topRow',
    {},
    place,
    iconButton({ name: 'btnPased', icon: 'pause', x: -309 }),
    box(
      'top',
      {},
      component,
      bar({ name: 'exp', ...BAR, height: 34, colour: 'yellow', progress: 0 }),
      node(
        'cog',
        { x: BAR.x - BAR.w / 2 - 4, w: 84, h: 84 },
        part(Sprite, { frame: pic('ventrelimgs', 'board/level'), sizeMode: 'custom' }),
      ),
      text({ name: 'lblExp', text: '1', size: 34, x: BAR.x - BAR.w / 2 - 4, w: 52 }),
      box(
        'ndBox',
        { x: 280, y: 2 },
        CHESTS.map((name, i) => icon(name, { name: `chest${i + 1}`, size: 104, active: i === 0 })),
      ),
    ),
  );

/** Time until the enemy's home reaches its next age: the parent of "labTime" is hidden when there is none. */
export const enemyClock = (options: { x?: number; y?: number } = {}): NodeDesc =>
  stretched(
    'plate/counter-small',
    { name: 'enemyClock', x: 281, w: 156, h: 50, ...options },
    icon('home', { name: 'home', size: 46, x: -66, y: 2 }),
    icon('up', { name: 'up', size: 30, x: -48, y: -10 }),
    text({ name: 'labTime', text: '0:45', size: 24, style: 'pale', x: 18, w: 84, digits: true }),
  );
