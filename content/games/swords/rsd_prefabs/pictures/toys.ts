import { put } from '@content/figures/paint';
import type { Picture } from '@tools/build/types';
import { bucket, CANDLE, candle, feather, hitSpark, loneSword, luckyStar, splinter, swords } from '../art/toys';

const middle = (art: string, w: number, h: number): Picture => ({ svg: put(art, w / 2, h / 2), w, h });

const row = (lean: number, tall: number): Picture => ({
  svg: put(candle(lean, tall), CANDLE.w / 2, CANDLE.h - 22),
  ...CANDLE,
  trim: false,
});
/** Closer together: what a flame reaches out of its tile comes in again at the other end. */
const column = (lean: number, tall: number): Picture => {
  const h = 44;
  const svg = [-h, 0, h].map((dy) => put(candle(lean, tall), CANDLE.w / 2, h - 22 + dy)).join('');
  return { svg, w: CANDLE.w, h, trim: false };
};

export default {
  // The middle of the ring is the middle of the picture.
  ...Object.fromEntries(swords().map((art, rank) => [`sword${rank}`, { ...middle(art, 320, 340), scale: 1.5 }])),
  'sword/alone': middle(loneSword(), 50, 134),
  'sword/splinter': middle(splinter(), 50, 84),
  bucket: middle(bucket(), 96, 118),
  'candles/row1': row(-5, 1),
  'candles/row2': row(6, 0.9),
  'candles/column1': column(-5, 1),
  'candles/column2': column(6, 0.9),
  feather: middle(feather(), 46, 66),
  'hit/spark': middle(hitSpark(), 90, 84),
  'hit/lucky': middle(luckyStar(), 66, 66),
} satisfies Record<string, Picture>;
