import { C } from '../colours';
import { circle, fill, glint, group, line, polygon, roundRect, star } from '../svg';
import { cog, solid } from './solid';

export const places = {
  cog: () =>
    solid(cog(31, 44, 8, 0), C.steel, { dark: C.steelDark }) + solid(circle(0, 0, 14), C.parchment, { flat: true }),
  home: () =>
    solid(polygon('-30 -4, 30 -4, 28 40, -28 40', 5), '#ffd9a0') +
    solid(polygon('0 -45, 47 -2, 34 9, 0 -20, -34 9, -47 -2', 6), C.foe, { dark: C.foeDark, dx: -3, dy: -6 }) +
    solid('M-11 40V20A11 11 0 0 1 11 20V40Z', C.woodDark, { flat: true, ink: 6 }),
  helmet: () =>
    line('M4 -40C18 -54 40 -46 44 -28', 17) +
    line('M4 -40C18 -54 40 -46 44 -28', 6, C.foe) +
    solid(
      'M-38 20C-42 -22 -22 -40 2 -40C26 -40 42 -22 38 20C38 34 26 40 20 40V6H-6V40C-24 40 -37 34 -38 20Z',
      '#c8d3de',
      { dark: C.steelDark, dx: -6, dy: -6 },
    ) +
    solid(roundRect(-38, -6, 77, 13, 5), C.gold, { dark: C.goldDark, dx: -3, dy: -4 }) +
    glint(-19, -24, 4, 8, -45),
  cave: () =>
    solid('M-46 38C-48 6 -34 -16 -22 -22C-18 -38 4 -46 18 -32C38 -28 46 4 46 38Z', '#9aa0ae', {
      dark: '#6d7486',
      dx: -7,
      dy: -6,
    }) +
    solid('M-22 38V10A22 24 0 0 1 22 10V38Z', '#3b2f45', { flat: true, ink: 6 }) +
    fill(circle(-8, 14, 4.5, 5.5) + circle(9, 14, 4.5, 5.5), '#ffe14a') +
    fill('M-10 38L-5 28L0 38L5 28L10 38Z', '#fff'),
  cards() {
    return (
      group(-12, 0, solid(roundRect(-22, -34, 44, 66, 8), C.own, { dark: C.ownDark }), 1, -16) +
      group(
        10,
        2,
        solid(roundRect(-23, -35, 46, 68, 8), C.parchment, { dark: C.parchmentDark }) +
          fill(star(0, -1, 17, 8, 5), C.goldDark),
        1,
        9,
      )
    );
  },
  globe: () =>
    solid(circle(0, 0, 34), C.own, {
      dark: C.ownDark,
      inside: fill(
        'M-34 -18C-20 -26 -8 -18 -10 -6C-12 6 -26 8 -36 4ZM2 -38C8 -26 22 -22 34 -18V-40ZM6 4C18 -2 28 4 26 14C22 28 8 30 4 20C2 14 2 8 6 4Z',
        C.green,
      ),
    }) +
    line('M-41 16C-58 30 -28 26 2 12C34 -4 56 -24 42 -18', 17) +
    line('M-41 16C-58 30 -28 26 2 12C34 -4 56 -24 42 -18', 5, C.gold) +
    glint(-15, -20, 4, 7),
  calendar: () =>
    solid(roundRect(-38, -32, 76, 72, 11), C.paper, {
      dark: C.parchmentDark,
      inside: fill('M-40 -40H40V-9H-40Z', C.foe),
    }) +
    line('M-38 -9H38', 6) +
    line('M-18 -40V-25M18 -40V-25', 15) +
    line('M-18 -40V-25M18 -40V-25', 5, '#fff') +
    line('M-14 15L-3 25L17 3', 10, C.greenDark),
  wheel() {
    const cols = [C.gold, C.foe, '#fff6e6', C.own, C.gold, C.green, '#fff6e6', C.purple];
    let s = '';
    for (let i = 0; i < 8; i++) {
      const a = (i * Math.PI) / 4,
        b = a + Math.PI / 4;
      s += fill(`M0 0L${60 * Math.cos(a)} ${60 * Math.sin(a)}L${60 * Math.cos(b)} ${60 * Math.sin(b)}Z`, cols[i]);
    }
    return (
      solid(circle(0, 4, 39), '#fff', { flat: true, inside: `<g transform="translate(0 4) rotate(22.5)">${s}</g>` }) +
      solid(circle(0, 4, 9), C.gold, { flat: true, ink: 6 }) +
      solid(polygon('-12 -48, 12 -48, 0 -22', 4), C.foe, { dx: -3, dy: -2 })
    );
  },
  pad: () =>
    solid(
      'M-26 -22H26C42 -22 48 4 47 20C46 36 32 36 24 24L18 16H-18L-24 24C-32 36 -46 36 -47 20C-48 4 -42 -22 -26 -22Z',
      C.own,
      { dark: C.ownDark },
    ) +
    line('M-24 -10V6M-32 -2H-16', 8, '#fff') +
    fill(circle(18, -9, 5.5), C.gold) +
    fill(circle(31, -1, 5.5), C.foe) +
    fill(circle(18, 6, 5.5), C.green),
  book: () =>
    solid('M0 -28C-14 -38 -32 -36 -45 -32V30C-32 26 -14 26 0 34C14 26 32 26 45 30V-32C32 -36 14 -38 0 -28Z', C.foe, {
      dark: C.foeDark,
    }) +
    solid('M0 -24C-12 -33 -26 -32 -37 -29V21C-26 18 -12 19 0 27C12 19 26 18 37 21V-29C26 -32 12 -33 0 -24Z', C.paper, {
      flat: true,
      ink: 5,
    }) +
    line('M0 -22V25', 5) +
    line(
      'M-28 -16C-22 -18 -16 -16 -10 -13M-28 -3C-22 -5 -16 -3 -10 0M12 -13C18 -16 24 -17 28 -16M12 0C18 -3 24 -4 28 -3',
      5,
      '#c9a877',
    ),
  scroll: () =>
    solid(roundRect(-28, -34, 56, 68, 4), C.parchment, { dark: C.parchmentDark }) +
    solid(roundRect(-38, -44, 76, 17, 8), C.wood, { dx: -3, dy: -4 }) +
    solid(roundRect(-38, 27, 76, 17, 8), C.wood, { dx: -3, dy: -4 }) +
    line('M-14 -12L-10 -8L-3 -17M-14 8L-10 12L-3 3', 6, C.greenDark) +
    line('M7 -10H16M7 10H16', 6, '#c9a877'),
  cart: () =>
    solid('M-36 -26H44L34 12H-24Z', C.gold, { dark: C.goldDark }) +
    line('M-48 -38H-38L-24 20H34', 15) +
    line('M-48 -38H-38L-24 20H34', 5, '#d9e2ea') +
    solid(circle(-16, 34, 9), C.steel, { flat: true, ink: 6 }) +
    solid(circle(24, 34, 9), C.steel, { flat: true, ink: 6 }),
  sound: () =>
    solid(polygon('-40 -13, -20 -13, 4 -34, 4 34, -20 13, -40 13', 6), '#fff', { dark: '#ffe3ae' }) +
    line('M18 -14A20 20 0 0 1 18 14M30 -26A38 38 0 0 1 30 26', 7, C.ink),
  music: () =>
    line('M-14 28V-28L30 -38V18', 17) +
    line('M-14 28V-28L30 -38V18', 6, '#fff') +
    line('M-14 -24L30 -34', 15) +
    line('M-14 -24L30 -34', 8, '#fff') +
    solid(circle(-23, 28, 14, 11), C.own, { dark: C.ownDark, dx: -3, dy: -3 }) +
    solid(circle(21, 19, 14, 11), C.own, { dark: C.ownDark, dx: -3, dy: -3 }),
  vibration: () =>
    line('M-36 -18L-44 -8L-34 2L-44 12L-36 22M36 -18L44 -8L34 2L44 12L36 22', 6) +
    solid(roundRect(-22, -42, 44, 84, 10), '#4c5a72', { dx: -4, dy: -4 }) +
    fill(roundRect(-14, -30, 28, 54, 4), '#bfeaff') +
    fill(circle(0, 32, 4), '#fff'),
  language: () =>
    solid(
      'M-32 -40H14A10 10 0 0 1 24 -30V-6A10 10 0 0 1 14 4H-14L-28 16V4H-32A10 10 0 0 1 -42 -6V-30A10 10 0 0 1 -32 -40Z',
      C.own,
      {
        dark: C.ownDark,
        dx: -3,
        dy: -4,
      },
    ) +
    line('M-20 -5L-9 -31L2 -5M-16 -14H-2', 6, '#fff') +
    solid(
      'M-4 -4H32A10 10 0 0 1 42 6V26A10 10 0 0 1 32 36H30V46L16 36H-4A10 10 0 0 1 -14 26V6A10 10 0 0 1 -4 -4Z',
      '#fff',
      {
        dark: C.parchmentDark,
        dx: -3,
        dy: -4,
      },
    ) +
    line('M0 8H28M14 2V8M6 28C16 24 22 16 22 8M8 12C10 20 18 26 24 28', 5),
  report: () =>
    solid('M-18 14L-10 42H4L0 16Z', C.woodLight, { dx: -3, dy: -2 }) +
    solid('M-40 -12H-8L30 -34V34L-8 14H-40Z', C.foe, {
      dark: C.foeDark,
      inside: fill('M-46 -16H-22V18H-46Z', '#fff'),
    }) +
    solid(roundRect(26, -40, 13, 80, 6), '#fff', { dark: C.parchmentDark, dx: -2, dy: -2 }),
  store: () =>
    solid(roundRect(-34, -6, 68, 46, 4), '#ffe3ae') +
    fill(roundRect(-24, 8, 22, 20, 3), '#9fe3ff') +
    solid('M8 40V10H26V40Z', C.wood, { ink: 5, flat: true }) +
    solid('M-36 -40H36L44 -8A11 11 0 0 1 22 -6A11 11 0 0 1 0 -6A11 11 0 0 1 -22 -6A11 11 0 0 1 -44 -8Z', '#fff', {
      flat: true,
      inside: fill('M-38 -44H-18L-22 6H-48ZM0 -44H18L22 6H0Z', C.foe),
    }),
  phone: () =>
    solid(roundRect(-26, -44, 52, 88, 11), '#4c5a72', { dx: -4, dy: -4 }) +
    fill(roundRect(-18, -33, 36, 58, 4), '#bfeaff') +
    group(0, -4, places.home(), 0.34) +
    fill(circle(0, 34, 4.5), '#fff'),
};
