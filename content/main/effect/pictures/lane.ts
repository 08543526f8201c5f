import { C } from '@content/interface/draw/colours';
import { fill, line, picture, polygon } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';

/** Ice around a frozen unit; one sees the unit through it. */
const ice =
  fill(polygon('-46 56, -54 -8, -34 -50, 4 -64, 40 -46, 54 -2, 46 56', 12), '#bdeaff', 'opacity=".5"') +
  line(polygon('-46 56, -54 -8, -34 -50, 4 -64, 40 -46, 54 -2, 46 56', 12), 5, '#5cc2ef') +
  line('M-34 -20L-22 -38M-30 4L-8 -40', 6, C.white, 'opacity=".9"') +
  fill(
    polygon('-58 60, -40 30, -24 60', 3) + polygon('28 60, 42 34, 58 60', 3),
    '#e4f7ff',
    'stroke="#5cc2ef" stroke-width="4"',
  );

const cracks = (paths: string) => line(paths, 7, C.ink, 'opacity=".75"') + line(paths, 2.5, '#8a6a52', 'opacity=".5"');
const SMALL = 'M-52 40L-38 18L-48 2L-30 -16M44 -30L30 -12L40 4';
const LARGE = `${SMALL}L24 26L32 44M-30 -16L-40 -36M-6 -58L4 -36L-8 -20L6 -2M-64 -8L-48 2M58 18L40 4M-14 52L-2 34`;

export default {
  ice: picture(124, 134, ice),
  crack1: picture(150, 130, cracks(SMALL)),
  crack2: picture(150, 130, cracks(LARGE)),
} satisfies Record<string, Picture>;
