import { PEOPLE } from '@content/figures/cast';
import { draw, soldier } from '@content/figures/Figure';
import { C, QUALITY } from '@content/interface/draw/colours';
import { ICONS } from '@content/interface/draw/icons';
import {
  circle,
  clip,
  fill,
  group,
  line,
  mix,
  outlined,
  picture,
  polygon,
  roundRect,
  shape,
  star,
  wedges,
} from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';

// What the store sells: packs of tickets, the pass, and faster battles.

const ticket = (x: number, y: number, size: number, turn: number) => group(x, y, ICONS.ticket(), size, turn);
const sparkle = (x: number, y: number, size: number) =>
  fill(star(x, y, size, size * 0.3, 4, -90, 1), '#fff') + fill(circle(x, y, size * 0.3), '#fff');

// ---- packs

const PACK = { w: 186, h: 182 };
const WINDOW = roundRect(-PACK.w / 2, -PACK.h / 2, PACK.w, PACK.h, 20);
const pack = ({ picture: light, frame }: { picture: string; frame: string }, goods: string): Picture =>
  picture(
    PACK.w + 24,
    PACK.h + 24,
    fill(WINDOW, mix(light, frame, 0.35)) +
      clip(
        WINDOW,
        fill(wedges(0, 18, 190, 9, 0.2), light) + fill(circle(0, 84, 84, 20), mix(frame, C.ink, 0.35), 'opacity=".35"'),
      ) +
      line(WINDOW, 5) +
      goods,
    { page: 'store' },
  );

const fan = () =>
  ticket(-40, 14, 1.05, -100) +
  ticket(40, 14, 1.05, -52) +
  ticket(0, 0, 1.2, -76) +
  sparkle(66, -58, 13) +
  sparkle(-66, -54, 10);

const BUCKET = polygon('-48 -12, 48 -12, 36 76, -36 76', 7);
const corn = (x: number, y: number, r: number) =>
  shape(circle(x, y, r), '#fff3c4', { ink: 5, dark: '#f2cf74', dx: -3, dy: -4 });
const bucket = () =>
  ticket(-30, -34, 0.86, -98) +
  ticket(31, -34, 0.86, -54) +
  ticket(0, -44, 0.92, -76) +
  [
    [-38, -14, 14],
    [38, -15, 14],
    [-14, -20, 15],
    [14, -18, 16],
  ]
    .map(([x, y, r]) => corn(x!, y!, r!))
    .join('') +
  shape(BUCKET, C.paper, {
    flat: true,
    inside:
      [-50, -16, 18].map((x) => fill(`M${x} -20H${x + 16}L${x * 0.74 + 13} 80H${x * 0.74 + 1}Z`, C.foe)).join('') +
      fill('M22 -20H60V80H16Z', C.ink, 'opacity=".1"'),
  }) +
  group(0, 34, fill(circle(0, 0, 22), C.paper) + line(circle(0, 0, 22), 5) + group(0, 0, ICONS.ticket(), 0.36));

const chest = () =>
  shape('M-70 2C-76 -50 -50 -66 0 -66C50 -66 76 -50 70 2Z', C.woodDark, { ink: 6 }) +
  fill('M-58 0C-62 -40 -42 -54 0 -54C42 -54 62 -40 58 0Z', C.woodDeep) +
  ticket(-40, -20, 0.82, -50) +
  ticket(42, -22, 0.82, 62) +
  ticket(-14, -40, 0.86, -82) +
  ticket(18, -36, 0.86, -58) +
  ticket(0, -12, 0.92, -8) +
  shape(roundRect(-72, 2, 144, 74, 11), C.wood, { ink: 6 }) +
  fill(roundRect(-69, 6, 138, 9, 4), C.woodLight) +
  [-52, 38].map((x) => fill(`M${x} 5H${x + 14}V73H${x}Z`, C.gold) + line(`M${x} 5V73M${x + 14} 5V73`, 5)).join('') +
  shape(roundRect(-18, -6, 36, 40, 8), C.gold, { ink: 6, dark: C.goldDark }) +
  fill(circle(0, 12, 6) + roundRect(-3, 12, 6, 13, 2), C.ink) +
  sparkle(66, -62, 14) +
  sparkle(-70, -48, 11) +
  sparkle(-26, -76, 9);

// ---- the stall

const STRIPE = 54;
const STRIPES = 13;
const DROP = 46;
const awning = () => {
  const left = (-STRIPES * STRIPE) / 2;
  const stripe = (i: number) => {
    const x = left + i * STRIPE;
    return `M${x} -42H${x + STRIPE}V${DROP - 27}A${STRIPE / 2} ${STRIPE / 2} 0 0 1 ${x} ${DROP - 27}Z`;
  };
  const all = Array.from({ length: STRIPES }, (_, i) => stripe(i));
  const edge = all.join('');
  return (
    all.map((d) => line(d, 10)).join('') +
    all.map((d, i) => fill(d, i % 2 ? C.paper : C.foe)).join('') +
    clip(
      edge,
      fill(`M${left} 8H${-left}V60H${left}Z`, C.ink, 'opacity=".1"') +
        fill(`M${left} -42H${-left}V-32H${left}Z`, '#fff', 'opacity=".35"'),
    ) +
    all.map((d) => line(d, 4.5)).join('')
  );
};
const keeper = () => {
  const figure = PEOPLE[2]!;
  const parts = Object.keys(figure.parts).filter((name) => name !== 'weapon');
  return group(0, 118, draw(figure, 'idle', 0, parts), 1.2);
};

