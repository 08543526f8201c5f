import { C } from '@content/interface/draw/colours';
import {
  circle,
  clip,
  fill,
  glint,
  line,
  mix,
  picture,
  polygon,
  roundRect,
  shape,
  star,
} from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';
import { ORES, type OreName, toDrawing } from '../ores';

const INK = 5.5;
const path = (name: OreName, radius = 14) => polygon(toDrawing(ORES[name]), radius);
const thing = (name: OreName, colour: string, radius: number, inside = '', dark?: string) =>
  shape(path(name, radius), colour, { ink: INK, inside, ...(dark && { dark }) });

/** Cut stones: lighter facets over the flat colour. */
const gem = (name: OreName, colour: string, dark: string, facets: string, lines: string, radius = 5) =>
  thing(
    name,
    colour,
    radius,
    fill(facets, mix(colour, '#ffffff', 0.45)) + line(lines, 3, mix(dark, C.ink, 0.2), 'opacity=".55"'),
    dark,
  );

const DRAWINGS: Record<OreName, () => string> = {
  potato: () =>
    thing('potato', '#e2ac55', 16, fill(circle(-14, 10, 3) + circle(18, 8, 3.5) + circle(6, -15, 3), '#b97f34')) +
    glint(-14, -11, 4, 8, -25),
  pumpkin: () =>
    shape('M-6 -26C-8 -38 0 -44 10 -44L12 -34C6 -34 5 -30 6 -26Z', '#6f9a3a', { ink: 4.5, dx: -2, dy: -2 }) +
    thing(
      'pumpkin',
      '#ff9d2e',
      20,
      line('M-22 -26C-32 -8 -30 20 -18 36M22 -26C32 -8 30 20 18 36M0 -30V40', 4, '#d9701a'),
    ) +
    glint(-28, -12, 4.5, 9, -60),
  ham: () =>
    thing(
      'ham',
      '#d9694a',
      20,
      fill('M-60 60V4C-40 26 0 34 44 6L60 60Z', '#b34a38', 'opacity=".5"') +
        fill('M38 -60H90V10H46C50 -4 44 -16 32 -22Z', '#fff6e0') +
        line('M33 -24C44 -18 50 -6 45 10', 4) +
        line('M-40 -8C-30 -22 -14 -28 0 -28', 6, '#f3a07f'),
    ),
  boot: () =>
    thing('boot', '#8d9a5c', 9, fill('M-40 24H50V40H-40Z', '#5e6a3a') + fill('M-30 -40H14V-22H-30Z', '#b5c07c')) +
    line('M-2 -12H8M-2 -2H9', 4) +
    fill(circle(-12, 12, 4), '#5e6a3a') +
    line('M20 -22q5 -6 0 -12M31 -16q5 -6 0 -12', 3.5, '#b9cf5a'),
  diamond: () =>
    gem('diamond', '#56b6ff', '#1f74c9', 'M-24 -30L-12 -8L0 36L-38 -8Z', 'M-38 -8H38M-12 -8L0 -30L12 -8L0 34Z') +
    glint(-18, -18, 3, 6, -40),
  ruby: () =>
    gem(
      'ruby',
      '#ff5d6c',
      '#c22a48',
      'M-34 -14L-12 -34L12 -34L-2 -16L-16 0L-34 14Z',
      'M-16 -16H16V16H-16ZM-16 -16L-30 -26M16 -16L30 -26M16 16L30 26M-16 16L-30 26',
    ) + glint(-18, -22, 3, 6, -40),
  crystal: () =>
    gem('crystal', '#b57bff', '#7a3fe0', 'M-10 -42L0 -42L-4 32H-18L-18 -8Z', 'M-4 -40V30M-30 -6L-18 30M30 -4L18 30') +
    glint(-2, -24, 3, 7, -80),
  burr: () =>
    thing('burr', '#7d6a9c', 4) +
    line('M-9 -4L-2 -1M12 -4L5 -1', 4) +
    fill(circle(-5, 4, 3) + circle(8, 4, 3), C.ink) +
    line('M-3 13Q2 9 7 13', 3.5),
  chest: () =>
    thing(
      'chest',
      C.wood,
      9,
      fill('M-60 -50H60V-6H-60Z', C.woodLight) + line('M-24 -50V50M24 -50V50', 9, C.goldDark) + line('M-50 -6H50', 5),
    ) +
    shape(roundRect(-11, -16, 22, 24, 5), C.gold, { ink: 4.5, flat: true }) +
    fill(circle(0, -4, 3.5), C.ink),
  bomb: () =>
    line('M2 -38C4 -50 16 -54 24 -48', 8) +
    line('M2 -38C4 -50 16 -54 24 -48', 3.5, C.rope) +
    fill(star(28, -47, 13, 6, 7), '#ffb02e') +
    fill(star(28, -47, 7, 3.5, 7), '#fff3a8') +
    thing('bomb', '#4a4656', 12, fill('M-12 -60H12V-28H-12Z', '#8d93a3'), '#2e2b3a') +
    line('M-14 -4L-5 0M14 -4L5 0', 4.5, '#ff7a5c') +
    glint(-16, -14, 4, 8, -45),
  jar: () =>
    thing(
      'jar',
      '#d98a5a',
      10,
      clip(path('jar', 10), line('M-40 -6L-26 6L-13 -6L0 6L13 -6L26 6L40 -6', 5, '#fff0cb')) +
        fill('M-60 18H60V26H-60Z', '#b3623a'),
    ) +
    line('M-19 -27H19', 4.5) +
    glint(-20, -12, 3.5, 7, -60),
};

export default Object.fromEntries(
  (Object.keys(ORES) as OreName[]).map((name): [string, Picture] => [
    `ore/${name}`,
    picture(160, 130, DRAWINGS[name](), { page: 'ores', trim: false }),
  ]),
);
