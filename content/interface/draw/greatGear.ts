import { gearOutline } from './gears';
import { circle, clip, fill, group, line, shape } from './svg';

const LINE = '#7d8b8c';
const STONE = '#d9dccf';
const DARK = '#aab5ae';
const moss =
  fill(
    'M-34 6C-36 -10 -18 -20 -4 -16C8 -24 30 -16 34 0C36 10 26 10 22 18C18 24 12 16 6 12C2 24 -8 24 -10 12C-18 18 -32 16 -34 6Z',
    '#a5d07f',
  ) + line('M-20 -4C-12 -9 -4 -10 2 -8', 4, '#c3e5a0');

/** Everything but the hole in the middle, through which the landscape is seen: the frame runs against the circle. */
const AROUND_HOLE = `M-240 -240V240H240V-240Z${circle(0, 0, 44)}`;

/** The stone gear of the home landscape; it turns slowly, and somebody always walks on it. */
export const greatGear = () => {
  const rivets = Array.from({ length: 12 }, (_, i) => {
    const a = ((15 + i * 30) * Math.PI) / 180;
    return fill(circle(150 * Math.cos(a), 150 * Math.sin(a), 7), DARK);
  });
  const plants = [
    [-75, 1],
    [-105, 0.8],
    [-135, 1.1],
    [-45, 0.7],
    [60, 0.9],
    [150, 1],
  ].map(([angle, size]) => {
    const a = (angle! * Math.PI) / 180;
    return group(198 * Math.cos(a), 198 * Math.sin(a), moss, size, angle! + 90);
  });
  const outline = gearOutline(0, { tip: 226, root: 182, teeth: 12, rootWidth: 32, tipWidth: 21 });
  const stone =
    shape(outline, STONE, { ink: 7, inkColour: LINE, dx: 0, dy: -1, dark: DARK }) +
    line(circle(0, 0, 166), 6, DARK) +
    shape(circle(0, 0, 96), '#e6e8dc', { ink: 6, inkColour: LINE, dx: 7, dy: 7, dark: DARK }) +
    rivets.join('') +
    line('M-120 -96L-98 -70L-110 -48M128 40L104 52L112 78M40 128L52 150', 5, DARK) +
    plants.join('');
  return clip(AROUND_HOLE, stone) + line(circle(0, 0, 44), 8, LINE);
};
