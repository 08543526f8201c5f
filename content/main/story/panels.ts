import { PEOPLE } from '@content/figures/cast';
import { draw, type Figure } from '@content/figures/Figure';
import { blob, ell, flat, INK, line, poly, put, solid } from '@content/figures/paint';
import type { Clip } from '@content/figures/poses';
import { drawLandscape } from '@content/scenery/Landscape';
import { SCENES } from '@content/scenery/scenes';

export const WIDTH = 600;
export const HEIGHT = 320;
const ZOOM = 1.15;
const EMPTY_HANDS = ['weapon', 'shield', 'ammo'];

export interface Pose {
  x: number;
  y?: number;
  size?: number;
  clip?: Clip;
  t?: number;
  /** Looks to the left. */
  back?: boolean;
  armed?: boolean;
  without?: readonly string[];
  turn?: number;
}

/** Somebody who stands in a panel. */
export function act(
  figure: Figure,
  { x, y = 284, size = 1, clip = 'idle', t = 0, back, armed = false, without = [], turn = 0 }: Pose,
) {
  const parts = Object.keys(figure.parts).filter(
    (name) => (armed || !EMPTY_HANDS.includes(name)) && !without.includes(name),
  );
  const art = draw(figure, clip, t, parts);
  const shade = turn ? '' : flat(ell(0, 0, 40, 8), INK, 0.2);
  return put(`<g transform="scale(${back ? -size : size} ${size})">${shade}${art}</g>`, x, y, turn);
}
export const [ugg, cog, grandma, tick] = PEOPLE;

/** A piece of an age's landscape, from its horizon down to the path; `x` is its left edge. What lies far outside the panel is left out: the rasteriser fails on it. */
export function place(age: number, x: number, width: number, top = 800, scenes = SCENES): string {
  const { landscape } = scenes[age - 1];
  const [w, h] = [width * ZOOM, HEIGHT * ZOOM];
  const view = `x="${x}" width="${width}" height="${HEIGHT}" viewBox="${(750 - w) / 2} ${top} ${w} ${h}"`;
  return drawLandscape(landscape, age)
    .replace(/width="\d+" height="\d+" viewBox="[^"]*"/, view)
    .replace(/<g id="sky">.*(?=<g id="far">)/s, `<rect y="600" width="750" height="500" fill="${landscape.sky[2]}"/>`)
    .replace(/<g id="front">.*(?=<\/svg>)/s, '');
}

/** One picture of the strip: what is inside its outline. */
export const panel = (outline: string, art: string) => {
  const d = poly(outline);
  return solid(d, '#fff3d6', { s: 0, w: 7, inner: art });
};

export const balloon = (x: number, y: number, w: number, h: number, tail: string, inside: string) =>
  solid(
    blob(
      `${x - w},${y} ${x - w * 0.7},${y - h} ${x + w * 0.7},${y - h} ${x + w},${y} ${x + w * 0.7},${y + h} ${x - w * 0.7},${y + h}`,
    ),
    '#fff',
    { s: 0, w: 5 },
  ) +
  solid(poly(tail), '#fff', { s: 0, w: 5 }) +
  flat(
    blob(
      `${x - w + 5},${y} ${x - w * 0.7},${y - h + 4} ${x + w * 0.7},${y - h + 4} ${x + w - 5},${y} ${x + w * 0.7},${y + h - 4} ${x - w * 0.7},${y + h - 4}`,
    ),
    '#fff',
  ) +
  put(inside, x, y);

export const question = line('M-9 -8Q-8 -20 2 -19T11 -8Q10 -2 2 2V8', INK, 7) + flat(ell(2, 18, 4.4), INK);
export const exclamation = line('M0 -19V6', INK, 7.5) + flat(ell(0, 18, 4.6), INK);
