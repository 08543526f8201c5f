import {
  blob,
  box,
  dark,
  each,
  ell,
  flat,
  INK,
  light,
  line,
  mix,
  poly,
  put,
  solid,
  star,
  tuft,
} from '@content/figures/paint';
import { type Cut, cutout, out, soft, span, sway } from './cutout';

// King Grumm's pet. It is so long that it lies in four ages at once, and wears what was worn in each.

const SKIN = '#9d7be6';
const BELLY = '#ffe9bd';
const BONE = '#fff0cf';
const RED = '#ff5a4d';
const GOLD = '#ffc933';
const R = 38;

/** What every piece has in common: skin, belly, the ring where it bends. `saddle` lies over its back. */
const ring = (saddle: string, over = '') =>
  over +
  solid(ell(0, 0, R, R), SKIN, {
    s: 7,
    w: 5.5,
    inner: flat(ell(0, 34, 34, 15), BELLY) + line('M-22 24Q0 32 22 24', dark(BELLY, 0.3), 3) + saddle,
  });

const spike = (art: string, y = -34) => put(art, 0, y);

/** Fur and a bone. */
const stonePiece = () =>
  ring(
    flat(tuft('-46,-50 46,-50 46,2 32,12 22,0 10,14 0,2 -10,14 -22,0 -32,12 -46,2', 0.2), '#c98846') +
      line('M46 2L32 12L22 0L10 14L0 2L-10 14L-22 0L-32 12L-46 2', INK, 3.5),
    spike(solid(blob('-13,8* -8,-10 4,-26* 9,-8 13,8*'), BONE, { s: 4, w: 5 })),
  );
/** Bronze scales and the brush of a helmet. */
const bronzePiece = () =>
  ring(
    flat('M-46 -50H46V6H-46Z', '#f0b23c') +
      each([-24, -6], (y, row) =>
        each([-36, -18, 0, 18, 36], (x) =>
          line(`M${x - 9 + row * 9} ${y - 4}Q${x + row * 9} ${y + 12} ${x + 9 + row * 9} ${y - 4}`, '#a8701c', 3),
        ),
      ) +
      line('M-46 7H46', INK, 3.5),
    spike(
      solid(blob('-17,10* -19,-8 -10,-20 2,-23 13,-17 18,-4 17,10*'), RED, {
        s: 4,
        w: 5,
        inner: line('M-9 10L-12 -14M0 10V-20M9 10L11 -14', dark(RED, 0.35), 3),
      }),
    ),
  );
/** Iron, rivets, and a little chimney. */
const ironPiece = () =>
  ring(
    flat('M-46 -50H46V6H-46Z', '#9fb0c4') +
      flat('M-46 -8H46V6H-46Z', '#75879d') +
      each([-27, -9, 9, 27], (x) => flat(ell(x, -1, 3.4), '#dfe8f0')) +
      line('M-46 7H46M-46 -9H46', INK, 3.5),
    spike(
      solid(box(-8, -20, 16, 32, 2), '#75879d', { s: 4, w: 5 }) +
        solid(box(-12, -24, 24, 9, 3), '#9fb0c4', { s: 2, w: 5 }),
    ),
  );
/** A window to the stars, and an aerial. */
const spacePiece = () =>
  ring(
    flat('M-46 -50H46V8H-46Z', '#f4f7fb') +
      line('M-46 8H46', INK, 3.5) +
      solid(ell(0, -11, 15, 13), '#37e0c8', { s: 0, w: 4, hl: [-5, -16, 5, 3, -30] }) +
      line('M-34 -2H-24M24 -2H34', RED, 5),
    spike(line('M0 6V-14', INK, 6) + solid(ell(0, -18, 7.5), '#37e0c8', { s: 2, w: 5, hl: [-2, -20, 2, 1.5] })),
  );

/** In the order of the serpent's table: groups 4, 8, 12 … wear the first one. */
export const PIECES = [spacePiece(), stonePiece(), bronzePiece(), ironPiece()];
export const PIECE = { w: 88, h: 136 };

/** A rattle, from when it was small. Looks to the left; 30 % of its width lie before the pivot. */
export const TAIL = { w: 150, h: 96 };
export const tail = () =>
  put(
    solid(blob('-38,-24 -10,-32 22,-16 44,-8 44,8 22,16 -10,32 -38,24 -44,0'), SKIN, {
      s: 7,
      w: 5.5,
      inner: flat(ell(-8, 30, 40, 14), BELLY),
    }) +
      each(
        [
          [44, 12, RED],
          [56, 15, GOLD],
          [69, 17.5, RED],
        ] as const,
        ([x, r, colour]) => solid(ell(x, 0, 9, r), colour, { s: 3, w: 5 }),
      ) +
      solid(ell(84, 0, 16, 18), GOLD, {
        s: 4,
        w: 5,
        hl: [79, -8, 4, 3, -30],
        inner: flat(star(5, 8, 4, 85, 1), '#fff'),
      }),
    0,
    0,
  );

// ---- the head, looking to the left; the neck's middle is at 0,0

type Look = 'open' | 'shut' | 'hurt';
const eye = (look: Look) => {
  if (look === 'hurt') return line('M-30 -42L-14 -34L-30 -26', INK, 7);
  if (look === 'shut') return line('M-34 -33Q-22 -24 -10 -33', INK, 6);
  return (
    solid(ell(-22, -34, 15, 16), '#ffe45c', { s: 0, w: 5 }) +
    flat(ell(-26, -33, 4.6, 10.5), INK) +
    flat(ell(-24, -39, 3), '#fff') +
    solid(blob('-50,-30* -34,-46 -8,-60* -2,-48 -18,-38 -42,-24*'), dark(SKIN, 0.42), { s: 0, w: 5 })
  );
};

