import { TEAMS } from '@content/figures/look';
import { put } from '@content/figures/paint';
import { GOOSE_SCENES } from '@content/scenery/geese/index';
import { drawLandscape, HEIGHT, WIDTH } from '@content/scenery/Landscape';
import { postcard } from '@content/scenery/postcard';
import type { Picture } from '@tools/build/types';

const HOME = { w: 300, h: 290 };

const pictures: Record<string, Picture> = {};
GOOSE_SCENES.forEach(({ landscape, base }, i) => {
  pictures[`BG${i + 1}`] = {
    svg: drawLandscape(landscape, 28 + i),
    w: WIDTH,
    h: HEIGHT,
    scale: 1,
    alone: true,
    quality: 82,
  };
  pictures[`ages/BG${i + 1}`] = postcard(landscape, 28 + i);
  pictures[`base${i + 1}`] = {
    svg: put(base(TEAMS.blue), HOME.w / 2, HOME.h - 10),
    ...HOME,
    scale: 1.2,
    page: 'ages',
  };
});
export default pictures;
