import type { Vec2 } from '@/engine';

/** Below the window's upper edge: the first row. */
const TOP = 100;
/** Rows reach so far over the field's edges, and begin or end so near to the line that must hold. */
const BEYOND = 30;
const NEAR = 100;

export interface Field {
  width: number;
  /** Of the window. */
  height: number;
  /** The line that must hold. */
  wall: number;
  /** Between two rows, and how far the path swings out between them. */
  gapY?: number;
  gapX?: number;
}

/** To and fro down the field, and from the last bend to the middle of the wall. */
export function createPath({ width, height, wall, gapY = 100, gapX = 50 }: Field): Vec2[] {
  const path: Vec2[] = [];
  const end = { x: 0, y: wall };
  for (let row = 0; height / 2 - TOP - row * gapY > wall; row++) {
    const y = height / 2 - TOP - row * gapY;
    const side = row % 2 ? -1 : 1;
    const points = [
      { x: -side * (width / 2 + BEYOND), y },
      { x: side * (width / 2 - BEYOND), y },
      { x: side * (width / 2 - BEYOND + gapX), y: y - gapY / 2 },
    ];
    for (const point of points) {
      if (Math.abs(point.y - wall) <= NEAR) return [...path, end];
      path.push(point);
    }
  }
  return [...path.slice(0, -1), end];
}
