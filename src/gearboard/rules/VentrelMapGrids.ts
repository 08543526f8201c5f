/*
 * Converts between three ways of naming a place on a rectangular board: a running index, a row
 * with a column, and a point in the root node's space. The sizes are fixed at construction and
 * every conversion derives from them; what changes later is the data stored per index and the root
 * node. Neighbour lookups turn an index into row and column, take one step, and turn it back, with
 * -1 for no cell.
 */
import type { Graphics, Node, Vec2 } from '@/engine';
import type { VentrelGridData } from '../VentrelGameStu';

/** The neighbours of a cell are always visited in this order. */
export enum emGridDirection {
  Left,
  Down,
  Right,
  Up,
}
export const DIRECTIONS = [emGridDirection.Left, emGridDirection.Down, emGridDirection.Right, emGridDirection.Up];

const STEPS: Readonly<Record<emGridDirection, readonly [row: number, col: number]>> = {
  [emGridDirection.Left]: [0, -1],
  [emGridDirection.Down]: [1, 0],
  [emGridDirection.Right]: [0, 1],
  [emGridDirection.Up]: [-1, 0],
};

const NOWHERE = -1;

export interface Cell {
  row: number;
  col: number;
}

/** Geometry of the cells. The origin is the board's upper left corner; cells are counted row by row from 0. */
export class VentrelMapGrids<D = VentrelGridData> {
  readonly mapType = 0;
  readonly mapWidth: number;
  readonly mapHeight: number;
  /** The node in whose space the cells are. */
  ndRoot: Node | null = null;
  /**
   * Filled through setGridDataByIndex; an index that was not set yet reads as undefined.
   */
  private readonly cells: D[] = [];

  constructor(
    readonly rowNum: number,
    readonly colNum: number,
    readonly gridWidth: number,
    readonly gridHeight: number,
    /** -1: rows run downwards. */
    readonly dirUp: number,
  ) {
    this.mapWidth = colNum * gridWidth;
    this.mapHeight = rowNum * gridHeight;
  }

  /**
   * With 5 columns, row 2 and column 3 give 2 * 5 + 3 = 13; getRowColByIndex undoes it. Nothing is
   * checked here: column 5 of row 2 would give 15, the first cell of row 3.
   */
  getIndex(row: number, col: number): number {
    return row * this.colNum + col;
  }

  isInMapGrids(row: number, col: number): boolean {
    return row >= 0 && row < this.rowNum && col >= 0 && col < this.colNum;
  }

  isInMapGridIndex(index: number): boolean {
    return index >= 0 && index < this.rowNum * this.colNum;
  }

  getRowColByIndex(index: number): Cell {
    return { row: Math.floor(index / this.colNum), col: index % this.colNum };
  }

  /**
   * Rounds down, so points beside the board keep a negative row or column: with cells of 100 and
   * dirUp -1, y = -130 is row 1, and x = -10 is column -1. Truncating would pull the latter into
   * column 0.
   */
  getRowColByPos(point: Vec2): Cell {
    return {
      row: Math.floor((this.dirUp * point.y) / this.gridHeight),
      col: Math.floor(point.x / this.gridWidth),
    };
  }

  /** The cell at a point, -1 beside the board. */
  getIndexByPos(point: Vec2): number {
    const { row, col } = this.getRowColByPos(point);
    return this.isInMapGrids(row, col) ? this.getIndex(row, col) : NOWHERE;
  }

  /**
   * The centre of the cell, hence the halves: with cells of 100 and dirUp -1, cell (0, 0) lies at
   * (50, -50).
   */
  getPosByRowCol(row: number, col: number): Vec2 {
    return { x: (col + 0.5) * this.gridWidth, y: this.dirUp * (row + 0.5) * this.gridHeight };
  }

  getPosByIndex(index: number): Vec2 {
    const { row, col } = this.getRowColByIndex(index);
    return this.getPosByRowCol(row, col);
  }

  getGridData(row: number, col: number): D | undefined {
    return this.isInMapGrids(row, col) ? this.cells[this.getIndex(row, col)] : undefined;
  }

  getGridDataByIndex(index: number): D | undefined {
    return this.cells[index];
  }

  setGridDataByIndex(data: D, index: number): void {
    if (this.isInMapGridIndex(index)) this.cells[index] = data;
  }

  getAllDatas(): readonly D[] {
    return this.cells;
  }

  getFourIndex(index: number): number[] {
    return DIRECTIONS.map((direction) => this.getGridByDirectionIndex(index, direction)).filter((i) => i !== NOWHERE);
  }

  /** The neighbour in a direction, -1 when there is none. */
  getGridByDirectionIndex(index: number, direction: emGridDirection | null): number {
    // Left is 0, so the test is against null and not for falsiness.
    if (direction === null || !this.isInMapGridIndex(index)) return NOWHERE;
    const { row, col } = this.getRowColByIndex(index);
    const [down, right] = STEPS[direction];
    // Checked by row and column, not by index: left of the first column, index - 1 would be the
    // last cell of the row above.
    return this.isInMapGrids(row + down, col + right) ? this.getIndex(row + down, col + right) : NOWHERE;
  }

  getGridWorldPos(index: number): Vec2 {
    const pos = this.getPosByIndex(index);
    return this.ndRoot ? this.ndRoot.toWorld(pos) : pos;
  }

  checkBoardWidthRect(): void {}

  /** Draws the lines between the cells. */
  debugDraw(graphics: Graphics): void {
    const { rowNum, colNum, gridWidth, gridHeight, mapWidth, mapHeight, dirUp } = this;
    graphics.clear();
    for (let row = 0; row <= rowNum; row++) {
      const y = dirUp * row * gridHeight;
      graphics.line(0, y, mapWidth, y);
    }
    for (let col = 0; col <= colNum; col++) graphics.line(col * gridWidth, 0, col * gridWidth, dirUp * mapHeight);
    graphics.stroke(0xffffff, 2);
  }
}
