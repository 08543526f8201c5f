import { stone } from '@content/figures/ages/stone';
import { character } from '@content/figures/Figure';
import { type Draw, TEAMS } from '@content/figures/look';
import { blob, box, each, ell, flat, INK, line, poly, put, solid } from '@content/figures/paint';
import { longSleeve } from '@content/figures/wardrobe';
import { arm, headFromBehind, plainTop } from './back';
import type { Hero } from './Hero';

const SKIN = '#ffd2a3';
const SUIT = '#6cc24a';
const PALE = '#e9f7a8';
const PLATE = '#ffb02e';
const blue = TEAMS.blue;

const plates = (places: readonly (readonly [x: number, y: number, turn: number, size: number])[]) =>
  each(places, ([x, y, turn, size]) =>
    put(solid(blob('-11,4* -8,-12 0,-24* 8,-12 11,4*'), PLATE, { s: 3, w: 4.5 / size }), x, y, turn, size),
  );

const hoodEyes = (y: number) =>
  each([-14, 18], (x) =>
    solid(ell(x, y, 10, 10), '#fff', { s: 0, w: 4.5, inner: flat(ell(x + 2, y + 1, 4.4, 5), INK) }),
  );

const hood: Draw = () =>
  plates([
    [-34, -62, -52, 1],
    [-14, -80, -22, 1.05],
  ]) +
  solid(
    'M2 -86C-30 -86 -46 -62 -45 -34C-44 -8 -28 6 4 6C32 6 48 -8 48 -34C48 -62 34 -86 2 -86ZM10 -54C30 -54 40 -46 40 -30C40 -12 30 -4 10 -4C-8 -4 -18 -12 -18 -30C-18 -46 -8 -54 10 -54Z',
    SUIT,
    { s: 0 },
  ) +
  each([-10, 4, 18, 31], (x) => solid(poly(`${x - 6},-53 ${x + 6},-53 ${x},-43`), '#fff', { s: 0, w: 3.5 })) +
  hoodEyes(-74);

/** One drop is enough; this bottle has thousands. */
const hotSauce =
  solid(blob('-14,16* -15,-16 -7,-28 -6,-40* 6,-40* 7,-28 15,-16 14,16*'), '#ff8a2a', {
    s: 5,
    hl: [-7, -14, 2.5, 6],
    inner:
      flat(box(-20, -10, 40, 19, 0), '#fff6e2') +
      put(solid(blob('-5,5 -6,-2 0,-9* 6,-2 5,5 0,7'), PLATE, { s: 0, w: 3 }), 0, 0),
  }) + solid(box(-8, -48, 16, 10, 3), blue, { s: 2, w: 4.5 });

const fireball = (size = 1) =>
  put(
    solid(blob('-17,-4 -10,-19 2,-22 15,-14 18,2 10,20 0,42* -9,20'), '#ff7ab8', {
      s: 0,
      w: 4.5,
      inner:
        flat(blob('-11,-3 -6,-14 2,-16 11,-9 12,2 6,16 0,28* -6,14'), '#ff9d45') +
        flat(ell(1, -4, 6.5, 7.5), '#fff0a8'),
    }),
    0,
    0,
    0,
    size,
  );

/** Rawr means "more chilli" in dinosaur. */
export const heroDino: Hero = {
  name: 'dino',
  tall: 6,
  colour: '#ffb0d6',
  front: character(stone, {
    hat: hood,
    top: plainTop,
    arms: longSleeve,
    cloth: SUIT,
    sleeve: SUIT,
    hair: '#8a5f3c',
    mouth: 'gap',
    mood: 'brave',
  }),
  behind: {
    weapon: hotSauce + put(fireball(0.5), 0, -60, 180),
    armR: arm(SUIT, SUIT),
    legs: each([-14, 14], (x) =>
      put(
        solid(blob('-11,-8 11,-8 12,16 15,32* -15,32* -12,16'), SUIT, {
          s: 5,
          inner: each([-8, 0, 8], (toe) => flat(ell(toe, 32, 3.6, 5), '#fff6e2')),
        }),
        x,
        -33,
      ),
    ),
    body:
      solid(blob('-24,10 -27,-16 -18,-38 0,-44 18,-38 27,-16 24,10 0,15'), SUIT, { s: 7 }) +
      line('M-24 -38Q0 -28 24 -38', INK, 12) +
      line('M-24 -38Q0 -28 24 -38', blue, 7),
    armL: arm(SUIT, SUIT),
    head: headFromBehind(SKIN, '#8a5f3c'),
    hat:
      solid(
        'M0 -84C-34 -84 -46 -60 -45 -34C-44 -8 -28 5 2 5C20 5 30 2 36 -5L24 -8C17 -16 16 -28 18 -38C20 -48 28 -52 42 -52C42 -70 28 -84 0 -84Z',
        SUIT,
        { s: 7, hl: [-26, -58, 8, 5, -38] },
      ) +
      each([25, 35], (x) => solid(poly(`${x - 5},-52 ${x + 5},-53 ${x + 1},-43`), '#fff', { s: 0, w: 3.5 })) +
      solid(ell(22, -74, 10, 10), '#fff', { s: 0, w: 4.5, inner: flat(ell(26, -75, 4.4, 5), INK) }) +
      plates([
        [-8, -80, -4, 1.1],
        [-13, -52, -4, 1.15],
        [-12, -24, 0, 1.1],
      ]),
    pack:
      solid(blob('-16,6 2,-2 18,8 22,28 12,48 -10,62 -40,66 -62,52* -38,52 -18,42 -12,26'), SUIT, {
        s: 6,
        inner: flat(blob('22,40 0,62 -40,72 -66,56 -30,64 0,50'), PALE),
      }) +
      plates([
        [4, 12, 4, 0.95],
        [2, 34, -6, 0.85],
        [-18, 50, -24, 0.7],
      ]),
  },
  places: { pack: [0, -60] },
  bullet: fireball(),
};

export const pinkFire = fireball;
