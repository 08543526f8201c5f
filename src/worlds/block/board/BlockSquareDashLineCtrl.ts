import type { Node } from '@/engine';
import { BaseCtrl } from '@/framework';
import { BlockSquareMapMgr } from './rules/BlockSquareMapMgr';
import type { BlockSquareWallLine } from './rules/BlockSquareWallLine';

/** A dashed wall. Where blocks have broken through, a piece of it is missing. */
export class BlockSquareDashLineCtrl extends BaseCtrl {
  /** One for each cell along the longest wall. */
  pieces: Node[] = [];
  private line: BlockSquareWallLine | null = null;

  init(line: BlockSquareWallLine): void {
    const length = line.getLineSize();
    const { gridWidth } = BlockSquareMapMgr.getInstance().getGridMap();
    this.line = line.copy();
    this.pieces.forEach((piece, i) => {
      piece.x = (i - (length - 1) / 2) * gridWidth;
    });
    this.updateLine();
  }

  removeBlockGrids(cells: readonly number[]): void {
    this.line?.removeBlockGrids(cells);
    this.updateLine();
  }

  updateLine(): void {
    const cells = this.line?.grids1 ?? [];
    this.pieces.forEach((piece, i) => {
      piece.active = i < cells.length && cells[i] >= 0;
    });
  }
}
