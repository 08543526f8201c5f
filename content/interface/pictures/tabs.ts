import type { Picture } from '@tools/build/types';
import { C } from '../draw/colours';
import { fill, line, outlined, picture, roundRect, sliced } from '../draw/svg';
import { onPages } from '../pages';

// The bottom bar is as high as it needs to be: the lowest row of its pictures stretches.

const wood =
  fill('M-20 -30H20V30H-20Z', C.wood) + fill('M-20 -30H20V-24H-20Z', C.ink) + fill('M-20 -24H20V-18H-20Z', C.woodLight);
const cell = fill(roundRect(-32, -32, 64, 90, 18), '#a96c36') + fill(roundRect(-32, -27, 64, 90, 18), '#b67a42');
const chosen =
  outlined(roundRect(-60, -60, 120, 160, 26), '#f2b53a', 5.5) +
  fill(roundRect(-54, -54, 108, 160, 21), '#ffd968') +
  fill(roundRect(-48, -48, 96, 54, 17), '#ffe799');

const pictures: Record<string, Picture> = {
  'tabs/bar': sliced(40, 60, [8, 20, 8, 8], wood),
  'tabs/cell': sliced(64, 64, [22, 28, 22, 4], cell),
  'tabs/chosen': sliced(131, 131, [58, 80, 58, 8], chosen),
  'tabs/shadow': picture(76, 16, `<ellipse rx="38" ry="8" fill="#c98a1c" opacity=".45"/>`),
  // Tabs inside a panel.
  'tabs/page': sliced(
    70,
    66,
    [30, 30, 30, 8],
    outlined(roundRect(-30, -28, 60, 90, 22), C.woodDark) + fill(roundRect(-30, -25, 60, 90, 22), '#b67a42'),
  ),
  'tabs/page-chosen': sliced(
    70,
    66,
    [30, 30, 30, 8],
    outlined(roundRect(-30, -28, 60, 90, 22), '#fff9ec') + line('M-10 -23H10', 4, '#fff'),
  ),
};

export default onPages(pictures);
