/*
 * Keeps which block lies on which cell and turns places into cells and back. A dragged shape goes
 * from its middle through getGridPosArr to getFootprint, whose cells can then be tested against
 * the walls and entered with setGridBlockInfo. Nothing here tests for walls or occupied cells when
 * a block is entered; that is left to the caller.
 */
import type { Vec2 } from '@/engine';
import { OVCMSingleBase } from '@/framework';
import type { BlockRow } from '../../config/rows';
import type { BlockSquareGridBlockData } from './BlockSquareGridBlockData';
import { BlockSquareGridData } from './BlockSquareGridData';
import { BlockSquareMapGrids } from './BlockSquareMapGrids';
import { BlockSquareWallLine } from './BlockSquareWallLine';

const SIDE = 6;
const CELL = 90;
/**
 * Places have y pointing up while rows are counted downwards, so the middle of cell 7 is at 135,
 * -135.
 */
const ROWS_DOWN = -1;

function emptyGrid(): BlockSquareMapGrids {
  const grid = new BlockSquareMapGrids(SIDE, SIDE, CELL, CELL, ROWS_DOWN);
  for (let i = 0; i < SIDE * SIDE; i++) grid.setGridDataByIndex(new BlockSquareGridData(i), i);
  return grid;
}

/** The board of the battle that runs: who lies on which cell, and the walls. */
export class BlockSquareMapMgr extends OVCMSingleBase {
  lines: BlockSquareWallLine[] = [];
  private grid = emptyGrid();

  /** A battle begins. */
  init(): void {
    this.lines = [];
    this.grid = emptyGrid();
  }

  getGridMap(): BlockSquareMapGrids {
    return this.grid;
  }

  // ---------------------------------------------------------------------------------------------- cells

  getBlock(cell: number): BlockSquareGridBlockData | null {
    return this.grid.getGridDataByIndex(cell)?.block ?? null;
  }

  setGridBlockInfo(cells: readonly number[], block: BlockSquareGridBlockData | null): void {
    // Writes only the cells' side; the block's own grids have to be kept in step by the caller.
    // The cells must lie on the board, since the assertion checks nothing at run time.
    for (const cell of cells) this.grid.getGridDataByIndex(cell)!.block = block;
  }

  clearGridBlockInfo(cells: readonly number[]): void {
    this.setGridBlockInfo(cells, null);
  }

  /** Middle of the rectangle around the cells. */
  getGridArrCenterPoint(cells: readonly number[]): Vec2 {
    // Without cells, the minimum and maximum would be infinite and their sum NaN.
    if (!cells.length) return { x: 0, y: 0 };
    const places = cells.map((cell) => this.grid.getPosByIndex(cell));
    const middle = (values: number[]) => (Math.min(...values) + Math.max(...values)) / 2;
    return { x: middle(places.map(({ x }) => x)), y: middle(places.map(({ y }) => y)) };
  }

  /** Middles of the cells under a shape with this middle. */
  getGridPosArr(centre: Vec2, shape: BlockRow['OccPos']): Vec2[] {
    // The widest row sets the width. For the shape [[1, 1]] around 90, -45 the left edge is 0 and
    // the top 0, which gives the middles 45, -45 and 135, -45.
    const columns = Math.max(1, ...shape.map((row) => row.length));
    const left = centre.x - (columns * CELL) / 2;
    const top = centre.y + (shape.length * CELL) / 2;
    return shape.flatMap((row, u) =>
      row.flatMap((flag, d) => (flag ? [{ x: left + (d + 0.5) * CELL, y: top - (u + 0.5) * CELL }] : [])),
    );
  }

  /** The cells under a shape with this middle; -1 stands for what hangs over the edge. */
  getFootprint(centre: Vec2, shape: BlockRow['OccPos']): number[] {
    return this.getGridPosArr(centre, shape).map((place) => this.grid.getIndexByPos(place));
  }

  // ---------------------------------------------------------------------------------------------- walls

  addLine(side1: readonly number[], side2: readonly number[]): BlockSquareWallLine {
    const row = (cell = 0) => this.grid.getRowColByIndex(cell).row;
    // Only the first cell of each side is compared: 0 and 1 share a row, so the wall stands; 0 and
    // 6 do not, so it lies.
    const stands = row(side1[0]) === row(side2[0]);
    const middle = this.getGridArrCenterPoint([...side1, ...side2]);
    const line = new BlockSquareWallLine(side1, side2, middle, stands ? 90 : 0);
    this.lines.push(line);
    return line;
  }

  isSegmentationByLineWall(a: number, b: number): boolean {
    return this.lines.some((line) => line.isSegmentationed(a, b));
  }

  checkBlockIsSegmentation(cells: readonly number[]): boolean {
    // Both sides must be touched at the same wall; touching one side each of two walls does not
    // count.
    return this.lines.some((line) => line.isSegmentationBlock(cells));
  }
}
