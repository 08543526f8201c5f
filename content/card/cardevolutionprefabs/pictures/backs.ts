import { AGES } from '@content/main/configs/sideLines';
import { raised } from '@content/scenery/raised';
import { SCENES } from '@content/scenery/scenes';
import type { Picture } from '@tools/build/types';
import { CARD_TABLE } from '../art/table';

export default Object.fromEntries(
  SCENES.slice(0, AGES).map(({ landscape }, i): [string, Picture] => [
    `backs/BG${i + 1}`,
    { svg: raised(landscape, 70 + i, CARD_TABLE), w: 750, h: 1650, scale: 1, alone: true, quality: 82 },
  ]),
);
