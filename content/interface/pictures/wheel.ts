import type { Picture } from '@tools/build/types';
import { picture } from '../draw/svg';
import { lamp, wheelDisc } from '../draw/wheel';

const pictures: Record<string, Picture> = {
  'wheel/disc': picture(480, 480, wheelDisc(), { scale: 1.5 }),
  'wheel/lamp-on': picture(40, 40, lamp(true)),
  'wheel/lamp-off': picture(40, 40, lamp(false)),
};
for (const made of Object.values(pictures)) made.page = 'wheel';

export default pictures;
