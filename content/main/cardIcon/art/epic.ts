import {
  blob,
  box,
  dark,
  each,
  ell,
  flat,
  flip,
  INK,
  line,
  poly,
  put,
  solid,
  star,
  tuft,
} from '@content/figures/paint';
import { coin, face, shadow, sparkle, zzz } from './pieces';

const WOOD = '#c98846';
const STEEL = '#cdd8e2';
const GOLD = '#ffc933';

/** One head fells the tree, the other one nods. */
const axe = () => {
  const blade = solid(blob('6,-40* 34,-54 54,-44* 58,-20 54,4* 34,14 6,0*'), STEEL, {
    s: 0,
    inner: flat(blob('54,-44* 58,-20 54,4* 44,-2 48,-20 44,-40'), '#fff'),
  });
  return put(
    solid(box(-7, -56, 14, 114, 5), WOOD, { s: 4, inner: line('M-7 40L7 32M-7 50L7 42', '#f3dcb0', 4) }) +
      blade +
      flip(blade) +
      solid(box(-10, -46, 20, 52, 5), '#8b93a3', { s: 4 }) +
      face(28, -24, 0.66, 'angry') +
      face(-30, -24, 0.66, 'asleep'),
    0,
    0,
    8,
  );
};

/** Hygiene, also under attack. */
const bathtub = () =>
  shadow(0, 50, 50) +
  each([-30, 30], (x) => solid(ell(x, 42, 12, 9), '#8fce7a', { s: 4 })) +
  solid(blob('36,4* 38,-18 44,-30 58,-28 56,-8 54,4*'), '#8fce7a', { s: 4 }) +
  solid(ell(52, -34, 17, 14), '#8fce7a', { s: 4 }) +
  solid(blob('34,-36* 34,-54 50,-62 66,-54 69,-36* 52,-44'), '#ffb0cf', {
    s: 3,
    w: 4.5,
    inner: each([42, 54], (x) => flat(ell(x + 3, -51, 3), '#fff')),
  }) +
  flat(ell(58, -36, 3.2, 4.4), INK) +
  line('M52 -25Q59 -22 65 -27', INK, 3.5) +
  solid(blob('-54,-4* 54,-4* 48,24 26,42 -26,42 -48,24'), '#b98a4a', {
    s: 9,
    inner: each([-32, 0, 32], (x) =>
      solid(poly(`${x},2 ${x + 13},10 ${x + 11},26 ${x - 11},26 ${x - 13},10`), '#d9ac68', { s: 0, w: 4 }),
    ),
  }) +
  solid(
    tuft('-50,0 -58,-12 -46,-22 -34,-20 -28,-32 -12,-30 -2,-38 12,-30 22,-22 34,-22 44,-12 52,-2 30,4 -20,4', 0.28),
    '#f4fcff',
    { s: 6 },
  ) +
  solid(ell(-18, -40, 13, 11), '#ffd94a', { s: 4, w: 4.5 }) +
  solid(poly('-7,-44 4,-40 -7,-36'), '#ff9d45', { s: 0, w: 3.5 }) +
  flat(ell(-14, -44, 2.4), INK) +
  each(
    [
      [-46, -38, 6],
      [16, -50, 5],
      [28, -42, 4],
    ],
    ([x, y, r]) => solid(ell(x, y, r), '#c9f3ff', { s: 0, w: 3 }),
  );

/** Lucky on every side but one. */
const sandwich = () =>
  shadow(0, 46, 48) +
  solid(blob('-52,22* 50,22* 50,38 44,42 -46,42 -52,38'), '#eac07f', { s: 5 }) +
  solid(tuft('-56,22 -58,10 56,10 56,22 40,27 26,22 10,28 -6,22 -22,28 -38,22', 0.16), '#9fd35c', { s: 3, w: 4.5 }) +
  solid(blob('-50,12* -46,0 48,0 52,12*'), '#ff9f8f', { s: 3, w: 4.5 }) +
  solid(poly('-50,2 50,2 30,16 10,3 -30,3'), GOLD, { s: 0, w: 4 }) +
  solid(blob('-52,2* -50,-20 -30,-34 4,-36 12,-30* 14,-20 26,-18* 28,-8 42,-8* 50,0 50,2*'), '#e6b06a', {
    s: 7,
    hl: [-34, -20, 8, 4, -28],
    inner: each(
      [
        [-20, -24],
        [-4, -18],
        [-34, -8],
        [-12, -8],
        [8, -8],
      ],
      ([x, y]) => put(flat(ell(0, 0, 3.6, 2), '#fff3d0'), x, y, x * 3),
    ),
  }) +
  put(
    line('M0 6Q4 22 -4 34', INK, 8) +
      line('M0 6Q4 22 -4 34', '#5fae37', 3.5) +
      each([45, 135, 225, 315], (turn) =>
        put(
          solid(blob('0,0* -14,-8 -13,-22 -4,-24 0,-18* 4,-24 13,-22 14,-8'), '#6ad13c', {
            s: 3,
            w: 4,
            inner: line('M0 0V-14', '#b6f08a', 3),
          }),
          0,
          0,
          turn,
        ),
      ),
    -8,
    -40,
    -8,
    0.82,
  ) +
  sparkle(40, -42, 10);

