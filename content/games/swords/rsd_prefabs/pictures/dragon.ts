import { put } from '@content/figures/paint';
import type { Picture } from '@tools/build/types';
import { PILLOW_SIZE, PILLOWS, SLEEVE, sleeves, TAIL, tail } from '../art/dragon';

const middle = (art: string, w: number, h: number): Picture => ({ svg: put(art, w / 2, h / 2), w, h, trim: false });

export default {
  ...Object.fromEntries(sleeves.map((art, look) => [`sleeve${look}`, middle(art, SLEEVE, SLEEVE)])),
  tail: middle(tail(), TAIL.w, TAIL.h),
  pillow: middle(PILLOWS.plain, PILLOW_SIZE.w, PILLOW_SIZE.h),
  'pillow/gift': middle(PILLOWS.gift, PILLOW_SIZE.w, PILLOW_SIZE.h),
} satisfies Record<string, Picture>;
