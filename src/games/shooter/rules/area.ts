/** A rectangle around its middle. */
export interface Area {
  x: number;
  y: number;
  w: number;
  h: number;
}

/**
 * Strict: areas 10 wide whose middles are 10 apart touch, but don't meet.
 */
export const meet = (one: Area, other: Area): boolean =>
  Math.abs(one.x - other.x) < (one.w + other.w) / 2 && Math.abs(one.y - other.y) < (one.h + other.h) / 2;
