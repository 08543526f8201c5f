import { kitPicture, stretched } from '@content/interface/kit';
import { at, node, part, prefab, Sprite } from '@/engine';
import { ItemHp } from '@/lane';

const SIZE = { w: 46, h: 11 };
const strip = (name: string, path: string) =>
  node(name, SIZE, part(Sprite, { frame: kitPicture(path), type: 'filled', sizeMode: 'custom' }));

/** The small bar over a wounded unit. */
export default prefab(() =>
  node(
    'HpItem',
    { ...SIZE, active: false },
    part(ItemHp, {
      sprPro1: at('own', Sprite),
      sprPro2: at('foe', Sprite),
      sprPro3: at('rest', Sprite),
    }),
    stretched('bar/track-11', { name: 'track', w: SIZE.w + 6, h: SIZE.h + 6 }),
    strip('rest', 'bar/white'),
    strip('own', 'bar/blue-11'),
    strip('foe', 'bar/red-11'),
    stretched('bar/rim-11', { name: 'rim', w: SIZE.w + 6, h: SIZE.h + 6 }),
  ),
);
