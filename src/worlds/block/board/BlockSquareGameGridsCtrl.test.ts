/*
 * Plays the board with simulated fingers on a headless engine and checks the rules' state in
 * BlockBoard against what the views show. Before each test a battle is opened and meat is added,
 * so that purchases succeed. Positions are screen points counted from the middle at (375, 667),
 * with y growing upwards.
 */
import { beforeEach, expect, it } from 'vitest';
import { engine, Label, type Vec2 } from '@/engine';
import { runHeadless } from '@/host/HeadlessHost';
import { BlockSquaresPlayerMgr } from '../BlockSquaresPlayerMgr';
import type { BlockSquareGameCtrl } from '../battle/BlockSquareGameCtrl';
import { BlockSquareLevelDataMgr } from '../battle/BlockSquareLevelDataMgr';
import { openBlocks } from '../testing/openBlocks';
import { BlockSquareBlockCtrl } from './BlockSquareBlockCtrl';
import type { BlockSquareGameGridsCtrl } from './BlockSquareGameGridsCtrl';
import { BlockBoard } from './rules/BlockBoard';

const board = () => BlockBoard.getInstance();
const at = (x: number, y: number): Vec2 => ({ x: 375 + x, y: 667 + y });
const BUY = at(241, -587);
const slot = (n: number) => at(-307 + 108 * (n - 1), -587);
/**
 * Six cells to a row, 90 units each: cell 9 is column 3 of row 1, so x = 375 - 142 + 270 = 503 and
 * y = 667 - 5 - 90 = 572.
 */
const cell = (i: number) => at(-187 + 45 + 90 * (i % 6), 40 - 45 - 90 * Math.floor(i / 6));

let grids: BlockSquareGameGridsCtrl;

async function touch(phase: 'start' | 'move' | 'end' | 'cancel', { x, y }: Vec2, id = 1): Promise<void> {
  engine.touch(phase, id, x, y);
  await runHeadless(1 / 60);
}
async function tap(place: Vec2): Promise<void> {
  await touch('start', place);
  await touch('end', place);
  // Longer than the 0.1 s lock after a touch; without the wait the next touch would be ignored.
  await runHeadless(0.3);
}
async function drag(from: Vec2, to: Vec2, end: 'end' | 'cancel' = 'end'): Promise<void> {
  await touch('start', from);
  await touch('move', to);
  await touch(end, to);
  await runHeadless(0.3);
}
const idOn = (i: number) => board().map.getBlock(i)?.blockCfg.ID;
/**
 * Finds the view by the identity of its block, so it throws for an empty cell. The place is in the
 * board's space, where the middle of cell 0 is (45, -45).
 */
const shown = (i: number) => {
  const blocks = grids.blockRoot.getComponentsInChildren(BlockSquareBlockCtrl);
  const { x, y } = blocks.find(({ data }) => data === board().map.getBlock(i))!.node;
  return [x, y];
};

beforeEach(async () => {
  const home = await openBlocks();
  const ctrl = home.ndMain as BlockSquareGameCtrl;
  ctrl.btnStart.emit('click');
  await runHeadless(0.8);
  grids = ctrl.ventrelGrid;
  BlockSquareLevelDataMgr.getInstance().addGearMuscle(1000);
});

it('buys blocks, puts them down, merges them and takes them back into the shop', async () => {
  for (let i = 0; i < 3; i++) await tap(BUY);
  const price = grids.btnBuyBlock.getChildByPath('layout/text')!.getComponent(Label)!;
  expect(price.text).toBe(String(board().buyPrice));
  await drag(slot(1), cell(0));
  expect([idOn(0), shown(0), board().map.getBlock(0)!.isLinked]).toEqual([1, [45, -45], true]);
  // A cancelled touch drops the block where it is.
  await drag(slot(2), cell(1), 'cancel');
  // Both blocks are of the same kind, so they merge into ID 2 on cells 1 and 2: halfway between x
  // 135 and 225 is 180.
  await drag(slot(3), cell(1));
  expect([idOn(1), idOn(2), shown(1)]).toEqual([2, 2, [180, -45]]);
  await drag(cell(1), slot(2));
  expect([idOn(1), board().slots[1]?.blockCfg.ID]).toEqual([undefined, 2]);
});

it('two blocks that merge while a cycle ends are seen as the larger one', async () => {
  for (let i = 0; i < 2; i++) await tap(BUY);
  await drag(slot(1), cell(0));
  await touch('start', slot(2));
  await touch('move', cell(0));
  // Brings the end of the cycle close to the 0.08 s in which one block flies into the other.
  board().producers[0]!.cdTime = 0.1;
  await touch('end', cell(0));
  await runHeadless(1);
  expect([idOn(0), shown(0)]).toEqual([2, [90, -45]]);
});

it('a block that sleeps on the board wakes up in the shop', async () => {
  await tap(BUY);
  await drag(slot(1), cell(9));
  const [block] = grids.blockRoot.getComponentsInChildren(BlockSquareBlockCtrl);
  const [awake, asleep] = block!.imgSprs;
  expect(block!.ndSkin.frame).toBe(asleep);
  await drag(cell(9), slot(2));
  expect(block!.ndSkin.frame).toBe(awake);
});

it('a tap moves nothing, and a second finger neither drags nor drops', async () => {
  await tap(BUY);
  await tap(slot(1));
  expect(board().slots[0]?.blockCfg.ID).toBe(1);
  await touch('start', slot(1));
  await touch('start', cell(3), 2);
  await touch('end', cell(3), 2);
  expect(grids.drageBlock?.data === board().slots[0]).toBe(true);
  await touch('end', slot(1));
});

it('a bag goes with a tap, when it can be paid', async () => {
  const level = BlockSquareLevelDataMgr.getInstance();
  // Leaves exactly 20 meat: too little for the bag on cell 30, just enough for the one on cell 15.
  level.subGearMuscle(level.getGearMuscle() - 20);
  const count = board().blockMap.size;
  await tap(cell(30));
  expect(board().blockMap.size).toBe(count);
  await tap(cell(15));
  expect([board().blockMap.size, level.getGearMuscle()]).toEqual([count - 1, 0]);
  expect(BlockSquaresPlayerMgr.getInstance().getUserData().getUnlockBags()).toHaveLength(1);
});

it('the hand teaches until two blocks have merged', async () => {
  const player = BlockSquaresPlayerMgr.getInstance();
  expect(player.isInGuideGameShop()).toBe(true);
  for (let i = 0; i < 2; i++) await tap(BUY);
  await drag(slot(1), cell(0));
  expect(player.isInGuideGameShop()).toBe(true);
  await drag(slot(2), cell(0));
  // The lesson looks at the board in its update, so frames must pass before the guide is finished.
  await runHeadless(0.1);
  expect(player.isInGuideGameShop()).toBe(false);
});
