import { blob, box, dark, each, ell, flat, INK, line, poly, put, solid, star, tuft } from '@content/figures/paint';
import { coin, face, shadow, speed, steam } from './pieces';

const WOOD = '#c98846';
const BONE = '#fff0cf';

/** Really quite ordinary. */
const club = () =>
  put(
    solid(blob('-6,58* -8,20 -20,-14 -22,-42 -8,-58 12,-58 24,-42 20,-14 8,20 8,58*'), WOOD, {
      s: 7,
      hl: [-11, -34, 4, 11, 8],
      inner: line('M-10 40L10 34M-10 50L10 44', '#f3dcb0', 5) + line(ell(10, -44, 5), dark(WOOD, 0.3), 3.5),
    }) + face(0, -22, 0.74, 'calm'),
    0,
    0,
    24,
  ) +
  put(
    line('M0 0Q-10 -8 -14 -20', INK, 4) +
      solid(poly('-8,0 10,0 18,9 10,18 -8,18'), '#fffaf0', {
        s: 2,
        w: 4,
        inner: line('M-2 7H8M-2 12H5', '#b9a58c', 3),
      }),
    -34,
    30,
    -12,
  );

/** In its former life it was occupied. */
const doorShield = () =>
  solid(blob('-44,-50* 0,-56 44,-50* 46,-4 28,38 0,58 -28,38 -46,-4'), WOOD, {
    s: 9,
    inner:
      line('M-20 -60V60M2 -60V60M24 -60V60', dark(WOOD, 0.32), 4) +
      flat(box(-50, 16, 100, 13, 0), '#a5673a') +
      flat(box(-50, -44, 100, 13, 0), '#a5673a'),
  }) +
  solid(blob('8,-24* -12,-18 -18,-2 -10,12 8,14* -2,4 -4,-10'), '#3f3a52', { s: 0, w: 4.5 }) +
  solid(ell(32, -2, 6), '#ffc933', { s: 2, w: 4 }) +
  put(
    solid(blob('-16,-4* -16,18* -10,26 -2,20 4,26* 4,-4*'), '#fff', { s: 3, w: 4 }) +
      solid(ell(4, -6, 15, 12), '#fff', { s: 4, w: 4.5 }) +
      solid(ell(4, -6, 6, 4.5), '#d9b48c', { s: 0, w: 3.5 }),
    -36,
    36,
  );

/** Most of the base is made of it. */
const tape = () =>
  put(
    solid(box(-26, -15, 52, 30, 4), '#d98a5c', { s: 5, inner: line('M-14 -4H2M8 6H18', dark('#d98a5c', 0.3), 4) }),
    -26,
    36,
    -6,
  ) +
  put(
    solid(box(-26, -15, 52, 30, 4), '#d98a5c', { s: 5, inner: line('M-14 4H2M8 -6H18', dark('#d98a5c', 0.3), 4) }),
    28,
    38,
    8,
  ) +
  put(
    solid(poly('-24,-9 -19,-4 -24,0 -19,5 -24,10 24,10 19,5 24,0 19,-4 24,-9'), '#c9d3c0', { s: 2, w: 4 }),
    2,
    34,
    -4,
  ) +
  `<path d="${ell(4, -18, 38)}${ell(4, -18, 17)}" fill="#c9d3c0" fill-rule="evenodd"/>` +
  `<path d="${ell(4, -18, 24)}${ell(4, -18, 16)}" fill="#e9bd80" fill-rule="evenodd"/>` +
  line(ell(4, -18, 38), INK, 5) +
  line(ell(4, -18, 16), INK, 5) +
  line(ell(4, -18, 24), INK, 3.5) +
  solid(poly('-34,-14 -46,16 -38,14 -34,22 -26,18 -20,12'), '#c9d3c0', { s: 2, w: 4.5 }) +
  line('M18 -46Q32 -38 34 -24', '#fff', 5, 0.8);

