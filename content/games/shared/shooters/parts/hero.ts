import { box, text } from '@content/interface/kit';
import { at, Label, type NodeDesc, node, part, pic, Skeleton, Sprite, skel } from '@/engine';
import { HeroLook } from '@/games/shooter/view/HeroLook';
import { HERO_NAMES } from '../names';

const SIZE = 0.86;
const frame = (path: string) => pic('shooters', path);
const sprite = (name: string, path: string | null, size: number, more: Partial<Sprite> = {}): NodeDesc =>
  node(name, { w: size, h: size }, part(Sprite, { frame: path ? frame(path) : null, sizeMode: 'custom', ...more }));
const light = (name: string): NodeDesc =>
  node(name, { x: 75, y: 60, active: false }, part(Skeleton, { data: skel('shooters', 'glow') }));

/**
 * Template of a hero on the cart that couples with the next. His place is 150 wide and begins at x = 0, so that the middle
 * of the row is the middle of what one sees.
 */
export const hero = (): NodeDesc =>
  node(
    'hero',
    { w: 150, h: 220, active: false },
    part(HeroLook, {
      itemRole: at('itemRole', Skeleton),
      itemName: at('itemName', Label),
      itemSkill: at('skill/itemSkill', Sprite),
      skillPercent: at('skill/skillPercent', Sprite),
      skillSp: at('skillSp', Skeleton),
      addBuffSp: at('addBuffSp', Skeleton),
      humanSp: Object.values(HERO_NAMES).map((name) => skel('shooters', `hero/${name}`)),
    }),
    light('skillSp'),
    light('addBuffSp'),
    node('cart', { x: 75, y: -12 }, part(Sprite, { frame: frame('wall/cart'), sizeMode: 'raw' })),
    node('itemRole', { x: 60, y: 8, scale: SIZE }, part(Skeleton)),
    box(
      'skill',
      { x: 36, y: -10 },
      sprite('dish', 'ring/dish', 72),
      sprite('skillPercent', 'ring/light', 60, { type: 'filled', fillDir: 'radial', fillStart: 0.25, fillRange: 0 }),
      sprite('heart', 'ring/heart', 49),
      sprite('itemSkill', null, 44),
    ),
    text({ name: 'itemName', size: 22, x: 104, y: -11, w: 66 }),
  );
