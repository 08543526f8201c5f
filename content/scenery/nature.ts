import { blob, box, dark, each, ell, flat, light, line, poly, put, tuft } from '@content/figures/paint';

// Things that stand in a landscape. No ink outlines: the scenery steps back behind the figures by itself.
// All take the place of their foot and a size first, then their colours.

export type Random = () => number;
export const random = (seed: number): Random => {
  let state = seed;
  return () => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
};

type Place = readonly [x: number, y: number, size: number];

/** The same thing at several places. */
export const many = <Rest extends unknown[]>(
  draw: (x: number, y: number, size: number, ...rest: Rest) => string,
  places: readonly Place[],
  ...rest: Rest
) => each(places, ([x, y, size]) => draw(x, y, size, ...rest));

/** Something drawn once and scattered. */
export const scatter = (art: string, places: readonly (readonly [number, number, number?, number?])[]) =>
  each(places, ([x, y, size = 1, turn = 0]) => put(art, x, y, turn, size));

export const cloud = (x: number, y: number, size: number, opacity = 0.85, colour = '#ffffff', low = '#cfeafc') =>
  put(
    `<g opacity="${opacity}">${
      flat(tuft('-84,20 -104,4 -84,-20 -52,-30 -28,-54 12,-58 40,-38 74,-34 92,-10 104,8 84,20*', 0.3), colour) +
      flat(blob('-94,10 -40,4 20,10 98,4 88,20* -84,20*'), low)
    }</g>`,
    x,
    y,
    0,
    size,
  );

/** A hill line through heights at even steps, with a lit upper edge. */
export function ridge(colour: string, ...heights: number[]): string {
  const top = heights.map((y, i) => `${Math.round(-60 + (i * 870) / (heights.length - 1))},${y}`).join(' ');
  const d = blob(`${top} 830,1334* -80,1334*`);
  return `${flat(d, light(colour, 0.45))}<path d="${d}" fill="${colour}" transform="translate(0 8)"/>`;
}

export const tree = (x: number, y: number, size: number, leaves: string, trunk = '#b99a72') =>
  put(
    flat(blob('-9,4* -5,-40 -9,-70 9,-70 5,-40 9,4*'), trunk) +
      flat(tuft('-40,-52 -62,-74 -54,-108 -26,-132 8,-138 40,-122 58,-92 48,-62 18,-48', 0.28), leaves) +
      flat(tuft('-40,-84 -40,-108 -14,-124 8,-120 2,-100 -18,-88', 0.28), light(leaves, 0.28)),
    x,
    y,
    0,
    size,
  );

export const pine = (x: number, y: number, size: number, leaves: string) =>
  put(
    flat(box(-6, -18, 12, 22, 2), dark(leaves, 0.35)) +
      each([0, 1, 2], (i) => {
        const low = -14 - i * 34;
        const half = 46 - i * 9;
        return flat(
          blob(`${-half},${low}* 0,${low + 8} ${half},${low}* 14,${low - 30} 0,${low - 64}* -14,${low - 30}`),
          light(leaves, i * 0.12),
        );
      }),
    x,
    y,
    0,
    size,
  );

const PALM_LEAVES = [
  [-104, 1],
  [-66, 1],
  [-24, 0.92],
  [24, 0.92],
  [64, 1],
  [104, 1],
];
export const palm = (x: number, y: number, size: number, leaves: string, trunk = '#c4ae80') =>
  put(
    flat(blob('-14,4* -2,-60 -8,-130 -2,-190* 12,-188* 8,-130 15,-60 16,4*'), trunk) +
      each([0, 1, 2, 3, 4], (i) =>
        line(`M${-5 + i} ${-26 - i * 33}Q5 ${-20 - i * 33} ${13 - i} ${-26 - i * 33}`, dark(trunk, 0.25), 4),
      ) +
      each(PALM_LEAVES, ([turn, length], i) =>
        put(
          flat(blob('-7,0* -26,-40 -20,-84 6,-114* 18,-78 17,-36 7,0*'), i % 2 ? light(leaves, 0.16) : leaves) +
            line('M0 -10Q-4 -50 2 -96', dark(leaves, 0.12), 3),
          4,
          -188,
          turn,
          length,
        ),
      ) +
      flat(ell(-4, -180, 9), '#b98a5c') +
      flat(ell(12, -178, 9), '#a87b50'),
    x,
    y,
    0,
    size,
  );

