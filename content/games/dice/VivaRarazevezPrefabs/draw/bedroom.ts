import { C } from '@content/interface/draw/colours';
import { ICONS, type IconName } from '@content/interface/draw/icons';
import {
  circle,
  clip,
  fill,
  glint,
  group,
  lighten,
  line,
  mix,
  roundRect,
  shade,
  shape,
  star,
} from '@content/interface/draw/svg';

// The great bed under the lane, and the alarm clock. Drawn for a window 750 wide; y counts down from the bed's upper edge.

const PATCHES = ['#8fa6f0', '#b39cec', '#9cc3f4', '#c6a6ee'] as const;
const THREAD = 'stroke-dasharray="10 9" opacity=".65"';

const moon = (x: number, y: number, size: number, colour: string) =>
  group(x, y, fill('M6 -20A20 20 0 1 0 6 20A16 20 0 0 1 6 -20Z', colour), size);

/** What a patch of the quilt is embroidered with. */
const STITCHED: readonly ((colour: string) => string)[] = [
  (c) => fill(star(0, 0, 24, 12), c),
  () => '',
  (c) => moon(-2, 0, 1.15, c),
  () => '',
  (c) => fill(circle(-14, 8, 14) + circle(4, 0, 18) + circle(20, 9, 12) + roundRect(-26, 6, 56, 16, 8), c),
];

const PATCH = 150;
function quilt(top: number, bottom: number): string {
  const rows = Math.ceil((bottom - top) / PATCH);
  const cells = Array.from({ length: rows * 5 }, (_, i) => {
    const [row, column] = [Math.floor(i / 5), i % 5];
    const colour = PATCHES[(column + row * 2 + (row % 2)) % 4]!;
    const [x, y] = [-375 + column * PATCH, top + row * PATCH];
    return (
      fill(`M${x} ${y}h${PATCH + 1}v${PATCH + 1}h${-PATCH - 1}Z`, colour) +
      fill(`M${x + 12} ${y + 10}h${PATCH - 24}q-30 18 -60 18t-66 -18Z`, '#fff', 'opacity=".16"') +
      group(x + PATCH / 2, y + PATCH / 2, STITCHED[(i * 3 + row) % 5]!(lighten(colour, 0.28)))
    );
  });
  const seams = [
    ...Array.from({ length: 4 }, (_, i) => `M${-375 + (i + 1) * PATCH} ${top}V${bottom}`),
    ...Array.from({ length: rows }, (_, i) => `M-375 ${top + (i + 1) * PATCH}H375`),
  ].join('');
  return cells.join('') + line(seams, 9, '#7d8fdc', 'opacity=".45"') + line(seams, 3.5, '#fff', THREAD);
}

const pillow = (x: number, y: number, turn: number, size: number, colour: string, stripe: string) =>
  group(
    x,
    y,
    shape(
      'M-92 46Q-112 52 -104 28Q-108 0 -104 -30Q-112 -56 -90 -48Q0 -60 90 -48Q112 -56 104 -30Q108 0 104 28Q112 52 92 46Q0 56 -92 46Z',
      colour,
      {
        ink: 6 / size,
        dx: -7,
        dy: -8,
        dark: shade(colour, 0.18),
        inside: line('M-70 -60V60M-36 -60V60M36 -60V60M70 -60V60', 7, stripe, 'opacity=".7"'),
      },
    ) + glint(-72, -34, 6, 15, -14, 0.9),
    size,
    turn,
  );

const post = (x: number) =>
  shape(roundRect(x - 19, -34, 38, 150, 12), C.wood, { dx: -5, dy: 0, dark: C.woodDark }) +
  shape(circle(x, -42, 25), C.gold, { dx: -5, dy: -5, dark: C.goldDark }) +
  glint(x - 9, -52, 4.5, 8);

const carvings = (colour: string) =>
  moon(0, 52, 0.62, colour) +
  fill(
    [-250, -170, -90, 90, 170, 250].map((x, i) => star(x, 52, i % 3 === 1 ? 13 : 9, i % 3 === 1 ? 6 : 4)).join(''),
    colour,
  );

const HEAD = 'M-375 6Q-360 2 -330 2H330Q360 2 375 6V92H-375Z';
/** The board along which the soldiers march. */
const headboard = () =>
  shape(HEAD, C.wood, {
    dx: 0,
    dy: -10,
    dark: C.woodDark,
    inside:
      line('M-375 13H375', 6, C.woodLight) +
      fill(roundRect(-318, 30, 636, 40, 20), mix(C.wood, C.woodDark, 0.75)) +
      fill(roundRect(-318, 34, 636, 36, 18), mix(C.wood, C.woodDark, 0.45)) +
      carvings(mix(C.wood, C.woodDark, 0.95)),
  });

