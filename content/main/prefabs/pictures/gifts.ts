import { C, type Quality } from '@content/interface/draw/colours';
import { ICONS, icon } from '@content/interface/draw/icons';
import { cog } from '@content/interface/draw/icons/solid';
import { circle, clip, fill, group, line, picture, polygon, roundRect, shape, star } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';
import { EYES, gulp, OAK, type Wood } from '../draw/gulp';

const PAPER: Wood = ['#8f1f2a', C.foeDark, C.foe, '#ff7d70'];

/** He ate the present, paper and all. */
const bow =
  shape(
    'M0 -96C-18 -92 -66 -96 -62 -124C-58 -150 -14 -134 0 -100C14 -134 58 -150 62 -124C66 -96 18 -92 0 -96Z',
    C.gold,
    {
      ink: 8,
      dark: C.goldDark,
      dx: -4,
      dy: -5,
    },
  ) + shape(circle(0, -102, 14), C.gold, { ink: 7, dark: C.goldDark, dx: -3, dy: -3 });
const gems = (y: number) => icon('gem', -40, y, 66, -14) + icon('gem', 40, y, 66, 14) + icon('gem', 0, y - 16, 84);

/** His meal of a day: the later, the fuller. */
const little = (look: Parameters<typeof gulp>[0]) => picture(132, 150, group(0, 8, gulp(look), 0.56));

// ---- a day that is taken has a bite in its corner, seen from that corner

const BITE = circle(-58, 4, 21) + circle(-30, 28, 27) + circle(-4, 58, 21);
const CORNER = 'M-66 -9H9V66H0L-32 30L-66 2Z';
const bite = {
  // The day above stays whole.
  'gifts/bite': picture(180, 180, clip('M-90 -9H9V90H-90Z', fill(`${BITE}${CORNER}`, '#fff'))),
  'gifts/bite-edge': picture(
    180,
    180,
    clip(
      // Nothing of the line may lie outside of the cell, nor inside of the bite.
      `M-90 -4H5V90H-90Z`,
      `<mask id="i1"><rect x="-90" y="-90" width="180" height="180" fill="#fff"/>${fill(`${BITE}${CORNER}`, '#000')}</mask><g mask="url(#i1)">${line(BITE, 10)}</g>`,
    ) + fill(circle(-74, 40, 3.5) + circle(-62, 50, 5) + circle(-44, 70, 4), C.inkSoft),
  ),
};

// ---- the wheel: he licks the prize

const hub =
  shape(circle(0, 0, 80), C.gold, { ink: 8, dark: C.goldDark, dx: -4, dy: -5 }) +
  shape(circle(0, 0, 66), OAK[3]!, { ink: 6, dark: OAK[2], inside: line('M-70 -24H70M-70 18H70', 4, OAK[2]) }) +
  group(0, 20, EYES.open(), 0.78) +
  shape(circle(0, 14, 42, 31), '#7b2436', { ink: 7, flat: true }) +
  clip(
    circle(0, 14, 42, 31),
    [-26, 0, 26]
      .map((x) =>
        fill(
          polygon(
            [
              [x - 10, -20],
              [x + 10, -20],
              [x, 0],
            ],
            4,
          ),
          '#fffaf0',
        ),
      )
      .join('') +
      [-14, 14]
        .map((x) =>
          fill(
            polygon(
              [
                [x - 10, 48],
                [x + 10, 48],
                [x, 30],
              ],
              4,
            ),
            '#fffaf0',
          ),
        )
        .join(''),
  );
/** Grows out of the middle of his mouth, upwards. */
const lick =
  shape(
    'M-19 14C-18 24 18 24 19 14C20 -30 36 -58 33 -92C31 -118 14 -134 0 -134C-14 -134 -31 -118 -33 -92C-36 -58 -20 -30 -19 14Z',
    '#ff7d92',
    {
      ink: 7,
      dark: '#d94f69',
      dx: -5,
      dy: -3,
    },
  ) + line('M0 2C2 -30 -3 -60 0 -92', 5, '#d94f69');

// ---- the phone: he wants to live there

