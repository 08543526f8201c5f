import { C } from './colours';
import { bolt } from './controls';
import { CELL, gearOutline } from './gears';
import { circle, clip, fill, group, line, outlined, roundRect, shape } from './svg';

// One wooden case holds the gear board and, below it, the delivery belt behind a window; soldiers leave by a hatch at
// the left end. All in the board's space: its upper left corner is the origin.

const W = 6 * CELL;
const H = 3 * CELL;
const PAD = 24;
const WINDOW = 104;
const WINDOW_TOP = H + PAD;
const BELT_TOP = WINDOW_TOP + WINDOW - 30;
const windowPane = roundRect(-7, WINDOW_TOP, W + 14, WINDOW, 13);

/** Size of the case with its ink line, and where its middle lies from the board's middle (y down). */
export const CASE = { width: W + 2 * PAD + 12, height: H + 2 * PAD + 22 + WINDOW + 8 + 12 };
const CASE_MIDDLE = { x: W / 2, y: (-PAD + WINDOW_TOP + WINDOW + 22 + 8) / 2 };

export const machineCase = () => {
  const x = -PAD;
  const y = -PAD;
  const w = W + 2 * PAD;
  const h = H + PAD + 22 + WINDOW + 24;
  const planks = Array.from({ length: 7 }, (_, i) => `M${70 + i * 88} ${WINDOW_TOP}V${WINDOW_TOP + WINDOW}`).join('');
  const grid = [1, 2, 3, 4, 5]
    .map((i) => `M${i * CELL} 6V${H - 4}`)
    .concat([1, 2].map((i) => `M6 ${i * CELL}H${W - 6}`));
  const drawing =
    outlined(roundRect(x, y, w, h + 8, 32), C.woodDark, 6) +
    fill(roundRect(x, y, w, h, 32), C.wood) +
    line(`M${x + 34} ${y + 5.5}H${x + w - 34}`, 5, C.woodLight) +
    fill(roundRect(-11, -11, W + 22, H + 22, 20), C.woodDeep) +
    fill(roundRect(-9, -7, W + 18, H + 18, 18), C.board) +
    line(grid.join(''), 2.5, C.boardLine, 'stroke-dasharray="2 9"') +
    fill(roundRect(-11, WINDOW_TOP - 4, W + 22, WINDOW + 8, 16), C.ink) +
    fill(windowPane, '#f3d49c') +
    clip(windowPane, fill(`M-20 ${WINDOW_TOP}H${W + 20}v13H-20Z`, '#d9ad6c') + line(planks, 3, '#e2bd82')) +
    // the hatch in the floor
    fill(roundRect(5, WINDOW_TOP + WINDOW - 9, 128, 14, 5), C.ink) +
    bolt(x + w - 17, WINDOW_TOP + 20, 7) +
    bolt(x + w - 17, WINDOW_TOP + WINDOW - 14, 7) +
    bolt(x + 17, WINDOW_TOP + 20, 7);
  return group(-CASE_MIDDLE.x, -CASE_MIDDLE.y, drawing);
};

/** The belt's band, cut off at the window; its chevrons are a picture of their own, since they run. */
export const BELT = { width: 497, height: 30 };
export const beltBand = () => {
  const x = W - BELT.width;
  const band = outlined(roundRect(x, BELT_TOP, W, 40, 15), '#5d6b7a', 2.5);
  const drawing = clip(windowPane, band + group(x + 16, BELT_TOP + 16, beltWheel()));
  return group(-x - BELT.width / 2, -BELT_TOP - BELT.height / 2, drawing);
};
export const beltWheel = () =>
  shape(gearOutline(10, { tip: 12.5, root: 8.5, rootWidth: 3, tipWidth: 2 }), C.steel, {
    ink: 4,
    dx: -2,
    dy: -2,
    dark: C.steelDark,
  }) + fill(circle(0, 0, 3), C.ink);
export const beltChevron = () => line('M5.5 -7L-5.5 0L5.5 7', 5.5, '#8fa0b1');

/** The spout below the hatch: a soldier comes out between its mouth and its funnel. */
export const spoutMouth = () => fill(circle(0, 0, 61, 10), C.ink) + fill(circle(0, 1, 53, 6), C.inkSoft);
export const spoutFunnel = () =>
  outlined('M-46 -30H46Q52 -30 53 -25L60 0A60 10 0 0 0 -60 0L-53 -25Q-52 -30 -46 -30Z', C.steel, 5.5) +
  fill('M30 -28H48L55 -4Q47 -7 35 -8.5Z', C.steelDark) +
  fill('M-40 -26H-20L-23 -16H-43Z', '#e9eef3');

/** One piece of rope, to be tiled upwards, and the iron eye that holds it. */
export const ROPE = 28;
export const rope = (w: number) =>
  fill(`M${-w / 2} ${-ROPE / 2}h${w}v${ROPE}h${-w}Z`, C.ink) +
  fill([-14, 0].map((y) => roundRect(-w * 0.21, y + 2.5, w * 0.42, 9, w * 0.18)).join(''), C.rope);
export const ropeEye = () => {
  const knot = 'M-7 -14H7M-7 -21H7';
  return (
    line(knot, 11) +
    line(knot, 4.5, '#e8cd94') +
    shape(roundRect(-19, -7, 38, 18, 7), C.steel, { ink: 5, dx: -2, dy: -4, dark: C.steelDark }) +
    fill(circle(-10, 1.5, 2.6) + circle(10, 1.5, 2.6), C.ink)
  );
};
