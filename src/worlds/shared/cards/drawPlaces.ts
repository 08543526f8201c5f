export interface Spot {
  readonly x: number;
  readonly y: number;
  readonly scale: number;
}

/** The mouth of the chest. */
export const MOUTH = { x: 0, y: -380 };
/** Where something rare is shown before it takes its place. */
export const STAGE: Spot = { x: 0, y: 236, scale: 2.1 };

const LINES = [3, 4, 3];
const STEP = { x: 170, y: 206 };

/** Where the cards of a draw come to lie: three, four, three; a single one stands large in the middle. */
export function drawPlace(index: number, count: number): Spot {
  if (count === 1) return { x: 0, y: 170, scale: 2.1 };
  let line = 0;
  let place = index % LINES.reduce((sum, length) => sum + length);
  while (place >= LINES[line]) place -= LINES[line++];
  return { x: (place - (LINES[line] - 1) / 2) * STEP.x, y: 356 - line * STEP.y, scale: 1.06 };
}
