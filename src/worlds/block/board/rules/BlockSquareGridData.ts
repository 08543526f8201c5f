import type { BlockSquareGridBlockData } from './BlockSquareGridBlockData';

/** A cell of the board. */
export class BlockSquareGridData {
  block: BlockSquareGridBlockData | null = null;

  constructor(readonly gridIndex: number) {}
}
