import { blob, box, dark, each, ell, flat, INK, light, line, poly, put, solid, star } from '@content/figures/paint';
import { type Cut, cutout, soft, span, sway } from '@content/games/shared/shooters/cutout';

// Bedtime himself. His pyjamas are much too long, and grandmother has sewn on another piece.

const SKIN = '#ff8f6e';
const BELLY = '#ffdcae';
const HORN = '#fff0cf';
const CREAM = '#fff3dc';
const BLUE = '#5bb7f0';

// ---- the sleeve: round pieces, each half hidden by the one before it, whichever way they go

const R = 31;
const ring = (count: number, r: number, inner = r) =>
  Array.from({ length: count }, (_, i) => {
    const a = (i * 2 * Math.PI) / count;
    const far = i % 2 ? inner : r;
    return [Math.cos(a) * far, Math.sin(a) * far] as const;
  });
const zigzag = `M${ring(24, 27, 19)
  .map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`)
  .join('L')}Z`;
const heart = (x: number, y: number) =>
  flat(
    ell(x - 2, y - 1, 2.9) + ell(x + 2, y - 1, 2.9) + poly(`${x - 4.6},${y} ${x + 4.6},${y} ${x},${y + 5.4}`),
    '#fff',
  );

const CLOTHS: readonly (readonly [colour: string, pattern: string])[] = [
  [CREAM, line(ell(0, 0, 24), BLUE, 9)],
  ['#ffd25e', each(ring(12, 23.5), ([x, y]) => flat(ell(x, y, 3.7), '#fff'))],
  [
    '#ff9db0',
    line(ell(0, 0, 21), '#fff', 4) +
      each(ring(14, 24), ([x, y]) => line(`M${x * 0.6} ${y * 0.6}L${x * 1.4} ${y * 1.4}`, '#fff', 4)),
  ],
  ['#6c79d8', each(ring(9, 23), ([x, y], i) => flat(star(5, 5.8, 2.6, x, y, i * 40), '#ffe98a'))],
  ['#7fdcc0', line(zigzag, '#fff', 4.5)],
  ['#c79bf0', each(ring(9, 23), ([x, y]) => heart(x, y))],
];
export const SLEEVE = 2 * R + 8;
/** One of these for each piece of the dragon, in turn. */
export const sleeves = CLOTHS.map(([colour, pattern]) => solid(ell(0, 0, R), colour, { s: 6, w: 5, inner: pattern }));

// ---- the head looks to the right; the middle of it is where the game puts it

type Look = 'tired' | 'shut' | 'wide';
const eye = (look: Look, x: number, y: number, r: number) => {
  if (look === 'shut') return line(`M${x - r} ${y + 3}Q${x} ${y + r} ${x + r} ${y + 2}`, INK, 5.5);
  const inner =
    look === 'wide'
      ? flat(ell(x + 2, y, r * 0.26), INK)
      : flat(ell(x + 4, y + r * 0.42, r * 0.4, r * 0.46), INK) +
        flat(ell(x + 2, y + r * 0.26, r * 0.14), '#fff') +
        flat(box(x - 30, y - 40, 60, 42, 0), dark(SKIN, 0.2)) +
        line(`M${x - 30} ${y + 2}H${x + 30}`, INK, 5);
  const bag = `M${x - r * 0.7} ${y + r * 1.5}Q${x} ${y + r * 1.85} ${x + r * 0.7} ${y + r * 1.45}`;
  return (
    solid(ell(x, y, r, r * 1.12), '#fff', { s: 0, w: 5, inner }) +
    (look === 'tired' ? line(bag, dark(SKIN, 0.42), 3.5) : '')
  );
};
const eyes = (look: Look) => eye(look, 18, -36, 18) + eye(look, 53, -38, 14);

const horn = (turn: number, size: number) =>
  put(
    solid(blob('-11,8* -9,-12 2,-30 20,-40* 16,-18 12,8*'), HORN, {
      s: 3,
      w: 5 / size,
      inner: line('M-9 -8L9 -4M-4 -20L12 -14', dark(HORN, 0.3), 3),
    }),
    0,
    0,
    turn,
    size,
  );

const mouth = 'M96 4Q62 22 30 13Q24 11 22 4';

/** Back to front; all hang on the skull. */
const HEAD: Record<string, Cut> = {
  capTail: {
    parent: 'skull',
    art:
      solid(blob('16,-24* -18,-36 -48,-20 -66,12 -54,24 -34,4 -12,2 16,16*'), BLUE, {
        s: 6,
        w: 5.5,
        inner: line('M-2 -40L-8 14M-28 -38L-28 16M-50 -26L-42 22', CREAM, 8),
      }) + solid(ell(-62, 28, 17), '#fff', { s: 5, w: 5.5, hl: [-67, 22, 4, 3, -30] }),
    x: -30,
    y: -54,
  },
  fin: {
    parent: 'skull',
    art: solid(blob('10,-20* -16,-36 -42,-36* -34,-18 -52,-6* -38,4 -46,24* -24,20 -14,32* 8,18'), dark(SKIN, 0.18), {
      s: 5,
      w: 5.5,
      inner: line('M8 -12L-36 -32M4 0L-46 -5M4 10L-38 22', dark(SKIN, 0.5), 3.5),
    }),
    x: -28,
    y: -8,
  },
  jaw: {
    parent: 'skull',
    art:
      solid(blob('-30,-12* 20,-8 52,-10* 52,4 38,14 0,18 -30,12'), SKIN, {
        s: 5,
        w: 5.5,
        inner:
          flat(blob('-34,9 6,10 44,0 60,30 -40,30'), BELLY) +
          flat(blob('-20,-14* 50,-14* 46,-2 20,0 -10,-2'), '#8c3340'),
      }) + solid(poly('28,-6 35,-20 42,-7'), '#fff', { s: 0, w: 4.5 }),
    x: 32,
    y: 10,
  },
  skull: {
    art:
      solid(
        blob('-38,12 -42,-24 -28,-54 6,-64 40,-62 64,-44 72,-29 92,-28 104,-12 96,4 74,14 44,17 10,20 -20,24'),
        SKIN,
        {
          s: 8,
          w: 6,
          hl: [90, -20, 6, 3.5, 20],
          inner: flat(ell(10, -3, 10, 6.5), '#ff5f57', 0.5),
        },
      ) +
      line(mouth, INK, 4.5) +
      flat(ell(91, -11, 3.4, 4.6), INK) +
      flat(ell(76, -14, 2.8, 4), INK),
    x: -26,
    y: 18,
  },
  farHorn: { parent: 'skull', art: horn(-6, 0.8), x: 46, y: -74 },
  eye: { parent: 'skull', art: eyes('tired'), others: { shut: eyes('shut'), wide: eyes('wide') } },
  cap: {
    parent: 'skull',
    art:
      solid(blob('-46,-36* -42,-64 -20,-86 10,-90 38,-80 58,-60* 8,-62'), BLUE, {
        s: 7,
        w: 5.5,
        inner: line('M-18 -94L-28 -40M14 -96L12 -50M42 -88L50 -50', CREAM, 8),
        hl: [-22, -74, 6, 3.5, -30],
      }) +
      solid(blob('-51,-28 -47,-46 -18,-62 16,-69 52,-65 68,-52 62,-43 48,-50 14,-53 -16,-46 -40,-27'), '#fff', {
        s: 4,
        w: 5.5,
      }),
  },
  horn: { parent: 'skull', art: horn(14, 0.94), x: 18, y: -80 },
  bubble: {
    parent: 'skull',
    art: flat(ell(15, 0, 17), '#d9f4ff', 0.75) + line(ell(15, 0, 17), '#fff', 3.5) + flat(ell(9, -6, 4, 3), '#fff'),
    x: 98,
    y: -8,
  },
};

const breath = (t: number) => Math.sin(t * 4 * Math.PI);
/** Walks in his sleep, and yawns in between; `pulled` is for the moment in which he flies back. */
export const dragonHead = () =>
  cutout(
    HEAD,
    {
      idle: {
        seconds: 4,
        loop: true,
        moves: {
          skull: (t) => ({ turn: 2.5 * breath(t) - 9 * yawn(t), y: 2 * breath(t), size: 1 + 0.03 * yawn(t) }),
          jaw: (t) => ({ turn: 2 + 26 * yawn(t), y: 5 * yawn(t) }),
          capTail: sway(7, 2, 0.2),
          fin: sway(6, 2, 0.1),
          bubble: (t) => {
            const size = t < 0.62 ? 0.35 + 0.8 * (0.5 - 0.5 * Math.cos(t * 2 * Math.PI * (3 / 0.62))) : 0;
            return { size, alpha: size ? 1 : 0 };
          },
        },
        faces: [
          ['eye', 0],
          ['eye', 0.3, 'shut'],
          ['eye', 0.5],
          ['eye', 0.66, 'shut'],
          ['eye', 0.9],
        ],
      },
      pulled: {
        seconds: 0.5,
        moves: {
          skull: (t) => ({ turn: 16 * (1 - t) * Math.cos(t * 9) }),
          jaw: (t) => ({ turn: 30 * (1 - t), y: 5 * (1 - t) }),
          capTail: (t) => ({ turn: 60 * (1 - t) }),
          fin: sway(20, 3),
          bubble: () => ({ alpha: 0 }),
        },
        faces: [['eye', 0, 'wide']],
      },
    },
    110,
  );
const yawn = (t: number) => soft(span(t, 0.62, 0.7)) - soft(span(t, 0.84, 0.92));

/** For pictures. */
export const headPicture = (look: Look = 'tired', { bubble = 1, jaw = 2 } = {}) => {
  const part = (name: string, turn = 0, size = 1) => {
    const { art, x = 0, y = 0 } = HEAD[name]!;
    return put(art, x, y, turn, size);
  };
  const inSkull =
    part('capTail') +
    part('fin') +
    part('jaw', jaw) +
    HEAD.skull!.art +
    part('farHorn') +
    eyes(look) +
    part('cap') +
    part('horn');
  return put(inSkull + (bubble ? part('bubble', 0, bubble) : ''), HEAD.skull!.x, HEAD.skull!.y);
};

// ---- the end of him: looks to the right too, and drags a rabbit along

const CLOTH = '#fff0f4';
const rabbit = put(
  each([-6, 6], (x) =>
    put(
      solid(blob('-5,2* -6,-18 0,-30 6,-18 5,2*'), CLOTH, { s: 2, w: 4, inner: flat(ell(0, -14, 2, 8), '#ffb3c4') }),
      x,
      -8,
      x * 3,
    ),
  ) +
    solid(blob('-9,8 9,8 12,30 0,35 -12,30'), CLOTH, { s: 3, w: 4 }) +
    solid(ell(0, 0, 14, 12.5), CLOTH, { s: 3, w: 4 }) +
    line('M-7 -4L-3 0M-3 -4L-7 0', INK, 2.6) +
    flat(ell(5, -2, 2), INK) +
    flat(ell(0, 3.5, 2.4, 1.8), '#ff8fa8'),
  -98,
  16,
  -74,
);
export const TAIL = { w: 300, h: 130 };
export const tail = () =>
  rabbit +
  solid(blob('0,-22* -34,-20 -66,-8 -88,-16 -104,-34* -110,-12 -98,8 -70,14 -34,22 0,22*'), SKIN, {
    s: 7,
    w: 5.5,
    inner: line('M-22 -26L-18 0M-42 -22L-38 0M-62 -14L-58 2', dark(SKIN, 0.3), 4),
  }) +
  solid(box(-14, -33, 24, 66, 11), '#fff', { s: 6, w: 5.5 });

// ---- pillows lie on the pieces: that is where one hits

const PILLOW = '-46,-25* -24,-27 0,-24 24,-27 46,-25* 44,0 46,25* 24,27 0,25 -24,27 -46,25* -44,0';
const crease = (colour: string) => line('M-36 -18Q-31 -13 -35 -7M36 -18Q31 -13 35 -7M-36 18Q-31 13 -35 8', colour, 3);
const GOLD = '#ffc933';
export const PILLOW_SIZE = { w: 112, h: 96 };
export const PILLOWS = {
  plain: solid(blob(PILLOW), '#fffaf0', { s: 5, w: 5, inner: crease('#d9cbb4') }),
  gift:
    solid(blob(PILLOW), GOLD, {
      s: 5,
      w: 5,
      inner: crease(dark(GOLD, 0.3)) + flat(box(-8, -40, 16, 80, 0), BLUE) + line('M-8 -40V40M8 -40V40', INK, 3.5),
    }) +
    put(
      solid(blob('0,0 -20,-15 -27,-4 -20,7'), BLUE, { s: 3, w: 4.5 }) +
        solid(blob('0,0 20,-15 27,-4 20,7'), BLUE, { s: 3, w: 4.5 }) +
        solid(box(-7, -8, 14, 13, 4), light(BLUE, 0.2), { s: 2, w: 4.5 }),
      0,
      -27,
    ),
};
