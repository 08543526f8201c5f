import type { Picture } from '@tools/build/types';
import { drawLandscape } from './Landscape';

const SIZE = { w: 400, h: 320 };
/** The part of the landscape on it. */
const PART = '95 706 560 448';

/** An age's landscape, on which its base will stand. */
export function postcard(...landscape: Parameters<typeof drawLandscape>): Picture {
  const svg = drawLandscape(...landscape).replace(
    /width="\d+" height="\d+" viewBox="[^"]+"/,
    `width="${SIZE.w}" height="${SIZE.h}" viewBox="${PART}"`,
  );
  return { svg, ...SIZE, scale: 1, page: 'ages', quality: 86 };
}
