import { MOLE, toPoints } from '@content/games/dig/DigEvolutionImgs/ores';
import { box } from '@content/interface/kit';
import { at, type NodeDesc, node, Particles, PolygonCollider, part, pic, Sprite } from '@/engine';
import { DigEvolutionDigItem } from '@/games/dig/DigEvolutionDigItem';

export const imgs = (path: string) => pic('DigEvolutionImgs', path);
const look = (name: string, path: string, active = false): NodeDesc =>
  node(name, { active }, part(Sprite, { frame: imgs(path) }));

const EARTHY = [0xa9764c, 0x8d5f45, 0x6b4633];

/** Earth flies up from the drill. */
const dirt = (): NodeDesc =>
  node(
    'dirt',
    { y: -62 },
    part(Particles, {
      frame: imgs('mole/crumb'),
      ...{ rate: 46, capacity: 40, life: [0.3, 0.6], speed: [120, 320], direction: [25, 155], spin: [-400, 400] },
      ...{ scale: [1, 0.4], alpha: [1, 0], colors: EARTHY, gravity: { x: 0, y: -500 }, worldSpace: true },
    }),
  );

/** "digNode" swings; on it "digBody", the rope, and "digHead" with the mole. */
export const arm = (): NodeDesc =>
  node(
    'digNode',
    {},
    node(
      'digBody',
      { w: 16, h: 50, ay: 1 },
      part(Sprite, { frame: imgs('mole/rope'), type: 'tiled', sizeMode: 'custom' }),
    ),
    node(
      'digHead',
      { y: -50 },
      part(DigEvolutionDigItem, {
        coll: at('coll', PolygonCollider),
        movingGoldItemParent: at('movingGoldItemParent'),
        ...{ normalHead: at('normalHead'), digHead: at('digHead'), left: at('left'), right: at('right') },
        dirt: at('dirt', Particles),
      }),
      node('coll', {}, part(PolygonCollider, { points: toPoints(MOLE) })),
      dirt(),
      box('movingGoldItemParent'),
      look('normalHead', 'mole/rest', true),
      look('digHead', 'mole/dig'),
      look('left', 'mole/left'),
      look('right', 'mole/right'),
    ),
  );
