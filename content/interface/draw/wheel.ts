import { C } from './colours';
import { circle, clip, fill, line, shape } from './svg';

const SECTORS = 8;
const COLOURS = ['#fff3d6', '#8fd0ff', '#ffe08a', '#ffb3a8'];

/** The wheel of fortune; its first prize stands at the top, the others follow clockwise. */
export const wheelDisc = (r = 230) => {
  const at = (angle: number, radius: number) => `${radius * Math.sin(angle)} ${-radius * Math.cos(angle)}`;
  const half = Math.PI / SECTORS;
  const sectors = Array.from({ length: SECTORS }, (_, i) => {
    const middle = i * 2 * half;
    return fill(
      `M0 0L${at(middle - half, r * 1.1)}L${at(middle, r * 1.2)}L${at(middle + half, r * 1.1)}Z`,
      COLOURS[i % COLOURS.length]!,
    );
  });
  const spokes = Array.from({ length: SECTORS }, (_, i) => `M0 0L${at((i * 2 + 1) * half, r - 26)}`).join('');
  const bulbs = Array.from({ length: 2 * SECTORS }, (_, i) => {
    const a = i * half;
    return circle((r - 13) * Math.sin(a), -(r - 13) * Math.cos(a), 5.5);
  }).join('');
  return (
    shape(circle(0, 0, r), C.gold, { ink: 10, dark: C.goldDark, dx: 0, dy: -8 }) +
    clip(circle(0, 0, r - 26), sectors.join('')) +
    line(spokes, 4, C.goldDark) +
    line(circle(0, 0, r - 26), 6) +
    fill(bulbs, '#fff6c9', `stroke="${C.goldDark}" stroke-width="2.5"`)
  );
};
/** One lamp for each spin of the day. */
export const lamp = (on: boolean) =>
  shape(circle(0, 0, 15), on ? '#ffe14a' : '#a99f92', { ink: 6, dark: on ? C.goldDark : '#8b8276', dx: -3, dy: -3 }) +
  fill(circle(-5, -5, 3.5), '#fff', 'opacity=".8"');