const horn = (turn: number, size = 1) =>
  put(
    solid(blob('-11,6* -8,-14 10,-34 34,-40* 22,-22 12,-4 12,8*'), BONE, {
      s: 4,
      w: 5.5 / size,
      inner: line('M-4 -12L8 -6M6 -24L15 -17', dark(BONE, 0.3), 3),
    }),
    0,
    0,
    turn,
    size,
  );

const HEAD: Record<string, Cut> = {
  neck: {
    art:
      solid(blob('-14,-38 26,-34 36,0 26,34 -14,38 -26,0'), SKIN, {
        s: 6,
        w: 5.5,
        inner: flat(ell(4, 36, 30, 16), BELLY),
      }) + solid(blob('2,-43* 18,-41* 26,0 18,41* 2,43* 9,0'), RED, { s: 4, w: 5 }),
  },
  tag: {
    art: solid(ell(0, 11, 12, 12), GOLD, { s: 3, w: 5, hl: [-4, 7, 3, 2] }) + flat(star(5, 6, 3, 0, 12), '#a8701c'),
    x: 12,
    y: 38,
  },
  fins: {
    art: solid(blob('-14,8* -6,-20 18,-44* 20,-22 46,-26* 34,-4 52,10* 30,10 38,28* 10,26'), RED, {
      s: 6,
      w: 5.5,
      inner: line('M0 4L18 -34M6 6L38 -20M8 12L42 10', dark(RED, 0.35), 3.5),
    }),
    x: 10,
    y: -26,
  },
  tongue: {
    art: solid(blob('6,-5 -18,-4 -34,-14* -30,-2 -40,8* -20,7 6,6'), '#ff7aa8', { s: 0, w: 4.5 }),
    x: -70,
    y: 20,
  },
  jaw: {
    art:
      solid(blob('14,-10* -30,-6 -62,-10* -64,8 -46,20 -10,22 18,14'), SKIN, {
        s: 5,
        w: 5.5,
        inner: flat(blob('20,10 -20,8 -70,6 -60,30 20,30'), BELLY),
      }) + each([-52, -36], (x) => solid(poly(`${x - 6},-6 ${x},-20 ${x + 6},-5`), '#fff', { s: 0, w: 4 })),
    x: -14,
    y: 22,
  },
  skull: {
    art:
      put(horn(34, 0.84), 0, -54) +
      solid(blob('22,-30 10,-62 -24,-68 -48,-54 -66,-34 -92,-26 -102,-6 -92,14 -60,20* -24,18 8,26 26,8'), SKIN, {
        s: 8,
        w: 6,
        hl: [-34, -58, 9, 4.5, -20],
        inner:
          flat(ell(4, -10, 5, 6), light(SKIN, 0.4)) +
          flat(ell(12, 4, 4, 5), light(SKIN, 0.4)) +
          flat(ell(-46, -8, 9, 6), '#ff7f6e', 0.55),
      }) +
      line('M-97 4Q-60 22 -20 12', INK, 4.5) +
      solid(poly('-86,8 -78,38 -68,13'), '#fff', { s: 3, w: 4.5 }) +
      solid(poly('-54,15 -48,34 -39,14'), '#fff', { s: 3, w: 4.5 }) +
      solid(ell(-93, -18, 11, 9.5), mix(SKIN, '#ff6a4a', 0.62), { s: 3, w: 0, hl: [-96, -22, 4, 2.5, -20] }) +
      put(horn(14, 1.06), -20, -60),
  },
  eye: { art: eye('open'), parent: 'skull', others: { shut: eye('shut'), hurt: eye('hurt') } },
};

/** The only one who never tires of this journey. */
export const serpentHead = () =>
  cutout(
    HEAD,
    {
      idle: {
        seconds: 1.8,
        loop: true,
        moves: {
          skull: (t) => ({ turn: 3 * Math.sin(t * 4 * Math.PI), y: 2 * Math.sin(t * 4 * Math.PI) }),
          jaw: (t) => ({ turn: -7 - 9 * Math.sin(t * 4 * Math.PI), y: 2 }),
          tongue: (t) => {
            const shown = soft(span(t, 0.1, 0.16)) - soft(span(t, 0.42, 0.5));
            return { x: 34 * (1 - shown), turn: 14 * Math.sin(t * 16 * Math.PI), alpha: shown > 0.05 ? 1 : 0 };
          },
          fins: sway(9, 2, 0.2),
          tag: sway(14, 2, 0.25),
        },
        faces: [
          ['eye', 0],
          ['eye', 0.7, 'shut'],
          ['eye', 0.76],
        ],
      },
      // Torn back by the pieces that are gone: an insult, not the end.
      die: {
        seconds: 0.6,
        moves: {
          skull: (t) => ({
            turn: 22 * (1 - out(t)) * Math.cos(t * 9),
            x: 10 * (1 - t),
            size: 1 + 0.08 * Math.sin(t * Math.PI),
          }),
          jaw: (t) => ({ turn: -34 * (1 - t) }),
          tongue: (t) => ({ turn: 40 - 30 * t, alpha: t < 0.8 ? 1 : 0 }),
          fins: sway(24, 3),
          tag: sway(50, 2),
        },
        faces: [
          ['eye', 0, 'hurt'],
          ['eye', 0.85],
        ],
      },
    },
    110,
  );

/** For pictures: the head in its first pose. */
export const headPicture = (jaw = -12, tongue = true) =>
  Object.entries(HEAD)
    .filter(([name]) => tongue || name !== 'tongue')
    .map(([name, { art, x = 0, y = 0 }]) => put(art, x, y, name === 'jaw' ? jaw : 0))
    .join('');
