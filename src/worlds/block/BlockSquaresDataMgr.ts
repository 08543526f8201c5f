import { type DungeonRow, findRow, type GearLevelRow, type GiftRow, mainWorld, WorldTables } from '@/player';
import { enumBlockSquareGearParameterCfg } from './config/BlockSquareGameEnumData';
import type { BagRow, BlockRow, BlockTables } from './config/rows';

/** The block world's tables. */
export class BlockSquaresDataMgr extends WorldTables {
  protected override readonly paramIds = enumBlockSquareGearParameterCfg;

  override getData(): BlockTables {
    return super.getData() as BlockTables;
  }

  getBlockCfg(id: number): BlockRow | undefined {
    return findRow(this.getData().BlockCfg, 'ID', id);
  }

  getBagCfgs(): readonly BagRow[] {
    return this.getData().BagCfg ?? [];
  }

  /** Experience of a battle; bosses give it at the same pace. */
  override getExpLevelCfg(level: number): GearLevelRow | undefined {
    return findRow(this.getData().LevelUpCfg, 'Level', level) as GearLevelRow | undefined;
  }

  override getBossExpLevelCfg(level: number): GearLevelRow | undefined {
    return this.getExpLevelCfg(level);
  }

  /** Gift codes are those of the main world. */
  override getCode(code: string): GiftRow | undefined {
    return mainWorld.tables.getCode(code);
  }

  /** One ladder serves every daily dungeon. */
  override getNewCopyLevelCfgList(): readonly DungeonRow[] {
    return this.getData().NewCopyLevelCfg ?? [];
  }

  override getNewCopyLevelCfgById(_dungeon: number, id: number): DungeonRow | undefined {
    return this.getNewCopyLevelCfgList()[id - 1];
  }
}
