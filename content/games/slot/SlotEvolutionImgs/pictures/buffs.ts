import { buffPicture, buffPictures } from '@content/games/shared/lanegames/buffPictures';
import { C } from '@content/interface/draw/colours';
import { solid } from '@content/interface/draw/icons/solid';
import { circle, group, line, roundRect } from '@content/interface/draw/svg';

/** Three sevens. */
const reels =
  line('M38 8V-18', 16) +
  line('M38 8V-18', 5, C.steel) +
  solid(circle(38, -26, 9), C.foe, { dark: C.foeDark, dx: -2, dy: -2 }) +
  solid(roundRect(-42, -38, 74, 78, 13), C.purple, { dark: C.purpleDark }) +
  solid(roundRect(-33, -18, 56, 32, 5), '#fff', { flat: true, ink: 6 }) +
  line('M-14 -16V12M4 -16V12', 4) +
  line('M-27 -8H-19L-24 7M-9 -8H-1L-6 7M9 -8H17L12 7', 5, C.foe) +
  line('M-24 -28H14', 6, C.gold);

export default { ...buffPictures(), 'buff/triple': buffPicture(group(-4, 0, reels, 1.25)) };
