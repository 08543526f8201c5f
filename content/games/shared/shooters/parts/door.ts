import { box, text } from '@content/interface/kit';
import { at, type NodeDesc, node, part, pic, Sprite } from '@/engine';
import { DoorLook } from '@/games/shooter/view/DoorLook';

const picture = (name: string, path: string, place: { x?: number; y?: number; scale?: number }): NodeDesc =>
  node(name, place, part(Sprite, { frame: pic('shooters', path), sizeMode: 'raw' }));

const side = (name: string, x: number): NodeDesc =>
  node(
    name,
    { x, w: 336, h: 170 },
    part(Sprite, { sizeMode: 'raw' }),
    node('icon', { x: -80, y: 27, w: 150, h: 176 }, part(Sprite, { sizeMode: 'custom' })),
    picture('isNew', 'door/new', { x: 118, y: 44, scale: 0.8 }),
    box(
      'item',
      { x: 69 },
      text({ name: 'newName', size: 36, y: -8, w: 160 }),
      text({ name: 'property', size: 25, style: 'ink', y: 30, w: 160 }),
      text({ name: 'propertyNum', size: 56, y: -18, w: 160 }),
    ),
  );

/** Template of the falling gate; the border of its sides is the middle of the window. `sides`: the bundle with their pictures. */
export const buffDoor = (sides = 'shooters'): NodeDesc =>
  node(
    'buff',
    { active: false },
    part(DoorLook, {
      node1: at('node1'),
      node2: at('node2'),
      sp: [pic(sides, 'door/first'), pic(sides, 'door/other')],
    }),
    side('node1', -176),
    side('node2', 176),
    picture('beam', 'door/beam', { y: 2 }),
  );
