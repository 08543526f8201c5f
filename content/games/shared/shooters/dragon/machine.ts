import { C } from '@content/interface/draw/colours';
import { bolt } from '@content/interface/draw/controls';
import { CELL } from '@content/interface/draw/gears';
import { fill, line, outlined, roundRect } from '@content/interface/draw/svg';

// The gear board is the wall: the serpent must not reach its beam. Seen from the board's middle.

const W = 6 * CELL;
const H = 3 * CELL;
/** From the board to the upper edge: room for age, bar and pause. */
const BEAM = 74;
const SIDE = 24;
const FOOT = 40;
export const MACHINE = { w: W + 2 * SIDE + 14, h: H + BEAM + FOOT + 8, y: (BEAM - FOOT) / 2 };

export const machine = () => {
  const grid = [1, 2, 3, 4, 5]
    .map((i) => `M${i * CELL - W / 2} ${6 - H / 2}V${H / 2 - 4}`)
    .concat([1, 2].map((i) => `M${6 - W / 2} ${i * CELL - H / 2}H${W / 2 - 6}`));
  const left = -W / 2 - SIDE;
  const top = -H / 2 - BEAM;
  return (
    outlined(roundRect(left, top, W + 2 * SIDE, H + BEAM + FOOT + 30, 30), C.woodDark, 6) +
    fill(roundRect(left, top, W + 2 * SIDE, H + BEAM + FOOT + 20, 30), C.wood) +
    line(`M${left + 32} ${top + 5.5}H${-left - 32}`, 5, C.woodLight) +
    fill(roundRect(-W / 2 - 11, -H / 2 - 11, W + 22, H + 22, 20), C.woodDeep) +
    fill(roundRect(-W / 2 - 9, -H / 2 - 7, W + 18, H + 18, 18), C.board) +
    line(grid.join(''), 2.5, C.boardLine, 'stroke-dasharray="2 9"') +
    bolt(left + 14, -H / 2 + 20, 7) +
    bolt(-left - 14, -H / 2 + 20, 7) +
    bolt(left + 14, H / 2 - 20, 7) +
    bolt(-left - 14, H / 2 - 20, 7)
  );
};
