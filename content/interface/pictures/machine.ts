import type { Picture } from '@tools/build/types';
import { C } from '../draw/colours';
import {
  BELT,
  beltBand,
  beltChevron,
  CASE,
  machineCase,
  ROPE,
  rope,
  ropeEye,
  spoutFunnel,
  spoutMouth,
} from '../draw/machine';
import { fill, line, picture, sliced } from '../draw/svg';
import { onPages } from '../pages';

const pictures: Record<string, Picture> = {
  'machine/case': picture(CASE.width, CASE.height, machineCase(), { scale: 1.5 }),
  'machine/belt': picture(BELT.width + 14, BELT.height + 6, beltBand(), { scale: 1.5, trim: false }),
  'machine/chevron': picture(44, 24, beltChevron(), { trim: false }),
  'machine/spout-mouth': picture(124, 22, spoutMouth()),
  'machine/spout-funnel': picture(132, 80, spoutFunnel()),
  'machine/eye': picture(46, 52, ropeEye()),
};
for (const made of Object.values(pictures)) made.page = 'battle';

// The title hangs on ropes at home too, and the shop's foot is also the card tab's.
pictures['rope/thick'] = picture(12, ROPE, rope(12), { trim: false });
pictures['rope/thin'] = picture(9, ROPE, rope(9), { trim: false });
pictures['panel/foot'] = sliced(
  24,
  40,
  [8, 18, 8, 8],
  fill('M-12 -20H12V20H-12Z', C.wood) +
    fill('M-12 -20H12V-14H-12Z', C.woodDeep) +
    line('M-16 -11.5H16', 5, C.woodLight),
);

export default onPages(pictures);
