import { middle } from '@content/figures/ages/middle';
import { character } from '@content/figures/Figure';
import { type Draw, TEAMS } from '@content/figures/look';
import { blob, box, cord, dark, each, ell, flat, INK, line, put, solid } from '@content/figures/paint';
import { longSleeve } from '@content/figures/wardrobe';
import { arm, bootsFromBehind, earFromBehind, headFromBehind, TRUNK } from './back';
import type { Hero } from './Hero';

const SKIN = '#ffd2a3';
const HAIR = '#e0693f';
const STRAW = '#ffd76a';
const BIB = '#b9783f';
const blue = TEAMS.blue;

const strawHat = (lean: number) =>
  put(
    solid(ell(0, 0, 64, 17), STRAW, {
      s: 5,
      hl: [-34, -6, 12, 3, -8],
      inner: line('M-60 2L-44 -4M-50 10L-34 2M-30 14L-20 4M30 14L22 4M50 10L36 2M60 2L44 -4', dark(STRAW, 0.35), 3),
    }) +
      solid(blob('-31,-4* -29,-26 -16,-38 0,-41 16,-38 29,-26 31,-4* 0,4'), STRAW, {
        s: 6,
        hl: [-14, -28, 7, 4, -25],
        inner: flat(blob('-40,-14* 0,-6 40,-14* 40,2* 0,10 -40,2*'), blue),
      }),
    0,
    0,
    lean,
  );

const plait = (x: number, turn: number) =>
  put(
    each([0, 12, 23], (y, i) => solid(ell(0, y, 9.5 - i, 8.5), HAIR, { s: 3, w: 4.5 })) + cord('M-6 32H6', blue, 6),
    x,
    -16,
    turn,
  );

const hat: Draw = () => plait(-36, 24) + plait(40, -24) + put(strawHat(-5), 3, -52);

const dungarees: Draw = (c) =>
  solid(blob(TRUNK), c.cloth, {
    inner:
      flat('M-40 -22H40V20H-40Z', BIB) +
      line('M-40 -22H40', INK, 3) +
      line('M-12 -46V-18M14 -46V-18', INK, 11) +
      line('M-12 -46V-18M14 -46V-18', BIB, 6),
  }) + solid(blob('-15,-42* 0,-32* 15,-42* 6,-48 -8,-48'), c.t, { s: 2, w: 4 });

const carrot = (size = 1) =>
  put(
    solid(blob('-6,16 -16,28 -10,34 -3,25 0,38 4,25 12,33 16,26 7,16'), '#7fcf4a', { s: 0, w: 4.5 }) +
      solid(blob('-13,14 -12,0 -6,-20 0,-36* 6,-20 12,0 13,14 0,20'), '#ff8f2e', {
        s: 5,
        hl: [-4, -6, 2, 6, 8],
        inner: line('M-14 6H-4M14 -2H5M-10 -12H-3', dark('#ff8f2e', 0.4), 3),
      }),
    0,
    0,
    0,
    size,
  );

const rake =
  cord('M0 20V-20', BIB, 6) +
  line('M-19 -38V-22H19V-38M0 -22V-42', INK, 10) +
  line('M-19 -38V-22H19V-38M0 -22V-42', '#b4c2d1', 5);

/** Her vegetables are very well thrown. */
export const heroFarmer: Hero = {
  name: 'farmer',
  tall: 0,
  colour: '#ffc48a',
  front: character(middle, {
    hat,
    top: dungarees,
    arms: longSleeve,
    hair: HAIR,
    cloth: '#fff1dc',
    sleeve: '#fff1dc',
    mouth: 'smile',
    mood: 'calm',
  }),
  behind: {
    weapon: put(carrot(0.62), -19, -44) + put(carrot(0.62), 19, -44) + put(carrot(0.7), 0, -52) + rake,
    armR: arm('#fff1dc', SKIN),
    legs: bootsFromBehind(BIB, '#7fb04a'),
    body:
      solid(blob(TRUNK), '#fff1dc', {
        inner:
          flat('M-40 -16H40V20H-40Z', BIB) +
          line('M-40 -16H40', INK, 3) +
          line('M-14 -46L14 -14M14 -46L-14 -14', INK, 11) +
          line('M-14 -46L14 -14M14 -46L-14 -14', BIB, 6),
      }) + solid(box(-8, -6, 16, 13, 3), dark(BIB, 0.15), { s: 0, w: 3.5 }),
    armL: arm('#fff1dc', SKIN),
    head: headFromBehind(SKIN, dark(HAIR, 0.3)),
    hat:
      solid(blob('-30,-8 -38,-24 -36,-46 10,-52 26,-48* 16,-38 14,-18 4,-4 -14,-2'), HAIR, { s: 6 }) +
      earFromBehind(SKIN, 13, -24) +
      plait(-30, 22) +
      plait(6, -8) +
      put(strawHat(-7), 0, -50),
  },
  bullet: carrot(0.95),
};

export const bigCarrot = carrot;
export const rakeHead = rake;
