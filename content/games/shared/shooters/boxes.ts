import { blob, box, cog, dark, ell, flat, INK, light, line, poly, put, solid, star } from '@content/figures/paint';

// What the serpent carries off.

const WOOD = '#d79a55';
const GOLD = '#ffc933';
export const BOX = { w: 104, h: 98 };

/** For the number, where one is shown; its middle at 0,0. */
export const PLATE = { w: 92, h: 42 };
export const plate = solid(box(-42, -17, 84, 34, 10), '#54392a', { s: 0, w: 5 });

/** Boards, iron corners, and one thing on the lid. */
const crate = (colour: string, edge: string, sign: string) =>
  solid(box(-43, -30, 86, 70, 9), colour, {
    s: 7,
    w: 5.5,
    hl: [-26, -20, 8, 3.5, -8],
    inner:
      line('M-50 -8H50M-50 16H50', dark(colour, 0.35), 3.5) +
      flat(box(-50, -36, 16, 90, 0), edge) +
      flat(box(34, -36, 16, 90, 0), edge) +
      line('M-34 -40V50M34 -40V50', INK, 3),
  }) + sign;

const bow =
  solid(blob('-4,-30* -14,-46 -32,-44 -30,-28 -12,-24*'), '#3fa7ff', { s: 3, w: 5 }) +
  solid(blob('4,-30* 14,-46 32,-44 30,-28 12,-24*'), '#3fa7ff', { s: 3, w: 5 }) +
  solid(ell(0, -30, 9, 8), '#3fa7ff', { s: 2, w: 5 });

const card = (turn: number, colour: string) =>
  put(
    solid(box(-12, -42, 24, 34, 4), '#fff', { s: 0, w: 4.5, inner: flat(box(-7, -37, 14, 24, 2), colour) }),
    0,
    -8,
    turn,
  );

export const BOXES = {
  /** Nothing in it. */
  plain: crate(WOOD, '#a86a32', ''),
  /** A door falls out. */
  gift: crate(GOLD, '#e2920f', bow),
  /** Three cards to choose from. */
  cards: crate('#b57bff', '#7a3fe0', card(-38, '#ffc933') + card(38, '#6ad13c') + card(0, '#3fa7ff')),
  /** Three gears to choose from. */
  gears: crate(
    '#4f86c0',
    '#2f5580',
    put(solid(cog(8, 21, 6), GOLD, { s: 3, w: 5 }) + solid(ell(0, 0, 6), dark(GOLD, 0.5), { s: 0, w: 4 }), 0, -22),
  ),
} as const;

/** What is left of a piece: splinters, a bolt, a star. */
export const SCRAPS = {
  splinter: solid(poly('-14,-5 10,-7 15,2 -10,7'), WOOD, { s: 3, w: 4 }),
  bolt: solid(cog(6, 10, 3), '#b4c2d1', { s: 2, w: 4 }),
  star: solid(star(5, 13, 6.5), GOLD, { s: 2, w: 4 }),
  scale: solid(blob('-9,-8 9,-8 8,6 0,12* -8,6'), '#9d7be6', { s: 3, w: 4 }),
  flash: solid(star(10, 54, 34), light(GOLD, 0.6), { s: 0, w: 5, inner: flat(star(10, 36, 20), '#fff') }),
};
