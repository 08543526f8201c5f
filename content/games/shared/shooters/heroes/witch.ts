import { dream } from '@content/figures/ages/dream';
import { character } from '@content/figures/Figure';
import { type Draw, TEAMS } from '@content/figures/look';
import { blob, cord, dark, each, ell, flat, INK, line, put, solid, star } from '@content/figures/paint';
import { longSleeve } from '@content/figures/wardrobe';
import { arm, bootsFromBehind, headFromBehind, plainTop } from './back';
import type { Hero } from './Hero';

const SKIN = '#bf7d50';
const HAIR = '#ff9d45';
const ROBE = '#8a63d2';
const GOLD = '#ffd84d';
const blue = TEAMS.blue;

const shiningStar = (r: number) =>
  solid(star(5, r, r * 0.52), GOLD, { s: r * 0.16, w: 4.5, hl: [-r * 0.25, -r * 0.25, r * 0.16, r * 0.1, -30] });

/** Bent by all the doors she forgot to open. */
const pointedHat = () =>
  solid(blob('-33,2* -26,-34 -14,-62 -30,-80 -52,-78* -34,-100 -4,-92 14,-60 28,-30 33,2*'), ROBE, {
    s: 7,
    inner: flat('M-60 -18H60V2H-60Z', blue) + line('M-60 -18H60', INK, 2.5),
  }) + put(shiningStar(11), -50, -74);
const brim = solid(ell(0, 0, 55, 12), ROBE, { s: 4, hl: [-28, -4, 10, 3, -8] });

const curls = (places: readonly (readonly [number, number, number])[]) =>
  each(places, ([x, y, r]) => solid(ell(x, y, r, r * 0.95), HAIR, { s: 3, w: 4.5 }));

const hat: Draw = () =>
  curls([
    [-34, -12, 12],
    [-38, -30, 12],
    [36, -40, 8],
  ]) +
  put(pointedHat(), 2, -54, 4, 0.68) +
  put(brim, 2, -50, -4);

/** Makes a wish, and then makes it happen. */
export const heroWitch: Hero = {
  name: 'witch',
  tall: 46,
  colour: '#ffe98a',
  front: character(dream, {
    hat,
    hair: HAIR,
    skin: 'brown',
    cloth: ROBE,
    mouth: 'smile',
    mood: 'sly',
    eyes: 'wink',
    top: plainTop,
    arms: longSleeve,
  }),
  behind: {
    weapon: cord('M0 18V-26', '#a5673a', 6) + put(shiningStar(21), 0, -42, 6),
    armR: arm(ROBE, SKIN, GOLD),
    legs: bootsFromBehind('#fff0cf', '#5a3f86'),
    body: solid(blob('-17,-38 0,-44 17,-38 25,-10 33,24* 16,20 0,25 -16,20 -33,24* -25,-10'), ROBE, {
      s: 7,
      inner:
        flat('M-50 -10H50V-1H-50Z', blue) +
        line('M-50 -10H50M-50 -1H50', INK, 2.5) +
        put(flat(star(5, 6, 3), GOLD), -13, 12) +
        put(flat(star(5, 6, 3), GOLD), 15, 9),
    }),
    armL: arm(ROBE, SKIN, GOLD),
    head: headFromBehind(SKIN, dark(HAIR, 0.4)),
    hat:
      curls([
        [-26, -2, 13],
        [-8, 4, 14],
        [10, 0, 12],
        [-33, -20, 13],
        [-16, -16, 16],
        [4, -18, 14],
        [-30, -38, 13],
        [-6, -36, 18],
        [13, -36, 10],
      ]) +
      put(pointedHat(), 0, -52, -6, 0.86) +
      put(brim, 0, -48, -6),
  },
  bullet: flat(blob('-9,8 9,8 4,34 0,46* -4,34'), '#fff3b0', 0.85) + shiningStar(18),
};

export const bigStar = shiningStar;
