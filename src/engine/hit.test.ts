/*
 * Checks the overlap tests on plain shapes first, then the colliders that carry local shapes into
 * the world. A concave outline is used throughout, since a test that only compared bounds or hulls
 * would wrongly report a hit in its gap.
 */
import { expect, test } from 'vitest';
import { BoxCollider, CircleCollider, hit, Node, PolygonCollider, type Vec2, v2 } from '.';

/**
 * Pairs up a flat list: `shape(1, 2, 3, 4)` gives the points (1, 2) and (3, 4).
 */
const shape = (...numbers: number[]): Vec2[] => numbers.flatMap((x, i) => (i % 2 ? [] : [v2(x, numbers[i + 1])]));
const square = (x: number, y: number, size: number): Vec2[] =>
  shape(x, y, x + size, y, x + size, y + size, x, y + size);
/** Open to the right, its gap from y 10 to 20. */
const horseshoe = shape(0, 0, 30, 0, 30, 10, 10, 10, 10, 20, 30, 20, 30, 30, 0, 30);

test.each([
  ['apart', square(40, 0, 5), false],
  ['in the gap', square(15, 12, 5), false],
  ['crossing an edge', square(25, 5, 10), true],
  ['inside', square(2, 12, 5), true],
  ['around', square(-10, -10, 60), true],
  ['touching a corner', square(30, 30, 5), true],
  ['without points', [], false],
])('a concave outline and a square %s', (_name, other, expected) => {
  // Both orders, because the containment check at the end of `polygonPolygon` takes a different
  // branch for 'inside' and 'around'.
  expect(hit.polygonPolygon(horseshoe, other)).toBe(expected);
  expect(hit.polygonPolygon(other, horseshoe)).toBe(expected);
});

test('circles and rectangles against each other', () => {
  expect(hit.circleCircle(v2(0, 0), 5, v2(9, 0), 4)).toBe(true);
  expect(hit.circleCircle(v2(0, 0), 5, v2(9.1, 0), 4)).toBe(false);
  // The centre lies in the gap, 5 away from the arms at y 10 and y 20: radius 4 misses, radius 5
  // just touches.
  expect(hit.polygonCircle(horseshoe, v2(20, 15), 4)).toBe(false);
  expect(hit.polygonCircle(horseshoe, v2(20, 15), 5)).toBe(true);
  expect(hit.polygonCircle(horseshoe, v2(5, 15), 1)).toBe(true);
  const rect = { x: 0, y: 0, width: 10, height: 10 };
  expect(hit.rectRect(rect, { x: 10, y: 9, width: 5, height: 5 })).toBe(true);
  expect(hit.rectRect(rect, { x: 11, y: 0, width: 5, height: 5 })).toBe(false);
  // From the corner (10, 10) the first centre is 3 and 4 away, exactly 5; the second is 4 and 4
  // away, and 32 exceeds 25.
  expect([hit.rectCircle(rect, v2(13, 14), 5), hit.rectCircle(rect, v2(14, 14), 5)]).toEqual([true, false]);
});

test('colliders answer in the world, also on nodes that were never active', () => {
  const unit = new Node();
  unit.setPosition(100, 0);
  unit.setScale(-2, 2);
  const circle = unit.addComponent(CircleCollider);
  circle.offset = v2(10, 0);
  circle.radius = 5;
  // The offset is mirrored, 100 - 2 * 10 = 80, while the radius stays positive: 5 * 2 = 10.
  expect(circle.worldCircle()).toEqual({ x: 80, y: 0, radius: 10 });
  const box = unit.addComponent(BoxCollider);
  box.size = v2(10, 20);
  expect(box.worldPoints()).toEqual(shape(110, -20, 90, -20, 90, 20, 110, 20));
  const polygon = unit.addComponent(PolygonCollider);
  expect(polygon.worldPoints()).toEqual([]);
  polygon.points = shape(1, 2, 3, 4, 5, 6);
  expect(polygon.worldPoints()).toEqual(shape(98, 4, 94, 8, 90, 12));
});
