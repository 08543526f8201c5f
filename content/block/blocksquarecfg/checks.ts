import { checkWorldSet, sideArt } from '@content/main/configs/checks';
import type { ContentView } from '@tools/build/types';
import { type BlockRow, type BlockTables, BlockType } from '@/worlds/block/config/rows';

const BUNDLE = 'blocksquarecfg';
const PICTURES = 'blocksquaregrids';
const COLUMNS = 6;
const CELLS = COLUMNS * COLUMNS;
/** Beside the soldiers' windows, counted from 1: without a free one a window has no use for toys. */
const PORTS = [1, 13, 25];

const isCell = (cell: number) => cell >= 1 && cell <= CELLS;
const areNeighbours = (one: number, other: number) => {
  const [low, high] = [Math.min(one, other), Math.max(one, other)];
  return high - low === COLUMNS || (high - low === 1 && low % COLUMNS !== 0);
};
const sizeOf = ({ OccPos }: BlockRow) => OccPos.flat().reduce((sum, cell) => sum + cell, 0);

/** Everything that the block world's tables name and that isn't there, and boards that can't be played on. */
export function* checkBlockSet(content: ContentView): Generator<string> {
  yield* checkWorldSet(content, BUNDLE, sideArt(PICTURES, 'mainbg/'));
  const { BlockCfg, BagCfg, RougeBuffCfg, ...tables }: BlockTables = content.table(BUNDLE, 'GameJsonCfg');
  const block = (id: number) => BlockCfg.find(({ ID }) => ID === id);
  function* picture(who: string, path: string) {
    if (!content.has('frame', PICTURES, path)) yield `${who}: no picture "${path}"`;
  }

  for (const { ID, Img, grayImg, actionImg } of BlockCfg)
    for (const name of [Img, grayImg, actionImg]) if (name) yield* picture(`block ${ID}`, `grids/${name}`);
  for (const { ID, BlockType: id, BlockPos } of BagCfg) {
    const row = block(id);
    if (row?.Type !== BlockType.Bag || sizeOf(row) !== BlockPos.length) yield `bag ${ID}: block ${id} doesn't cover it`;
    for (const cell of BlockPos) if (!isCell(cell) || PORTS.includes(cell)) yield `bag ${ID}: lies on cell ${cell}`;
  }
  for (const { ID, Img, BuffType, Value } of RougeBuffCfg) {
    yield* picture(`offer ${ID}`, `buffsicons/${Img}`);
    if (BuffType === 2 && !block(Value)) yield `offer ${ID}: gives block ${Value}`;
  }
  for (const { id, PartitionPos = [] } of [...tables.LevelCfg, ...tables.NewCopyLevelCfg]) {
    for (const [side, beyond] of PartitionPos) {
      const isStraight = side.length === beyond.length && side.every((cell, i) => areNeighbours(cell, beyond[i]!));
      if (!isStraight || ![...side, ...beyond].every(isCell)) yield `level ${id}: a wall between ${side} and ${beyond}`;
    }
  }
}
