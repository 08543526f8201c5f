import { C } from '@content/interface/draw/colours';
import { box, picture, stretched } from '@content/interface/kit';
import { at, BlockInput, color, Mask, type NodeDesc, node, part, pic, RichText, Sprite } from '@/engine';
import type { UIVentrelGuide } from '@/gearboard';

/** Covers every window, also when the hole is near its edge. */
const ENDLESS = { w: 2250, h: 6000 };

/** A step of a tutorial: a hand, some words, and darkness around a hole. */
export const lesson = (name: string, Lesson: new () => UIVentrelGuide): NodeDesc =>
  node(
    name,
    { w: 750, h: 3000 },
    box(
      'maskBg',
      {},
      node(
        'mask',
        {},
        part(Mask, { inverted: true }),
        picture('bar/white', { name: 'dark', ...ENDLESS, tint: 0x1d1208 }),
        node('block', ENDLESS, part(BlockInput)),
      ),
      node(
        'corners',
        {},
        part(Sprite, { frame: pic('ventrelimgs', 'guide/corners'), type: 'sliced', sizeMode: 'custom' }),
      ),
    ),
    stretched(
      'panel/paper',
      { name: 'tip', w: 460, h: 130 },
      node('text', { w: 420 }, part(RichText, { size: 28, color: color(C.ink), maxWidth: 420, align: 'center' })),
    ),
    box('hand', {}, picture('effect/hand', { name: 'picture', w: 220, h: 280, scale: 0.72 })),
    part(Lesson, {
      mask: at('maskBg/mask'),
      maskBg: at('maskBg'),
      ndCorners: at('maskBg/corners'),
      ndBlock: at('maskBg/mask/block'),
      tip: at('tip'),
      tipText: at('tip/text', RichText),
      hand: at('hand'),
    }),
  );