/** Two pull, one regrets. */
const slingshot = () =>
  solid(blob('-8,60* -9,14 -34,-6 -44,-44* -30,-48* -22,-16 0,0 22,-16 30,-48* 44,-44* 34,-6 9,14 8,60*'), WOOD, {
    s: 6,
    hl: [-28, -20, 3, 9, -24],
    inner: line('M-10 34H10M-10 44H10', '#f3dcb0', 5),
  }) +
  line('M-36 -38Q-16 -8 0 -12Q18 -8 36 -38', INK, 12) +
  line('M-36 -38Q-16 -8 0 -12Q18 -8 36 -38', '#f27a6a', 6) +
  solid(ell(0, -28, 22, 20), '#ffd2a3', { s: 5 }) +
  face(2, -28, 0.62, 'scared') +
  solid(blob('-25,-31* -24,-50 -6,-58 14,-56 26,-44 26,-32* 0,-38'), STEEL, { s: 5, hl: [-10, -49, 6, 3, -24] }) +
  solid(blob('-24,-16* 24,-16* 16,-2 0,2 -16,-2'), '#8a5a3c', { s: 4 });

/** Eats a lot, gives most of it back. */
const pigGeneral = () =>
  shadow(0, 52, 44) +
  each([-24, 22], (x) => solid(box(x - 9, 30, 18, 22, 5), '#f28fae', { s: 4 })) +
  line('M-46 6Q-62 4 -56 -8T-64 -18', INK, 9) +
  line('M-46 6Q-62 4 -56 -8T-64 -18', '#ffb3c9', 4) +
  solid(blob('-48,8 -40,-20 -8,-30 26,-26 46,-4 44,24 20,40 -22,40 -44,28'), '#ffb3c9', {
    s: 9,
    hl: [-28, -8, 8, 5, -35],
  }) +
  solid(ell(38, 10, 14, 12), '#ff94b3', { s: 3 }) +
  flat(ell(34, 10, 2.6, 4), INK) +
  flat(ell(43, 10, 2.6, 4), INK) +
  each([10, 34], (x) => flat(ell(x, -8, 3.6, 4.6), INK) + flat(ell(x + 1, -10, 1.4), '#fff')) +
  line('M2 -18L15 -15M43 -18L31 -15', INK, 4.5) +
  solid(blob('22,22* 4,16 -8,28* 6,30 22,26* 38,30 54,28* 42,16'), '#fffaf0', { s: 2, w: 4 }) +
  solid(blob('-34,-20* -26,-32 -22,-52 4,-60 30,-52 36,-32 46,-22* 24,-30 -10,-30'), '#5d6a8f', {
    s: 6,
    inner: line('M-34 -22Q4 -38 46 -24', GOLD, 8),
  }) +
  solid(star(5, 9, 4.4, 4, -45), GOLD, { s: 0, w: 3 }) +
  put(line('M0 -12V-2', INK, 8) + solid(star(5, 10, 4.6), GOLD, { s: 0, w: 3.5 }), -20, 18) +
  coin(-30, -44, 10);

