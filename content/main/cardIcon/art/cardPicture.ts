import { boundsOf } from '@content/figures/bounds';
import type { Picture } from '@tools/build/types';

const SIZE = 120;
const LARGEST = 1.1;

/** The drawing fills its picture, whatever it was drawn around. */
export function cardPicture(art: string): Picture {
  const { x, y, width, height } = boundsOf(art);
  const scale = Math.min(LARGEST, SIZE / Math.max(width, height));
  const place = `translate(${SIZE / 2} ${SIZE / 2}) scale(${scale.toFixed(3)}) translate(${-x - width / 2} ${-y - height / 2})`;
  return { svg: `<g transform="${place}">${art}</g>`, w: SIZE, h: SIZE, scale: 1.5 };
}
