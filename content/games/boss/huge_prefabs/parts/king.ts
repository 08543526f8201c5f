import { type Item, type NodeDesc, type NodeProps, node, part, pic, Sprite } from '@/engine';

/** The game enlarges the picture of the giant by this; what lies below is drawn in its own size. */
export const ENLARGED = 3.35;
const SIZE = 0.9;

/** A piece of King Grumm: its place is its pivot. */
const piece = (name: string, art: string, props: NodeProps = {}, ...items: Item[]): NodeDesc =>
  node(name, props, part(Sprite, { frame: pic('huge_prefabs', `grumm/${art}`) }), ...items);

const WRIST = 90;

/** `side` -1: his fork, on the left of the screen. */
const forearm = (name: string, side: 1 | -1): NodeDesc =>
  node(
    name,
    {},
    piece('tool', side < 0 ? 'fork' : 'knife', { y: -WRIST }),
    piece('extra', side < 0 ? 'pepper' : 'drumstick', { y: -WRIST, active: false }),
    piece('sleeve', 'foreArm', { scaleX: -side }),
    piece('fist', 'fist', { y: -WRIST, scaleX: -side }),
  );

const face = (): NodeDesc[] => [
  node('whites', {}, piece('l', 'eyeWhite', { x: -48, y: 96 }), piece('r', 'eyeWhite', { x: 48, y: 96 })),
  node('look', {}, piece('l', 'pupil', { x: -43, y: 92 }), piece('r', 'pupil', { x: 43, y: 92 })),
  node('lids', { active: false }, piece('l', 'lid', { x: -48, y: 96 }), piece('r', 'lid', { x: 48, y: 96 })),
  node(
    'crossed',
    { active: false },
    piece('l', 'crossedEye', { x: -48, y: 96 }),
    piece('r', 'crossedEye', { x: 48, y: 96 }),
  ),
  piece('browL', 'brow', { x: -18, y: 134, angle: -8 }),
  node('browR', { x: 18, y: 134, angle: 8 }, piece('art', 'brow', { scaleX: -1 })),
  piece('grin', 'grin', { y: 26 }),
  piece('roar', 'roar', { y: 26, active: false }),
  piece('gasp', 'gasp', { y: 24, active: false }),
  piece('chew', 'chew', { y: 20, active: false }),
  piece('beaten', 'beaten', { y: 22, active: false }),
  node(
    'cheeks',
    { active: false },
    piece('l', 'cheek', { x: -92, y: 30 }),
    piece('r', 'cheek', { x: 92, y: 30, scaleX: -1 }),
  ),
  piece('nose', 'nose', { y: 50 }),
];

/** All that the clips of "huge_ani30k" move. Stands on the table's far edge; belongs under the node "pic". */
export const king = (): NodeDesc =>
  node(
    'king',
    { scale: SIZE / ENLARGED },
    piece('armL', 'upperArm'),
    node('armR', {}, piece('art', 'upperArm', { scaleX: -1 })),
    piece('body', 'body'),
    piece('napkin', 'napkin', { y: 196 }),
    node('plate', { y: -30 }, part(Sprite, { frame: pic('huge_prefabs', 'field/plate') })),
    node('head', { y: 196, scale: 0.92 }, piece('skull', 'head'), ...face(), piece('crown', 'crown', { y: 222 })),
    forearm('foreL', -1),
    forearm('foreR', 1),
  );
