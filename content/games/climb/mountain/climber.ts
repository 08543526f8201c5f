import {
  blob,
  box,
  cog,
  cord,
  dark,
  each,
  ell,
  flat,
  INK,
  line,
  mix,
  poly,
  put,
  solid,
  tuft,
} from '@content/figures/paint';

// The girl with the gear in her hair, in four ages. She is drawn around the middle of her round body, seen from the front;
// her face is a picture of its own, so that she can look where her hammer goes.

/** She is drawn larger than she is shown, as all figures are. */
export const SIZE = 0.8;

const SKIN = '#eeae74';
const HAIR = '#5a3a2a';
const TEAM = '#3fa7ff';
const GOLD = '#ffc933';
const STEEL = '#cdd8e2';
const WOOD = '#c98846';
const GLOW = '#6dffc0';

export interface Age {
  /** What hangs under her, from the neck down. */
  clothes: string;
  /** Behind and in front of the head. */
  back?: string;
  hair?: string;
  hat: string;
  sleeve: string;
  cuff: string;
  hand: string;
  tool: string;
}

const feet = (colour: string, toes = false) =>
  each([-1, 1], (side) =>
    put(
      solid(blob('-11,8* -13,-4 -6,-11 6,-11 13,-4 11,8*'), colour, {
        s: 3,
        inner: toes ? line('M-5 8V3M1 8V2M7 8V3', INK, 2.5) : '',
      }),
      side * 15,
      44,
    ),
  );

const head = solid(blob('-35,-18 -30,-44 0,-56 30,-44 35,-18 26,6 0,14 -26,6'), SKIN, {
  s: 6,
  hl: [-16, -44, 7, 4, -30],
});

/** Two plaits with ribbons: the shape by which one knows her. */
const plait = (side: number, turn: number) =>
  put(
    `<g transform="scale(${side} 1)">${
      each([0, 1, 2], (i) => solid(ell(8 + i * 2, 6 + i * 13, 11 - i, 9), HAIR, { s: 3, w: 4.5 })) +
      cord('M4 44H22', TEAM, 6) +
      solid(tuft('5,50 21,50 24,62 14,68 4,60', 0.2), HAIR, { s: 3, w: 4.5 })
    }</g>`,
    side * 34,
    -18,
    side * turn,
  );
const plaits = (turn = -14) => plait(-1, turn) + plait(1, turn);

const fringe = solid(
  blob('-34,-10* -40,-26 -36,-48 -16,-62 14,-63 36,-48 40,-26 34,-10* 30,-26 20,-38* 4,-32 -14,-34* -24,-28 -29,-18'),
  HAIR,
  { hl: [-20, -52, 8, 4, -28] },
);
const gear = (x: number, y: number, size = 1) =>
  put(solid(cog(8, 15, 5), GOLD, { s: 3, w: 4.5 }) + solid(ell(0, 0, 4.5), TEAM, { s: 0, w: 3.5 }), x, y, 0, size);

const belly = blob('-26,8* 0,2 26,8* 32,26 24,42 0,47 -24,42 -32,26');

const stone: Age = {
  clothes:
    feet(SKIN, true) +
    solid(blob('-27,8* 0,2 27,8* 34,28 30,46* 18,38 9,49* 0,40 -9,49* -18,38 -30,46* -34,28'), '#9fd07a', {
      s: 6,
      inner:
        each(
          [
            [-16, 18, 5],
            [6, 14, 4],
            [18, 28, 5],
            [-4, 32, 4],
          ],
          ([x, y, r]) => flat(ell(x, y, r, r * 0.8), dark('#9fd07a', 0.35)),
        ) +
        flat(box(-40, 24, 80, 8, 0), TEAM) +
        line('M-40 24H40M-40 32H40', INK, 2.5),
    }),
  hair: fringe,
  hat: gear(22, -52, 1.1),
  sleeve: SKIN,
  cuff: SKIN,
  hand: SKIN,
  tool:
    cord('M-14 0H-116', WOOD, 9, 8) +
    line('M-60 -4L-64 4M-84 -4L-88 4', dark(WOOD, 0.45), 3) +
    solid(tuft('-16,-30 2,-38 18,-28 23,-6 21,14 14,30 -4,38 -18,28 -22,0', 0.08), '#bdb7ab', {
      s: 7,
      hl: [-6, -22, 5, 7, 10],
      inner: line('M12 -30L4 -20L12 -12M-10 22L-2 26', dark('#bdb7ab', 0.4), 3),
    }) +
    line('M-22 -9L22 9M-22 9L22 -9', INK, 9) +
    line('M-22 -9L22 9M-22 9L22 -9', '#e6c68c', 4.5),
};