/** Sewn on beside the clock: what everybody hopes for. */
const hope = (x: number, y: number, turn: number, ...rows: readonly IconName[]) => {
  const h = 66 * rows.length + 14;
  const felt = roundRect(-98, -h / 2, 196, h, 18);
  return group(
    x,
    y,
    fill(felt, '#5a66c9', 'opacity=".35" transform="translate(4 7)"') +
      fill(felt, '#fff1dc') +
      line(roundRect(-90, -h / 2 + 8, 180, h - 16, 12), 3.5, '#e6a9b8', 'stroke-dasharray="9 8"') +
      rows
        .map((name, row) =>
          [-55, 0, 55].map((dx) => group(dx, (row - (rows.length - 1) / 2) * 64, ICONS[name](), 0.5)).join(''),
        )
        .join(''),
    0.92,
    turn,
  );
};

/** 750 wide, from the lane to below the lowest window. */
export function greatBed(height: number): string {
  const ground = `M-375 0H375V${height}H-375Z`;
  return clip(
    `M-400 -80H400V${height}H-400Z`,
    fill(ground, PATCHES[0]) +
      quilt(70, height) +
      pillow(-246, 118, -5, 1.18, '#fff6e4', '#ffc9dc') +
      pillow(246, 118, 5, 1.18, '#fff6e4', '#b9dcff') +
      pillow(0, 110, 0, 1.16, '#fffaf0', '#ffe0a0') +
      hope(-256, 552, -4, 'home', 'star') +
      hope(256, 552, 4, 'crown', 'helmet') +
      headboard() +
      post(-346) +
      post(346),
  );
}

/** How a die sinks into the quilt. */
export const dent = () =>
  fill(circle(0, 0, 112, 34), '#3d3f8f', 'opacity=".34"') +
  line(
    'M-132 -12Q-118 -26 -100 -30M132 -12Q118 -26 100 -30M-128 22Q-112 34 -92 38M128 22Q112 34 92 38',
    5,
    '#fff',
    'opacity=".5"',
  );

// ---- the alarm clock: body, dial, the part of the dial that fills, hands

const R = 84;
const bell = (side: 1 | -1) =>
  group(
    side * 58,
    -92,
    shape('M-34 14C-34 -30 34 -30 34 14Z', C.gold, { dark: C.goldDark, dx: -5, dy: -4 }) +
      shape(circle(0, -22, 7), C.gold, { ink: 5, dx: -2, dy: -2, dark: C.goldDark }) +
      glint(-14, -6, 4, 8, -50),
    1,
    side * 32,
  );
export const clockBody = (face: string = C.foe, dark: string = C.foeDark) =>
  line('M-62 74L-80 104M62 74L80 104', 24) +
  line('M-62 74L-78 101M62 74L78 101', 12, C.steelDark) +
  line('M0 -104V-122', 18) +
  line('M0 -104V-119', 8, C.steel) +
  shape(roundRect(-20, -138, 40, 22, 10), C.steel, { ink: 5.5, dx: -3, dy: -4 }) +
  bell(-1) +
  bell(1) +
  shape(circle(0, 0, R + 20), face, { ink: 7, dark, dx: -7, dy: -8 }) +
  line('M-86 -34A92 92 0 0 1 -34 -86', 7, '#fff', 'opacity=".75"') +
  fill(circle(0, 0, R), C.ink) +
  fill(circle(0, 0, R - 5), '#fff6df');
export const clockFill = () => fill(circle(0, 0, R - 5), '#7fdc52');
export const clockTicks = () =>
  Array.from({ length: 12 }, (_, i) => {
    const a = (i * Math.PI) / 6;
    const at = (r: number) => `${(r * Math.sin(a)).toFixed(1)} ${(-r * Math.cos(a)).toFixed(1)}`;
    return line(`M${at(i % 3 ? 70 : 64)}L${at(73)}`, i % 3 ? 4 : 6);
  }).join('');

/** On both sides of the bells, while it rings. */
export const clockRing = () =>
  [-1, 1]
    .map((side) => {
      const arcs = [0, 1].map(
        (i) =>
          `M${side * (106 + i * 19)} ${-84 - i * 6}Q${side * (126 + i * 22)} ${-58 - i * 4} ${side * (124 + i * 20)} ${-26 + i * 2}`,
      );
      return line(arcs.join(''), 14) + line(arcs.join(''), 6.5, '#fff3a0');
    })
    .join('');