/** The mouse calls it rent. */
const holeyPocket = () =>
  solid(blob('-44,-40* 44,-40* 48,10 36,38 0,46 -36,38 -48,10'), '#7f9fc9', {
    s: 9,
    inner:
      line('M-50 -24H50', '#f3d9a0', 4).replace('/>', ' stroke-dasharray="8 7"/>') +
      line('M-42 10Q-32 32 0 38T42 10', '#f3d9a0', 4).replace('/>', ' stroke-dasharray="8 7"/>'),
  }) +
  solid(box(-50, -50, 100, 17, 6), '#93b2d9', { s: 3 }) +
  put(
    solid(box(-14, -13, 28, 26, 4), '#ff9f7a', { s: 3, w: 4, inner: line('M-14 0H14M0 -14V14', '#ffd0b0', 4) }),
    -22,
    2,
    -10,
  ) +
  solid(tuft('2,12 0,-2 12,-10 26,-8 34,4 32,20 18,26 6,24', -0.12), '#4a3440', { s: 0, w: 4.5 }) +
  solid(ell(18, 12, 12, 11), '#c3ccd6', { s: 3, w: 4 }) +
  each([8, 28], (x) => solid(ell(x, 2, 6), '#c3ccd6', { s: 0, w: 3.5 }) + flat(ell(x, 2, 2.8), '#ff9fb0')) +
  flat(ell(14, 11, 2.2), INK) +
  flat(ell(23, 11, 2.2), INK) +
  flat(ell(19, 17, 2.4, 2), '#ff8f9a') +
  coin(40, 36, 9) +
  coin(26, 50, 8) +
  coin(52, 54, 7);

/** Not washed since the cup final. */
const luckySock = () =>
  solid(blob('-18,-50* 18,-50* 18,0 26,12 46,18 50,36 36,48 4,46 -14,32 -18,8'), '#fff6e2', {
    s: 8,
    inner:
      each([-46, -26, -6], (y) => flat(box(-30, y, 60, 10, 0), '#6bbf6a')) +
      flat(ell(-12, 28, 16), '#6bbf6a') +
      flat(ell(50, 34, 17), '#6bbf6a'),
  }) +
  solid(box(-23, -56, 46, 14, 5), '#6bbf6a', { s: 3 }) +
  put(
    each([0, 90, 180, 270], (turn) =>
      put(flat(blob('0,0* -6,-4 -6,-10 0,-9* 6,-10 6,-4'), '#3f9a3f'), 0, 0, turn + 45),
    ),
    12,
    20,
  ) +
  each(
    [
      [-36, 10, 22],
      [-46, 34, 20],
      [40, -2, 22],
    ],
    ([x, y, h]) => {
      const d = `M${x} ${y}q-8 ${-h / 4} 0 ${-h / 2}t0 ${-h / 2}`;
      return line(d, INK, 8) + line(d, '#c6e06a', 4);
    },
  ) +
  put(
    solid(ell(-6, -9, 8, 6), '#e3f6ff', { s: 0, w: 3 }) +
      solid(ell(6, -9, 8, 6), '#e3f6ff', { s: 0, w: 3 }) +
      solid(ell(0, 0, 9, 8), '#5d5470', { s: 0, w: 3.5 }) +
      line('M-4 -2L0 2M0 -2L-4 2', '#fff', 2.5),
    44,
    -38,
    10,
  );

/** Three times as fast, says the label. */
const redGlove = () => {
  const glove = blob('-14,-28 0,-42 26,-40 44,-24 46,4 32,26 4,32 -14,26 -18,0');
  return (
    speed([-56, -26, 22], [-60, 0, 20], [-56, 26, 22]) +
    put(flat(glove, '#ff5a4d', 0.3), -20, 0) +
    put(flat(glove, '#ff5a4d', 0.45), -8, 0) +
    put(
      solid(blob('-26,-20* -12,-24* -10,26* -24,28*'), '#fff6e2', { s: 3 }) +
        solid(glove, '#ff5a4d', {
          s: 9,
          hl: [4, -28, 9, 5, -25],
        }) +
        solid(blob('-14,4 -10,-10 8,-8 24,0 22,14 4,16 -10,14'), '#ff7a6b', { s: 4 }),
      8,
      2,
    ) +
    solid(star(7, 13, 6, 52, -34), '#ffe45e', { s: 0, w: 3.5 })
  );
};

/** Grandpa is looking for something. */
const gnawedBone = () =>
  put(
    solid(
      blob(
        '-30,-10* -32,-26 -48,-26 -52,-12 -46,0 -52,12 -48,26 -32,26 -30,10* 30,10* 32,26 48,26 52,12 46,0 52,-12 48,-26 32,-26 30,-10*',
      ),
      BONE,
      { s: 6, hl: [-40, -16, 5, 3, -30] },
    ),
    0,
    12,
    -24,
  ) +
  put(
    solid(blob('-22,2* -24,-16 -10,-26 10,-26 24,-16 22,2* 0,-6'), '#ff94a6', { s: 4, hl: [-10, -19, 5, 2.5, -20] }) +
      each([-15, -5, 5, 15], (x) => solid(box(x - 5, -7, 10, 13, 3), '#fff', { s: 0, w: 3.5 })),
    12,
    -22,
    -24,
  ) +
  put(
    solid(blob('-22,-2* -24,14 -10,22 10,22 24,14 22,-2* 0,4'), '#ff94a6', { s: 3 }) +
      each([-15, -5, 5, 15], (x) => solid(box(x - 5, -8, 10, 12, 3), '#fff', { s: 0, w: 3.5 })),
    28,
    34,
    -24,
  );

