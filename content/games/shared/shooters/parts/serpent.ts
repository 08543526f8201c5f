import { box, text } from '@content/interface/kit';
import { at, type NodeDesc, node, type PartDesc, part, pic, Skeleton, Sprite, skel } from '@/engine';
import { SerpentShow } from '@/games/shooter/serpent/SerpentShow';

const picture = (path: string) => pic('shooters', path);

/** Template of a piece; the tail is one too. */
const piece = (): NodeDesc => node('body', { active: false }, node('spNode', {}, part(Sprite, { sizeMode: 'raw' })));

const hitPoints = (): NodeDesc =>
  node(
    'box',
    { active: false },
    node('boxSp', { y: 4 }, part(Sprite, { sizeMode: 'raw' })),
    node(
      'plate',
      { y: -21 },
      part(Sprite, { frame: picture('box/plate'), sizeMode: 'raw' }),
      text({ name: 'label', size: 30, w: 82, digits: true }),
    ),
  );

/**
 * The serpent's layers below the shots, and its head with the bursts above them: nothing flies in front of the head.
 * `between`: who climbs on its back; the boxes are seen in front of them.
 */
export const serpentBody = (...between: NodeDesc[]): NodeDesc[] => [
  box('playerParent', {}, piece()),
  ...between,
  box('hpParent', {}, hitPoints()),
];
export const serpentHead = (): NodeDesc[] => [
  node('dragon_t', {}, part(Skeleton, { data: skel('shooters', 'serpent/head'), autoplay: 'idle' })),
  box(
    'destroyLayer',
    {},
    node('destroy', { active: false }, part(Skeleton, { data: skel('shooters', 'serpent/gone') })),
  ),
];

/** For the node with those layers, beside the red edges; `boxes`: pictures by what the game's `boxLook` says. */
export const serpent = (boxes: readonly string[]): PartDesc =>
  part(SerpentShow, {
    head: at('dragon_t', Skeleton),
    playerParent: at('playerParent'),
    player: at('playerParent/body'),
    sp: [0, 1, 2, 3].map((look) => picture(`serpent/piece${look}`)).concat(picture('serpent/tail')),
    hpParent: at('hpParent'),
    boxNode: at('hpParent/box'),
    boxSpArr: boxes.map((look) => picture(`box/${look}`)),
    destroyLayer: at('destroyLayer'),
    destroyNode: at('destroyLayer/destroy', Skeleton),
    bloodLayer: at('bloodLayer'),
    blood: at('bloodLayer/blood'),
    ndWarn: at('../ndWarn'),
  });
