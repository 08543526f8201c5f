import type { Picture } from '@tools/build/types';
import { C } from './colours';

// Small pieces that everything else is drawn from. All return SVG text; y points down, as in SVG.

const channels = (colour: string) => [1, 3, 5].map((i) => Number.parseInt(colour.slice(i, i + 2), 16));
const hex = (values: number[]) =>
  `#${values
    .map((v) =>
      Math.max(0, Math.min(255, Math.round(v)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

export const mix = (a: string, b: string, t: number) => {
  const to = channels(b);
  return hex(channels(a).map((v, i) => v + (to[i]! - v) * t));
};
export const lighten = (colour: string, t = 0.35) => mix(colour, C.white, t);
/** The shadow tone of a colour: a little darker and warmer. */
export const shade = (colour: string, t = 0.27) => {
  const warm = [0x8a, 0x3c, 0x5a];
  return hex(channels(colour).map((v, i) => v * (1 - t) + ((v * warm[i]!) / 255) * t));
};

let ids = 0;
export const uniqueId = () => `i${++ids}`;
const n = (v: number) => +v.toFixed(2);

// ---- outlines

export const circle = (x: number, y: number, rx: number, ry = rx) =>
  `M${n(x - rx)} ${n(y)}A${n(rx)} ${n(ry)} 0 1 1 ${n(x + rx)} ${n(y)}A${n(rx)} ${n(ry)} 0 1 1 ${n(x - rx)} ${n(y)}Z`;

export const roundRect = (x: number, y: number, w: number, h: number, radius = 0) => {
  const r = n(Math.min(radius, w / 2, h / 2));
  const corner = (toX: number, toY: number) => `A${r} ${r} 0 0 1 ${n(toX)} ${n(toY)}`;
  return (
    `M${n(x + r)} ${n(y)}H${n(x + w - r)}${corner(x + w, y + r)}V${n(y + h - r)}${corner(x + w - r, y + h)}` +
    `H${n(x + r)}${corner(x, y + h - r)}V${n(y + r)}${corner(x + r, y)}Z`
  );
};

/** A point of an outline: x, y and, where it differs, the radius of its corner. */
export type Point = readonly [x: number, y: number, radius?: number];

/** Rounded polygon; plain points may be written as text: '0 0, 10 0, 5 8'. */
export const polygon = (outline: readonly Point[] | string, radius = 6) => {
  const points: readonly Point[] =
    typeof outline === 'string'
      ? outline.split(',').map((pair) => pair.trim().split(' ').map(Number) as [number, number])
      : outline;
  const count = points.length;
  const steps = points.map((p, i) => {
    const before = points[(i + count - 1) % count]!;
    const after = points[(i + 1) % count]!;
    const towards = (q: Point) => {
      const length = Math.hypot(q[0] - p[0], q[1] - p[1]);
      const t = Math.min(p[2] ?? radius, length / 2) / length;
      return `${n(p[0] + (q[0] - p[0]) * t)} ${n(p[1] + (q[1] - p[1]) * t)}`;
    };
    return `${i ? 'L' : 'M'}${towards(before)}Q${n(p[0])} ${n(p[1])} ${towards(after)}`;
  });
  return `${steps.join('')}Z`;
};

export const star = (x: number, y: number, outer: number, inner: number, tips = 5, turn = -90, radius = 3) =>
  polygon(
    Array.from({ length: 2 * tips }, (_, i) => {
      const a = ((turn + (i * 180) / tips) * Math.PI) / 180;
      const r = i % 2 ? inner : outer;
      return [x + r * Math.cos(a), y + r * Math.sin(a)] as const;
    }),
    radius,
  );

/** Every second wedge of a circle. */
export const wedges = (x: number, y: number, r: number, count: number, turn = 0) =>
  Array.from({ length: count }, (_, i) => {
    const a = turn + (i * 2 * Math.PI) / count;
    const b = a + Math.PI / count;
    const at = (angle: number) => `${n(x + r * Math.cos(angle))} ${n(y + r * Math.sin(angle))}`;
    return `M${n(x)} ${n(y)}L${at(a)}L${at(b)}Z`;
  }).join('');

// ---- drawing

export const fill = (d: string, colour: string, attributes = '') => `<path d="${d}" fill="${colour}" ${attributes}/>`;
export const line = (d: string, width = 6, colour: string = C.ink, attributes = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${attributes}/>`;
/** Keeps `inner` inside the outline. */
export const clip = (d: string, inner: string) => {
  const id = uniqueId();
  return `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="url(#${id})">${inner}</g>`;
};
/** A filled outline whose ink line lies wholly outside. */
export const outlined = (d: string, colour: string, width = 5, ink: string = C.ink) =>
  `<path d="${d}" fill="${colour}" stroke="${ink}" stroke-width="${width * 2}" stroke-linejoin="round"/>${fill(d, colour)}`;
export const glint = (x: number, y: number, r = 4, rx = r * 1.5, turn = -35, opacity = 0.75) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${r}" transform="rotate(${turn} ${x} ${y})" fill="#fff" opacity="${opacity}"/>`;
export const group = (x: number, y: number, inner: string, scale = 1, turn = 0, attributes = '') =>
  `<g transform="translate(${n(x)} ${n(y)})${turn ? ` rotate(${n(turn)})` : ''}${scale === 1 ? '' : ` scale(${n(scale)})`}" ${attributes}>${inner}</g>`;

export interface ShapeLook {
  /** width of the ink line, centred on the outline */
  ink?: number;
  inkColour?: string;
  /** no shadow tone */
  flat?: boolean;
  /** where the lit face lies against the shadow */
  dx?: number;
  dy?: number;
  dark?: string;
  /** drawn on the face, cut off at the outline */
  inside?: string;
}
/** The one recipe for a thing: flat colour, one shadow tone from the lower right, ink line. */
export const shape = (d: string, colour: string, look: ShapeLook = {}) => {
  const { ink = 6, inkColour = C.ink, flat = false, dx = -5, dy = -5, dark = shade(colour), inside = '' } = look;
  const border = ink ? line(d, ink, inkColour) : '';
  if (flat) return fill(d, colour) + (inside && clip(d, inside)) + border;
  const face = `<path d="${d}" transform="translate(${dx} ${dy})" fill="${colour}"/>`;
  return fill(d, dark) + clip(d, face + inside) + border;
};

// ---- pictures

/** A picture whose drawing has its origin in the middle. Ids are numbered anew, so that equal drawings are equal text. */
export const picture = (
  w: number,
  h: number,
  drawing: string,
  more: Omit<Picture, 'svg' | 'w' | 'h'> = {},
): Picture => {
  const names = new Map<string, string>();
  const inner = drawing.replace(/(id="|url\(#)(i\d+)/g, (_, start: string, id: string) => {
    if (!names.has(id)) names.set(id, `i${names.size + 1}`);
    return start + names.get(id);
  });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="${-w / 2} ${-h / 2} ${w} ${h}">${inner}</svg>`;
  return { svg, w, h, ...more };
};
/** A picture that stretches: the four borders keep their size. */
export const sliced = (
  w: number,
  h: number,
  slice: [left: number, top: number, right: number, bottom: number],
  drawing: string,
  more: Omit<Picture, 'svg' | 'w' | 'h'> = {},
): Picture => picture(w, h, drawing, { slice, trim: false, ...more });
