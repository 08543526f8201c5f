import { circle, fill, line, picture, star } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';

/** What a finger leaves behind, in every world. */
export default {
  'touch/ring': picture(
    120,
    120,
    line(circle(0, 0, 50), 13, '#3a2618', 'opacity=".35"') + line(circle(0, 0, 50), 8, '#fff'),
  ),
  'touch/spark': picture(
    34,
    34,
    fill(star(0, 0, 15, 6, 4, -90, 2), '#fff3a8', 'stroke="#3a2618" stroke-opacity=".35" stroke-width="3"'),
  ),
} satisfies Record<string, Picture>;
