import { picture } from '@content/interface/draw/svg';
import { postcard } from '@content/scenery/postcard';
import { SCENES } from '@content/scenery/scenes';
import type { Picture } from '@tools/build/types';
import { portal } from '../draw/portal';

const postcards = SCENES.map(({ landscape }, i): [string, Picture] => [`ages/BG${i + 1}`, postcard(landscape, 8 + i)]);

export default {
  ...Object.fromEntries(postcards),
  'ages/portal': picture(622, 202, portal(622, 202), { page: 'ages', scale: 1.5 }),
} satisfies Record<string, Picture>;
