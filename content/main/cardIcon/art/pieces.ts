import { blob, box, each, ell, flat, INK, line, put, solid, star } from '@content/figures/paint';

// Cards are drawn in a box of 120 × 120 around 0, 0, with the line of the figures.

export type Mood = 'calm' | 'angry' | 'asleep' | 'scared' | 'happy';

/** The family's face: two eyes with a spark, brows, a mouth, blush. Looks a little to the right. */
export const face = (x: number, y: number, size: number, mood: Mood = 'calm') => {
  const eye = (dx: number) => flat(ell(dx, 0, 4.4, 5.6), INK) + flat(ell(dx + 1.4, -2, 1.7), '#fff');
  const wide = (dx: number) => solid(ell(dx, -1, 7.5, 9), '#fff', { s: 0, w: 3.5 }) + flat(ell(dx + 1, 0, 2.8), INK);
  const eyes = {
    calm: eye(-10) + eye(11),
    happy: line('M-15 1Q-10 -7 -5 1M6 1Q11 -7 16 1', INK, 4),
    angry: eye(-10) + eye(11) + line('M-19 -12L-5 -6M20 -12L6 -6', INK, 5),
    asleep: line('M-16 -1Q-10 5 -4 -1M5 -1Q11 5 17 -1', INK, 4),
    scared: wide(-10) + wide(11),
  }[mood];
  const mouth = {
    calm: line('M-5 13Q1 18 7 13', INK, 4),
    happy: solid(blob('-8,10* 10,10* 7,19 1,21 -5,19'), '#8a3446', { s: 0, w: 3.5 }),
    angry: line('M-5 16Q1 11 8 16', INK, 4),
    asleep: flat(ell(2, 14, 3.4, 4.4), INK),
    scared: flat(ell(1, 17, 5, 6.4), INK),
  }[mood];
  return put(
    eyes + mouth + flat(ell(-18, 9, 4.5, 3), '#ff8f9a', 0.6) + flat(ell(20, 9, 4.5, 3), '#ff8f9a', 0.6),
    x,
    y,
    0,
    size,
  );
};

/** What stands needs a ground. */
export const shadow = (x: number, y: number, r: number) => flat(ell(x, y, r, r * 0.17), INK, 0.22);

export const sparkle = (x: number, y: number, r: number) =>
  solid(star(4, r, r * 0.42, x, y), '#fff6c9', { s: 0, w: 3 });

export const drop = (x: number, y: number, turn = 0, colour = '#7fd6ff') =>
  put(solid(blob('0,-9* 6,2 0,8 -6,2'), colour, { s: 0, w: 3 }), x, y, turn);

export const speed = (...lines: readonly (readonly [x: number, y: number, length: number])[]) =>
  each(lines, ([x, y, length]) => line(`M${x} ${y}h${length}`, INK, 8) + line(`M${x} ${y}h${length}`, '#fff', 3.5));

export const steam = (x: number, y: number, height = 20) => {
  const d = `M${x} ${y}q-7 ${-height / 4} 0 ${-height / 2}t0 ${-height / 2}`;
  return line(d, INK, 8) + line(d, '#fff', 4);
};

export const coin = (x: number, y: number, r = 9) =>
  solid(ell(x, y, r), '#ffc933', { s: 2.5, w: 4 }) + flat(box(x - 1.8, y - r * 0.45, 3.6, r * 0.9, 1), '#d9860c');

export const zzz = (x: number, y: number) =>
  each(
    [
      [0, 0, 4.5],
      [11, -13, 6],
    ],
    ([dx, dy, r]) => {
      const d = `M${x + dx - r} ${y + dy - r}h${2 * r}l${-2 * r} ${2 * r}h${2 * r}`;
      return line(d, INK, 7.5) + line(d, '#fff', 3);
    },
  );
