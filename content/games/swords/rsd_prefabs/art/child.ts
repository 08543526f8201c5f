import { stone } from '@content/figures/ages/stone';
import { character } from '@content/figures/Figure';
import type { Draw } from '@content/figures/look';
import { blob, box, dark, each, ell, flat, INK, line, put, solid, star, tuft } from '@content/figures/paint';
import { limb } from '@content/figures/wardrobe';

// A child who will not go to bed: saucepan, blanket, pyjamas, bunny slippers, and Teddy comes along.

const STEEL = '#c9d5e0';
const PYJAMAS = '#ffe08a';
const FUR = '#b9783f';

const saucepan: Draw = (c) =>
  solid(
    tuft(
      '-24,-34 -34,-22 -40,-32 -46,-38 -38,-46 -20,-50 30,-50 42,-44 40,-34 30,-42 20,-36 10,-43 0,-37 -12,-42',
      0.14,
    ),
    c.hair,
    { s: 3, w: 4.5 },
  ) +
  solid(box(-104, -71, 68, 13, 6), c.leather, { s: 4, sy: 4, w: 5 }) +
  flat(ell(-94, -64.5, 2.6), INK) +
  solid(blob('-42,-48* -43,-80 -30,-92 4,-95 34,-91 45,-80 45,-48* 4,-44'), STEEL, {
    s: 9,
    hl: [-26, -78, 5, 10, 14],
    inner: line('M-50 -58Q4 -53 54 -58', dark(STEEL, 0.22), 3),
  }) +
  solid(box(-47, -55, 97, 11, 5.5), STEEL, { s: 3, w: 5 });

const pyjamaTop: Draw = (c) =>
  solid(blob('-19,8 -23,-14 -17,-38 0,-44 17,-38 23,-14 20,8'), PYJAMAS, {
    inner: each(
      [
        [-12, -26],
        [11, -22],
        [-3, -10],
        [15, -3],
        [-17, -4],
      ],
      ([x, y]) => flat(star(5, 5.4, 2.4, x, y), '#ff9d45'),
    ),
  }) +
  // The knot of the cape.
  solid(blob('-17,-40* 0,-31 17,-40* 14,-49 -14,-49'), c.t, { s: 2, w: 4 }) +
  solid(blob('2,-38 8,-30 7,-20* 0,-24* -4,-18* -5,-30'), c.t, { s: 2, w: 4 });

const slipper: Draw = () =>
  solid(box(-8, -4, 16, 25, 7), PYJAMAS, { s: 4 }) +
  solid(blob('-1,18 -6,8 -3,2 3,6 4,18'), '#fff', { s: 2, w: 4, inner: flat(ell(-1, 10, 2, 5), '#ffb3c4') }) +
  solid(blob('-11,32* -11,21 0,15 13,20 17,32*'), '#fff', { s: 3 }) +
  flat(ell(9, 24, 2), INK) +
  flat(ell(15.5, 27, 2.4, 2), '#ff8fa8');

const blanket: Draw = (c) =>
  solid(blob('10,-20* -14,-24* -30,0 -46,34 -60,52* -44,50 -34,58* -22,50 -10,56* 4,48 14,50*'), c.t, {
    s: 6,
    inner:
      flat(blob('-46,14* -24,20* -28,42* -52,36*'), '#ffe9b8') +
      line('M-46 14L-24 20L-28 42L-52 36Z', dark(c.t, 0.4), 3) +
      flat(blob('-14,-10* 2,-8* 0,8* -16,6*'), '#9fdcff') +
      line('M-14 -10L2 -8L0 8L-16 6Z', dark(c.t, 0.4), 3),
  });

const teddy: Draw = () =>
  put(
    solid(blob('-4,-5 5,-5 7,14 0,18 -7,14'), FUR, { s: 2, w: 4 }) +
      each([-1, 1], (side) => solid(ell(2 + side * 9, 46, 5.5, 7), FUR, { s: 2, w: 4 })) +
      solid(ell(2, 34, 12, 12), FUR, { s: 3, w: 4.5, inner: flat(ell(2, 36, 6.5, 7), '#f0cf9a') }) +
      each([-1, 1], (side) => solid(ell(3 + side * 10, 9, 5), FUR, { s: 1, w: 4 })) +
      solid(ell(3, 18, 13, 11.5), FUR, { s: 3, w: 4.5, inner: flat(ell(4, 22, 6.5, 5), '#f0cf9a') }) +
      flat(ell(-2, 16, 1.9), INK) +
      flat(ell(8, 16, 1.9), INK) +
      flat(ell(4, 20, 2.2, 1.7), INK),
    0,
    0,
    30,
    0.95,
  );

export const child = () =>
  character(stone, {
    hat: saucepan,
    hair: '#e8743b',
    leather: '#8a5a3a',
    top: pyjamaTop,
    arms: (c) => limb(c, { upper: PYJAMAS }),
    legs: slipper,
    back: blanket,
    weapon: teddy,
    hold: 'swing',
    shield: undefined,
    skin: 'light',
    mouth: 'gap',
    mood: 'brave',
    bulk: 1,
  });