const phone = (screen: string) => {
  const glass = roundRect(-104, -150, 208, 300, 18);
  return (
    shape(roundRect(-122, -172, 244, 344, 34), '#4c5a72', { ink: 8, dark: '#38445a' }) +
    fill(glass, '#bfeaff') +
    clip(glass, screen) +
    line(glass, 5) +
    fill(roundRect(-26, -166, 52, 8, 4), C.ink)
  );
};
const tile = (x: number, y: number, colour: string) =>
  fill(roundRect(x - 25, y - 25, 50, 50, 13), colour, 'opacity=".75"');
/** The game's icon; he has moved in on top of it. */
const appIcon = (x: number, y: number, size: number) =>
  group(
    x,
    y,
    group(0, -83, gulp({ gap: 16, eyes: 'happy', blush: true }), 0.46) +
      shape(roundRect(-48, -36, 96, 96, 24), C.own, { ink: 8, dark: C.ownDark }) +
      group(0, 12, shape(cog(24, 34, 8), C.gold, { dark: C.goldDark, dx: -3, dy: -3 }) + fill(circle(0, 0, 8), C.ink)),
    size,
  );
const homeScreen =
  fill('M-110 60C-60 20 -20 70 30 40C70 16 100 40 110 30V160H-110Z', '#9fdc8a') +
  [-68, 0, 68].flatMap((x) => [tile(x, -112, '#fff'), tile(x, 122, '#fff')]).join('') +
  appIcon(0, 24, 1.15);
const drawer = (accent: string) =>
  fill('M-110 -160H110V160H-110Z', '#eef3f8') +
  [-110, -40, 30, 100].map((y) => fill(roundRect(46, y - 24, 48, 48, 10), '#d3dde8')).join('') +
  fill('M-110 -160H26V160H-110Z', '#fff') +
  line('M26 -160V160', 5) +
  [-118, 66, 120].map((y) => fill(circle(-78, y, 16), '#d3dde8') + line(`M-48 ${y}H4`, 10, '#d3dde8')).join('') +
  fill('M-110 -78H23V38H-110Z', accent, 'opacity=".35"') +
  appIcon(-42, -6, 0.86);
const sideBar = (accent: string) => picture(270, 370, phone(drawer(accent)));
/** For the bundle of the editions' pictures. */
export const sideBars = { blue: sideBar(C.own), red: sideBar(C.foe), gold: sideBar(C.gold), green: sideBar(C.green) };

const treasure: Quality = 'legendary';
const pictures: Record<string, Picture> = {
  'gifts/wrapped': picture(260, 300, group(0, 26, gulp({ wood: PAPER }) + bow), { scale: 2 }),
  'gifts/unwrapped': picture(
    260,
    360,
    group(
      0,
      50,
      gulp({ wood: PAPER, gap: 78, eyes: 'happy', light: treasure, blush: true, inside: gems(-22), turn: -5 }),
    ),
  ),
  'gifts/little-wait': little({ eyes: 'shut' }),
  'gifts/little-ready': little({
    gap: 34,
    eyes: 'strain',
    blush: true,
    light: treasure,
    inside: icon('gem', 0, -12, 74),
  }),
  'gifts/little-paid': little({ gap: 20, eyes: 'happy', tongue: true }),
  'gifts/heap': picture(
    520,
    170,
    [
      [-150, -92, -30, 34, 96, 154].map((x, i) => icon('gem', x, -18 + (i % 2) * 8, 70, 31 * (i - 2))),
      [-212, -146, -78, -8, 62, 132, 204].map((x, i) => icon('gem', x, 36 - (i % 2) * 8, 82, 23 * (i - 3))),
    ]
      .flat()
      .join(''),
  ),
  'gifts/hub': picture(180, 180, hub),
  'gifts/lick': picture(80, 290, lick),
  'gifts/phone': picture(270, 370, phone(homeScreen)),
  'gifts/star-off': picture(
    100,
    100,
    fill(star(0, 3, 46, 23, 5, -90, 7), '#c9a877') + line(star(0, 3, 46, 23, 5, -90, 7), 7, '#9c7a4c'),
  ),
  'gifts/star-on': picture(100, 100, ICONS.star()),
  ...bite,
};
for (const made of Object.values(pictures)) made.page = 'gifts';
export default pictures;
