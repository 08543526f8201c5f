import { blob, box, dark, each, ell, flat, INK, line, poly, put, solid, star } from '@content/figures/paint';
import { drop, face, shadow, sparkle, speed } from './pieces';

const GOLD = '#ffc933';

/** There is nothing it cannot turn, and the nut knows it. */
const wrench = () =>
  put(
    solid(blob('-8,-14* 8,-14* 9,44 14,50 12,62 0,67 -12,62 -14,50 -9,44'), GOLD, {
      s: 6,
      inner: line('M0 -4V40', dark(GOLD, 0.25), 6),
      hl: [-5, 10, 2, 16, 0],
    }) +
      solid(poly('0,-52 17,-42 17,-22 0,-12 -17,-22 -17,-42'), '#c9d6e2', { s: 5 }) +
      face(-1, -34, 0.62, 'scared') +
      solid(
        blob('-20,-52* -34,-42 -36,-20 -22,-4 0,2 22,-4 36,-20 34,-42 20,-52* 24,-34 18,-20 0,-13 -18,-20 -24,-34'),
        GOLD,
        { s: 6, hl: [-28, -28, 3.5, 8, 10] },
      ) +
      solid(ell(0, 55, 4.5), '#7a4a2e', { s: 0, w: 3.5 }),
    4,
    -2,
    36,
    0.94,
  ) +
  drop(50, -30, 30) +
  drop(16, -54, -20);

/** Unlimited range, never misses. */
const slipper = () =>
  speed([-58, -6, 18], [-62, 14, 16], [-56, 34, 18]) +
  put(
    each(
      [
        [-46, 1],
        [-18, 1.1],
        [10, 1],
      ],
      ([turn, length]) =>
        put(solid(blob('-7,4* -13,-20 -6,-42 4,-46 12,-30 9,4*'), '#fff', { s: 3, w: 4.5 }), -18, -6, turn, length),
    ) +
      solid(blob('-44,8 -42,-8 -20,-12 20,-12 44,-2 46,12 30,20 -30,20'), '#f2a0b8', { s: 5 }) +
      solid(blob('-10,14* -8,-14 6,-30 28,-28 46,-10 50,10 44,16* 16,20'), '#b86ad0', {
        s: 6,
        hl: [6, -18, 6, 3.5, -34],
        inner: each([-14, 4, 22, 40], (x) => line(`M${x} -40L${x + 30} 24M${x + 30} -40L${x} 24`, '#e3b8f2', 4)),
      }) +
      solid(ell(26, -28, 10), '#fff', { s: 3, w: 4.5 }),
    2,
    12,
    -14,
  ) +
  solid(star(7, 16, 8, 50, -34), '#ffe45e', { s: 0, w: 4 });

/** Bad temper, good business. */
const goose = () =>
  shadow(0, 50, 50) +
  solid(blob('-50,-2* -34,-6 -10,-14 14,-10 30,6 28,28 8,38 -20,36 -38,22 -44,8'), '#fffaf0', { s: 8 }) +
  solid(blob('-24,6* -6,0 10,8 6,22 -10,24 -24,16 -34,14*'), '#e9edf4', { s: 4, w: 4.5 }) +
  solid(blob('6,6 6,-20 2,-34 10,-50 26,-52 36,-42 34,-28 26,-20 28,8 16,14'), '#fffaf0', { s: 5 }) +
  solid(blob('32,-44* 56,-42 60,-34* 34,-30*'), '#ff9d45', { s: 3, w: 4.5 }) +
  line('M35 -37L50 -37', INK, 3) +
  flat(ell(25, -37, 3.6, 4.6), INK) +
  flat(ell(26, -38, 1.4), '#fff') +
  line('M14 -48L33 -41', INK, 5) +
  solid(poly('6,-54 3,-68 12,-62 19,-73 25,-62 35,-67 31,-53'), GOLD, { s: 2, w: 4 }) +
  solid(blob('-52,30* -30,40 0,43 30,40 52,30* 44,52 0,56 -44,52'), '#c98846', {
    s: 5,
    inner: line('M-44 38L-30 52M-28 40L-12 54M-8 42L8 55M14 41L28 53M32 38L42 48', '#e6bb80', 4),
  }) +
  solid(ell(34, 38, 15, 19), GOLD, { s: 6, hl: [28, 30, 4, 6, 20] }) +
  sparkle(52, 14, 12);

/** Not even the rain dares. */
const grill = () =>
  shadow(0, 54, 44) +
  line('M-22 14L-34 52M22 14L34 52M0 20V50', INK, 11) +
  line('M-22 14L-34 52M22 14L34 52M0 20V50', '#9fabb8', 4.5) +
  solid(
    blob(
      '-40,-8* -48,-28 -36,-44 -30,-30* -24,-54 -8,-62 -8,-44* 0,-58 14,-62 16,-42* 26,-56 38,-50 34,-32* 48,-34 48,-18 40,-8*',
    ),
    '#ff8a3c',
    {
      s: 5,
      inner: flat(blob('-28,-4* -30,-28 -18,-44 -10,-34* 2,-48 14,-40 14,-32* 28,-34 30,-14 28,-4*'), '#ffe45e'),
    },
  ) +
  each([-1, 1], (k) => flat(ell(k * 9 + 1, -34, 3.6, 4.8), INK)) +
  line('M-5 -25Q1 -19 7 -25', INK, 4) +
  solid(blob('-48,-4* 48,-4* 40,18 22,28 -22,28 -40,18'), '#5f6b80', { s: 8, hl: [-30, 8, 4, 6, 30] }) +
  solid(box(-54, -9, 108, 11, 5), '#c9d6e2', { s: 3 }) +
  put(
    solid(box(-20, -6, 40, 12, 6), '#d9704f', { s: 3, w: 4.5, inner: line('M-10 -6L-5 6M2 -6L7 6', '#8a3f2f', 3.5) }),
    -24,
    -15,
    -6,
  ) +
  put(
    solid(box(-20, -6, 40, 12, 6), '#d9704f', { s: 3, w: 4.5, inner: line('M-10 -6L-5 6M2 -6L7 6', '#8a3f2f', 3.5) }),
    24,
    -14,
    8,
  );

export const LEGENDARY = [wrench, slipper, goose, grill];