// ---- the pass: no advertisement survives it

const clapper = () =>
  shape(roundRect(-62, -26, 124, 88, 10), C.purple, { ink: 7, dark: C.purpleDark }) +
  group(
    -62,
    -30,
    shape(roundRect(0, -24, 126, 24, 6), C.paper, {
      ink: 7,
      flat: true,
      inside: [14, 50, 86].map((x) => fill(`M${x} 2L${x + 14} -26H${x + 32}L${x + 18} 2Z`, C.ink)).join(''),
    }),
    1,
    -17,
  ) +
  // Beaten, and it shows.
  line('M-32 4L-16 20M-16 4L-32 20M16 4L32 20M32 4L16 20', 7, '#fff') +
  line('M-14 42C-6 33 6 33 14 42', 7, '#fff') +
  line('M62 -16L42 -6L54 8L36 18', 5);

const STAGE = { w: 500, h: 230 };
const BOARD = roundRect(-STAGE.w / 2, -STAGE.h / 2, STAGE.w, STAGE.h, 24);
const stage = (sky: string, light: string, ground: string, inner: string): Picture =>
  picture(
    STAGE.w + 12,
    STAGE.h + 70,
    fill(BOARD, sky) +
      clip(
        BOARD,
        fill(wedges(0, 40, 320, 12, 0.12), light) + fill(`M-260 76C-120 62 120 62 260 76V130H-260Z`, ground),
      ) +
      line(BOARD, 5) +
      inner,
    { page: 'store' },
  );
const shadow = (x: number, w: number) => fill(circle(x, 96, w, 9), C.ink, 'opacity=".2"');
const bump = (x: number, y: number, size: number, colour: string = C.gold) =>
  shape(star(x, y, size, size * 0.48, 5, -80, 3), colour, { ink: 5 });

const pass = () =>
  stage(
    '#ffd36b',
    '#ffe49a',
    '#f0b04a',
    shadow(-104, 58) +
      shadow(92, 76) +
      group(-108, 96, draw(soldier(1), 'attack', 0.5), 1.16) +
      group(94, 36, clapper(), 1, 13) +
      bump(10, -52, 21) +
      bump(78, -92, 16) +
      bump(176, -64, 18),
  );

// ---- faster battles

const wind = (lines: readonly (readonly [x: number, y: number, length: number])[]) =>
  lines.map(([x, y, length]) => line(`M${x} ${y}h${-length}`, 7, '#fff', 'opacity=".85"')).join('');
const dust = (x: number, y: number, r: number) => outlined(circle(x, y, r), '#fff7e2', 4);

const RIDE = { w: 190, h: 150 };
const ROAD = roundRect(-RIDE.w / 2, -RIDE.h / 2, RIDE.w, RIDE.h, 20);
const ride = (sky: string, ground: string, inner: string): Picture =>
  picture(
    RIDE.w + 30,
    RIDE.h + 90,
    fill(ROAD, sky) + clip(ROAD, fill(`M-100 44H100V80H-100Z`, ground)) + line(ROAD, 5) + inner,
    { page: 'store' },
  );

const runner = () =>
  wind([
    [-38, -40, 34],
    [-44, -10, 26],
    [-36, 18, 38],
  ]) +
  dust(-58, 52, 11) +
  dust(-40, 56, 8) +
  group(14, 62, draw(soldier(1), 'move', 0.2), 0.88, 8);

const rocket = () =>
  wind([
    [-74, -34, 14],
    [-70, 52, 18],
  ]) +
  group(
    4,
    30,
    shape('M-56 -12C-78 -18 -84 -4 -100 2C-84 6 -80 20 -56 14Z', '#ff9d2e', { ink: 5, dark: '#f2711c' }) +
      fill('M-56 -6C-68 -8 -72 -2 -80 1C-72 4 -68 10 -56 8Z', '#ffe27a') +
      shape(polygon('-52 -14, -66 -34, -36 -34, -18 -16', 5), C.foe, { ink: 5 }) +
      shape(polygon('-52 14, -66 34, -36 34, -18 16', 5), C.foe, { ink: 5 }) +
      shape('M-56 -20H20C54 -20 74 -6 82 0C74 6 54 20 20 20H-56Z', C.paper, {
        ink: 6,
        dark: '#d9cdb8',
        dx: 0,
        dy: -7,
      }) +
      clip('M-56 -20H20C54 -20 74 -6 82 0C74 6 54 20 20 20H-56Z', fill('M40 -24H90V24H40Z', C.foe)) +
      line('M-56 -20H20C54 -20 74 -6 82 0C74 6 54 20 20 20H-56Z', 6),
    1,
    -12,
  ) +
  group(-4, 40, draw(soldier(2), 'idle', 0, ['body', 'head', 'face', 'hat', 'armB', 'armF']), 0.82, -8) +
  group(-8, 20, shape(roundRect(-8, -2, 17, 28, 8), '#f2b98d', { ink: 5 }), 0.82, -34);

export default {
  'store/ADS1': pack(QUALITY.rare, fan()),
  'store/ADS2': pack(QUALITY.epic, bucket()),
  'store/ADS3': pack(QUALITY.legendary, chest()),
  'store/awning': picture(STRIPE * STRIPES + 14, 116, awning(), { page: 'store' }),
  'store/keeper': picture(190, 250, keeper(), { page: 'store' }),
  'store/pass': pass(),
  'store/runner': ride('#a8e0ff', '#e8cf94', runner()),
  'store/rocket': ride('#ffd36b', '#f0b04a', rocket()),
} satisfies Record<string, Picture>;
