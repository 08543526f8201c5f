import { backdrop, picture, text } from '@content/interface/kit';
import { at, type ComponentClass, Label, type NodeDesc, node, part, Skeleton, Sprite, skel } from '@/engine';
import type { Unlocked } from '@/worlds/shared/soldiers/Unlocked';
import { sunbeams } from './resultScene';

/** How large the feature's icon is first; it gets as small as on its tab. */
const LARGE = 2.5;

/** A feature has opened. */
export const unlocked = (name: string, screen: ComponentClass<Unlocked>): NodeDesc =>
  node(
    name,
    { w: 750, h: 1334 },
    part(screen, {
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
  );
