import { space } from '@content/figures/ages/space';
import { character } from '@content/figures/Figure';
import { type Draw, TEAMS } from '@content/figures/look';
import { blob, box, flat, INK, line, poly, put, solid, star } from '@content/figures/paint';
import { arm, bootsFromBehind, headFromBehind, TRUNK } from './back';
import type { Hero } from './Hero';

const SKIN = '#ffd2a3';
const SUIT = '#fff1dc';
const STRIPE = '#ff9d45';
const STEEL = '#b9c6d3';
const blue = TEAMS.blue;

/** A comb on the helmet, like a shark's fin. */
const fin = solid(blob('-30,6* -38,-20 -26,-44* -6,-34 8,-8 8,6*'), blue, { s: 4 });

const helmet: Draw = () =>
  put(fin, -8, -74, 6) +
  solid(
    'M2 -86C-34 -86 -48 -58 -46 -34C-44 -8 -30 4 2 4C34 4 50 -8 50 -36C50 -62 34 -86 2 -86ZM12 -62C32 -62 42 -52 42 -34C42 -16 32 -8 12 -8C-8 -8 -16 -16 -16 -34C-16 -52 -8 -62 12 -62Z',
    SUIT,
    { s: 0, inner: flat('M-60 -44H-17V-30H-60Z', STRIPE) },
  ) +
  line('M-4 -52Q4 -57 14 -57', '#fff', 5, 0.9);

const flame = (size: number) =>
  put(
    solid(blob('-9,0* 9,0* 10,14 0,34* -10,14'), '#ff8a2a', {
      s: 0,
      w: 4.5,
      inner: flat(blob('-5,0 5,0 5,10 0,22* -5,10'), '#ffe45c'),
    }),
    0,
    0,
    0,
    size,
  );

export const firework = (scale = 1) =>
  put(
    solid(poly('-10,16 -19,28 -9,25'), blue, { s: 0, w: 4 }) +
      solid(poly('10,16 19,28 9,25'), blue, { s: 0, w: 4 }) +
      solid(box(-11, -14, 22, 38, 5), SUIT, { s: 5, w: 4.5, inner: flat(box(-14, 4, 28, 9, 0), STRIPE) }) +
      solid(blob('-13,-12* -9,-26 0,-38* 9,-26 13,-12*'), STRIPE, { s: 4, w: 4.5, hl: [-4, -22, 2, 4, 10] }),
    0,
    0,
    0,
    scale,
  );

/** Homework first? No, the Moon first. */
export const heroRocket: Hero = {
  name: 'rocket',
  tall: 18,
  colour: '#ffb35c',
  front: character(space, {
    hat: helmet,
    hair: '#8a5f3c',
    cloth: SUIT,
    mouth: 'grin',
    mood: 'brave',
    faceInHat: false,
  }),
  behind: {
    weapon:
      put(firework(0.9), 0, -34) +
      solid(box(-15, -26, 30, 44, 6), STEEL, {
        s: 6,
        inner: flat(box(-20, -6, 40, 9, 0), blue) + line('M-20 -6H20M-20 3H20', INK, 2.5),
      }) +
      solid(box(-19, -32, 38, 11, 5), STRIPE, { s: 3 }),
    armR: arm(SUIT, blue, STRIPE),
    legs: bootsFromBehind(SUIT, blue),
    body: solid(blob(TRUNK), SUIT, { inner: flat(box(-30, -10, 60, 8, 0), STRIPE) }),
    armL: arm(SUIT, blue, STRIPE),
    head: headFromBehind(SKIN, '#8a5f3c'),
    hat:
      put(fin, -2, -72, 8) +
      solid(
        'M0 -85C-36 -85 -47 -58 -45 -34C-43 -6 -28 4 2 4C22 4 34 0 40 -8L24 -12C18 -20 16 -28 17 -38C18 -50 24 -58 36 -60L42 -64C34 -78 20 -85 0 -85Z',
        SUIT,
        {
          s: 7,
          hl: [-24, -62, 8, 5, -38],
          inner: flat('M-60 -44H30V-30H-60Z', STRIPE),
        },
      ),
    pack:
      put(flame(0.8), -14, 26) +
      put(flame(0.8), 12, 26) +
      [-14, 12]
        .map((x) =>
          put(
            solid(blob('-12,26* -12,-12 -8,-22 0,-27 8,-22 12,-12 12,26*'), STEEL, {
              s: 6,
              hl: [-4, -10, 2.5, 7, 0],
              inner: flat(box(-16, 8, 32, 8, 0), blue),
            }),
            x,
            0,
          ),
        )
        .join('') +
      solid(star(5, 11, 5, -1, 2), '#ffc933', { s: 0, w: 4 }),
  },
  bullet: put(flame(0.75), 0, 20) + firework(),
};
