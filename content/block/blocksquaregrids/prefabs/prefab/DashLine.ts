import { at, node, part, prefab, Sprite } from '@/engine';
import { BlockSquareDashLineCtrl } from '@/worlds/block/board/BlockSquareDashLineCtrl';
import { gridPicture } from '../../parts/block';
import { CELL } from '../../sizes';

const PIECES = [0, 1, 2, 3, 4, 5];

export default prefab(() =>
  node(
    'DashLine',
    {},
    PIECES.map((i) =>
      node(`piece${i}`, { x: CELL * (i - 2.5) }, part(Sprite, { frame: gridPicture('dash'), sizeMode: 'raw' })),
    ),
    part(BlockSquareDashLineCtrl, { pieces: PIECES.map((i) => at(`piece${i}`)) }),
  ),
);
