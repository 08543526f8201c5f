import { C } from '@content/interface/draw/colours';
import { ICONS } from '@content/interface/draw/icons';
import { circle, clip, fill, group, line, roundRect, shape, wedges } from '@content/interface/draw/svg';

/** Where the pieces of meat lie on the plate, back to front. */
const HEAPS: Record<number, readonly (readonly [x: number, y: number, turn: number])[]> = {
  1: [[0, -8, 0]],
  5: [
    [-24, -30, -14],
    [24, -30, 16],
    [-40, -8, -8],
    [40, -8, 10],
    [0, -4, 0],
  ],
  10: [
    [0, -78, 6],
    [-20, -56, -16],
    [22, -56, 18],
    [-38, -32, -8],
    [2, -34, 4],
    [40, -32, 14],
    [-54, -8, -14],
    [-18, -6, 6],
    [20, -6, -6],
    [54, -8, 12],
  ],
};

/** What he gets for this bet; `flash`: at the moment when it is served. */
export const meal = (bet: number, flash: boolean): string =>
  (flash ? fill(wedges(0, -24, 108, 12, 0.1), '#fff3a0') + fill(circle(0, -24, 66), '#fffbe0', 'opacity=".8"') : '') +
  shape(circle(0, 16, 82, 24), '#f4f7fb', { ink: 6, dx: 0, dy: -7, dark: '#b9c6d6' }) +
  line(circle(0, 11, 56, 12), 3.5, '#cfd9e6') +
  HEAPS[bet]!.map(([x, y, turn]) => group(x, y + 4, ICONS.meat(), bet === 1 ? 0.86 : 0.56, turn)).join('');

const BONE =
  'M-30 -9H30C26 -24 44 -30 48 -16C58 -12 58 12 48 16C44 30 26 24 30 9H-30C-26 24 -44 30 -48 16C-58 12 -58 -12 -48 -16C-44 -30 -26 -24 -30 -9Z';
const GNAWED: readonly (readonly [x: number, y: number, turn: number])[] = [
  [-204, 24, -5],
  [-122, 8, 32],
  [108, 4, -24],
  [-40, 24, 4],
  [44, 22, -9],
  [196, 22, 8],
];

/** What he has left of earlier meals, in a hole of the counter that only high windows show. */
export const leftovers = (): string => {
  const hole = roundRect(-290, -52, 580, 104, 30);
  const bones = GNAWED.map(([x, y, turn]) => group(x, y, shape(BONE, C.paper, { dx: -2, dy: -5 }), 0.95, turn)).join(
    '',
  );
  return (
    fill(hole, C.woodDeep) + clip(hole, fill('M-290 -52H290V-34H-290Z', C.ink, 'opacity=".3"') + bones) + line(hole, 6)
  );
};
