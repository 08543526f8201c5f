import { C, QUALITIES, QUALITY, type Quality } from '@content/interface/draw/colours';
import { clip, fill, line, mix, outlined, picture, roundRect, star, wedges } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';
import { CHOICE } from '../sizes';

const { w, h } = CHOICE;
const [x, y] = [-w / 2, -h / 2];
const FIELD = roundRect(x + 14, y + 16, w - 28, 170, 16);
const SLIP = roundRect(x + 14, y + 196, w - 28, h - 222, 14);

/** A field for the picture, a slip for the words; the stars tell how good it is. `dark`: for words in light colours. */
function choiceBoard(quality: Quality, dark: boolean): string {
  const { frame, dark: edge, picture: light, stars } = QUALITY[quality];
  const ink = `stroke="${mix(edge, C.ink, 0.25)}" stroke-width="4"`;
  const marks = Array.from({ length: stars }, (_, i) =>
    fill(
      star((i - (stars - 1) / 2) * 32, y + 5, 17, 8.5, 5, -90, 2),
      quality === 'legendary' ? '#fff' : '#fff3b0',
      `stroke="${C.ink}" stroke-width="4.5" stroke-linejoin="round"`,
    ),
  );
  return (
    outlined(roundRect(x, y, w, h, 28), edge, 5.5) +
    fill(roundRect(x, y, w, h - 10, 28), frame) +
    line(`M${x + 28} ${y + 5}H${-x - 28}`, 4, '#fff', 'opacity=".75"') +
    fill(FIELD, light, ink) +
    clip(FIELD, fill(wedges(0, y + 100, 190, 14), '#fff', 'opacity=".45"')) +
    fill(SLIP, dark ? mix(edge, C.ink, 0.35) : C.paper, ink) +
    marks.join('')
  );
}

/** The boards for a game's own bundle; `name` makes the path of each. */
export const choiceBoards = (
  name: (quality: Quality, stars: number) => string,
  dark = false,
): Record<string, Picture> =>
  Object.fromEntries(
    QUALITIES.map((quality, i) => [
      name(quality, i + 1),
      picture(w + 12, h + 30, choiceBoard(quality, dark), { trim: false, scale: 1.5, page: 'boards' }),
    ]),
  );
