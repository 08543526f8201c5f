import { blob, box, dark, ell, flat, light, mix } from '@content/figures/paint';
import { blades, many, type Random, random } from './nature';

export interface Landscape {
  /** Above, half way, at the horizon. */
  sky: readonly [string, string, string];
  /** Sun or moon with its halo. */
  sun?: { x: number; y: number; r?: number; colour?: string; halo?: string };
  /** Lies over everything that is far away. */
  haze: string;
  /** What the path runs through, and its colour at the lower edge. */
  ground: readonly [string, string];
  path: string;
  /** Drawings from back to front. Nothing busy between 300 and 850, nothing in front of the path (1086 to 1204). */
  layers: Record<'sky' | 'far' | 'mid' | 'near' | 'front', string>;
  /** What lies on the path, flat and in its own tones. */
  paving: (random: Random) => string;
  /** What grows over the lower edge of the path; grass by default. */
  edge?: (x: number, y: number, size: number, i: number) => string;
}

export const WIDTH = 750;
export const HEIGHT = 1650;
/** The picture of the shortest window; taller ones see more above and below. */
const SHORTEST = 1334;

const TOP = (SHORTEST - HEIGHT) / 2;
/** The path: unevenly cut, a step darker at its upper edge, with a lip below as on the buttons. */
const PATH = { top: 1086, bottom: 1195 };

const gradient = (id: string, stops: readonly (readonly [offset: number, colour: string, alpha?: number])[]) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stops
    .map(([offset, colour, alpha = 1]) => `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${alpha}"/>`)
    .join('')}</linearGradient>`;
const area = (top: number, bottom: number, fill: string) =>
  `<rect y="${top}" width="${WIDTH}" height="${bottom - top}" fill="${fill}"/>`;

const sun = ({ x, y, r = 84, colour = '#fff6c9', halo = '#ffffff' }: NonNullable<Landscape['sun']>) =>
  flat(ell(x, y, r * 2.26), halo, 0.16) + flat(ell(x, y, r * 1.67), halo, 0.16) + flat(ell(x, y, r), colour);

function path({ path: colour, ground, paving, edge }: Landscape, seed: number): string {
  const r = random(seed);
  const points = (count: number, place: (i: number) => string) => Array.from({ length: count }, (_, i) => place(i));
  const upper = points(14, (i) => `${-40 + i * 64},${Math.round(PATH.top + r() * 8)}`);
  const lower = points(14, (i) => `${792 - i * 64},${Math.round(PATH.bottom + r() * 9)}`);
  const d = blob([...upper, ...lower].join(' '));
  const green = mix(ground[0], ground[1], 0.35);
  const grass: NonNullable<Landscape['edge']> = (x, y, size, i) =>
    blades(x, y, size, i % 2 ? green : light(green, 0.2));
  const over = points(16, (i) =>
    (edge ?? grass)(Math.round(12 + i * 49 + r() * 20), Math.round(1212 + r() * 5), 0.5 + r() * 0.25, i),
  );
  return (
    `<path d="${d}" fill="${dark(colour, 0.3)}" transform="translate(0 10)"/>${flat(d, colour)}<clipPath id="path${seed}"><path d="${d}"/></clipPath>` +
    `<g clip-path="url(#path${seed})">${flat(box(-20, 1080, 800, 15, 0), dark(colour, 0.14))}${paving(r)}</g>${over.join('')}`
  );
}

/** The whole picture as SVG, 750 × 1650; `seed` scatters the small things, and tells two landscapes in one file apart. */
export function drawLandscape(landscape: Landscape, seed: number): string {
  const { sky, haze, ground, layers } = landscape;
  const layer = (name: string, art: string) => `<g id="${name}">${art}</g>`;
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 ${TOP} ${WIDTH} ${HEIGHT}"><defs>` +
    gradient(`air${seed}`, [
      [0, sky[0]],
      [0.5, sky[1]],
      [0.7, sky[2]],
    ]) +
    gradient(`haze${seed}`, [
      [0, haze, 0],
      [0.75, haze, 0.75],
      [1, haze, 0.8],
    ]) +
    gradient(`ground${seed}`, [
      [0, ground[0]],
      [1, ground[1]],
    ]) +
    `</defs>${layer('sky', area(TOP, 1, sky[0]) + area(0, SHORTEST, `url(#air${seed})`) + (landscape.sun ? sun(landscape.sun) : '') + layers.sky)}` +
    layer('far', layers.far + area(700, 960, `url(#haze${seed})`)) +
    layer('mid', layers.mid) +
    layer('near', layers.near) +
    layer(
      'lane',
      area(1046, SHORTEST, `url(#ground${seed})`) +
        area(SHORTEST - 1, SHORTEST - TOP, ground[1]) +
        path(landscape, seed),
    ) +
    `${layer('front', layers.front)}</svg>`
  );
}

/** Lies in rows across the path. */
export const inRows = (
  random: Random,
  rows: number,
  draw: (x: number, y: number, row: number) => string,
  step = 78,
): string =>
  Array.from({ length: rows }, (_, row) =>
    Array.from({ length: Math.ceil(830 / step) }, (_, i) =>
      draw(-20 + i * step + (row % 2 ? step / 2 : 0) + random() * 22, 1105 + (row * 80) / (rows - 1), row),
    ).join(''),
  ).join('');

/** Lies anywhere on the path. */
export const strewn = (random: Random, count: number, draw: (x: number, y: number, i: number) => string): string =>
  Array.from({ length: count }, (_, i) => draw(Math.round(random() * WIDTH), Math.round(1106 + random() * 84), i)).join(
    '',
  );

export const spots =
  (colours: readonly string[], count = 34) =>
  (r: Random) =>
    strewn(r, count, (x, y, i) => flat(ell(x, y, 6 + r() * 9, 3 + r() * 2.5), colours[i % colours.length]));

/** Grass and flowers over the meadow in front, also where only tall windows look. */
export const meadow = (colours: readonly [string, string, string]) =>
  many(
    blades,
    [
      [140, 1252, 1],
      [262, 1262, 0.9],
      [404, 1250, 1.05],
      [556, 1256, 0.9],
      [712, 1250, 0.9],
    ],
    colours[0],
  ) +
  many(
    blades,
    [
      [196, 1306, 1.1],
      [322, 1314, 1],
      [486, 1304, 1.1],
      [580, 1324, 1],
    ],
    colours[1],
  ) +
  many(
    blades,
    [
      [228, 1368, 1.1],
      [414, 1392, 1],
      [524, 1366, 1.1],
      [150, 1424, 1],
      [318, 1448, 1.1],
      [470, 1456, 1],
    ],
    colours[2],
  );
