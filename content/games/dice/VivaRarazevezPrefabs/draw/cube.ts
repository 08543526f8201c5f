import { C } from '@content/interface/draw/colours';
import { fill, line, mix, type Point, polygon } from '@content/interface/draw/svg';

// A box in space, seen from above at a slant. Every side is a flat drawing, laid on by one affine map.

type Vector = readonly [x: number, y: number, z: number];
/** Three directions of the box: right, down (towards the viewer), up. */
export type Turn = readonly [Vector, Vector, Vector];

/** Steeper than 45 degrees: the top is the side that counts. */
const SLANT = (70 * Math.PI) / 180;
const [SIN, COS] = [Math.sin(SLANT), Math.cos(SLANT)];

export const FLAT: Turn = [
  [1, 0, 0],
  [0, 1, 0],
  [0, 0, 1],
];

/** Turned around an axis, after another turn. */
export function turned([ax, ay, az]: Vector, degrees: number, from: Turn = FLAT): Turn {
  const length = Math.hypot(ax, ay, az);
  const [x, y, z] = [ax / length, ay / length, az / length];
  const a = (degrees * Math.PI) / 180;
  const [c, s] = [Math.cos(a), Math.sin(a)];
  const turn = ([px, py, pz]: Vector): Vector => {
    const along = (x * px + y * py + z * pz) * (1 - c);
    return [
      px * c + (y * pz - z * py) * s + x * along,
      py * c + (z * px - x * pz) * s + y * along,
      pz * c + (x * py - y * px) * s + z * along,
    ];
  };
  return [turn(from[0]), turn(from[1]), turn(from[2])];
}

const add = (a: Vector, b: Vector, t: number): Vector => [a[0] + b[0] * t, a[1] + b[1] * t, a[2] + b[2] * t];
const seen = ([x, y, z]: Vector): readonly [number, number] => [x, y * SIN - z * COS];
/** How much a direction points to the viewer. */
const facing = ([, y, z]: Vector) => y * COS + z * SIN;

export interface Box {
  /** Length of an edge. */
  size: number;
  /** What the edges are made of. */
  colour: string;
  /** Drawings of 100 × 100 around the origin: top, front, right, back, left, below. */
  sides: readonly string[];
  ink?: number;
  /** Only what is on the sides. */
  bare?: boolean;
}

const FACE = 'M-46 -32Q-46 -46 -32 -46H32Q46 -46 46 -32V32Q46 46 32 46H-32Q-46 46 -46 32Z';

/** The box around the origin. */
export function drawBox({ size, colour, sides, ink = 5, bare = false }: Box, turn: Turn = FLAT): string {
  const h = size / 2;
  const [right, down, up] = turn;
  const minus = (v: Vector): Vector => [-v[0], -v[1], -v[2]];
  // Direction out of the side, then the drawing's right and down.
  const faces: readonly (readonly [Vector, Vector, Vector])[] = [
    [up, right, down],
    [down, right, minus(up)],
    [right, minus(down), minus(up)],
    [minus(down), minus(right), minus(up)],
    [minus(right), down, minus(up)],
    [minus(up), right, minus(down)],
  ];
  const corners = [-1, 1].flatMap((a) =>
    [-1, 1].flatMap((b) => [-1, 1].map((c) => seen(add(add(add([0, 0, 0], right, a * h), down, b * h), up, c * h)))),
  );
  const outline = polygon(hull(corners), size * 0.16);
  const light = (out: Vector) => mix(colour, C.ink, Math.max(0, 0.34 - 0.34 * (out[2] * 0.8 - out[0] * 0.35 + 0.2)));
  const shown = faces
    .map((face, i) => ({ face, art: sides[i] ?? '', towards: facing(face[0]) }))
    .filter(({ towards }) => towards > 0.04)
    .sort((a, b) => a.towards - b.towards);
  const drawn = shown.map(({ face: [out, x, y], art }) => {
    const [ex, ey] = [seen(x), seen(y)];
    const [mx, my] = seen(add([0, 0, 0], out, h));
    const k = size / 100;
    const matrix = [ex[0] * k, ex[1] * k, ey[0] * k, ey[1] * k, mx, my].map((v) => +v.toFixed(3));
    return `<g transform="matrix(${matrix.join(' ')})">${bare ? '' : fill(FACE, light(out))}${art}</g>`;
  });
  return (bare ? '' : line(outline, ink * 2) + fill(outline, mix(colour, C.ink, 0.3))) + drawn.join('');
}

/** The smallest polygon around some points, clockwise. */
function hull(points: readonly (readonly [number, number])[]): Point[] {
  const sorted = [...points].sort((a, b) => a[0] - b[0] || a[1] - b[1]);
  const half = (list: typeof sorted) => {
    const out: (readonly [number, number])[] = [];
    for (const p of list) {
      while (out.length > 1) {
        const [a, b] = [out[out.length - 2]!, out[out.length - 1]!];
        if ((b[0] - a[0]) * (p[1] - a[1]) - (b[1] - a[1]) * (p[0] - a[0]) > 0.01) break;
        out.pop();
      }
      out.push(p);
    }
    return out.slice(0, -1);
  };
  return [...half(sorted), ...half(sorted.reverse())];
}
