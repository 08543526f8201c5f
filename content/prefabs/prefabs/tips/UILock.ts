import { at, Label, node, part, prefab, Skeleton, Sprite, skel } from '@/engine';
import { UILock } from '@/worlds/main/screens/UILock';
import { backdrop, picture, text } from '../../../interface/kit';
import { sunbeams } from '../../parts/resultScene';

/** How large the feature's icon is first; it gets as small as on its tab. */
const LARGE = 2.5;

export default prefab(() =>
  node(
    'UILock',
    { w: 750, h: 1334 },
    part(UILock, {
      spAni: at('root/spAni', Skeleton),
      sprIcon: at('root/sprIcon', Sprite),
      labName: at('root/labName', Label),
      joy: [at('root/rays'), at('root/glow'), at('root/labName')],
    }),
    backdrop({ darkness: 200 }),
    node(
      'root',
      { y: 60, scale: LARGE },
      sunbeams({ scale: 1 / LARGE }),
      picture('effect/glow', { w: 190, h: 190 }),
      node('sprIcon', { w: 101, h: 101 }, part(Sprite, { sizeMode: 'custom' })),
      text({ name: 'labName', size: 23, y: -74, w: 220 }),
      node('spAni', { y: -6 }, part(Skeleton, { data: skel('prefabs', 'tips/lock') })),
    ),
  ),
);
