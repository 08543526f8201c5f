/*
 * Pure geometry for shapes that touch or overlap, with touching counted as a hit. The polygon
 * tests look for contact between edges first and ask `pointPolygon` only when there is none, which
 * leaves one shape wholly inside the other or both apart. Distances are compared squared, which
 * spares the roots.
 */
import type { Rect, Vec2 } from './math';

type Points = readonly Vec2[];

function squaredDistanceToSegment(p: Vec2, a: Vec2, b: Vec2): number {
  const dx = b.x - a.x;
  const dy = b.y - a.y;
  const length = dx * dx + dy * dy;
  // How far along the segment the nearest point lies, held between its ends. Two equal corners or
  // a polygon of one point give length 0, where the division would yield NaN.
  const t = length === 0 ? 0 : Math.min(Math.max(((p.x - a.x) * dx + (p.y - a.y) * dy) / length, 0), 1);
  return (a.x + t * dx - p.x) ** 2 + (a.y + t * dy - p.y) ** 2;
}

/** Which side of the line through a and b the point lies on. */
const side = (a: Vec2, b: Vec2, p: Vec2): number => Math.sign((b.x - a.x) * (p.y - a.y) - (b.y - a.y) * (p.x - a.x));

/**
 * Only tells whether the point is in the box around the segment, so it's meaningful just for
 * points already known to lie on the line.
 */
const between = (a: Vec2, b: Vec2, p: Vec2): boolean =>
  p.x >= Math.min(a.x, b.x) && p.x <= Math.max(a.x, b.x) && p.y >= Math.min(a.y, b.y) && p.y <= Math.max(a.y, b.y);

function segmentsMeet(a: Vec2, b: Vec2, c: Vec2, d: Vec2): boolean {
  const [c1, d1, a1, b1] = [side(a, b, c), side(a, b, d), side(c, d, a), side(c, d, b)];
  if (c1 !== d1 && a1 !== b1) return true;
  // Segments on one line have 0 for all four sides and get past the check above. (0, 0)–(2, 0) and
  // (1, 0)–(3, 0) meet because (1, 0) lies between the first two.
  return (
    (c1 === 0 && between(a, b, c)) ||
    (d1 === 0 && between(a, b, d)) ||
    (a1 === 0 && between(c, d, a)) ||
    (b1 === 0 && between(c, d, b))
  );
}

function boundsMeet(one: Points, other: Points): boolean {
  for (const axis of ['x', 'y'] as const) {
    let [min, max, otherMin, otherMax] = [Infinity, -Infinity, Infinity, -Infinity];
    for (const p of one) {
      if (p[axis] < min) min = p[axis];
      if (p[axis] > max) max = p[axis];
    }
    for (const p of other) {
      if (p[axis] < otherMin) otherMin = p[axis];
      if (p[axis] > otherMax) otherMax = p[axis];
    }
    if (max < otherMin || otherMax < min) return false;
  }
  return true;
}

function pointPolygon(point: Vec2, polygon: Points): boolean {
  let inside = false;
  for (let i = 0, j = polygon.length - 1; i < polygon.length; j = i++) {
    const a = polygon[i];
    const b = polygon[j];
    // Counts the edges crossed on the way towards larger x; an odd number means inside. The strict
    // comparison at both ends counts a shared corner once and skips level edges, so the divisor is
    // never 0.
    if (a.y > point.y !== b.y > point.y && point.x < ((b.x - a.x) * (point.y - a.y)) / (b.y - a.y) + a.x) {
      inside = !inside;
    }
  }
  return inside;
}

/**
 * Do two shapes touch or overlap? All points are in one space, normally the world. Polygons are outlines without holes
 * and may be concave; one without points touches nothing.
 */
export const hit = {
  pointPolygon,

  circleCircle(a: Vec2, radiusA: number, b: Vec2, radiusB: number): boolean {
    return (a.x - b.x) ** 2 + (a.y - b.y) ** 2 <= (radiusA + radiusB) ** 2;
  },

  polygonCircle(polygon: Points, center: Vec2, radius: number): boolean {
    // `j` trails `i` by one and starts at the last corner, which closes the outline.
    for (let i = 0, j = polygon.length - 1; i < polygon.length; j = i++) {
      if (squaredDistanceToSegment(center, polygon[j], polygon[i]) <= radius * radius) return true;
    }
    return pointPolygon(center, polygon);
  },

  polygonPolygon(one: Points, other: Points): boolean {
    if (one.length === 0 || other.length === 0 || !boundsMeet(one, other)) return false;
    for (let i = 0, j = one.length - 1; i < one.length; j = i++) {
      for (let k = 0, l = other.length - 1; k < other.length; l = k++) {
        if (segmentsMeet(one[j], one[i], other[l], other[k])) return true;
      }
    }
    // No edges meet, so one corner speaks for its whole polygon.
    return pointPolygon(one[0], other) || pointPolygon(other[0], one);
  },

  rectRect(a: Rect, b: Rect): boolean {
    return a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;
  },

  rectCircle(rect: Rect, center: Vec2, radius: number): boolean {
    // The distance to the nearest point of the rectangle; it's 0 on an axis where the centre lies
    // within.
    const dx = center.x - Math.min(Math.max(center.x, rect.x), rect.x + rect.width);
    const dy = center.y - Math.min(Math.max(center.y, rect.y), rect.y + rect.height);
    return dx * dx + dy * dy <= radius * radius;
  },
};
