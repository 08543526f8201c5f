import { stone } from '@content/figures/ages/stone';
import { character } from '@content/figures/Figure';
import { cross, dot, MOUTHS } from '@content/figures/face';
import { type Draw, type Mood, TEAMS } from '@content/figures/look';
import { blob, box, dark, each, ell, flat, INK, light, line, mix, put, solid } from '@content/figures/paint';
import { longSleeve } from '@content/figures/wardrobe';
import { plainTop } from './back';
import type { Hero } from './Hero';

const FUR = '#a9683c';
const PALE = '#f0c48a';
const GOLD = '#ffc933';
const blue = TEAMS.blue;

const ears = each([-27, 29], (x) =>
  solid(ell(x, -64, 14, 13.5), FUR, { s: 4, inner: flat(ell(x + 1, -62, 7.5, 7), PALE) }),
);
const band = (y: number) =>
  line(`M-40 ${y}Q0 ${y - 10} 42 ${y}`, INK, 14) + line(`M-40 ${y}Q0 ${y - 10} 42 ${y}`, blue, 9);

const head: Draw = () => ears + solid(blob('-40,-32 -32,-60 2,-70 36,-60 43,-32 34,-6 4,2 -28,-6'), FUR, { s: 7 });
const face = (_: unknown, mood: Mood) =>
  solid(ell(17, -16, 20, 14), PALE, { s: 0, w: 0 }) +
  (mood === 'ko' ? cross(2, -32) + cross(29, -32) : dot(2, -32, 4.6, 6.2) + dot(29, -32, 4.4, 6)) +
  line('M-7 -45L8 -41M22 -41L36 -45', dark(FUR, 0.6), 4.6) +
  put(MOUTHS.smile(), -2, 4) +
  solid(ell(18, -23, 7.5, 6), mix(PALE, '#ff6a4a', 0.45), { w: 0, s: 2, hl: [16, -25.5, 2, 1.3, -20] });

/** The knuckles are up, the thumb lies to the right. */
const glove = (scale = 1) =>
  put(
    solid(box(-12, 12, 24, 13, 4), '#fff6e2', { s: 3, w: 4.5 }) +
      solid(blob('-19,10 -24,-10 -16,-27 4,-30 21,-22 23,-4 16,12 0,16'), blue, { s: 6, hl: [-9, -19, 6, 3.5, -25] }) +
      solid(blob('8,4 12,-9 22,-10 27,0 22,11 12,12'), blue, { s: 3, w: 4.5 }),
    0,
    0,
    0,
    scale,
  );

const forearm = solid(blob('-10,-2 0,-9 10,-2 9,24 8,31 -8,31 -9,24'), FUR, { s: 4 }) + put(glove(0.62), 0, 40, 180);

/** Champion of hugs, undefeated. */
export const heroBear: Hero = {
  name: 'bear',
  tall: 0,
  colour: '#a9dcff',
  front: character(stone, {
    head,
    face,
    hat: () => band(-50),
    top: plainTop,
    arms: longSleeve,
    cloth: FUR,
    sleeve: FUR,
    bulk: 1.25,
    hair: FUR,
  }),
  behind: {
    weapon:
      line('M0 14L-9 7L9 0L-9 -7L9 -14L0 -20', INK, 9) +
      line('M0 14L-9 7L9 0L-9 -7L9 -14L0 -20', '#cdd8e2', 4) +
      put(glove(0.98), 0, -38),
    armR: solid(blob('-10,-2 0,-9 10,-2 9,24 9,34 -9,34 -9,24'), FUR, { s: 4 }),
    legs: each([-14, 14], (x) =>
      put(
        solid(blob('-12,-8 12,-8 13,16 15,32* -15,32* -13,16'), FUR, { s: 5, inner: flat(ell(0, 30, 9, 5), PALE) }),
        x,
        -33,
      ),
    ),
    body:
      solid(blob('-27,10 -31,-16 -22,-40 0,-46 22,-40 31,-16 27,10 0,16'), FUR, { s: 7 }) +
      solid(blob('-34,-16* 34,-16* 34,-2* -34,-2*'), blue, { s: 3, w: 4.5 }) +
      solid(ell(0, -9, 15, 12), GOLD, { s: 3, w: 4.5, hl: [-5, -13, 4, 2, -20] }) +
      solid(ell(0, 13, 8, 7.5), light(FUR, 0.3), { s: 2, w: 4.5 }),
    armL: forearm,
    head:
      ears +
      solid(blob('-40,-32 -32,-60 2,-70 34,-60 41,-34 34,-8 4,2 -28,-6'), FUR, { s: 7, hl: [-20, -50, 8, 4, -35] }) +
      solid(blob('26,-26 40,-30 50,-22 48,-10 36,-6 27,-12'), PALE, { s: 3, w: 4.5 }) +
      solid(ell(49, -24, 6.4, 5.6), mix(PALE, '#ff6a4a', 0.45), { w: 0, s: 2, hl: [47, -26.5, 2, 1.3, -20] }) +
      flat(ell(27, -36, 3.9, 6), INK) +
      flat(ell(26, -38.5, 1.7), '#fff') +
      line('M20 -48L33 -46', dark(FUR, 0.6), 4.6),
    hat: band(-52) + solid(blob('-38,-52* -52,-60 -60,-50* -50,-46 -58,-36* -40,-42'), blue, { s: 2, w: 4.5 }),
  },
  places: { armL: [-27, -66, 32], armR: [32, -66, -120], weapon: [63, -88] },
  bullet: put(glove(0.86), 0, -2) + line('M-9 28V42M0 30V50M9 28V42', '#fff', 5, 0.85),
};

export const boxingGlove = glove;
