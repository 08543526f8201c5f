import { box, picture, stretched, text } from '@content/interface/kit';
import { at, BlockInput, Label, Mask, node, part, prefab, Widget } from '@/engine';
import { UIGuide } from '@/worlds/main/screens/UIGuide';

/** Covers every window, also when the hole is near its edge. */
const ENDLESS = { w: 2250, h: 6000 };
const hand = (name: string, y: number, angle: number) =>
  picture('effect/hand', { name, w: 220, h: 280, scale: 0.6, y, angle });

export default prefab(() =>
  node(
    'UIGuide',
    { w: 750, h: 1334 },
    part(Widget, { top: 0, bottom: 0, left: 0, right: 0 }),
    part(UIGuide, {
      mask: at('mask', Mask),
      hand: at('hand'),
      hand1: at('hand/hand1'),
      hand2: at('hand/hand2'),
      tipBg: at('tipBg'),
      tipText: at('tipBg/text', Label),
    }),
    node(
      'mask',
      {},
      part(Mask, { inverted: true }),
      picture('bar/white', { name: 'dark', ...ENDLESS, tint: 0x1d1208, opacity: 153 }, part(BlockInput)),
    ),
    stretched(
      'panel/paper',
      { name: 'tipBg', w: 500, h: 130 },
      text({ size: 28, style: 'ink', w: 440, h: 100, wrap: true }),
    ),
    box('hand', {}, hand('hand1', 70, 180), hand('hand2', -70, 0)),
  ),
);