/** Sunny side up, fists out. */
const friedEgg = () =>
  solid(box(26, 20, 46, 14, 6), '#5a4a45', { s: 4 })
    .replace(/^/, '<g transform="rotate(24 30 26) translate(-6 -2)">')
    .concat('</g>') +
  solid(ell(-6, 10, 48, 40), '#5f6b80', { s: 7 }) +
  solid(ell(-6, 7, 40, 32), '#4a5468', { s: 0, w: 4 }) +
  solid(tuft('-42,16 -46,-4 -30,-20 -8,-24 16,-20 32,-4 28,16 10,32 -18,34', 0.16), '#fffdf6', { s: 5 }) +
  solid(ell(-7, 2, 18, 16), '#ffc933', { s: 4, hl: [-14, -5, 5, 3, -30] }) +
  face(-6, 0, 0.62, 'angry') +
  line('M-30 -6Q-46 -14 -42 -28M16 -6Q34 -12 30 -28', INK, 13) +
  line('M-30 -6Q-46 -14 -42 -28M16 -6Q34 -12 30 -28', '#fffdf6', 6) +
  solid(ell(-42, -31, 8), '#fffdf6', { s: 2, w: 4.5 }) +
  solid(ell(30, -31, 8), '#fffdf6', { s: 2, w: 4.5 }) +
  steam(-6, -32, 22);

/** Wherever it stands is ours. It is taking its time. */
const flagSnail = () =>
  shadow(0, 46, 50) +
  line('M-8 -10V-58', INK, 10) +
  line('M-8 -10V-58', WOOD, 4.5) +
  solid(blob('-5,-58* 14,-64 32,-54* 26,-46 34,-36* 16,-40 -5,-32*'), '#3fa7ff', { s: 4 }) +
  solid(star(5, 6, 2.8, 10, -48), '#fff', { s: 0, w: 0 }) +
  solid(blob('-52,42* -40,32 -10,28 20,28 28,4 40,-2 54,6 54,26 44,42*'), '#f2cb8f', { s: 5 }) +
  solid(ell(-10, 10, 31, 29), '#d98ab8', {
    s: 8,
    inner: line('M-10 12Q-2 8 -4 0T-20 -4T-24 18T2 28T14 0', dark('#d98ab8', 0.35), 5),
    hl: [-24, -8, 6, 4, -40],
  }) +
  line('M40 2L36 -16M49 3L53 -14', INK, 9) +
  line('M40 2L36 -16M49 3L53 -14', '#f2cb8f', 4) +
  each([36, 53], (x) => solid(ell(x, -18, 7), '#fff', { s: 0, w: 3.5 }) + flat(ell(x + 1.5, -17, 3), INK)) +
  line('M38 22Q44 27 50 21', INK, 4);

/** It will be back. It has sent a postcard. */
const boomerang = () =>
  line('M-50 46Q-62 -6 -34 -36', INK, 9).replace('/>', ' stroke-dasharray="1 15"/>') +
  solid(blob('-34,34* -46,22 -30,-8 -2,-44 16,-48 30,-38 50,14 48,34 34,38* 22,26 10,-2 2,-6 -8,4 -20,28'), '#e0a35c', {
    s: 7,
    hl: [-16, -8, 3.5, 11, 38],
    inner: line('M-50 18L-16 34M56 14L22 30', '#fff0cf', 7) + line('M-42 4L-10 20M50 -2L14 14', '#b5653f', 5),
  }) +
  face(8, -24, 0.62, 'happy') +
  solid(blob('-12,-40* -4,-46 -2,-60 20,-62 24,-48 34,-44* 12,-42'), '#fff0cf', {
    s: 3,
    w: 4.5,
    inner: line('M-6 -49Q12 -44 30 -50', '#6bbf6a', 5),
  }) +
  line('M-4 34V28Q6 22 16 28V34', INK, 5) +
  solid(box(-16, 33, 44, 26, 6), '#a5673a', { s: 5, inner: line('M-6 33V60M18 33V60', '#e9bd80', 4.5) }) +
  put(flat(star(5, 5, 2.4), '#ffe45e'), 6, 46);

export const COMMON = [
  club,
  doorShield,
  tape,
  holeyPocket,
  luckySock,
  redGlove,
  gnawedBone,
  friedEgg,
  flagSnail,
  boomerang,
];
