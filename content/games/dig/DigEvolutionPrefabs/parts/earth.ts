import { box } from '@content/interface/kit';
import { color, Graphics, type NodeDesc, node, part, pic, Sprite } from '@/engine';

/** As wide as the longest rope reaches to both sides. */
const WIDE = 5000;
/** Upper edges below the surface, and colours. */
const EARTH = [
  [0, '#a9764c'],
  [-560, '#8d5f45'],
  [-1100, '#70505a'],
  [-1700, '#514669'],
  [-3500, '#514669'],
] as const;
/** Beside the landscape there is only lawn. */
const LAWN = { x: 374, high: 400, colour: 0x72bd42 };

const tiled = (path: string, y: number, h: number, tint = 0xffffff): NodeDesc =>
  node(
    path.slice(path.lastIndexOf('/') + 1),
    { w: WIDE, h, y, tint },
    part(Sprite, { frame: pic('DigEvolutionImgs', path), type: 'tiled', sizeMode: 'custom' }),
  );

export const lawn = (x: number, y: number, width: number, height: number): NodeDesc => {
  const shape = { kind: 'rect' as const, x, y, width, height, radius: 0 };
  const fill = { color: LAWN.colour, alpha: 1 };
  return node('lawn', {}, part(Graphics, { paths: [{ shapes: [shape], fill, stroke: null }] }));
};

/** The ground below the grass; its place is the surface. */
export const earth = (): NodeDesc =>
  box(
    'earth',
    {},
    lawn(LAWN.x, 0, WIDE / 2, LAWN.high),
    lawn(-LAWN.x - WIDE / 2, 0, WIDE / 2, LAWN.high),
    EARTH.slice(0, -1).map(([top, colour], i) => {
      const height = top - EARTH[i + 1]![0];
      const tint = color(colour);
      return [tiled('soil/tile', top - height / 2, height, tint), i > 0 && tiled('soil/edge', top + 20, 44, tint)];
    }),
    tiled('soil/grass', 6, 60),
  );
