import type { Picture } from '@tools/build/types';
import type { Air } from '../themes/Theme';
import { picture } from './svg';

/** A strip of sky, to be drawn out over the whole screen. */
export const skyOf = ([top, middle, horizon]: Air): Picture =>
  picture(
    8,
    512,
    `<linearGradient id="i1" x1="0" y1="0" x2="0" y2="1"><stop offset=".1" stop-color="${top}"/><stop offset=".55" stop-color="${middle}"/><stop offset=".7" stop-color="${horizon}"/></linearGradient>` +
      '<rect x="-4" y="-256" width="8" height="512" fill="url(#i1)"/>',
    { scale: 1, alone: true, quality: 100 },
  );