export const bush = (x: number, y: number, size: number, leaves: string) =>
  put(
    flat(tuft('-64,4* -68,-18 -48,-38 -22,-50 6,-54 32,-42 54,-28 66,-8 62,4*', 0.28), leaves) +
      flat(tuft('-46,-10 -40,-30 -16,-42 4,-38 -4,-26 -24,-20', 0.28), light(leaves, 0.28)),
    x,
    y,
    0,
    size,
  );

export const rock = (x: number, y: number, size: number, colour: string) =>
  put(
    flat(blob('-32,2* -34,-16 -18,-32 8,-34 28,-16 34,2*'), colour) +
      flat(blob('-25,-12 -14,-27 6,-29 0,-18 -16,-12'), light(colour, 0.5)) +
      flat(blob('10,2* 24,-16 34,2*'), dark(colour, 0.15)),
    x,
    y,
    0,
    size,
  );

export const fern = (x: number, y: number, size: number, leaves: string) =>
  put(
    each([-74, -44, -16, 14, 44, 74], (turn, i) =>
      put(
        flat(blob('-4,2* -13,-34 -9,-70 0,-94* 10,-66 12,-30 4,2*'), i % 2 ? light(leaves, 0.1) : dark(leaves, 0.06)) +
          line('M0 -8V-72', light(leaves, 0.4), 2.5),
        0,
        0,
        turn,
      ),
    ),
    x,
    y,
    0,
    size,
  );

export const cottage = (x: number, y: number, size: number) =>
  put(
    flat(box(-34, -34, 68, 44, 2), '#f6ecd8') +
      flat(box(12, -34, 22, 44, 2), '#e4d8c0') +
      flat(poly('-44,-32 -26,-66 30,-66 44,-32'), '#eeb199') +
      flat(poly('20,-66 30,-66 44,-32 30,-32'), '#dd9c86') +
      flat(box(14, -82, 10, 22, 1), '#e4d8c0') +
      flat(box(-22, -24, 13, 13, 2), '#b9d8e6') +
      flat(blob('-2,10* -2,-14 5,-20 12,-14 12,10*'), '#c69d74'),
    x,
    y,
    0,
    size,
  );

/** A tuft of grass. */
export const blades = (x: number, y: number, size: number, colour: string) =>
  put(
    flat(blob('-18,0* -21,-14 -28,-24* -13,-17 -8,-6 -7,-24 -2,-38* 5,-22 6,-6 12,-18 25,-28* 19,-12 18,0*'), colour),
    x,
    y,
    0,
    size,
  );

export const flower = (x: number, y: number, size: number, colour: string) =>
  put(
    line('M0 0Q2 -10 0 -20', '#57a338', 4) +
      each([0, 72, 144, 216, 288], (turn) => put(flat(ell(0, -7.5, 5.5, 7), colour), 0, -24, turn)) +
      flat(ell(0, -24, 4.5), '#ffe27a'),
    x,
    y,
    0,
    size,
  );

/** A small round stone on sand or moon dust. */
export const pebble = (x: number, y: number, size: number, colour: string) =>
  put(
    flat(blob('-14,3* -14,-6 -4,-12 9,-9 14,3*'), colour) + flat(ell(-3, -7, 5, 2.4), light(colour, 0.6)),
    x,
    y,
    0,
    size,
  );

/** A crystal: three faces, light from the left. */
export const shard = (x: number, y: number, size: number, colour: string, turn = 0) =>
  put(
    flat(poly('-15,2 -17,-58 -2,-88 16,-60 14,2'), colour) +
      flat(poly('-15,2 -17,-58 -2,-88 -5,2'), light(colour, 0.55)) +
      flat(poly('6,2 8,-62 16,-60 14,2'), dark(colour, 0.16)),
    x,
    y,
    turn,
    size,
  );

export const times = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');
