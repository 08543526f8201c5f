import { BoxCollider, node, part, prefab, Skeleton, skel } from '@/engine';
import { Enemy } from '@/games/swords/unplaced/Enemy';

/** The dragon's little brother. */
export default prefab(() =>
  node(
    'monster',
    { w: 80, h: 60 },
    part(Enemy),
    part(BoxCollider, { size: { x: 80, y: 60 } }),
    node('look', { scale: 0.55 }, part(Skeleton, { data: skel('rsd_prefabs', 'head'), autoplay: 'idle' })),
  ),
);
