import type { Picture } from '../../../tools/build/types';
import { picture } from '../../interface/draw/svg';
import { drawLandscape } from '../../scenery/Landscape';
import { SCENES } from '../../scenery/scenes';
import { portal } from '../draw/portal';

/** Of a postcard, and the part of the landscape on it. */
const SIZE = { w: 400, h: 320 };
const PART = '95 706 560 448';

/** Each age's landscape as a postcard, on which its base will stand. */
const postcards = SCENES.map(({ landscape }, i): [string, Picture] => {
  const svg = drawLandscape(landscape, 8 + i).replace(
    /width="\d+" height="\d+" viewBox="[^"]+"/,
    `width="${SIZE.w}" height="${SIZE.h}" viewBox="${PART}"`,
  );
  return [`ages/BG${i + 1}`, { svg, ...SIZE, scale: 1, page: 'ages', quality: 86 }];
});

export default {
  ...Object.fromEntries(postcards),
  'ages/portal': picture(622, 202, portal(622, 202), { page: 'ages', scale: 1.5 }),
} satisfies Record<string, Picture>;
