import { TOOLS } from '@content/interface/draw/gears';
import { badge, box, icon, kitPicture, picture, stretched, text } from '@content/interface/kit';
import { at, color, Label, type NodeDesc, node, type Prefab, part, pic, Sprite } from '@/engine';
import { type BoardClass, VentrelGearCtrl, VentrelGearRole } from '@/gearboard';

// The gear and its badge, for every world that has a gear board: each has prefabs of its own.

const look = (make: string) => ({
  body: kitPicture(`gear/${make}`),
  thickness: kitPicture(`gear/${make}-thickness`),
});
/** Pieces that show for a moment. */
const hidden = (path: string, name: string, size: number) => picture(path, { name, w: size, h: size, active: false });

/** A gear on the board and in the shop; `role` is the prefab of its badge. */
export const gear = (Board: BoardClass, role: Prefab, Ctrl = VentrelGearCtrl): NodeDesc =>
  node(
    'gear',
    { w: 106, h: 106 },
    node('thickness', { y: -6 }, part(Sprite, { sizeMode: 'raw' })),
    node('stroke', { active: false }, part(Sprite, { sizeMode: 'raw' })),
    node(
      'skin',
      {},
      part(Sprite, { sizeMode: 'raw' }),
      picture('gear/pointer-arrow', { name: 'arrow', w: 130, h: 74, active: false }),
    ),
    box('ndAngle'),
    box(
      'ui',
      {},
      hidden('gear/burst', 'burst', 100),
      picture('gear/strength-on', { name: 'face', w: 76, h: 76, active: false }),
      picture('gear/pointer-hub', { name: 'hub', w: 36, h: 36, active: false }),
      // Soldier and tool gears get theirs before this one.
      box('badge'),
      picture(
        'plate/ink',
        { name: 'plate', w: 58, h: 26, y: -34, type: 'sliced', active: false },
        text({ size: 19, w: 52, style: 'plain' }),
      ),
      box('full_tag', { y: -30, active: false, scale: 0.85 }, badge({ key: 'MAX', colour: 'gold', w: 74 })),
      picture('gear/pin', { name: 'flag', w: 44, h: 52, x: 38, y: 36, active: false }),
      icon('up', { name: 'invite', size: 50, x: 40, y: 40, active: false }),
      text({ name: 'born', size: 27, w: 190, active: false }),
      hidden('gear/sparks', 'sparks', 84),
      node('flash', { w: 140, h: 140, active: false }, part(Sprite, { frame: pic('ventrelimgs', 'gears/flash') })),
    ),
    part(Ctrl, {
      Board,
      looks: {
        wood: look('wood'),
        iron: look('iron'),
        gold: look('gold'),
        tool: look('tool'),
        strength: look('strength'),
        strengthOff: look('strengthOff'),
        pointer: { body: kitPicture('gear/pointer-wheel'), thickness: kitPicture('gear/pointer-thickness') },
      },
      faces: { on: kitPicture('gear/strength-on'), off: kitPicture('gear/strength-off') },
      strokes: { held: pic('ventrelimgs', 'gears/held'), merge: kitPicture('gear/merge') },
      prefabRole: role,
    }),
  );

/** What is still missing keeps this colour. */
const DARK = color('#856b80');
const ICON = 76;
const DISC = 66;

/** The badge of soldier and tool gears. */
export const gearRole = (Board: BoardClass, Role = VentrelGearRole): NodeDesc =>
  node(
    'gear_role',
    { w: ICON, h: ICON },
    node('dish', {}, part(Sprite, { sizeMode: 'raw' })),
    node('energy', { w: DISC, h: DISC }, part(Sprite, { type: 'filled', fillDir: 'vertical', sizeMode: 'raw' })),
    node('icon', { w: ICON, h: ICON }, part(Sprite, { sizeMode: 'custom' })),
    node(
      'mask',
      { w: ICON, h: ICON, tint: DARK },
      part(Sprite, { type: 'filled', fillDir: 'vertical', fillStart: 1, fillRange: 0, sizeMode: 'custom' }),
    ),
    node('stars', { y: 37 }, part(Sprite, { sizeMode: 'raw' })),
    stretched(
      'plate/ink',
      { name: 'speed', w: 44, h: 26, y: -33 },
      text({ size: 40, scale: 0.5, w: 76, style: 'plain', digits: true, text: '0' }),
    ),
    part(Role, {
      Board,
      spDish: at('dish', Sprite),
      spEnergy: at('energy', Sprite),
      spRoleIcon: at('icon', Sprite),
      spRoleMask: at('mask', Sprite),
      spStars: at('stars', Sprite),
      lblSpeed: at('speed/text', Label),
      stars: [1, 2, 3].map((level) => kitPicture(`gear/stars-${level}`)),
      soldierDishes: ['wood', 'iron', 'gold'].map((make) => kitPicture(`gear/${make}-dish`)),
      toolDishes: Object.fromEntries(TOOLS.map((tool) => [tool, kitPicture(`gear/tool-${tool}`)])),
      soldierEnergy: kitPicture('gear/energy'),
      toolEnergy: kitPicture('gear/energy-tool'),
    }),
  );
