import type { Picture } from '@tools/build/types';
import { japanese, latin, simplified, traditional } from '../letters';
import { logo } from '../logo';

const main = logo('齿轮时代', { letters: simplified, below: 8 });

export default {
  qx_jz_logo1: main,
  qx_jz_logo1_fz: logo('齒輪時代', { letters: traditional, below: 8 }),
  qx_jz_logo1_en: logo('GEAR AGES', { letters: latin, bold: 3 }),
  qx_jz_logo1_jp: logo('ギアの時代', { letters: japanese, below: 8 }),
  // Other editions show the same, until one gets a name of its own.
  ...{ qx_jz_logo2: main, qx_jz_logo3: main, qx_jz_logo4: main, qx_jz_logo5: main, qx_jz_logo6: main },
} satisfies Record<string, Picture>;
