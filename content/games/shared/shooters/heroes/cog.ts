import { PEOPLE } from '@content/figures/cast';
import { TEAMS } from '@content/figures/look';
import { blob, cog, cord, dark, each, ell, flat, INK, line, put, solid } from '@content/figures/paint';
import { arm, bootsFromBehind, earFromBehind, headFromBehind } from './back';
import type { Hero } from './Hero';

const SKIN = '#eeae74';
const HAIR = '#5a3a2a';
const FUR = '#9fd07a';
const GOLD = '#ffc933';
const blue = TEAMS.blue;

const gear = (r: number) =>
  solid(cog(8, r, r * 0.3), GOLD, { s: r * 0.2, w: 4.5, hl: [-r * 0.35, -r * 0.4, r * 0.18, r * 0.1, -30] }) +
  solid(ell(0, 0, r * 0.3), dark(GOLD, 0.5), { s: 0, w: 3.5 });

const plait = (x: number, lean: number) =>
  each([0, 13, 25], (y, i) => solid(ell(x + lean * i, y, 10.5 - i * 1.3, 9), HAIR, { s: 3, w: 4.5 })) +
  cord(`M${x + lean * 3 - 6} 34L${x + lean * 3 + 6} 34`, blue, 6) +
  solid(blob(`${x + lean * 3 - 5},38* ${x + lean * 3 + 5},38* ${x + lean * 3 + 7},49 ${x + lean * 3 - 7},49`), HAIR, {
    s: 2,
    w: 4,
  });

/** She found the first gear of the world; now she has plenty, and a slingshot. */
export const heroCog: Hero = {
  name: 'cog',
  front: PEOPLE[1]!,
  tall: 0,
  colour: '#ffe27a',
  behind: {
    weapon:
      line('M-17 -50Q0 -8 17 -50', INK, 6) +
      line('M-17 -50Q0 -8 17 -50', '#ffe3b0', 2.5) +
      put(gear(13), 0, -34) +
      solid(blob('-5,16 -5,-6 -20,-26 -22,-50 -12,-52 -9,-32 0,-20 9,-32 12,-52 22,-50 20,-26 5,-6 5,16'), '#c98846', {
        s: 3,
        w: 4.5,
      }),
    armR: arm(SKIN, SKIN),
    legs: bootsFromBehind(SKIN, '#a5673a'),
    body: solid(blob('-19,-38 0,-44 18,-38 24,-14 28,12* 16,4* 4,14* -9,4* -27,13* -23,-14'), FUR, {
      inner:
        each(
          [
            [-10, -24],
            [8, -20],
            [-14, 2],
            [16, 0],
          ],
          ([x, y]) => flat(ell(x, y, 4.5, 3.6), dark(FUR, 0.45)),
        ) +
        flat('M-40 -14H40V-5H-40Z', blue) +
        line('M-40 -14H40M-40 -5H40', INK, 2.5),
    }),
    armL: arm(SKIN, SKIN, GOLD),
    head: headFromBehind(SKIN, HAIR),
    hat:
      plait(-24, -3) +
      plait(8, 2) +
      solid(blob('-30,-8 -38,-24 -39,-48 -23,-70 5,-78 28,-69 38,-52* 24,-52 14,-40* 13,-18 4,-4 -14,-2'), HAIR, {
        hl: [-22, -58, 8, 4, -35],
        inner: line('M-10 -78Q-18 -40 -10 0', dark(HAIR, 0.5), 3),
      }) +
      earFromBehind(SKIN, 13, -24) +
      put(gear(16), -4, -64),
  },
  bullet: gear(17),
};
