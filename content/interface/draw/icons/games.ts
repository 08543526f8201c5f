import { C } from '../colours';
import { circle, fill, glint, group, line, polygon, roundRect } from '../svg';
import { solid } from './solid';

/** Icons of the small games. */
export const games = {
  dice: () =>
    group(
      -9,
      8,
      solid(roundRect(-31, -31, 62, 62, 14), '#fff', { dark: C.parchmentDark }) +
        fill(
          circle(-15, -15, 6) + circle(15, -15, 6) + circle(0, 0, 6) + circle(-15, 15, 6) + circle(15, 15, 6),
          C.ink,
        ),
      1,
      -12,
    ) +
    group(
      27,
      -24,
      solid(roundRect(-17, -17, 34, 34, 9), C.foe, { dark: C.foeDark, dx: -3, dy: -3 }) +
        fill(circle(0, 0, 5.5), '#fff'),
      1,
      16,
    ),
  claw: () =>
    line('M0 -48V-24', 17) +
    line('M0 -48V-24', 5, C.steel) +
    line('M-14 -12C-42 -2 -38 22 -20 30M14 -12C42 -2 38 22 20 30', 18) +
    line('M-14 -12C-42 -2 -38 22 -20 30M14 -12C42 -2 38 22 20 30', 6, C.steel) +
    solid(roundRect(-20, -28, 40, 22, 8), C.foe, { dark: C.foeDark, dx: -3, dy: -4 }) +
    solid(circle(0, 25, 18), C.gold, { dark: C.goldDark, dx: -4, dy: -4 }) +
    glint(-6, 18, 3, 5),
  pickaxe: () =>
    group(
      0,
      2,
      solid(roundRect(-6, -30, 12, 74, 5), C.wood, { dx: -3, dy: 0 }) +
        solid('M-44 -14C-28 -42 28 -42 44 -14C26 -26 14 -27 0 -27C-14 -27 -26 -26 -44 -14Z', '#dfe6ed', {
          dark: C.steelDark,
          dx: -1,
          dy: -5,
        }) +
        solid(roundRect(-11, -39, 22, 17, 5), C.gold, { dark: C.goldDark, dx: -2, dy: -3 }),
      1,
      40,
    ),
  mountain: () =>
    solid(polygon('-46 38, -8 -30, 6 -14, 16 -26, 46 38', 5), '#9aa0ae', {
      dark: '#6d7486',
      dx: -8,
      dy: -2,
      inside: fill('M-20 -40H24V-14L12 -4L4 -12L-6 2L-14 -10L-24 -2Z', '#fff'),
    }) +
    line('M-8 -30V-46', 5) +
    fill(polygon('-8 -48, 12 -42, -8 -35', 2), C.foe, `stroke="${C.ink}" stroke-width="4"`),
};
