import { blob, box, dark, each, ell, flat, INK, line, poly, put, solid, star } from '@content/figures/paint';
import { bucket, loneSword, luckyStar } from './toys';
import { log } from './wood';

const BLUE = '#5bb7f0';
const RED = '#ff6a5a';
const GOLD = '#ffc933';
const CREAM = '#fffaf0';
const STEEL = '#c9d5e0';

// ---- the alarm clock that ends the game in the wood; its dial has room for the seconds

export const CLOCK = { w: 148, h: 158 };
const bell = (side: 1 | -1) =>
  put(
    solid(blob('-24,8* -22,-12 0,-22 22,-12 24,8* 0,4'), RED, { s: 5, hl: [-10, -8, 5, 3, -30] }),
    side * 36,
    -50,
    side * 34,
  );
export const clock = () =>
  each(
    [-1, 1],
    (side) => line(`M${side * 34} 56L${side * 46} 70`, INK, 15) + line(`M${side * 34} 56L${side * 46} 70`, STEEL, 6),
  ) +
  line('M0 -50V-66', INK, 13) +
  solid(box(-14, -76, 28, 13, 6), STEEL, { s: 3 }) +
  bell(-1) +
  bell(1) +
  solid(ell(0, 6, 60), BLUE, { s: 9, w: 6 }) +
  solid(ell(0, 6, 46), CREAM, { s: 0, w: 5 }) +
  each([0, 90, 180, 270], (turn) => put(line('M0 -41V-36', dark(CREAM, 0.3), 5), 0, 6, turn));

// ---- what the three cards promise; around 0,0 in a box of 100

const arrow = (x: number, y: number, turn = 0) =>
  put(solid(poly('0,-19 19,3 8,3 8,19 -8,19 -8,3 -19,3'), '#6ad13c', { s: 3, w: 5 }), x, y, turn, 0.9);
const whirl = 'M-34 18A38 38 0 0 1 20 -33';
const plaster = put(
  solid(box(-19, -8, 38, 16, 8), '#ffcf9f', { s: 2, w: 4.5 }) +
    flat(ell(-3, -2, 1.6) + ell(3, -2, 1.6) + ell(-3, 3, 1.6) + ell(3, 3, 1.6), '#d98a5a'),
  0,
  0,
  -20,
);
const slipper =
  each([-1, 1], (side) =>
    put(
      solid(blob('-6,4* -8,-18 0,-30 8,-18 6,4*'), '#fff', { s: 2, w: 4.5, inner: flat(ell(0, -12, 3, 9), '#ffb3c4') }),
      -14 + side * 9,
      -10,
      -30 + side * 14,
    ),
  ) +
  solid(blob('-36,22* -38,0 -20,-14 8,-8 36,6 40,22*'), '#fff', { s: 6, w: 5.5 }) +
  flat(ell(18, 4, 3.6), INK) +
  flat(ell(37, 12, 4.5, 4), '#ff8fa8') +
  line('M-46 -4H-58M-48 12H-64', '#fff', 6);
const cocoa =
  line('M24 -8Q46 -10 42 10Q38 24 20 22', INK, 15) +
  line('M24 -8Q46 -10 42 10Q38 24 20 22', RED, 5) +
  solid(blob('-34,-20* 28,-20* 25,34 14,40 -20,40 -31,34'), RED, {
    s: 7,
    w: 5.5,
    inner: flat(ell(-9, 6, 9.5) + ell(5, 6, 9.5) + poly('-17,10 13,10 -2,27'), '#fff'),
  }) +
  solid(ell(-3, -20, 31, 9), '#8a5a3a', { s: 0, w: 5, inner: flat(ell(-8, -23, 9, 4) + ell(8, -18, 7, 3.5), '#fff') }) +
  line('M-14 -36Q-20 -44 -13 -52M6 -36Q0 -44 7 -52', '#fff', 5);

/** Names are those of the tables: "buff/<icon>". */
export const GIFTS: Record<string, string> = {
  power: loneSword(0.78, 38) + arrow(28, 24),
  spin:
    line(whirl, INK, 17) +
    line(whirl, '#fff', 7) +
    put(solid(poly('-14,-12 16,0 -14,12'), '#fff', { s: 0, w: 5 }), 26, -30, 24) +
    loneSword(0.6, 45),
  swords: put(bucket(), 0, 0, 0, 0.84),
  plaster: loneSword(0.84, 38) + put(plaster, 10, -10),
  large: put(loneSword(0.38), -30, 18) + put(loneSword(0.86), 12, 0),
  luck: loneSword(0.78, 38) + put(luckyStar(), 24, -22, 0, 1),
  luckier: put(luckyStar(), -4, 6, 0, 1.5) + put(solid(star(5, 16, 7), GOLD, { s: 2, w: 4.5 }), 32, -30),
  wood: put(log(), -15, 22, 0, 1.5) + put(log(), 18, 22, 0, 1.5) + put(log(), 2, -8, 0, 1.5),
  fast: put(slipper, 6, 6, 0, 0.92),
  awake: put(cocoa, 0, 4, 0, 0.94),
  double: loneSword(0.82, -38) + loneSword(0.82, 38),
  gold: put(flat(star(12, 50, 36), '#fff6b8'), 0, 0) + loneSword(0.84, 38).replaceAll('#f4cf92', GOLD),
};

// ---- on the window

/** Which of the five evenings it is; the number stands in the moon. */
export const moon = () =>
  solid(ell(0, 0, 36), '#3f4790', {
    s: 6,
    w: 5.5,
    inner: flat(star(4, 6, 2.2, -22, -16) + star(4, 5, 1.8, 20, -22), '#ffe98a'),
  }) + solid(ell(0, 2, 23), '#ffe98a', { s: 4, w: 0, inner: flat(ell(12, 12, 5) + ell(-14, -6, 3.4), '#f3cf62') });

export const stickRing = () =>
  flat(ell(0, 0, 104), '#fffaf0', 0.22) +
  line(ell(0, 0, 100), '#fffaf0', 8, 0.75) +
  each([0, 90, 180, 270], (turn) => put(flat(poly('0,-88 13,-70 -13,-70'), '#fffaf0', 0.85), 0, 0, turn));
export const stickKnob = () => solid(ell(0, 0, 43), '#fffaf0', { s: 8, w: 5.5, hl: [-14, -20, 10, 5, -25] });

/** Half as high as the window; the lashes hang below. Who must flee sees through them. */
export const LID = { w: 860, h: 680 };
export const lid = () =>
  flat('M-430 -340H430V200Q0 420 -430 200Z', '#2e3366', 0.5) +
  each([-300, -180, -60, 60, 180, 300], (x) => {
    const y = 310 - (x * x) / 1690;
    return line(`M${x} ${y - 6}L${x * 1.06} ${y + 26}`, '#2e3366', 13);
  });
