import type { Vec2 } from '@/engine';

/** The line where bullets strike the king is the fight's 0; it lies so far above the window's middle on every phone. */
export const LINE = 80;

/** Where things stand, seen from that line. */
export const TABLE = {
  party: -398,
  /** Where skills and their numbers are seen: on his napkin. */
  king: 130,
  /** A chest flies in from the left, and floats around its height. */
  box: { x: -450, y: -180 },
} as const;

/** The party's wedge, in order of joining. */
export const WEDGE: readonly Vec2[] = [
  { x: 0, y: 0 },
  { x: -65, y: -50 },
  { x: 65, y: -50 },
  { x: -130, y: -100 },
  { x: 130, y: -100 },
];
/** Where a hero's bullets start. */
export const MUZZLE: Vec2 = { x: 34, y: 95 };
