import { buffPicture, buffPictures } from '@content/games/shared/lanegames/buffPictures';
import { ICONS } from '@content/interface/draw/icons';
import { circle, group, line } from '@content/interface/draw/svg';

const sign = (art: string) => group(44, 32, art, 0.62);
const ROPE = 'M-40 -8C-40 -42 28 -42 28 -8C28 26 -30 26 -30 -4C-30 -26 14 -26 14 -6C14 10 -12 12 -12 0';

export default {
  ...buffPictures(['army', 'few', 'behind', 'more', 'double', 'home', 'homeLuck', 'guest']),
  'buff/haul': buffPicture(group(-10, -4, ICONS.meat(), 1.25) + sign(ICONS.up())),
  'buff/pickaxe': buffPicture(group(-10, -4, ICONS.pickaxe(), 1.25) + sign(ICONS.up())),
  'buff/rope': buffPicture(
    line(`${ROPE}M28 -8V46`, 19) + line(`${ROPE}M28 -8V46`, 8, '#d9b679') + line(circle(28, 48, 7), 5),
  ),
};