/** Welcome. Please mind your fingers. */
const bitingGate = () =>
  solid(blob('-50,46* -52,-22 -34,-50 0,-58 34,-50 52,-22 50,46*'), '#b9b3c4', {
    s: 8,
    inner: line('M-52 -10H-38M40 8H52M-50 22H-40M-30 -44L-24 -34M30 -44L24 -34', dark('#b9b3c4', 0.35), 4),
  }) +
  solid(blob('-36,46* -38,-16 -24,-36 0,-42 24,-36 38,-16 36,46*'), WOOD, {
    s: 6,
    inner: line('M-18 -50V10M0 -50V10M18 -50V10', dark(WOOD, 0.35), 4),
  }) +
  solid(blob('-36,2* -20,-4 0,-6 20,-4 36,2* 36,46* -36,46*'), '#6b2436', { s: 0 }) +
  solid(blob('-18,46* -16,28 0,22 16,28 18,46* 22,60 0,64 -22,60'), '#ff7f96', {
    s: 4,
    inner: line('M0 30V54', '#d9566e', 4),
  }) +
  each([-27, -9, 9, 27], (x) => solid(poly(`${x - 8},0 ${x},17 ${x + 8},0`), '#fffaf0', { s: 0, w: 4 })) +
  each([-28, 28], (x) => solid(poly(`${x - 8},46 ${x},31 ${x + 8},46`), '#fffaf0', { s: 0, w: 4 })) +
  each([-14, 15], (x) => solid(ell(x, -20, 10, 10), '#fff', { s: 0, w: 4 }) + flat(ell(x + 2, -18, 4.4), INK)) +
  line('M-28 -34L-7 -28M29 -34L8 -28', INK, 6);

/** It rang three times. Then it gave up, too. */
const napClock = () =>
  shadow(0, 52, 44) +
  line('M-26 38L-34 52M26 38L34 52', INK, 11) +
  each([-1, 1], (k) => put(solid(blob('-15,8* -14,-8 0,-15 14,-8 15,8*'), GOLD, { s: 4 }), k * 26, -36, k * 34)) +
  solid(ell(0, 8, 42), '#7fc9a8', { s: 8 }) +
  solid(ell(0, 8, 31), '#fffaf0', {
    s: 0,
    w: 4.5,
    inner: each([0, 90, 180, 270], (turn) => put(flat(box(-2, -29, 4, 7, 1), INK), 0, 8, turn)),
  }) +
  face(0, 6, 0.86, 'asleep') +
  solid(blob('-30,-20* -26,-42 -4,-56 20,-56 40,-46 50,-26 46,-18* 36,-36 20,-40 30,-20* 0,-30'), '#a98fe0', {
    s: 5,
    inner: line('M-24 -40L6 -24M-6 -54L24 -30M22 -58L34 -44', '#e3d6fa', 5),
  }) +
  solid(ell(47, -14, 7), '#fff', { s: 2, w: 4 }) +
  zzz(-50, -30);

/** Please queue for the chillies. */
const burp = () =>
  solid(blob('28,16* 40,0 44,-12* 52,-4 66,-8* 62,8 72,18* 60,24 62,38* 48,32 38,40* 38,28'), '#ff8a3c', {
    s: 4,
    inner: flat(blob('26,18* 44,6 56,10 50,18 54,26 42,26'), '#ffe45e'),
  }) +
  solid(blob('2,8* 44,6 40,32 4,30*'), '#8a2f48', { s: 0 }) +
  solid(
    blob(
      '-46,58* -48,20 -46,-20 -28,-44 0,-48 18,-34 24,-18 40,-16 52,-6 50,8* 30,14 10,14* 8,24 18,28* 40,28* 38,40 22,46 4,44 2,58*',
    ),
    '#7fc96a',
    {
      s: 8,
      hl: [-26, -28, 8, 4.5, -40],
      inner: flat(blob('-20,64 -14,36 0,30 40,32 40,50 10,64'), '#f6e3a0'),
    },
  ) +
  each(
    [
      [-50, 26, -92],
      [-50, 0, -80],
      [-40, -28, -48],
      [-18, -48, -18],
    ],
    ([x, y, turn]) => put(solid(poly('-8,4 0,-15 8,4'), '#ffb35c', { s: 0, w: 4.5 }), x, y, turn),
  ) +
  line('M-4 -20L12 -14L-3 -8', INK, 5) +
  flat(ell(-10, 4, 7, 5), '#ff8f9a', 0.8) +
  flat(ell(40, -7, 2.6, 3.4), INK) +
  solid(poly('20,13 25,21 31,12'), '#fff', { s: 0, w: 3.5 }) +
  put(
    solid(blob('-8,-10* -16,8 -10,30 10,44* 16,20 10,-8*'), '#ff5a4d', { s: 4, hl: [-6, 8, 2.5, 7, 0] }) +
      line('M2 -10Q2 -20 12 -22', INK, 9) +
      line('M2 -10Q2 -20 12 -22', '#5fae37', 4.5),
    42,
    -50,
    24,
    0.72,
  );

export const EPIC = [axe, bathtub, sandwich, slingshot, pigGeneral, bitingGate, napClock, burp];
