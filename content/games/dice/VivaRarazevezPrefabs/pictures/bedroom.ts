import { group, picture } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';
import { clockBody, clockFill, clockRing, clockTicks, dent, greatBed } from '../draw/bedroom';

const HEIGHT = 1024;
const ABOVE = 80;

export default {
  // Its middle lies 432 below the lane's lower edge.
  bed: {
    ...picture(750, HEIGHT, group(0, -HEIGHT / 2 + ABOVE, greatBed(HEIGHT - ABOVE)), { trim: false }),
    scale: 1.5,
    alone: true,
    quality: 88,
  },
  dent: picture(280, 90, dent()),
  'clock/body': picture(240, 290, clockBody()),
  'clock/fill': picture(164, 164, clockFill(), { trim: false }),
  'clock/ticks': picture(164, 164, clockTicks(), { trim: false }),
  'clock/ring': picture(330, 210, clockRing()),
} satisfies Record<string, Picture>;
