/*
 * Triangulates filled and stroked paths into one mesh with smooth edges. Each shape becomes a flat
 * x, y outline, miters finds a normal for each of its points, and fills and strokes set vertices
 * along these normals, fading from the solid colour to 0 over the width `soft`. All of them append
 * to the same mesh, so each notes its first vertex number before it adds any.
 */
import { earcut } from 'pixi.js';
import type { Path, Shape } from '../ui/Graphics';
import { packColor, tinted } from './color';

/** Triangles with a colour for each vertex (premultiplied ABGR). */
export interface ColorMesh {
  positions: number[];
  colors: number[];
  indices: number[];
}

interface Paint {
  color: number;
  alpha: number;
}

/** Turns shapes into triangles. `soft` is the width of their smooth edge in units: about one pixel. */
export function meshOf(paths: readonly Path[], soft: number, tint = 0xffffff, opacity = 1): ColorMesh {
  const mesh: ColorMesh = { positions: [], colors: [], indices: [] };
  const look = ({ color, alpha }: Paint) => packColor(tinted(color, tint), alpha * opacity);
  for (const { shapes, fill, stroke } of paths) {
    const lines = shapes.map((shape) => ({
      points: outline(shape, soft),
      closed: shape.kind !== 'poly' || shape.closed,
    }));
    // All fills of a path come before its strokes, so a stroke also lies over the fills of the
    // path's other shapes.
    if (fill) for (const { points } of lines) addFill(mesh, points, look(fill), soft);
    if (stroke)
      for (const { points, closed } of lines) addStroke(mesh, points, closed, look(stroke), stroke.width, soft);
  }
  return mesh;
}

function outline(shape: Shape, soft: number): number[] {
  if (shape.kind === 'poly') return withoutRepeats(shape.points);
  // A full turn ends on its first point, but rounding may keep the two from being equal, so the
  // last pair is cut off here without comparing.
  if (shape.kind === 'ellipse') return arc(shape.x, shape.y, shape.radiusX, shape.radiusY, 0, 4, soft).slice(0, -2);
  const { x, y, width, height } = shape;
  // Capped at half the shorter side: a 40 by 20 rectangle with radius 15 gets 10. Neighbouring
  // arcs then meet, and withoutRepeats drops points that coincide exactly.
  const r = Math.min(shape.radius, width / 2, height / 2);
  if (r <= 0) return [x, y, x + width, y, x + width, y + height, x, y + height];
  const corner = (cx: number, cy: number, quarter: number) => arc(cx, cy, r, r, quarter, 1, soft);
  return withoutRepeats([
    ...corner(x + width - r, y + height - r, 0),
    ...corner(x + r, y + height - r, 1),
    ...corner(x + r, y + r, 2),
    ...corner(x + width - r, y + r, 3),
  ]);
}

/** Counter-clockwise from `quarter` over `count` quarters; no point of the polygon is a tenth of a pixel off. */
function arc(x: number, y: number, rx: number, ry: number, quarter: number, count: number, soft: number): number[] {
  // A chord over the angle `step` strays from the arc by r * (1 - cos(step / 2)), solved here for
  // a tenth of `soft`. With soft 1 and radius 50 the step is about 0.127, which makes 13 steps a
  // quarter. `soft` must be above 0, or the number of steps becomes infinite.
  const step = Math.acos(Math.max(0, 1 - (soft * 0.1) / Math.max(rx, ry, soft))) * 2;
  const steps = Math.max(2, Math.ceil(Math.PI / 2 / step)) * count;
  const points: number[] = [];
  for (let i = 0; i <= steps; i++) {
    const angle = (quarter + (i / steps) * count) * (Math.PI / 2);
    points.push(x + rx * Math.cos(angle), y + ry * Math.sin(angle));
  }
  return points;
}

function withoutRepeats(points: readonly number[]): number[] {
  const result: number[] = [];
  for (let i = 0; i + 1 < points.length; i += 2) {
    // On an empty result at() gives undefined, so the first point is kept.
    if (points[i] !== result.at(-2) || points[i + 1] !== result.at(-1)) result.push(points[i]!, points[i + 1]!);
  }
  const closes = result.length > 4 && result[0] === result.at(-2) && result[1] === result.at(-1);
  return closes ? result.slice(0, -2) : result;
}