const knight: Age = {
  clothes:
    feet('#aab7c6') +
    solid(belly, STEEL, { s: 6, inner: line('M-40 14H40M-40 22H40M-40 30H40M-40 38H40', dark(STEEL, 0.4), 2.5) }) +
    solid(blob('-16,5* 16,5* 20,42 0,49 -20,42'), TEAM, {
      s: 4,
      w: 4,
      inner: flat(box(-3.5, 0, 7, 60, 0), '#fff') + flat(box(-30, 20, 60, 7, 0), '#fff'),
    }),
  back: put(
    solid(blob('0,4* -12,-14 -14,-40 -2,-62* 14,-44 12,-14'), '#ff9d45', {
      s: 4,
      w: 4.5,
      inner: line('M0 0L-1 -48', dark('#ff9d45', 0.35), 3),
    }),
    4,
    -58,
    16,
  ),
  hat:
    solid(
      blob('-36,4* -42,-24 -37,-50 -16,-66 16,-66 37,-50 42,-24 36,4* 27,0* 28,-22 18,-33* -18,-33* -28,-22 -27,0*'),
      STEEL,
      {
        s: 6,
        hl: [-20, -54, 8, 4, -30],
        inner: flat(poly('-5,-70 5,-70 6,-30 -6,-30'), GOLD),
      },
    ) +
    gear(-34, -12, 0.72) +
    gear(34, -12, 0.72),
  sleeve: STEEL,
  cuff: GOLD,
  hand: '#aab7c6',
  tool:
    cord('M-14 0H-116', '#a5673a', 8, 8) +
    line('M-70 -4L-76 4M-82 -4L-88 4M-94 -4L-100 4', GOLD, 3.5) +
    solid(poly('-12,-17 -17,-38 17,-38 12,-17 12,17 17,38 -17,38 -12,17'), STEEL, {
      s: 5,
      hl: [-7, -28, 4, 5, 0],
      inner: line('M-20 -28H20M-20 28H20', dark(STEEL, 0.45), 3),
    }) +
    solid(box(-17, -11, 34, 22, 6), GOLD, { s: 4, hl: [-8, -5, 5, 2.5] }),
};

const mountaineer: Age = {
  clothes:
    feet('#5d4b40') +
    solid(blob('-28,6* 0,0 28,6* 38,18 35,32 24,44 0,48 -24,44 -35,32 -38,18'), '#ff9d45', {
      s: 6,
      inner: line('M-44 17Q0 25 44 17M-44 31Q0 39 44 31', dark('#ff9d45', 0.35), 3.5),
    }) +
    line('M0 6V46', INK, 3.5) +
    line('M-24 8L-12 44M24 8L12 44', INK, 9) +
    line('M-24 8L-12 44M24 8L12 44', TEAM, 5),
  hat:
    solid(blob('-38,-26* -38,-48 -20,-66 20,-66 38,-48 38,-26* 20,-32 -20,-32'), TEAM, {
      s: 6,
      hl: [-20, -56, 7, 4, -30],
      inner: line('M-24 -70V-28M-10 -72V-30M6 -72V-30M20 -72V-28', dark(TEAM, 0.3), 3),
    }) +
    solid(blob('-41,-22* -42,-36 -20,-42 20,-42 42,-36 41,-22* 20,-29 -20,-29'), '#fff6e2', { s: 3, w: 4.5 }) +
    solid(tuft('-12,-66 -14,-78 -2,-84 11,-80 14,-68 0,-62', 0.3), '#fff6e2', { s: 4, w: 4.5 }) +
    gear(24, -36, 0.8),
  sleeve: '#ff9d45',
  cuff: '#fff6e2',
  hand: '#5d4b40',
  tool:
    cord('M-14 0H-116', TEAM, 7, 8) +
    line('M-76 0H-114', '#2c2b3a', 9) +
    solid(blob('-34,-46* -10,-40 12,-22 19,0 12,22 -10,40 -34,46* -20,28 -8,12* -14,8 -14,-8 -8,-12* -20,-28'), STEEL, {
      s: 5,
      inner: line('M10 -14Q14 0 10 14', '#fff', 4),
    }) +
    solid(ell(0, 0, 5), GOLD, { s: 0, w: 3.5 }),
};

const astronaut: Age = {
  clothes:
    feet(TEAM) +
    solid(belly, '#f4f7fb', { s: 6, inner: flat(box(-40, 34, 80, 9, 0), TEAM) }) +
    solid(box(-14, 14, 28, 17, 5), '#d5dfea', {
      s: 2,
      w: 4,
      inner: flat(ell(-6, 20, 3), '#ff6a5a') + flat(ell(4, 20, 3), GOLD) + line('M-8 27H8', '#38c98d', 3),
    }),
  back: flat(ell(0, -22, 52, 48), '#c8f4ff', 0.55),
  hair: fringe + gear(20, -50, 0.9),
  hat:
    line('M-39 -42Q-28 -62 -8 -66', '#fff', 6, 0.9) +
    line('M-44 -30L-45 -26', '#fff', 6, 0.9) +
    line(ell(0, -22, 52, 48), INK, 5) +
    solid(box(-34, 12, 68, 12, 6), TEAM, { s: 3, w: 5, hl: [-18, 16, 8, 2.2] }) +
    // Her plaits have sockets of their own.
    each([-1, 1], (side) => solid(ell(side * 48, -14, 7, 10), TEAM, { s: 2, w: 4.5 })) +
    line('M0 -70V-80', INK, 5) +
    solid(ell(0, -85, 7), GOLD, { s: 2, w: 4.5, hl: [-2, -87, 2, 1.5] }),
  sleeve: '#f4f7fb',
  cuff: GOLD,
  hand: TEAM,
  tool:
    cord('M-14 0H-116', '#f4f7fb', 9, 8) +
    line('M-74 -5V5M-86 -5V5M-98 -5V5', TEAM, 5) +
    flat(box(-24, -47, 48, 94, 24), GLOW, 0.35) +
    each([-1, 1], (side) => solid(ell(0, side * 25, 17, 16), GLOW, { s: 3, hl: [-6, side * 25 - 6, 5, 3, -20] })) +
    solid(box(-16, -18, 32, 36, 8), '#7f8b98', {
      s: 5,
      hl: [-7, -11, 5, 3],
      inner: flat(box(-20, -4, 40, 8, 0), GOLD),
    }),
};

