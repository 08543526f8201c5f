import { type BagRow, type BlockRow, BlockType } from '../../config/rows';

export enum emBlockSquareBlockState {
  /** Linked to a producer. */
  Normal,
  Gray,
}

let lastTag = 0;

/** A block, wherever it lies. */
export class BlockSquareGridBlockData {
  readonly tagId = ++lastTag;
  /** The cells that it covers; none in the shop. */
  grids: readonly number[] = [];
  bagCfg: BagRow | null = null;
  state = emBlockSquareBlockState.Normal;
  /** Its slot in the shop, counted from 1; 0 on the board. */
  shopFromId = 0;

  constructor(public blockCfg: BlockRow) {}

  /** Bags stay where they are. */
  get isUnlocked(): boolean {
    return this.blockCfg.Type !== BlockType.Bag;
  }

  get isLinked(): boolean {
    return this.state === emBlockSquareBlockState.Normal;
  }
}
