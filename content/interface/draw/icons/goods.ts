import { C } from '../colours';
import { circle, fill, glint, group, line, polygon, roundRect, star } from '../svg';
import { cog, solid } from './solid';

const key = (colour: string, dark: string) =>
  group(
    0,
    0,
    solid('M-6 -4H6V30H20V38H6V44H-6ZM6 16H16V24H6Z', colour, { dark, dx: -3, dy: -2 }) +
      solid(circle(0, -22, 22), colour, { dark }) +
      solid(circle(0, -22, 8), C.parchment, { flat: true, ink: 6 }),
    1,
    32,
  );

const potion = (colour: string, dark: string, bubble: string) =>
  solid('M-12 -26V-12C-30 -4 -36 8 -36 18C-36 34 -22 42 0 42C22 42 36 34 36 18C36 8 30 -4 12 -12V-26Z', '#e9fbff', {
    flat: true,
    inside:
      fill('M-40 8C-22 0 -8 16 8 9C20 4 30 4 42 9V50H-40Z', colour) +
      fill('M-40 34C-10 44 24 36 30 10L44 8V50H-40Z', dark) +
      fill(circle(-22, 24, 4) + circle(22, 20, 3.5), bubble),
  }) +
  solid(roundRect(-16, -44, 32, 18, 6), C.wood, { dx: -3, dy: -3 }) +
  line('M-23 8C-21 3 -17 0 -14 -2', 5, '#fff');

const openChest = () =>
  solid(roundRect(-40, -6, 80, 38, 7), C.wood) +
  line('M-22 -4V30M22 -4V30', 8, C.goldDark) +
  line(roundRect(-40, -6, 80, 38, 7), 7) +
  solid(roundRect(-10, -10, 20, 20, 5), C.gold, { flat: true, ink: 6 });

