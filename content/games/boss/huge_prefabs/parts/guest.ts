import { HERO_NAMES } from '@content/games/shared/shooters/names';
import { box, text } from '@content/interface/kit';
import { at, Label, type NodeDesc, node, part, pic, Skeleton, Sprite, skel } from '@/engine';
import { GuestLook } from '@/games/boss/GuestLook';

const ring = (name: string, path: string | null, size: number, more: Partial<Sprite> = {}): NodeDesc =>
  node(
    name,
    { w: size, h: size },
    part(Sprite, { frame: path ? pic('shooters', path) : null, sizeMode: 'custom', ...more }),
  );
const light = (name: string, bundle: string, path: string): NodeDesc =>
  node(name, { y: 44, scale: 0.7, active: false }, part(Skeleton, { data: skel(bundle, path) }));

/** Template of a hero at the king's table: five of them stand 65 apart, so there is a biscuit instead of a cart, and no name. */
export const guest = (): NodeDesc =>
  node(
    'hero',
    { w: 65, h: 110, active: false },
    part(GuestLook, {
      itemRole: at('itemRole', Skeleton),
      itemName: at('itemName', Label),
      itemSkill: at('skill/itemSkill', Sprite),
      skillPercent: at('skill/skillPercent', Sprite),
      skillSp: at('skillSp', Skeleton),
      addBuffSp: at('addBuffSp', Skeleton),
      hpAdd: at('hpAdd', Skeleton),
      humanSp: Object.values(HERO_NAMES).map((name) => skel('shooters', `hero/${name}`)),
    }),
    light('skillSp', 'shooters', 'glow'),
    light('addBuffSp', 'shooters', 'glow'),
    node('itemBg', {}, part(Sprite, { frame: pic('huge_prefabs', 'field/biscuit') })),
    node('itemRole', { x: -5, scale: 0.64 }, part(Skeleton)),
    box(
      'skill',
      { x: 24, y: -4, scale: 0.46 },
      ring('dish', 'ring/dish', 72),
      ring('skillPercent', 'ring/light', 60, { type: 'filled', fillDir: 'radial', fillStart: 0.25, fillRange: 0 }),
      ring('heart', 'ring/heart', 49),
      ring('itemSkill', null, 44),
    ),
    text({ name: 'itemName', size: 16, y: -20, active: false }),
    light('hpAdd', 'huge_prefabs', 'hpAdd'),
  );
