import { C } from '../colours';
import { circle, fill, glint, group, line, polygon, roundRect, star } from '../svg';
import { solid } from './solid';

export const battle = {
  sword: () =>
    group(
      0,
      0,
      solid(polygon('-9 14, -9 -34, 0 -48, 9 -34, 9 14', 4), '#e6eef5', { dark: '#a9b9ca', dx: -7, dy: 0 }) +
        solid(roundRect(-24, 12, 48, 13, 6), C.gold, { dark: C.goldDark, dx: -2, dy: -4 }) +
        solid(roundRect(-6.5, 25, 13, 18, 5), C.wood, { dx: -2, dy: 0 }),
      1.02,
      40,
    ),
  shield: () =>
    solid('M0 -42C14 -34 28 -32 38 -32C40 4 28 30 0 43C-28 30 -40 4 -38 -32C-28 -32 -14 -34 0 -42Z', C.own, {
      dark: C.ownDark,
    }) + line('M0 -24V24M-20 -4H20', 9, '#fff'),
  fist: () =>
    solid(
      'M-30 -6C-34 -24 -20 -34 -6 -30H20C32 -30 36 -20 34 -8C34 12 24 20 20 24V42H-16V26C-26 20 -29 8 -30 -6Z',
      '#ffcf9f',
    ) +
    line('M-10 -29V-8M6 -30V-8M21 -28V-8', 5) +
    solid('M-34 -4C-34 -14 -26 -16 -18 -12L6 0C12 4 8 14 0 12L-16 8C-26 12 -33 6 -34 -4Z', '#ffcf9f', {
      dx: -3,
      dy: -3,
    }),
  bolt: () =>
    solid(polygon('8 -46, -30 8, -4 8, -10 46, 30 -12, 5 -12', 5), '#ffd83a', { dark: C.goldDark }) +
    line('M-6 -12L4 -28', 5, '#fff6c9'),
  snow() {
    const a = [0, 60, 120]
      .map((r) => `<g transform="rotate(${r})"><path d="M0 -38V38M-11 -33L0 -22L11 -33M-11 33L0 22L11 33"/></g>`)
      .join('');
    return (
      `<g fill="none" stroke="${C.ink}" stroke-width="22" stroke-linecap="round" stroke-linejoin="round">${a}</g><g fill="none" stroke="#7fe0ff" stroke-width="9" stroke-linecap="round" stroke-linejoin="round">${a}</g>` +
      fill(circle(0, 0, 9), '#fff')
    );
  },
  wave: () =>
    solid(star(0, 0, 46, 30, 9, -90, 5), '#ff9d3c', { dark: '#e0701a' }) +
    solid(star(0, 0, 27, 17, 9, -70, 4), '#fff3b0', { flat: true, ink: 5 }),
  rage: () =>
    solid(circle(0, 2, 40), C.foe, { dark: C.foeDark, dx: -6, dy: -6 }) +
    line('M-28 -14L-8 -4M28 -14L8 -4', 9) +
    fill(circle(-14, 6, 6.5) + circle(14, 6, 6.5), C.ink) +
    solid(roundRect(-17, 18, 34, 13, 6), '#fff', { ink: 5, flat: true, inside: line('M-6 14V34M6 14V34', 4) }),
  meteor: () =>
    solid('M46 -46C26 -40 2 -34 -16 -18C-36 -6 -46 16 -34 32C-20 50 6 46 20 28C34 12 38 -18 46 -46Z', '#ff9d3c', {
      dark: C.foe,
      dx: -5,
      dy: 3,
    }) +
    line('M10 -18C20 -26 26 -30 32 -34', 6, '#ffe98a') +
    solid(circle(-12, 12, 23), '#8a6a5c', { ink: 6 }) +
    fill(circle(-18, 7, 5) + circle(-6, 19, 4), '#5d4438'),
  push: () =>
    line('M-44 -18H-22M-46 2H-26M-44 22H-22', 8, '#fff') +
    solid('M-14 -26C-14 -38 2 -42 14 -38C34 -36 44 -22 42 -2C42 20 28 30 12 30H-8C-18 30 -20 20 -16 14Z', '#ff5a4d', {
      dark: C.foeDark,
    }) +
    solid('M-20 4C-20 -8 -6 -10 4 -4L16 2C22 8 14 18 6 16L-8 16C-16 16 -20 12 -20 4Z', '#ff7a6b', { dx: -3, dy: -3 }),
  heart: () =>
    solid('M0 38C-26 20 -42 4 -42 -14C-42 -40 -10 -44 0 -20C10 -44 42 -40 42 -14C42 4 26 20 0 38Z', C.foe, {
      dark: C.foeDark,
      dx: -6,
      dy: -6,
    }) + glint(-23, -19, 5.5, 9, -45, 0.85),
  skull: () =>
    solid(
      'M-34 -8C-34 -34 -16 -42 0 -42C16 -42 34 -34 34 -8C34 6 26 12 20 15V32H-20V15C-26 12 -34 6 -34 -8Z',
      C.paper,
      { dark: C.parchmentDark },
    ) +
    fill(circle(-13, -6, 8, 9) + circle(13, -6, 8, 9), C.ink) +
    line('M-7 22V32M7 22V32', 5),
  flag: () =>
    line('M-24 44V-40', 15) +
    line('M-24 44V-40', 4, C.woodLight) +
    solid('M-21 -38C-6 -48 12 -28 36 -36V2C12 10 -6 -10 -21 0Z', C.own, { dark: C.ownDark }),
  swords: () =>
    group(0, 0, battle.sword()) + group(0, 0, battle.sword(), 1, 0).replace('translate(0 0)', 'scale(-1 1)'),
  target: () =>
    solid(circle(0, 0, 40), C.foe, { dark: C.foeDark }) +
    fill(circle(0, 0, 27), '#fff') +
    fill(circle(0, 0, 15), C.foe) +
    line('M0 0L38 -38', 13) +
    line('M0 0L38 -38', 5, C.woodLight) +
    solid('M30 -44L34 -34L44 -30L34 -20L24 -24L20 -34Z', C.gold, { ink: 5, flat: true }),
};
