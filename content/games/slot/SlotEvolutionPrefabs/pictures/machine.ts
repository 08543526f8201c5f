import { C } from '@content/interface/draw/colours';
import { fill, group, line, picture, sliced } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';
import { bush, drum, drumShade } from '../draw/jungle';
import { leftovers, meal } from '../draw/meal';
import { MOUTH, paw, tigerHead, tigerTeeth } from '../draw/tiger';

const HEIGHT = 640;
export const REEL = { w: 154, h: MOUTH.h };

/** Drawn from the lane's lower edge downwards. */
const hanging = (art: string) => picture(800, HEIGHT, group(0, 60 - HEIGHT / 2, art), { trim: false, scale: 1.5 });

const pictures: Record<string, Picture> = {
  'tiger/head': hanging(tigerHead()),
  'tiger/teeth': hanging(tigerTeeth()),
  'tiger/paw': picture(160, 160, paw()),
  'reel/drum': picture(REEL.w, REEL.h, drum(REEL.w, REEL.h), { trim: false }),
  'reel/shade': picture(MOUTH.w, MOUTH.h, drumShade(MOUTH.w, MOUTH.h), { trim: false }),
  counter: sliced(
    64,
    80,
    [24, 40, 24, 24],
    fill('M-32 -40H32V40H-32Z', C.wood) +
      fill('M-32 -34H32V-18H-32Z', C.woodLight) +
      line('M-40 -14H40', 4, C.woodDark) +
      line('M-40 -37H40', 7),
  ),
  leftovers: picture(600, 120, leftovers()),
  bush: picture(380, 220, group(0, 80, bush())),
};
for (const bet of [1, 5, 10]) {
  pictures[`bet/${bet}`] = picture(230, 230, group(0, 30, meal(bet, false)), { trim: false, page: 'bets' });
  pictures[`bet/${bet}-flash`] = picture(230, 230, group(0, 30, meal(bet, true)), { trim: false, page: 'bets' });
}
export default pictures;
