import type { BlockSquareMapGrids } from './BlockSquareMapGrids';

/** The cells beside a cell; -1 beyond the edge. */
type Look = (cell: number) => { left: number; down: number; right: number; up: number };
type Way = (at: Look, ...cells: number[]) => number[];

/** How a block becomes the next larger one, by its id: a single, a pair, a triple, an L, a square, two by three. */
const WAYS: Readonly<Record<number, readonly Way[]>> = {
  1: [(at, p) => [at(p).left, p], (at, p) => [p, at(p).right]],
  2: [(at, p, q) => [at(p).left, p, q], (at, p, q) => [p, q, at(q).right]],
  3: [(at, p, q) => [at(p).up, p, q], (at, _, p, q) => [at(p).up, p, q]],
  4: [(at, p, q, r) => [p, at(p).right, q, r]],
  5: [(at, p, q, r, s) => [at(p).up, at(q).up, p, q, r, s], (at, p, q, r, s) => [p, q, r, s, at(r).down, at(s).down]],
};

/** The cells that a block could have after a merge, the best ones first. Some may lie beyond the edge. */
export function growths(id: number, cells: readonly number[], grid: BlockSquareMapGrids): number[][] {
  const sorted = [...cells].sort((one, other) => one - other);
  const look: Look = (cell) => {
    const [left, down, right, up] = grid.getFourIndex(cell);
    return { left, down, right, up };
  };
  return (WAYS[id] ?? []).map((way) => way(look, ...sorted));
}
