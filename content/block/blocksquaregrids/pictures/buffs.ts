import { fill, picture, roundRect, sliced } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';
import { BUFF_ICONS, buffFrame } from '../art/buffs';

const pictures: Record<string, Picture> = {};
for (const [id, drawing] of Object.entries(BUFF_ICONS))
  pictures[`buffsicons/buff${id}`] = picture(108, 108, drawing, { page: 'buffs' });
for (const quality of [1, 2, 3, 4] as const) {
  pictures[`buffsicons/frame${quality}`] = picture(150, 150, buffFrame(quality), { page: 'buffs' });
}
pictures['buffsicons/ground'] = sliced(
  64,
  64,
  [28, 28, 28, 28],
  fill(roundRect(-32, -32, 64, 64, 26), '#211749') + fill(roundRect(-32, -28, 64, 60, 26), '#2f2368'),
  { page: 'buffs' },
);
export default pictures;
