import { C } from '@content/interface/draw/colours';
import { gearOutline, levelGear, TOOL, TOOLS } from '@content/interface/draw/gears';
import { icon } from '@content/interface/draw/icons';
import { circle, fill, group, line, picture, roundRect, sliced } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';

const halo = (colour: string, width: number) =>
  fill(gearOutline(), colour, `stroke="${colour}" stroke-width="${width}" stroke-linejoin="round"`);

/** Four arrow heads around the place where a gear is wanted. */
const target = () => {
  const heads = [0, 90, 180, 270].map((turn) => group(0, 0, line('M-13 -70L0 -57L13 -70', 9, '#fff6b8'), 1, turn));
  const shadows = [0, 90, 180, 270].map((turn) => group(0, 0, line('M-13 -70L0 -57L13 -70', 18), 1, turn));
  const ring = line(circle(0, 0, 44), 8, '#fff6b8', 'stroke-dasharray="20 14.5"');
  return fill(circle(0, 0, 44), '#fff6b8', 'opacity=".25"') + ring + shadows.join('') + heads.join('');
};

const pictures: Record<string, Picture> = {
  'gears/cl_xs': picture(176, 176, target()),
  // Behind a gear in the hand.
  'gears/held': picture(140, 140, halo('#ffffff', 14)),
  'gears/flash': picture(140, 140, halo('#ffffff', 4)),
  'board/light': picture(
    104,
    104,
    fill(circle(0, 0, 47), '#9fe8ff', 'opacity=".35"') + line(circle(0, 0, 45), 6, '#d8f6ff', 'opacity=".9"'),
  ),
  'board/level': picture(66, 66, levelGear()),
  // What a round corner leaves of a square one.
  'guide/corners': sliced(
    64,
    64,
    [30, 30, 30, 30],
    fill(`M-32 -32H32V32H-32Z${roundRect(-32, -32, 64, 64, 28)}`, '#1d1208', 'fill-rule="evenodd"'),
  ),
  'board/shade': picture(8, 8, fill('M-4 -4H4V4H-4Z', C.ink), { trim: false }),
};
for (const tool of TOOLS) {
  pictures[`gears/${tool}`] = picture(60, 60, group(0, 0, icon(TOOL[tool].icon), 0.48), { trim: false });
}

export default pictures;
