/**
 * The drawing kit: a few outline functions (they return SVG path data, absolute, y down) and one way to paint a solid.
 * Every drawing has its pivot at 0,0 and looks to the right.
 */
export const INK = '#3a2618';
const SHADE = '#5a1f3f';

const round = (n: number) => Math.round(n * 10) / 10;
const nums = (...v: number[]) => v.map(round).join(' ');

const rgb = (hex: string) => [1, 3, 5].map((i) => Number.parseInt(hex.slice(i, i + 2), 16));

/** The colour between a and b. */
export function mix(a: string, b: string, t: number): string {
  const to = rgb(b);
  return `#${rgb(a)
    .map((v, i) =>
      Math.round(v + (to[i] - v) * t)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}
export const dark = (colour: string, t = 0.25) => mix(colour, SHADE, t);
export const light = (colour: string, t = 0.35) => mix(colour, '#fff8e0', t);

interface OutlinePoint {
  x: number;
  y: number;
  corner: boolean;
}

const parse = (points: string): OutlinePoint[] =>
  points
    .trim()
    .split(/\s+/)
    .map((point) => {
      const [x, y] = point.replace('*', '').split(',').map(Number);
      return { x, y, corner: point.endsWith('*') };
    });

/** A smooth outline through the points "x,y x,y x,y*"; a star makes a sharp corner. */
export function blob(points: string, closed = true, roundness = 0.38): string {
  const p = parse(points);
  const n = p.length;
  const at = (i: number) => (closed ? p[(i + n) % n] : p[Math.max(0, Math.min(n - 1, i))]);
  const control = (i: number, side: 1 | -1, to: OutlinePoint) => {
    const from = at(i);
    const length = Math.hypot(to.x - from.x, to.y - from.y) * roundness;
    const dx = from.corner ? to.x - from.x : side * (at(i + 1).x - at(i - 1).x);
    const dy = from.corner ? to.y - from.y : side * (at(i + 1).y - at(i - 1).y);
    const unit = length / (Math.hypot(dx, dy) || 1);
    return nums(from.x + dx * unit, from.y + dy * unit);
  };
  let d = `M${nums(p[0].x, p[0].y)}`;
  for (let i = 0; i < (closed ? n : n - 1); i++) {
    d += `C${control(i, 1, at(i + 1))} ${control(i + 1, -1, at(i))} ${nums(at(i + 1).x, at(i + 1).y)}`;
  }
  return d + (closed ? 'Z' : '');
}

/** Corners joined by bulging edges: fur, hair, clouds (points clockwise; a negative bulge bites inwards). */
export function tuft(points: string, bulge = 0.22): string {
  const p = parse(points);
  let d = `M${nums(p[0].x, p[0].y)}`;
  p.forEach((a, i) => {
    const b = p[(i + 1) % p.length];
    const k = a.corner ? 0 : bulge;
    d += `Q${nums((a.x + b.x) / 2 + (b.y - a.y) * k, (a.y + b.y) / 2 - (b.x - a.x) * k, b.x, b.y)}`;
  });
  return `${d}Z`;
}

export const poly = (points: string) =>
  `M${parse(points)
    .map((p) => nums(p.x, p.y))
    .join('L')}Z`;

export function ell(x: number, y: number, a: number, b = a): string {
  const p = a * 0.5523;
  const q = b * 0.5523;
  return (
    `M${nums(x - a, y)}C${nums(x - a, y - q, x - p, y - b, x, y - b)}C${nums(x + p, y - b, x + a, y - q, x + a, y)}` +
    `C${nums(x + a, y + q, x + p, y + b, x, y + b)}C${nums(x - p, y + b, x - a, y + q, x - a, y)}Z`
  );
}

/** A box with round corners. */
export function box(x: number, y: number, w: number, h: number, radius = 4): string {
  const r = Math.min(radius, w / 2, h / 2);
  const k = r * 0.45;
  const right = x + w;
  const low = y + h;
  return (
    `M${nums(x + r, y)}L${nums(right - r, y)}C${nums(right - k, y, right, y + k, right, y + r)}` +
    `L${nums(right, low - r)}C${nums(right, low - k, right - k, low, right - r, low)}` +
    `L${nums(x + r, low)}C${nums(x + k, low, x, low - k, x, low - r)}L${nums(x, y + r)}C${nums(x, y + k, x + k, y, x + r, y)}Z`
  );
}

/** Points on a circle with alternating radii: stars, cogs, suns. */
export function star(points: number, outer: number, inner = outer / 2, x = 0, y = 0, turn = -90): string {
  return poly(
    Array.from({ length: points * 2 }, (_, i) => {
      const a = ((turn + (i * 180) / points) * Math.PI) / 180;
      const r = i % 2 ? inner : outer;
      return `${round(x + Math.cos(a) * r)},${round(y + Math.sin(a) * r)}`;
    }).join(' '),
  );
}

/** A toothed wheel; its hole is for the caller to paint. */
export function cog(teeth: number, r: number, depth: number): string {
  const step = 360 / teeth;
  const at = (degrees: number, q: number) => {
    const a = (degrees * Math.PI) / 180;
    return `${round(Math.cos(a) * q)},${round(Math.sin(a) * q)}`;
  };
  return poly(
    Array.from({ length: teeth }, (_, i) => {
      const a = i * step;
      const low = r - depth;
      return [at(a - step * 0.32, low), at(a - step * 0.2, r), at(a + step * 0.2, r), at(a + step * 0.32, low)].join(
        ' ',
      );
    }).join(' '),
  );
}

const shift = (d: string, dx: number, dy: number) =>
  d.replace(/(-?[\d.]+)[ ,](-?[\d.]+)/g, (_, x, y) => nums(+x + dx, +y + dy));

/** Equal outlines get equal ids, so equal pictures are equal texts and several pictures can stand in one file. */
function clipId(d: string): string {
  let hash = 5381;
  for (let i = 0; i < d.length; i++) hash = (Math.imul(hash, 33) ^ d.charCodeAt(i)) >>> 0;
  return `k${hash.toString(36)}`;
}

export interface SolidStyle {
  /** Width of the shadow along the lower right edge. */
  s?: number;
  /** The shadow's height, if it differs. */
  sy?: number;
  /** Outline width. */
  w?: number;
  /** Decoration, clipped to the shape. */
  inner?: string;
  /** The white spot: x, y, radius x, radius y, turn. */
  hl?: readonly number[];
}

/** The one way to paint: flat colour, decoration, one shadow tone from the lower right, one highlight, ink outline. */
export function solid(
  d: string,
  fill: string,
  { s = 5, sy = s * 0.8, w = 5, inner = '', hl }: SolidStyle = {},
): string {
  let inside = inner;
  if (s) inside += `<path d="${d}${shift(d, -s, -sy)}" fill="${SHADE}" fill-rule="evenodd" opacity=".28"/>`;
  if (hl) {
    const [x, y, rx, ry, turn = 0] = hl;
    inside += `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" transform="rotate(${turn} ${x} ${y})" fill="#fff" opacity=".6"/>`;
  }
  const id = inside && clipId(d);
  return (
    `<path d="${d}" fill="${fill}"/>` +
    (inside && `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="url(#${id})">${inside}</g>`) +
    (w ? line(d, INK, w) : '')
  );
}

export const flat = (d: string, fill: string, opacity?: number) =>
  `<path d="${d}" fill="${fill}"${opacity ? ` opacity="${opacity}"` : ''}/>`;

export const line = (d: string, colour = INK, width = 3, opacity?: number) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${
    opacity ? ` opacity="${opacity}"` : ''
  }/>`;

/** A coloured line with an ink edge: cords, antennae, bands. */
export const cord = (d: string, colour: string, width: number, edge = 5) =>
  line(d, INK, width + edge) + line(d, colour, width);

export const put = (art: string, x = 0, y = 0, turn = 0, scale = 1) =>
  `<g transform="translate(${x} ${y})${turn ? ` rotate(${turn})` : ''}${scale === 1 ? '' : ` scale(${scale})`}">${art}</g>`;

export const flip = (art: string) => `<g transform="scale(-1 1)">${art}</g>`;

/** The same drawing at several places. */
export const each = <T>(items: readonly T[], draw: (item: T, index: number) => string) => items.map(draw).join('');
