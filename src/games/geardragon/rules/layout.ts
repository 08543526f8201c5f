import type { Vec2 } from '@/engine';

/** Where things stand in the gear dragon; the board hangs on the window's lower edge. */
export const WIDTH = 750;
/** The line that must hold, above the lower edge. */
export const WALL = 350;
/** First cell, above the lower edge; cells are 106 × 106, six in a row. */
const CELL = { x: -265, y: 277, size: 106, columns: 6 };

/** Taller windows have wider rows, so that the way down has as many. */
export const gapY = (height: number): number => Math.max((height - 450) / 8.84, (height - 549) / 8);

/** The middle of a cell, counted from 0, seen from the window's centre. */
export const cellPlace = (cell: number, height: number): Vec2 => ({
  x: CELL.x + CELL.size * (cell % CELL.columns),
  y: CELL.y - CELL.size * Math.floor(cell / CELL.columns) - height / 2,
});
