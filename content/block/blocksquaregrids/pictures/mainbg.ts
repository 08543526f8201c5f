import { AGES } from '@content/main/configs/sideLines';
import { raised } from '@content/scenery/raised';
import { SCENES } from '@content/scenery/scenes';
import type { Picture } from '@tools/build/types';
import { PLAYROOM } from '../art/background';

export default Object.fromEntries(
  SCENES.slice(0, AGES).map(({ landscape }, i): [string, Picture] => [
    `mainbg/BG${i + 1}`,
    { svg: raised(landscape, 40 + i, PLAYROOM), w: 750, h: 1650, scale: 1, alone: true, quality: 82 },
  ]),
);