export const AGES: readonly Age[] = [stone, knight, mountaineer, astronaut];

export const body = ({ clothes, back = '', hair = '', hat }: Age): string =>
  back + plaits() + clothes + head + hair + hat;

/** Her face, turned `x` to the right and `y` up, from -1 to 1. */
export function face(x: number, y: number): string {
  const [dx, dy] = [x * 8, -y * 7];
  const eye = (side: number) =>
    flat(ell(dx + side * 13, dy - 14, 5, 6.6), INK) +
    flat(ell(dx + side * 13 + x * 1.6 - 0.6, dy - 16.5 - y, 2.1), '#fff');
  const brow = (side: number) =>
    line(
      `M${dx + side * 19} ${dy - 26 - y * 2}Q${dx + side * 13} ${dy - 29.5 - y * 2} ${dx + side * 7} ${dy - 26.5 - y * 2}`,
      dark(HAIR, 0.2),
      4.2,
    );
  return (
    flat(ell(dx - 21, dy - 4, 5.5, 3.8), '#ff7f6e', 0.5) +
    flat(ell(dx + 21, dy - 4, 5.5, 3.8), '#ff7f6e', 0.5) +
    eye(-1) +
    eye(1) +
    brow(-1) +
    brow(1) +
    (y > 0.5
      ? flat(ell(dx + x, dy + 4, 4.4, 4), '#7a2b22')
      : line(`M${dx - 6 + x} ${dy + 3}Q${dx + x} ${dy + 8} ${dx + 6 + x} ${dy + 3}`, INK, 3.2)) +
    solid(ell(dx + x * 2.5, dy - 6, 6.4, 5.2), mix(SKIN, '#ff6a4a', 0.3), {
      w: 0,
      s: 2,
      hl: [dx + x * 2.5 - 2, dy - 8.5, 2, 1.3, -20],
    })
  );
}

/** What she looks like on the way down, and once she sits there again. */
export const MOODS = {
  fear:
    each([-13, 13], (x) => solid(ell(x, -14, 9.5, 11), '#fff', { s: 0, w: 3.6, inner: flat(ell(x, -12, 3), INK) })) +
    line('M-24 -30Q-15 -36 -8 -31M24 -30Q15 -36 8 -31', dark(HAIR, 0.2), 4.2) +
    solid(ell(0, 6, 8.5, 9), '#7a2b22', { s: 0, w: 3.6, inner: flat(ell(0, 12, 6, 4.6), '#ff7f6e') }),
  dizzy:
    flat(ell(-21, -4, 5.5, 3.8) + ell(21, -4, 5.5, 3.8), '#ff7f6e', 0.5) +
    each([-13, 13], (x) => solid(ell(x, -14, 10), '#fff', { s: 0, w: 3.4, inner: line(ell(x, -14, 4.4), INK, 3) })) +
    line('M-9 3q3 -5 6 0t6 0t6 -1', INK, 3.4),
};

/**
 * The arm's pictures: how long it is, and how far the elbow stands out. The game takes the "down" ones in reverse order,
 * so the first of them is the longest.
 */
export const ARMS: Record<string, { lengths: readonly number[]; bend: number }> = {
  down: { lengths: [106, 80, 54], bend: 3 },
  left: { lengths: [54, 80, 106], bend: 14 },
  upleft: { lengths: [54, 80, 106], bend: 8 },
};

/** An arm that hangs from the shoulder at 0,0. */
export function arm({ sleeve, cuff, hand }: Age, length: number, bend: number): string {
  const reach = length - 8;
  const d = `M0 0Q${bend} ${reach * 0.5} 0 ${reach}`;
  return (
    line(d, INK, 19) +
    line(d, sleeve, 11) +
    line(`M-5 ${reach * 0.8}H5`, cuff, 6) +
    solid(ell(0, length, 10.5, 9.5), hand, { s: 3, w: 4.5, inner: line(`M-3 ${length - 2}H8`, dark(hand, 0.45), 2.5) })
  );
}
