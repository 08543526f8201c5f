import { cog, dark, each, ell, flat, INK, line, put, solid, tuft } from '@content/figures/paint';
import { boxingGlove } from './heroes/bear';
import { pinkFire } from './heroes/dino';
import { bigCarrot, rakeHead } from './heroes/farmer';
import { firework } from './heroes/rocket';
import { bigStar } from './heroes/witch';

// The great things that heroes and teams send to the serpent; small on buttons, large in the field.

const GOLD = '#ffc933';

export const sawGear = (r: number) =>
  solid(cog(10, r, r * 0.26), '#cdd8e2', { s: r * 0.14, w: 5.5, hl: [-r * 0.35, -r * 0.4, r * 0.2, r * 0.09, -35] }) +
  solid(ell(0, 0, r * 0.42), GOLD, { s: r * 0.08, w: 5 }) +
  solid(ell(0, 0, r * 0.14), dark(GOLD, 0.5), { s: 0, w: 4 });

export const paw = (size: number) =>
  put(
    solid(ell(0, 0, 47, 45), '#a9683c', { s: 9, w: 6, hl: [-20, -26, 9, 5, -35] }) +
      flat(ell(0, 14, 21, 17), '#f0c48a') +
      each(
        [
          [-25, -8],
          [-9, -23],
          [10, -23],
          [26, -8],
        ],
        ([x, y]) => flat(ell(x, y, 8, 9), '#f0c48a'),
      ),
    0,
    0,
    0,
    size,
  );

export const whirl = (size: number) =>
  put(
    each(
      [
        [40, -38, 12],
        [31, -16, 10],
        [22, 4, 8.5],
        [13, 21, 7],
        [6, 34, 5],
      ],
      ([rx, y, ry]) =>
        solid(ell(0, y, rx, ry), '#cfe9ff', { s: 3, w: 5, inner: flat(ell(2, y + 3, rx * 0.66, ry * 0.5), '#8fc8f2') }),
    ) +
      put(bigStar(13), -30, -32, -12) +
      put(bigStar(10), 22, -2, 16),
    0,
    0,
    0,
    size,
  );

export const pumpkin = (size: number) =>
  put(
    line('M2 -34Q4 -48 18 -50', INK, 16) +
      line('M2 -34Q4 -48 18 -50', '#6aa83c', 8) +
      solid(tuft('-46,4 -36,-30 -12,-38 12,-38 36,-30 46,4 34,32 12,40 -12,40 -34,32', 0.13), '#ff9a2e', {
        s: 9,
        w: 6,
        hl: [-26, -20, 9, 5, -35],
        inner: line('M-14 -40Q-24 0 -14 42M14 -40Q24 0 14 42', dark('#ff9a2e', 0.3), 4),
      }) +
      line('M-27 -10L-10 -4M27 -10L10 -4', INK, 6) +
      flat(ell(-16, 3, 5.5, 6.5), INK) +
      flat(ell(16, 3, 5.5, 6.5), INK) +
      solid('M-24 14Q0 26 24 14Q18 34 0 34Q-18 34 -24 14Z', '#7a2b22', {
        s: 0,
        w: 4.5,
        inner: flat('M-6 12H6V22H-6Z', '#fff'),
      }),
    0,
    0,
    0,
    size,
  );

/** A rocket that would rather be a dinosaur. */
export const dinoRocket = (size: number) =>
  put(
    put(pinkFire(0.9), 0, 44) +
      each([-1, 1], (side) => solid(`M${18 * side} 8L${42 * side} 38L${20 * side} 32Z`, '#ffb02e', { s: 0, w: 5 })) +
      solid('M-22 36V-12C-22 -34 -10 -46 0 -52C10 -46 22 -34 22 -12V36Z', '#6cc24a', {
        s: 8,
        w: 6,
        hl: [-10, -22, 4, 8, 14],
      }) +
      each([-9, 9], (x) =>
        solid(ell(x, -18, 8.5, 9), '#fff', { s: 0, w: 4.5, inner: flat(ell(x, -20, 3.8, 4.4), INK) }),
      ) +
      solid('M-22 0H22V12H-22Z', '#fff', {
        s: 0,
        w: 4.5,
        inner: line('M-22 0L-15 10L-8 0L-1 10L6 0L13 10L20 0', INK, 4),
      }),
    0,
    0,
    0,
    size,
  );

/** A spring, a key, and no idea when to stop. */
export const clockworkFist = (size: number) =>
  put(
    put(solid(cog(8, 24, 7), GOLD, { s: 4, w: 5.5 }), -20, 24) +
      line('M-12 18L0 20L-4 6L10 10L6 -4', INK, 11) +
      line('M-12 18L0 20L-4 6L10 10L6 -4', '#cdd8e2', 5) +
      put(boxingGlove(1.15), 16, -20, 28),
    0,
    0,
    0,
    size,
  );

/** Seen on the ring that fills; within 35 of the middle. */
export const SKILL_SIGNS: Readonly<Record<number, string>> = {
  1: put(sawGear(23), -11, 9) + put(sawGear(19), 13, -13),
  4: put(firework(1), 4, -6, 38),
  6: whirl(0.74),
  7: paw(0.64),
  8: pinkFire(0.95),
  11: put(bigCarrot(0.6), 0, -13, 0) + put(rakeHead, 0, 12, 0, 0.95),
};
export const TEAM_SIGNS: Readonly<Record<number, string>> = {
  1: clockworkFist(0.8),
  2: put(dinoRocket(0.76), 0, -4, 28),
  3: pumpkin(0.8),
};
