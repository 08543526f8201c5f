import type { Vec2 } from '@/engine';

/** A rectangle that lies as the axes do, by its middle and half its size. */
export interface Box {
  x: number;
  y: number;
  halfX: number;
  halfY: number;
}

export const boxesMeet = (one: Box, other: Box): boolean =>
  Math.abs(one.x - other.x) <= one.halfX + other.halfX && Math.abs(one.y - other.y) <= one.halfY + other.halfY;

/** A rectangle that points in some direction. */
export interface Blade {
  /** Its middle. */
  x: number;
  y: number;
  /** Where it points, of length 1. */
  along: Vec2;
  halfLong: number;
  halfThick: number;
}

/** No line runs between the two: only their own four directions have to be tried. */
export function bladeMeets({ x, y, along, halfLong, halfThick }: Blade, box: Box): boolean {
  const dx = box.x - x;
  const dy = box.y - y;
  const cos = Math.abs(along.x);
  const sin = Math.abs(along.y);
  return (
    Math.abs(dx) <= box.halfX + cos * halfLong + sin * halfThick &&
    Math.abs(dy) <= box.halfY + sin * halfLong + cos * halfThick &&
    Math.abs(dx * along.x + dy * along.y) <= halfLong + cos * box.halfX + sin * box.halfY &&
    Math.abs(dx * along.y - dy * along.x) <= halfThick + sin * box.halfX + cos * box.halfY
  );
}
