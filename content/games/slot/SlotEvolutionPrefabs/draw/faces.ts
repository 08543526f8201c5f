import { put } from '@content/figures/paint';
import { soldierFace } from '@content/games/shared/lanegames/heads';
import { C } from '@content/interface/draw/colours';
import { ICONS } from '@content/interface/draw/icons';
import { circle, fill, group, mix, roundRect, shape, star } from '@content/interface/draw/svg';
import { SCENES } from '@content/scenery/scenes';

/** A cell of a reel. */
export const SYMBOL = { w: 144, h: 134 };

/** By its colour a symbol is known while it flies past. */
const tile = (colour: string, art: string) =>
  fill(roundRect(-69, -62, 138, 124, 22), mix(colour, C.ink, 0.2)) +
  fill(roundRect(-69, -62, 138, 117, 22), colour) +
  fill(circle(0, -4, 50), '#fff', 'opacity=".42"') +
  art;

const SOLDIERS = ['#ffe08f', '#c3eda0', '#ffc2a3'] as const;
export const troopSymbol = (n: number) => tile(SOLDIERS[(n - 1) % 3]!, group(0, -2, soldierFace(n, 'calm'), 1.12));
/** The home that the next age brings. */
export const ageSymbol = (age: number) =>
  tile('#a9dcff', group(-6, 50, put(SCENES[age]!.base(C.own), 0, 0, 0, 0.38)) + group(46, 26, ICONS.up(), 0.56));
export const bossSymbol = () => tile('#d9b8ff', group(0, -4, ICONS.crown(), 1.06));
export const skillSymbol = () =>
  tile(
    '#7c86e6',
    shape(star(0, 0, 54, 29, 5, -90, 12), C.gold, { ink: 7, dx: -5, dy: -5, dark: C.goldDark }) +
      fill(circle(-11, -2, 6, 8) + circle(11, -2, 6, 8), C.ink) +
      fill(circle(-13, -5, 2.2) + circle(9, -5, 2.2), '#fff') +
      fill('M-9 11Q0 25 9 11Z', '#7a2b22', `stroke="${C.ink}" stroke-width="3.5" stroke-linejoin="round"`),
  );
