import { put } from '@content/figures/paint';
import type { Picture } from '@tools/build/types';
import { CART, cart, FIELD, hedge, RAIL, rail, terrace, WALL, wall } from '../field';
import { warning } from '../warning';

const around = (art: string, w: number, h: number, scale = 2): Picture => ({
  svg: put(art, w / 2, h / 2),
  w,
  h,
  scale,
});

export default {
  'field/warn': warning,
  'field/terrace1': { svg: terrace(false, 1), w: FIELD.w, h: FIELD.row, scale: 1.5, trim: false },
  'field/terrace2': { svg: terrace(true, 2), w: FIELD.w, h: FIELD.row, scale: 1.5, trim: false },
  'field/terrace3': { svg: terrace(false, 3), w: FIELD.w, h: FIELD.row, scale: 1.5, trim: false },
  'field/hedge': { svg: hedge(), w: FIELD.w, h: 84, scale: 1.5, trim: false },
  // Its 44th row is the line that must hold.
  'wall/front': { svg: put(wall(), FIELD.w / 2, 44), w: WALL.w, h: WALL.h, scale: 1.5, trim: false },
  'wall/rail': around(rail(), RAIL.w, RAIL.h, 1.5),
  'wall/cart': around(cart(), CART.w, CART.h),
} satisfies Record<string, Picture>;
