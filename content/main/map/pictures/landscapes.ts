import { drawLandscape, HEIGHT, WIDTH } from '@content/scenery/Landscape';
import { SCENES } from '@content/scenery/scenes';
import type { Picture } from '@tools/build/types';

export default Object.fromEntries(
  SCENES.map(({ landscape }, i): [string, Picture] => [
    `BG${i + 1}`,
    { svg: drawLandscape(landscape, 8 + i), w: WIDTH, h: HEIGHT, scale: 1, alone: true, quality: 82 },
  ]),
);