function addFill(mesh: ColorMesh, points: number[], solid: number, soft: number): void {
  // Fewer than three points enclose nothing.
  if (points.length < 6) return;
  const start = mesh.positions.length / 2;
  const normals = miters(points, true);
  // miters points to the right of the line, which is outward only when the outline runs
  // counter-clockwise; the sign makes it outward for both directions.
  const side = isClockwise(points) ? -1 : 1;
  const count = points.length / 2;
  for (let i = 0; i < count; i++) {
    const [x, y, nx, ny] = [points[i * 2]!, points[i * 2 + 1]!, normals[i * 2]! * side, normals[i * 2 + 1]! * side];
    // Two vertices a point: the even one half of `soft` inside and solid, the odd one as far
    // outside and clear.
    mesh.positions.push(x - nx * soft * 0.5, y - ny * soft * 0.5, x + nx * soft * 0.5, y + ny * soft * 0.5);
    mesh.colors.push(solid, 0);
    join(mesh, start + i * 2, start + ((i + 1) % count) * 2, 1);
  }
  // earcut numbers the outline's points; doubled, point 3 becomes start + 6, its inner vertex, so
  // the solid body ends where the soft band begins.
  for (const index of earcut(points, undefined, 2)) mesh.indices.push(start + index * 2);
}

/** Four rails: clear, solid, solid, clear. */
function addStroke(mesh: ColorMesh, line: number[], closed: boolean, solid: number, width: number, soft: number): void {
  if (line.length < 4) return;
  const start = mesh.positions.length / 2;
  const normals = miters(line, closed);
  // Never thinner than `soft`, or the two solid rails would cross. Width 10 with soft 1 gives
  // rails at 5.5, 4.5, -4.5 and -5.5; width 0 gives 1, 0, 0 and -1.
  const half = Math.max(width, soft) / 2;
  const rails = [half + soft / 2, half - soft / 2, soft / 2 - half, -half - soft / 2];
  const count = line.length / 2;
  for (let i = 0; i < count; i++) {
    for (const rail of rails) {
      mesh.positions.push(line[i * 2]! + normals[i * 2]! * rail, line[i * 2 + 1]! + normals[i * 2 + 1]! * rail);
    }
    mesh.colors.push(0, solid, solid, 0);
    if (i + 1 < count || closed) join(mesh, start + i * 4, start + ((i + 1) % count) * 4, 3);
  }
}

/** Bands between the rails of two neighbouring points. */
function join(mesh: ColorMesh, from: number, to: number, bands: number): void {
  for (let i = 0; i < bands; i++) mesh.indices.push(from + i, to + i, to + i + 1, from + i, to + i + 1, from + i + 1);
}

/** At each point the way to the right of the line, as long as keeps a parallel line at distance 1; sharp corners are cut. */
function miters(points: readonly number[], closed: boolean): number[] {
  const count = points.length / 2;
  const normal = (from: number, to: number): [number, number] => {
    const dx = points[to * 2]! - points[from * 2]!;
    const dy = points[to * 2 + 1]! - points[from * 2 + 1]!;
    // Two equal points have length 0; dividing by 1 instead keeps NaN out of the mesh.
    const length = Math.hypot(dx, dy) || 1;
    return [dy / length, -dx / length];
  };
  const result: number[] = [];
  for (let i = 0; i < count; i++) {
    // The ends of an open line have only one segment and use its normal alone. That takes at least
    // two points, which addStroke checks beforehand.
    const before = i > 0 || closed ? normal((i + count - 1) % count, i) : normal(i, i + 1);
    const after = i + 1 < count || closed ? normal(i, (i + 1) % count) : before;
    const x = before[0] + after[0];
    const y = before[1] + after[1];
    // A straight line adds up to a square of 4, scale 0.5 and length 1; a right angle to 2, scale
    // 1 and length 1.41. The floor of 0.5 holds the length below 2.83 where the line nearly turns
    // back.
    const scale = 2 / Math.max(x * x + y * y, 0.5);
    result.push(x * scale, y * scale);
  }
  return result;
}

/**
 * Twice the signed area by the shoelace formula, negative for clockwise when y points up.
 */
function isClockwise(points: readonly number[]): boolean {
  let sum = 0;
  for (let i = 0; i < points.length; i += 2) {
    const j = (i + 2) % points.length;
    sum += points[i]! * points[j + 1]! - points[j]! * points[i + 1]!;
  }
  return sum < 0;
}
