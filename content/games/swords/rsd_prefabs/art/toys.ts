import { blob, box, dark, ell, flat, INK, line, poly, put, solid, star } from '@content/figures/paint';
import { WOOD } from './wood';

const BLUE = '#5bb7f0';
const RED = '#e8604c';

// ---- swords: two planks and a nail. They point up; the tip is 165 from the middle of the ring.

const grain = (wood = WOOD) =>
  line('M-5 -84V-112M3 -106V-138M-5 -126V-142', dark(wood, 0.22), 2.5) + line('M-8 -84V-144', '#fff', 3, 0.7);
const hilt =
  solid(box(-6, -68, 12, 18, 5), RED, { s: 3, w: 5, inner: line('M-8 -60L8 -56M-8 -53L8 -49', '#fff', 3) }) +
  solid(box(-20, -81, 40, 12, 5), BLUE, { s: 3, w: 5 }) +
  flat(ell(-12, -75, 2) + ell(12, -75, 2), INK);
const BLADE = '-13,-76 -13,-146 0,-166 13,-146 13,-76';
const bare = (wood = WOOD) => solid(poly(BLADE), wood, { s: 5, w: 5.5, inner: grain(wood) }) + hilt;

/** The more one holds, the warmer the blades, and the longer the air behind them glows. */
const RANKS: readonly (readonly [wood: string, trail: string, alpha: number, degrees: number])[] = [
  [WOOD, '#fff', 0.42, 33],
  ['#ffc14d', '#fff0b0', 0.55, 44],
  ['#ff9440', '#ffcf70', 0.66, 58],
  ['#ff6a4a', '#ff9d45', 0.78, 74],
];
export const swords = () => RANKS.map(([wood, ...trail]) => swish(...trail) + bare(wood));
/** Without its wind, in the middle of its picture. */
export const loneSword = (size = 1, turn = 0) => put(put(bare(), 0, 108), 0, 0, turn, size);
export const splinter = () =>
  put(
    solid(poly('-13,10 -13,-38 0,-58 13,-38 13,2 6,12 2,0 -5,14'), WOOD, { s: 5, w: 5.5, inner: put(grain(), 0, 108) }),
    0,
    22,
  );

/** The air behind a sword that turns clockwise. */
function swish(colour: string, alpha: number, long: number): string {
  const at = (r: number, degrees: number) => {
    const a = ((degrees - 90) * Math.PI) / 180;
    return `${(Math.cos(a) * r).toFixed(1)} ${(Math.sin(a) * r).toFixed(1)}`;
  };
  // Thick behind the blade, and thinner the further it is left behind.
  const crescent = (r: number, thick: number, degrees: number) =>
    `M${at(r, -degrees)}A${r} ${r} 0 0 1 ${at(r, 0)}L${at(r - thick, 0)}A${r - thick * 0.6} ${r - thick * 0.6} 0 0 0 ${at(r, -degrees)}Z`;
  return flat(crescent(158, 26, long), colour, alpha) + flat(crescent(112, 14, long * 0.85), colour, alpha * 0.7);
}

/** Somebody has left them here; the number stands on the bucket. */
export const bucket = () =>
  flat(ell(0, 44, 40, 9), '#20565a', 0.25) +
  loneSwordIn(-17, -14, -16) +
  loneSwordIn(16, -16, 15) +
  loneSwordIn(0, -26, 0) +
  solid(blob('-34,-2* 34,-2* 27,44* -27,44*'), BLUE, {
    s: 8,
    hl: [-22, 14, 4, 10, 8],
    inner: flat(box(-40, 34, 80, 14, 0), dark(BLUE, 0.2)),
  }) +
  solid(box(-38, -9, 76, 13, 6), BLUE, { s: 3 });
const loneSwordIn = (x: number, y: number, turn: number) => put(loneSword(0.62, turn), x, y);

// ---- candles: he is afraid of the dark, so he leaves the light on all along his way

export const CANDLE = { w: 40, h: 58 };
export const candle = (lean = 0, tall = 1) =>
  flat(ell(0, -6, 19, 20), '#ffe08a', 0.35) +
  solid(box(-13, 8, 26, 13, 5), '#e9edf5', { s: 4, w: 4.5, inner: flat(box(-16, 6, 32, 6, 0), '#fffaf0') }) +
  put(
    `<g transform="scale(1 ${tall})">${solid(blob('-10,-4 -9,-14 0,-33* 9,-14 10,-4 0,3'), '#ff9a3c', {
      s: 0,
      w: 4.5,
      inner: flat(blob('-5,-2 -5,-8 0,-21* 5,-8 5,-2 0,1'), '#fff0a0'),
    })}</g>`,
    0,
    8,
    lean,
  );

// ---- what flies when one hits a pillow

export const feather = () =>
  line('M-4 27Q-2 14 0 4', INK, 7) +
  solid(blob('-1,18 -11,9 -13,-7 -6,-21 7,-27* 13,-13 11,3 4,16'), '#fffaf0', { s: 3, w: 4 }) +
  line('M-12 1L-6 -2M11 -4L6 -2', INK, 3) +
  line('M-4 27Q0 4 3 -14', '#d9cbb4', 3);
export const puff = () => flat(ell(0, 0, 22) + ell(20, 8, 15) + ell(-19, 9, 16) + ell(4, 16, 17), '#fff', 0.92);
export const hitSpark = () =>
  put(
    solid(star(8, 30, 14), '#fff', { s: 0, w: 4.5, inner: flat(star(8, 18, 9), '#ffe04a') }) +
      put(feather(), 22, -16, 40, 0.7),
    0,
    0,
  );

/** Behind the number of a lucky hit. */
export const luckyStar = () =>
  solid(star(9, 27, 17), '#ff5a4d', { s: 3, w: 4.5 }) + solid(star(5, 14, 6.4), '#ffe98a', { s: 0, w: 0 });
