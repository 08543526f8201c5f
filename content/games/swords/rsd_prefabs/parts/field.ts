import { text } from '@content/interface/kit';
import { at, type NodeDesc, node, Particles, part, pic, Sprite } from '@/engine';
import { Candles } from '@/games/swords/Candles';
import { SwordPresent } from '@/games/swords/SwordPresent';
import { Tree } from '@/games/swords/Tree';
import { trees } from '../art/wood';
import { image, plays } from './basics';

/** One window of ground; it fits to itself on all sides. */
export const groundTile = (): NodeDesc =>
  node('ground', { w: 750, h: 1334 }, part(Sprite, { frame: pic('rsd_prefabs', 'ground'), sizeMode: 'custom' }));

export const tree = (): NodeDesc =>
  node(
    'tree',
    {},
    part(Tree, {
      white: at('white'),
      look: at('look', Sprite),
      evenings: trees.map((_, i) => pic('rsd_prefabs', `tree/${i + 1}`)),
    }),
    plays('shake'),
    image('look', 'tree/1'),
    image('white', 'tree/white', { opacity: 0 }),
  );
export const stump = (): NodeDesc => image('stump', 'stump');
export const log = (): NodeDesc => image('log', 'log');
/** A blow shakes them off. */
export const leaves = (): NodeDesc =>
  node(
    'leaves',
    {},
    part(Particles, {
      frame: pic('rsd_prefabs', 'leaf'),
      autoPlay: true,
      ...{ burst: 5, rate: 0, duration: 0.1, life: [0.35, 0.6], area: { x: 50, y: 50 } },
      ...{ speed: [90, 230], direction: [20, 160], spin: [-400, 400], gravity: { x: 0, y: -700 } },
      ...{ scale: [1, 0.7], alpha: [1, 0.2], colors: [0xffffff] },
    }),
  );

/** All that was in the pillows comes down once more. */
export const feathers = (): NodeDesc =>
  node(
    'feathers',
    {},
    part(Particles, {
      frame: pic('rsd_prefabs', 'feather'),
      autoPlay: true,
      ...{ burst: 12, rate: 32, duration: 1.5, capacity: 70, life: [1.8, 2.8], area: { x: 900, y: 60 } },
      ...{ speed: [150, 300], direction: [250, 290], spin: [-140, 140], gravity: { x: 0, y: -40 } },
      ...{ scale: [1.2, 0.9], alpha: [1, 0.3], colors: [0xffffff, 0xffe9b8, 0xd9f4ff] },
    }),
  );

/** Swords that somebody left behind. */
export const bucket = (): NodeDesc =>
  node(
    'sword',
    { w: 96, h: 96 },
    part(SwordPresent),
    part(Sprite, { frame: pic('rsd_prefabs', 'bucket'), sizeMode: 'custom' }),
    text({ name: 'num', text: '2', size: 38, y: -26, digits: true }),
  );

const row = (name: string, path: string, isFlat: boolean, opacity: number): NodeDesc =>
  node(
    name,
    { ...(isFlat ? { h: 58 } : { w: 40 }), opacity },
    part(Sprite, { frame: pic('rsd_prefabs', path), type: 'tiled', sizeMode: 'custom' }),
  );
/** The candles that the dragon leaves beside his way: along an upper or lower edge, or up and down a side. */
export const candleWall = (kind: 'fire1' | 'fire2'): NodeDesc => {
  const isFlat = kind === 'fire1';
  const looks = isFlat ? 'candles/row' : 'candles/column';
  return node(
    kind,
    {},
    part(Candles, { gap: isFlat ? 40 : 44, rows: [at('row1'), at('row2')] }),
    plays('flicker', true),
    row('row1', `${looks}1`, isFlat, 255),
    row('row2', `${looks}2`, isFlat, 0),
  );
};
