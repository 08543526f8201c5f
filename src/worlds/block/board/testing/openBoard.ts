import { blockSet } from '@content/block/blocksquarecfg/set';
import { startPlayer } from '@/player/testing/startPlayer';
import { BlockSquaresPlayerMgr } from '../../BlockSquaresPlayerMgr';
import { BlockSquareGameDatas } from '../../battle/BlockSquareGameDatas';
import { blockWorld } from '../../blockWorld';

/** A new run of the program in which the block world's first level has begun; its board stays closed. */
export async function openBoard(storage?: Map<string, string>): Promise<BlockSquareGameDatas> {
  await startPlayer({ storage });
  blockWorld.tables.data = blockSet();
  const player = BlockSquaresPlayerMgr.getInstance();
  player.preloadData();
  player.initUnlocks();
  const battle = new BlockSquareGameDatas();
  battle.initData();
  return battle;
}
