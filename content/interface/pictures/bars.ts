import type { Picture } from '@tools/build/types';
import type { ButtonColour } from '../draw/colours';
import { barFill, barRim, barTrack } from '../draw/controls';
import { fill, picture, roundRect, sliced } from '../draw/svg';
import { onPages } from '../pages';

const pictures: Record<string, Picture> = {};

/** Ink line and colours by height: 34 loading, 24 rows and bases, 16 tasks, 11 units. */
const BARS: Record<number, { ink: number; colours: ButtonColour[]; page?: string }> = {
  34: { ink: 5, colours: ['green', 'yellow', 'blue', 'red'], page: 'boot' },
  24: { ink: 4.5, colours: ['green', 'yellow', 'blue', 'red'] },
  16: { ink: 3.5, colours: ['green', 'yellow', 'blue'] },
  11: { ink: 3, colours: ['blue', 'red'], page: 'battle' },
};
for (const [height, { ink, colours, page }] of Object.entries(BARS)) {
  const h = Number(height);
  const end = h / 2 + ink + 1;
  const w = 2 * end + 4 - 2 * ink;
  const stretch = (drawing: string) => sliced(w + 2 * ink, h + 2 * ink, [end, 0, end, 0], drawing, { page });
  pictures[`bar/track-${h}`] = stretch(barTrack(w, h, ink));
  pictures[`bar/rim-${h}`] = stretch(barRim(w, h, ink));
  for (const colour of colours) {
    pictures[`bar/${colour}-${h}`] = picture(8, h, barFill(8, h, colour), { trim: false, page });
  }
}
pictures['bar/white'] = picture(8, 8, fill(roundRect(-4, -4, 8, 8), '#fff'), { trim: false, page: 'boot' });

export default onPages(pictures);
