import { C } from '@content/interface/draw/colours';
import { bolt } from '@content/interface/draw/controls';
import { icon } from '@content/interface/draw/icons';
import { circle, clip, fill, group, line, outlined, polygon, roundRect } from '@content/interface/draw/svg';
import { CASE, CELL, LIFT_X, PRODUCER_X } from '../sizes';

// The toy cupboard that holds board, producers and lift. All in the board's space: its upper left corner is the origin.

const SIDE = 6 * CELL;
const LACQUER = { face: '#8a6fe8', lip: '#5b44b4', light: '#b9a6ff', deep: '#36297f' };
const INK = 6;
const [LEFT, RIGHT] = [CASE.x - CASE.w / 2 + INK, CASE.x + CASE.w / 2 - INK];
const [TOP, BOTTOM] = [CASE.y - CASE.h / 2 + INK, CASE.y + CASE.h / 2 - INK];

const shaft = () => {
  const [x, w] = [LIFT_X - 40, 80];
  const tube = `M${x} ${TOP - 6}H${x + w}V${SIDE - 26}A26 26 0 0 1 ${x + w - 26} ${SIDE}H${x + 26}A26 26 0 0 1 ${x} ${SIDE - 26}Z`;
  const arrows = Array.from({ length: 8 }, (_, i) => {
    const y = 30 + i * 68;
    return `M${LIFT_X - 15} ${y + 8}L${LIFT_X} ${y - 7}L${LIFT_X + 15} ${y + 8}`;
  });
  return (
    outlined(tube, '#bfe6ff', 4) +
    clip(tube, fill(`M${x} ${TOP - 10}h13V${SIDE}h-13Z`, '#93cdf2') + line(arrows.join(''), 8, '#e9f8ff')) +
    line(`M${x + w - 12} 8V${SIDE - 34}`, 6, '#fff', 'opacity=".75"')
  );
};

/** A doorway from each producer into the shaft. */
const doorway = (row: number) => {
  const y = row * CELL + CELL / 2;
  const [left, right] = [LIFT_X + 34, PRODUCER_X + 44];
  const way = roundRect(left, y - 43, right - left, 88, 20);
  return (
    outlined(way, '#93cdf2', 4) +
    fill(roundRect(left, y - 37, right - left, 82, 16), '#bfe6ff') +
    fill(`M${left} ${y - 38}h14v82h-14Z`, '#bfe6ff')
  );
};

export const toyCase = () => {
  const outer = roundRect(LEFT, TOP, RIGHT - LEFT, BOTTOM - TOP, 34);
  const inner = roundRect(-9, -9, SIDE + 18, SIDE + 18, 22);
  const drawing =
    outlined(outer, LACQUER.lip, 6) +
    fill(roundRect(LEFT, TOP, RIGHT - LEFT, BOTTOM - TOP - 9, 34), LACQUER.face) +
    line(`M${LEFT + 120} ${TOP + 5.5}H${RIGHT - 34}`, 5, LACQUER.light) +
    shaft() +
    [0, 2, 4].map(doorway).join('') +
    fill(roundRect(-13, -13, SIDE + 26, SIDE + 26, 25), C.ink) +
    fill(inner, LACQUER.deep) +
    [1, 3].map((row) => bolt(PRODUCER_X + 6, row * CELL + CELL / 2, 7)).join('');
  return group(-CASE.x, -CASE.y, drawing);
};

/** The window from which a soldier looks until its turn comes. */
export const producer = (open: boolean) => {
  const frame = roundRect(-41, -41, 82, 82, 22);
  return (
    outlined(frame, open ? C.goldDark : '#6f68a0', 4) +
    fill(roundRect(-41, -41, 82, 75, 22), open ? C.gold : '#9d97c4') +
    fill(roundRect(-32, -32, 64, 62, 15), open ? '#fff3d6' : '#b9b4d6') +
    (open ? '' : icon('lock', 0, -2, 46)) +
    // what the first block clicks onto
    fill(
      polygon('38 -13, 50 0, 38 13', 3),
      open ? '#ffdf5e' : '#9d97c4',
      `stroke="${C.ink}" stroke-width="4" stroke-linejoin="round"`,
    )
  );
};

/** Below the board: the drawer from which blocks come. Its lower part stretches. */
export const drawer = () =>
  fill('M-20 -40H20V40H-20Z', LACQUER.face) +
  fill('M-20 -40H20V-34H-20Z', C.ink) +
  fill('M-20 -34H20V-29H-20Z', LACQUER.light) +
  fill(circle(0, 90, 1), LACQUER.face);
