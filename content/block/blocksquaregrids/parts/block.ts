import { box, text } from '@content/interface/kit';
import { at, Label, type NodeDesc, node, part, pic, Sprite, type SpriteFrame } from '@/engine';
import { BlockSquareBlockCtrl } from '@/worlds/block/board/BlockSquareBlockCtrl';
import { BAG_SIZES, bagName, moods, SKILL_BLOCKS } from '../names';
import { SHAPES } from '../sizes';

export const gridPicture = (name: string): SpriteFrame => pic('blocksquaregrids', `grids/${name}`);

/** Letters of the numbers on blocks and bags, large enough for the smallest cell. */
const NUMBER = 42;
const SHADOW = -16;

const names = [
  ...SHAPES.flatMap((_, i) => moods(`soldier${i + 1}`)),
  ...Object.values(SKILL_BLOCKS).flatMap(moods),
  ...BAG_SIZES.map(bagName),
];

/** A block of any kind; code says which. */
export const gridBlock = (): NodeDesc =>
  node(
    'GridBlock',
    {},
    node('shadow', { y: SHADOW, tint: 0x150c3d, opacity: 120, active: false }, part(Sprite, { sizeMode: 'raw' })),
    box(
      'body',
      {},
      node('ndSkin', {}, part(Sprite, { frame: gridPicture('soldier1'), sizeMode: 'raw' })),
      node('ndIcon', { scale: 0.4 }, part(Sprite, { frame: gridPicture('COMMON_Rou'), sizeMode: 'raw' })),
      text({ name: 'lblNum', size: NUMBER }),
    ),
    node('sparkle', { active: false }, part(Sprite, { frame: gridPicture('sparkle'), sizeMode: 'raw' })),
    part(BlockSquareBlockCtrl, {
      body: at('body'),
      ndSkin: at('body/ndSkin', Sprite),
      ndIcon: at('body/ndIcon'),
      lblNum: at('body/lblNum', Label),
      shadow: at('shadow', Sprite),
      sparkle: at('sparkle'),
      pictures: Object.fromEntries(names.map((name) => [name, gridPicture(name)])),
    }),
  );

/** Lies between two rows of cells; code turns it. */
export const wall = (length: number): NodeDesc =>
  node(`GeDuan${length}`, {}, part(Sprite, { frame: gridPicture(`wall${length}`), sizeMode: 'raw' }));
