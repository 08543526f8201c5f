import type { Picture } from '@tools/build/types';
import { drawLandscape, HEIGHT, WIDTH } from '../../scenery/Landscape';
import { SCENES } from '../../scenery/scenes';

export default Object.fromEntries(
  SCENES.map(({ landscape }, i): [string, Picture] => [
    `BG${i + 1}`,
    { svg: drawLandscape(landscape, 8 + i), w: WIDTH, h: HEIGHT, scale: 1, alone: true, quality: 82 },
  ]),
);
