import type { Node, Vec2 } from '@/engine';

const TAKEN = -1;
const ascending = (cells: readonly number[]) => [...cells].sort((one, other) => one - other);

/** A wall between cells: no block may lie across it, and no chain goes through. */
export class BlockSquareWallLine {
  grids1: number[];
  grids2: number[];
  ndDash: Node | null = null;

  constructor(
    side1: readonly number[],
    side2: readonly number[],
    /** Its middle on the board. */
    readonly linePos: Vec2,
    /** 0 lies between two rows, 90 stands between two columns. */
    readonly angle: number,
  ) {
    this.grids1 = ascending(side1);
    this.grids2 = ascending(side2);
  }

  getLineSize(): number {
    return this.grids1.length;
  }

  /** The cells lie on different sides. */
  isSegmentationed(a: number, b: number): boolean {
    const { grids1, grids2 } = this;
    return (grids1.includes(a) && grids2.includes(b)) || (grids1.includes(b) && grids2.includes(a));
  }

  /** A block on these cells would lie across the wall. */
  isSegmentationBlock(cells: readonly number[]): boolean {
    return this.grids1.some((cell) => cells.includes(cell)) && this.grids2.some((cell) => cells.includes(cell));
  }

  copy(): BlockSquareWallLine {
    return new BlockSquareWallLine(this.grids1, this.grids2, { ...this.linePos }, this.angle);
  }

  /** Marks the cells of a block that has broken through; it has to cover as many on one side as on the other. */
  removeBlockGrids(cells: readonly number[]): void {
    const hit = (side: readonly number[]) => side.filter((cell) => cells.includes(cell)).length;
    if (!hit(this.grids1) || hit(this.grids1) !== hit(this.grids2)) return;
    const mark = (side: readonly number[]) => side.map((cell) => (cells.includes(cell) ? TAKEN : cell));
    this.grids1 = mark(this.grids1);
    this.grids2 = mark(this.grids2);
  }
}
