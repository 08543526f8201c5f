import type { Vec2 } from '../math';

/** The solver's polygons have no more corners than this. */
const CORNERS = 8;

const turn = (a: Vec2, b: Vec2, c: Vec2): number => (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);

function area(points: readonly Vec2[]): number {
  return points.reduce((sum, a, i) => {
    const b = points[(i + 1) % points.length];
    return sum + (a.x * b.y - b.x * a.y) / 2;
  }, 0);
}

const isConvex = (points: readonly Vec2[]): boolean =>
  points.every((a, i) => turn(a, points[(i + 1) % points.length], points[(i + 2) % points.length]) >= 0);

function isEar(points: readonly Vec2[], i: number): boolean {
  const [a, b, c] = [points.at(i - 1)!, points[i], points[(i + 1) % points.length]];
  if (turn(a, b, c) <= 0) return false;
  return !points.some(
    (p) => p !== a && p !== b && p !== c && turn(a, b, p) >= 0 && turn(b, c, p) >= 0 && turn(c, a, p) >= 0,
  );
}

/** Joins two pieces along an edge that they share, if the result is one piece again. */
function join(one: readonly Vec2[], other: readonly Vec2[]): Vec2[] | null {
  if (one.length + other.length - 2 > CORNERS) return null;
  for (let i = 0; i < one.length; i++) {
    const next = (i + 1) % one.length;
    const k = other.findIndex((p, j) => p === one[next] && other[(j + 1) % other.length] === one[i]);
    if (k < 0) continue;
    const rest = Array.from({ length: other.length - 2 }, (_, j) => other[(k + 2 + j) % other.length]);
    const joined = [...one.slice(0, i + 1), ...rest, ...one.slice(i + 1)];
    return isConvex(joined) ? joined : null;
  }
  return null;
}

/** Cuts an outline, which may be concave, into convex pieces. What has no area has none. */
export function convexPieces(outline: readonly Vec2[]): Vec2[][] {
  const points = area(outline) < 0 ? [...outline].reverse() : [...outline];
  const pieces: Vec2[][] = [];
  while (points.length > 2) {
    const ear = points.findIndex((_, i) => isEar(points, i));
    // Only corners without an area are left, or the outline crosses itself.
    const cut = Math.max(ear, 0);
    if (ear >= 0) pieces.push([points.at(cut - 1)!, points[cut], points[(cut + 1) % points.length]]);
    points.splice(cut, 1);
  }
  for (let i = 0; i < pieces.length; i++) {
    for (let k = pieces.length - 1; k > i; k--) {
      const joined = join(pieces[i], pieces[k]);
      if (!joined) continue;
      pieces[i] = joined;
      pieces.splice(k, 1);
      k = pieces.length;
    }
  }
  return pieces;
}