export const goods = {
  coin: () =>
    solid(circle(0, 0, 43), C.gold, { dark: C.goldDark }) +
    line(circle(0, 0, 30), 4.5, C.goldDark) +
    fill(cog(13, 20, 8), C.goldDark) +
    fill(circle(0, 0, 6.5), C.gold) +
    line('M-33 -10A34 34 0 0 1 -14 -31', 6, '#fff6c9'),
  gem() {
    const d = polygon('-26 -34, 26 -34, 45 -9, 0 41, -45 -9', 6);
    return (
      solid(d, C.diamond, {
        flat: true,
        inside:
          fill('M-60 -9H-18L0 45Z', '#38b6f2') +
          fill('M60 -9H18L0 45Z', C.diamondDark) +
          fill('M-18 -9H18L0 45Z', C.diamond) +
          fill('M-26 -40L-18 -9H-60Z', '#8be6ff') +
          fill('M26 -40L18 -9H60Z', '#4cc6f7') +
          fill('M-27 -40H27L18 -9H-18Z', '#d2f7ff'),
      }) + glint(-27, -20, 3.4, 7, -50, 0.95)
    );
  },
  meat() {
    const bone =
      'M-34 -6H34C31 -17 46 -20 47 -9C54 -5 54 5 47 9C46 20 31 17 34 6H-34C-31 17 -46 20 -47 9C-54 5 -54 -5 -47 -9C-46 -20 -31 -17 -34 -6Z';
    return group(
      0,
      0,
      solid(bone, C.paper, { dx: -1, dy: -4 }) +
        solid('M-24 -25C-12 -35 14 -35 25 -25C34 -13 34 13 25 25C14 35 -12 35 -24 25C-32 13 -32 -13 -24 -25Z', C.meat, {
          dark: C.meatDark,
          dx: -4,
          dy: -9,
        }) +
        line('M-17 -17C-9 -23 0 -24 8 -23', 7, '#ffd0c4') +
        line('M-12 14C-4 18 6 18 13 14M2 1C7 3 12 2 16 0', 5, C.meatDark),
      0.98,
      -38,
    );
  },
  ticket() {
    const d =
      'M-40 -25H40A5 5 0 0 1 45 -20V-9A9 9 0 0 0 45 9V20A5 5 0 0 1 40 25H-40A5 5 0 0 1 -45 20V9A9 9 0 0 0 -45 -9V-20A5 5 0 0 1 -40 -25Z';
    return group(
      0,
      0,
      solid(d, C.purple, { dark: C.purpleDark }) +
        line('M-22 -16V-15M-22 -4V-3M-22 9V10', 5, '#e4cfff') +
        fill(polygon('0 -13, 22 0, 0 13', 5), '#fff'),
      1,
      -14,
    );
  },
  chest: () =>
    solid(roundRect(-40, -6, 80, 44, 7), C.wood) +
    solid('M-40 -6C-40 -30 -28 -36 0 -36C28 -36 40 -30 40 -6Z', C.woodLight) +
    line('M-20 -32V36M20 -32V36', 8, C.goldDark) +
    line(roundRect(-40, -6, 80, 44, 7), 7) +
    line('M-40 -6C-40 -30 -28 -36 0 -36C28 -36 40 -30 40 -6Z', 7) +
    solid(roundRect(-10, -14, 20, 22, 5), C.gold, { flat: true, ink: 6 }) +
    fill(circle(0, -3, 3.5), C.ink),
  potion: () => potion(C.purple, C.purpleDark, '#e0c8ff'),
  star: () => solid(star(0, 3, 46, 23, 5, -90, 7), C.gold, { dark: C.goldDark }) + glint(-12, -12, 4, 7),
  coins: () =>
    group(-16, 10, goods.coin(), 0.62) + group(20, 14, goods.coin(), 0.62) + group(2, -14, goods.coin(), 0.66),
  coinBag: () =>
    solid('M-20 -22C-44 0 -48 40 -18 42H20C48 40 44 0 20 -22Z', '#d79a55', { dark: '#a86a32', dx: -6, dy: -5 }) +
    solid('M-20 -24C-30 -34 -26 -44 -12 -40C-4 -46 8 -46 13 -40C26 -44 30 -34 20 -24Z', '#e8b676', { dx: -3, dy: -4 }) +
    line('M-20 -23H20', 9, C.foe) +
    line('M-20 -28C-6 -26 8 -26 20 -28M-20 -18C-6 -16 8 -16 20 -18', 3.5) +
    group(0, 12, goods.coin(), 0.42),
  gems: () => group(-19, 12, goods.gem(), 0.56) + group(21, 13, goods.gem(), 0.56) + group(1, -13, goods.gem(), 0.66),
  gemChest: () =>
    group(-16, -16, goods.gem(), 0.52) + group(16, -17, goods.gem(), 0.56) + group(0, 12, openChest(), 0.96),
  coinChest: () =>
    group(-17, -15, goods.coin(), 0.46) + group(15, -16, goods.coin(), 0.5) + group(0, 12, openChest(), 0.96),
  key: () => key(C.gold, C.goldDark),
  bossKey: () => key(C.foe, C.foeDark),
  gift: () =>
    solid(roundRect(-34, -8, 68, 48, 7), C.foe, { dark: C.foeDark }) +
    fill('M-8 -8H8V40H-8Z', C.gold) +
    line('M-8 -6V38M8 -6V38', 4.5) +
    solid(roundRect(-41, -22, 82, 20, 7), '#ff7d70', {
      dark: C.foe,
      dx: -3,
      dy: -4,
      inside: fill('M-9 -24H9V0H-9Z', C.gold),
    }) +
    solid('M0 -22C-10 -22 -30 -24 -28 -36C-26 -48 -6 -42 0 -22C6 -42 26 -48 28 -36C30 -24 10 -22 0 -22Z', C.gold, {
      dark: C.goldDark,
      dx: -3,
      dy: -3,
    }),
  potionRed: () => potion(C.foe, C.foeDark, '#ffc4bb') + group(0, 16, line('M0 -9V9M-9 0H9', 8, '#fff')),
  potionGold: () =>
    potion(C.gold, C.goldDark, '#fff0a8') +
    fill(cog(7, 11, 8), '#fff').replace('path ', 'path transform="translate(0 17)" '),
  crown: () =>
    solid(polygon('-38 30, -45 -20, -20 -2, 0 -38, 20 -2, 45 -20, 38 30', 6), C.gold, { dark: C.goldDark }) +
    fill(circle(0, 16, 7), C.foe) +
    fill(circle(-22, 17, 5) + circle(22, 17, 5), C.diamond) +
    glint(-24, 2, 3, 6),
  trophy: () =>
    line('M-24 -26H-40C-42 -4 -30 4 -18 4M24 -26H40C42 -4 30 4 18 4', 17) +
    line('M-24 -26H-40C-42 -4 -30 4 -18 4M24 -26H40C42 -4 30 4 18 4', 5, C.gold) +
    solid(roundRect(-22, 28, 44, 14, 5), C.wood, { dx: -2, dy: -3 }) +
    solid('M-7 8H7L10 30H-10Z', C.gold, { dark: C.goldDark, dx: -3, dy: 0 }) +
    solid('M-27 -40H27C28 -10 18 14 0 14C-18 14 -28 -10 -27 -40Z', C.gold, { dark: C.goldDark }) +
    fill(star(-2, -15, 12, 6, 5, -90, 1), '#fff6c9'),
};
