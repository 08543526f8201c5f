import { draw, type Figure } from '@content/figures/Figure';
import type { Team } from '@content/figures/look';
import { blob, box, dark, each, ell, flat, INK, line, poly, put, solid, star, tuft } from '@content/figures/paint';
import { drop, face, shadow, speed, steam } from './pieces';

/** Who has the skills, and who suffers from them. */
export interface Army {
  fighter(team: Team): Figure;
  /** Colour of a face. */
  skin: string;
  /** What comes down on the ground, its sole at y = 28. */
  foot: string;
}

const HEAD = ['neck', 'head', 'face', 'hat'];

/** Strawberry flavour. */
const freeze = ({ fighter }: Army) => {
  const ice = blob('-38,42* -41,-20 -27,-54 0,-62 27,-54 41,-20 38,42*');
  return (
    solid(box(-8, 34, 16, 32, 6), '#e9bd80', { s: 4 }) +
    solid(ice, '#d3f6ff', {
      s: 0,
      inner: put(draw(fighter('red'), 'attack', 0.3, HEAD), 3, 66, 0, 0.68) + flat(ice, '#7fd6ff', 0.4),
      w: 0,
    }) +
    line(ice, INK, 5.5) +
    line('M-28 -24Q-26 -42 -12 -50M-30 -8V2', '#fff', 6, 0.95) +
    solid(blob('-42,40* -40,28 -30,34 -21,24 -8,36 4,26 17,38 29,26 40,30 42,40* 40,50 -40,50'), '#f2fdff', {
      s: 3,
      w: 4.5,
    }) +
    drop(50, 18, 10) +
    drop(-52, 30, -10)
  );
};

/** The next one has had breakfast. */
const strength = ({ fighter }: Army) =>
  shadow(0, 60, 50) +
  put(draw(fighter('blue'), 'attack', 0.15), 4, 60, 0, 0.8) +
  put(draw(fighter('blue')), -50, 60, 0, 0.27) +
  put(draw(fighter('blue'), 'idle', 0.4), 52, 60, 0, 0.27);

/** It did not want to come, either. */
const meteor = () =>
  solid(blob('66,-66* 56,-30 44,-4 24,24 -6,40 -34,34 -42,6 -28,-22 -4,-42 28,-54'), '#ff8a3c', {
    s: 0,
    inner: flat(blob('56,-56* 46,-28 30,0 6,22 -20,26 -26,0 -8,-24 20,-42'), '#ffe45e'),
  }) +
  solid(blob('-44,20 -36,-4 -14,-14 10,-8 22,12 16,38 -4,50 -30,44'), '#a8826c', {
    s: 8,
    inner: flat(ell(-28, 8, 6, 5), dark('#a8826c', 0.35)) + flat(ell(8, 34, 7, 5), dark('#a8826c', 0.35)),
  }) +
  face(-12, 16, 0.95, 'scared') +
  speed([30, 44, 12]) +
  drop(-50, 2, -30);

/** Somebody has said "only a caveman". */
const rage = ({ fighter, skin }: Army) =>
  each([-72, 62], (x) => steam(x, -6, 34)) +
  put(draw(fighter('blue'), 'attack', 0.4, HEAD).replaceAll(skin, '#ff7d62'), -4, 112, 0, 1.1);

/** After you. */
const push = ({ fighter }: Army) =>
  put(draw(fighter('red'), 'die', 0.12), 40, 46, 14, 0.6) +
  line('M-74 2L-66 -12L-58 14L-50 -12L-44 2', INK, 12) +
  line('M-74 2L-66 -12L-58 14L-50 -12L-44 2', '#d9e2ee', 5.5) +
  solid(box(-48, -15, 10, 32, 4), '#fff6e2', { s: 3 }) +
  solid(blob('-38,-18 -26,-28 -6,-27 6,-14 6,10 -6,22 -28,22 -38,14'), '#3fa7ff', {
    s: 6,
    hl: [-22, -17, 6, 3.5, -25],
  }) +
  solid(blob('-38,4 -34,-6 -22,-6 -10,0 -12,10 -24,12 -34,10'), '#6fbeff', { s: 3, w: 4.5 }) +
  solid(star(7, 13, 6, 12, -26), '#ffe45e', { s: 0, w: 3.5 });

/** Paid by the hit. */
const decoy = () =>
  shadow(0, 60, 34) +
  line('M0 60V0', INK, 14) +
  line('M0 60V0', '#8a5f3c', 6) +
  line('M-48 8H48', INK, 13) +
  line('M-48 8H48', '#8a5f3c', 5) +
  line('M-56 1L-47 8L-57 14M56 1L47 8L57 14', '#f2cf63', 4.5) +
  solid(blob('-32,-2* 32,-2* 34,16 22,18* 26,46* -26,46* -22,18* -34,16'), '#3fa7ff', {
    s: 7,
    inner: line(ell(0, 22, 13), '#fff', 5) + flat(ell(0, 22, 5), '#ff5a4d'),
  }) +
  put(
    line('M0 0L-20 -12', INK, 7) +
      line('M0 0L-20 -12', '#e9bd80', 3) +
      solid(poly('-19,-17 -30,-20 -26,-8'), '#ff5a4d', { s: 0, w: 3 }),
    2,
    22,
    8,
  ) +
  solid(ell(0, -22, 25, 22), '#f7dba0', { s: 5 }) +
  line('M-15 -28L-7 -20M-7 -28L-15 -20M7 -28L15 -20M15 -28L7 -20M-9 -9Q0 -2 9 -9', INK, 4.5) +
  solid(blob('-30,-28* -28,-50 -8,-60 12,-60 30,-48 31,-28* 0,-36'), '#cdd8e2', { s: 6, hl: [-12, -50, 7, 3.5, -20] }) +
  solid(tuft('-30,-28 -40,-22 -36,-12 -28,-16', 0.2), '#f2cf63', { s: 0, w: 4 }) +
  solid(tuft('31,-28 40,-20 35,-10 28,-16', 0.2), '#f2cf63', { s: 0, w: 4 });

export const BOOT =
  solid(blob('-22,-62* 12,-62* 12,-10 34,0 44,14 42,28* -24,28* -28,10'), '#a5673a', {
    s: 8,
    hl: [-12, -30, 3.5, 13, 2],
    inner: flat(box(-30, -66, 60, 16, 0), '#3fa7ff') + line('M14 -12L4 -4M22 -4L12 4M31 2L22 10', '#fff0cf', 4.5),
  }) + solid(box(-28, 22, 74, 11, 4), '#5a3a2a', { s: 2 });

/** The neighbours below have complained. */
const shockwave = ({ foot }: Army) =>
  each(
    [
      [62, 16],
      [42, 11],
    ],
    ([rx, ry]) => line(ell(0, 42, rx, ry), INK, 11) + line(ell(0, 42, rx, ry), '#ffe45e', 5),
  ) +
  solid(star(9, 34, 20, 0, 36), '#ff8a3c', { s: 0, w: 4.5 }) +
  foot +
  each(
    [
      [-50, 12, -20],
      [54, -4, 30],
      [-44, -14, 10],
    ],
    ([x, y, turn]) => put(solid(poly('-9,5 -7,-6 2,-9 9,-2 7,7'), '#b9a58c', { s: 3, w: 4 }), x, y, turn),
  );

const SKILLS = [freeze, strength, meteor, rage, push, decoy, shockwave];

/** In the order of the table. */
export const skills = (army: Army): string[] => SKILLS.map((skill) => skill(army));
