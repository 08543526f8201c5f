import { put } from '@content/figures/paint';
import { home } from '@content/scenery/homePuppet';
import { SCENES } from '@content/scenery/scenes';
import type { Picture } from '@tools/build/types';

const WIDTH = 280;
const HEIGHT = 290;

export default Object.fromEntries(
  SCENES.map((_, i): [string, Picture] => [
    `base${i + 1}`,
    { svg: put(home(i + 1), WIDTH / 2, HEIGHT - 8), w: WIDTH, h: HEIGHT, scale: 1.2, page: 'ages' },
  ]),
);
