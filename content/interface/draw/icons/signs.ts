import { C } from '../colours';
import { circle, fill, group, line, polygon, roundRect } from '../svg';
import { solid } from './solid';

export const signs = {
  plus: () =>
    fill('M-9 -30H9V-9H30V9H9V30H-9V9H-30V-9H-9Z', '#fff', 'stroke="#fff" stroke-width="6" stroke-linejoin="round"'),
  cross: () => line('M-20 -20L20 20M20 -20L-20 20', 30) + line('M-20 -20L20 20M20 -20L-20 20', 15, '#fff'),
  check: () => line('M-28 2L-8 22L30 -20', 34) + line('M-28 2L-8 22L30 -20', 19, '#fff'),
  arrow: () => solid(polygon('-34 -14, 2 -14, 2 -34, 40 0, 2 34, 2 14, -34 14', 7), '#fff', { dark: '#ffe3ae' }),
  chevron: () => solid(polygon('-22 -38, 2 -38, 30 0, 2 38, -22 38, 4 0', 7), '#fff', { dark: '#ffe3ae' }),
  play: () => solid(polygon('-24 -34, 36 0, -24 34', 10), '#fff', { dark: '#ecdcff' }),
  pause: () =>
    solid(roundRect(-28, -32, 20, 64, 7), '#fff', { dark: '#ffe3ae' }) +
    solid(roundRect(8, -32, 20, 64, 7), '#fff', { dark: '#ffe3ae' }),
  fast() {
    const t = polygon('-16 -30, 20 0, -16 30', 8);
    return group(-16, 0, solid(t, '#fff', { dark: '#ffe3ae' })) + group(16, 0, solid(t, '#fff', { dark: '#ffe3ae' }));
  },
  video: () =>
    solid(roundRect(-42, -28, 84, 62, 12), C.purple, { dark: C.purpleDark }) +
    solid('M-41 -34L38 -46L41 -30L-38 -18Z', C.parchment, {
      flat: true,
      ink: 6,
      inside: fill('M-26 -44L-16 -14H-4L-14 -46ZM2 -46L12 -14H24L14 -50Z', C.ink),
    }) +
    fill(polygon('-10 -10, 18 7, -10 24', 5), '#fff'),
  lock: () =>
    line('M-18 -6V-20A18 18 0 0 1 18 -20V-6', 24) +
    line('M-18 -6V-20A18 18 0 0 1 18 -20V-6', 10, '#d9e2ea') +
    solid(roundRect(-32, -10, 64, 50, 12), C.gold, { dark: C.goldDark }) +
    fill(circle(0, 10, 7.5), C.ink) +
    line('M0 12V24', 7),
  refresh() {
    const d = 'M-29 -8A30 30 0 0 1 25 -17M29 8A30 30 0 0 1 -25 17';
    const t = polygon('34 -38, 36 -5, 6 -14', 4) + polygon('-34 38, -36 5, -6 14', 4);
    return (
      line(d, 25) +
      `<path d="${t}" fill="${C.ink}" stroke="${C.ink}" stroke-width="13" stroke-linejoin="round"/>` +
      line(d, 12, '#fff') +
      fill(t, '#fff')
    );
  },
  bin: () =>
    solid(polygon('-29 -18, 29 -18, 23 42, -23 42', 8), C.steel, { dark: C.steelDark }) +
    line('M-10 -2L-8 26M10 -2L8 26', 7, C.ink) +
    solid(roundRect(-37, -30, 74, 15, 7), '#dfe6ed', { dark: '#a9b6c4', dx: -3, dy: -4 }) +
    solid(roundRect(-13, -43, 26, 14, 6), '#dfe6ed', { dx: -3, dy: -3, dark: '#a9b6c4' }),
  clock: () =>
    solid(circle(0, 0, 40), C.paper, { dark: C.parchmentDark }) +
    line('M0 -22V0L15 10', 8) +
    fill(circle(0, 0, 5), C.foe),
  info: () => fill(circle(0, -24, 8), '#fff') + line('M0 -4V26', 15, '#fff'),
  up: () => solid(polygon('0 -40, 36 -2, 15 -2, 15 36, -15 36, -15 -2, -36 -2', 7), C.green, { dark: C.greenDark }),
  mergeUp: () => solid(polygon('0 -34, 36 4, 22 18, 0 -4, -22 18, -36 4', 6), C.green, { dark: C.greenDark }),
  hourglass: () =>
    solid('M-24 -34H24C24 -12 8 -8 8 0C8 8 24 12 24 34H-24C-24 12 -8 8 -8 0C-8 -8 -24 -12 -24 -34Z', '#e9fbff', {
      flat: true,
      inside: fill('M-18 -16H18L2 0V16L24 36H-24L-2 16V0Z', C.gold),
    }) +
    solid(roundRect(-32, -44, 64, 14, 6), C.wood, { dx: -2, dy: -4 }) +
    solid(roundRect(-32, 30, 64, 14, 6), C.wood, { dx: -2, dy: -4 }),
};
