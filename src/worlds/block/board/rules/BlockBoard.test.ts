/*
 * Plays the block board through its public methods, with the tables that `openBoard` has loaded,
 * and checks merging, moving, the shop, bags, chains, soldiers and buffs. The board and the level
 * are single instances, so `beforeEach` sets them up anew and opens a battle without walls or
 * bags. What the board reports by itself lands in `sent`, `buffs` and `skills`. `put` and `give`
 * bring blocks in through the shop, as a player would get them. Cells count from 0 along rows of
 * six, so 6 lies below 0.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { engine } from '@/engine';
import type { VentrelSoldierData } from '@/gearboard';
import { BlockSquaresPlayerMgr } from '../../BlockSquaresPlayerMgr';
import { BlockSquareLevelDataMgr } from '../../battle/BlockSquareLevelDataMgr';
import { blockWorld } from '../../blockWorld';
import { openBoard } from '../testing/openBoard';
import { BlockBoard, type Drop } from './BlockBoard';
import type { BlockSquareGridBlockData } from './BlockSquareGridBlockData';

type Block = BlockSquareGridBlockData;
type Wall = [number[], number[]];

const board = () => BlockBoard.getInstance();
const level = () => BlockSquareLevelDataMgr.getInstance();
/**
 * `drop` wants the middle of a block, so the cells are turned into their common centre.
 */
const at = (cells: readonly number[]) => board().map.getGridArrCenterPoint(cells);
/** Beside the board. */
const NOWHERE = { x: -500, y: 0 };

let sent: number[] = [];
let buffs: [number, number][] = [];
let skills: number[] = [];

/** A board with these walls, without bags, and with this much meat. */
function open(walls: Wall[] = [], meat = 10_000, bags = false): void {
  const user = BlockSquaresPlayerMgr.getInstance().getUserData();
  // Bags already unlocked are left out by `placeBags`; unlocking all of them leaves the board
  // bare.
  const all = bags ? [] : blockWorld.tables.getBagCfgs().map(({ ID }) => ID);
  for (const bag of all) user.addUnlockBag(bag);
  level().muscle = meat;
  // Walls count cells from 1, as in the tables, and `BlockBoard.open` subtracts 1. They must be in
  // place before it runs.
  level().data = { ...level().data!, PartitionPos: walls } as never;
  board().open({
    soldier: ({ type }) => sent.push(type),
    skill: ({ blockCfg }) => skills.push(blockCfg.ID),
    buffed: (id, value) => buffs.push([id, value]),
  });
}

/** A block out of the shop on these cells, counted from 0. */
function put(id: number, ...cells: number[]): Block {
  board().addBlockToShop(blockWorld.tables.getBlockCfg(id)!);
  // The newest block fills the first free slot, so the last one taken is the right one only while
  // no gap lies before it and the shop wasn't full.
  const block = board().slots.findLast((one) => one !== null)!;
  expect(board().drop(block, at(cells)).to).toBe('board');
  return block;
}
const cellsOf = (block: Block) => [...block.grids].sort((a, b) => a - b);
const give = (id: number): Block => {
  board().addBlockToShop(blockWorld.tables.getBlockCfg(id)!);
  return board().slots.findLast((one) => one !== null)!;
};

beforeEach(async () => {
  await openBoard();
  // The listener reads these variables when it is called, so fresh arrays are enough to forget the
  // last test.
  [sent, buffs, skills] = [[], [], []];
  open();
});

describe('merging', () => {
  // Columns: block id, its cells, cells blocked beforehand, and the cells after the merge.
  it.each([
    ['a single grows to its left', 1, [8], [], [7, 8]],
    ['a single with a neighbour on the left grows to its right', 1, [8], [7], [8, 9]],
    ['a pair becomes a triple', 2, [8, 9], [], [7, 8, 9]],
    ['a triple becomes an L and gives up a cell', 3, [7, 8, 9], [], [1, 7, 8]],
    ['a triple below a block leans to the other side', 3, [7, 8, 9], [1], [2, 8, 9]],
    ['an L becomes a square', 4, [0, 6, 7], [], [0, 1, 6, 7]],
    ['a square grows upwards', 5, [6, 7, 12, 13], [], [0, 1, 6, 7, 12, 13]],
    ['a square at the upper edge grows downwards', 5, [0, 1, 6, 7], [], [0, 1, 6, 7, 12, 13]],
  ])('%s', (_, id, cells, taken, grown) => {
    const twin = put(id, ...cells);
    // Block 13 is a skill, which never merges, so it serves as a plain obstacle.
    for (const cell of taken) put(13, cell);
    const other = give(id);
    expect(board().drop(other, at(cells))).toMatchObject({ to: 'twin' });
    expect(cellsOf(twin)).toEqual(grown);
    expect([twin.blockCfg.ID, board().slots.filter(Boolean).length]).toEqual([id + 1, 0]);
    // The block that lay there is the one that grows; the dropped one disappears.
    expect(board().map.getBlock(grown[0]) === twin).toBe(true);
  });

  it('uses the cells that the moved block leaves', () => {
    const [left, right] = [put(1, 0), put(1, 1)];
    // The single on 0 can only grow to 1, where the moved block itself still lies.
    // `checkBlockIsCanMergeUpgrade` counts that cell as free.
    expect(board().drop(right, at([0])).to).toBe('twin');
    expect(cellsOf(left)).toEqual([0, 1]);
    expect(board().blockMap.size).toBe(1);
  });

  // Half beside its twin, the block covers empty cell 7 and the twin on 8. `plan` then finds two
  // different things below it and refuses.
  it.each<[string, number, number[], number[][], number[]]>([
    ['without room', 1, [8], [[7], [9]], [8]],
    ['half beside its twin', 2, [8, 9], [], [7, 8]],
    ['largest blocks', 6, [0, 1, 6, 7, 12, 13], [], [0, 1, 6, 7, 12, 13]],
    ['skills', 13, [8], [], [8]],
  ])('leaves blocks alone: %s', (_, id, cells, taken, target) => {
    put(id, ...cells);
    for (const cell of taken) put(12, ...cell);
    const block = give(id);
    expect(board().drop(block, at(target)).to).toBe('back');
    // It never left slot 1 and covers no cells.
    expect([block.shopFromId, block.grids.length]).toEqual([1, 0]);
  });

  it('merges in the shop too, and parks there', () => {
    const [one, two, pair] = [give(1), give(1), put(2, 3, 4)];
    // Beside the board the footprint contains -1, so only the slot decides.
    expect(board().drop(two, NOWHERE, 1).to).toBe('twin');
    expect([one.blockCfg.ID, one.shopFromId, board().slots[1]]).toEqual([2, 1, null]);
    expect(board().drop(pair, NOWHERE, 3).to).toBe('slot');
    // On cells 3 and 4 the pair slept, out of reach of a window. `stock` sets its state back to
    // normal.
    expect([pair.isLinked, board().blockMap.size, board().map.getBlock(3)]).toEqual([true, 0, null]);
    expect(board().drop(pair, NOWHERE, 1).to).toBe('twin');
    expect([one.blockCfg.ID, board().slots.filter(Boolean).length]).toEqual([3, 1]);
  });
});

describe('moving', () => {
  const back: Drop['to'] = 'back';
  it.each<[string, Wall[], number[], Drop['to']]>([
    ['over the edge', [], [5, 6], back],
    ['across a wall', [[[8], [9]]], [7, 8], back],
    [
      'along a wall',
      [
        [
          [1, 2],
          [7, 8],
        ],
      ],
      [0, 1],
      'board',
    ],
  ])('a pair %s', (_, walls, target, to) => {
    open(walls);
    const block = give(2);
    // Cell 5 ends the first row and 6 begins the second, so their centre would not lie over the
    // edge. A point beyond it is given instead.
    const place = target[0] === 5 ? { x: 540, y: -45 } : at(target);
    const drop = board().drop(block, place);
    expect(drop.to).toBe(to);
    if (drop.to === 'back' && walls.length) expect(drop.wall === board().map.lines[0]).toBe(true);
  });

  it('takes cells of its own', () => {
    const block = put(3, 6, 7, 8);
    // The new place overlaps the old one on 7 and 8: `plan` treats the block's own cells as empty,
    // and `take` clears them before `lay` fills the new ones.
    expect(board().drop(block, at([7, 8, 9])).to).toBe('board');
    expect([cellsOf(block), board().map.getBlock(6)]).toEqual([[7, 8, 9], null]);
  });
});

describe('the shop', () => {
  it('grows dearer and takes the last piece of meat', () => {
    Object.assign(board(), { buyPrice: 10, buyPriceScale: 1.5 });
    // Each price is rounded up: 10, 15, 22.5 to 23, 34.5 to 35, and 52.5 to 53 for the next. The
    // meat covers exactly the first four.
    level().muscle = 10 + 15 + 23 + 35;
    const prices = [1, 2, 3, 4].map(() => [board().buyPrice, board().buy()]);
    expect(prices).toEqual([10, 15, 23, 35].map((price) => [price, true]));
    expect([board().buyPrice, level().getGearMuscle(), board().buy()]).toEqual([53, 0, false]);
  });

  it('takes no meat when it is full', () => {
    for (let i = 0; i < 4; i++) board().buy();
    const meat = level().getGearMuscle();
    // `buy` looks for room before it subtracts the price; the other way round, a full shop would
    // swallow meat.
    expect([board().buy(), level().getGearMuscle()]).toEqual([false, meat]);
  });

  it('gives a block in a full shop the first slot, whose block goes on the board', () => {
    // The pair gets slot 1 and the singles fill the rest. `findRoom` begins at the upper left, so
    // the pair lands on 0 and 1, at the first window.
    const [first] = [give(2), give(1), give(1), give(1)];
    const skill = blockWorld.tables.getBlockCfg(13)!;
    board().addBlockToShop(skill);
    expect([board().slots[0]!.blockCfg.ID, cellsOf(first), first.isLinked]).toEqual([13, [0, 1], true]);
  });

  it('keeps the place of the block in the hand', () => {
    const held = give(2);
    for (let i = 0; i < 3; i++) give(1);
    board().held = held;
    board().addBlockToShop(blockWorld.tables.getBlockCfg(13)!);
    // With slot 1 in the hand, the block of slot 2 has to make room, so the held one can still go
    // back.
    expect([board().drop(held, NOWHERE).to, board().slots[0] === held]).toEqual(['back', true]);
  });
});

describe('bags', () => {
  it('are paid for once in an age', async () => {
    // `beforeEach` has unlocked every bag, so the board is prepared again to have some.
    await openBoard();
    open([], 20, true);
    const bags = () => [...board().blockMap.values()].filter(({ bagCfg }) => bagCfg);
    const [bag, dear] = [bags().find(({ bagCfg }) => bagCfg!.MeatConsume === 20)!, bags().at(-1)!];
    // The order matters: the dear bag must fail without touching the 20 pieces of meat, which then
    // pay for the other one.
    expect([board().openBag(dear), board().openBag(bag), level().getGearMuscle()]).toEqual([false, true, 0]);
    const left = bags().length;
    // A second battle lays out the bags anew, but not the one whose id the user data has kept.
    open([], 0, true);
    expect(bags()).toHaveLength(left);
    expect(board().plan(give(1), at([bags()[0]!.grids[0]!])).to).toBe('back');
  });
});

describe('chains', () => {
  it('run from cell to cell, through larger blocks, and not through walls', () => {
    // The wall stands between cells 6 and 12, counted from 0.
    open([[[7], [13]]]);
    const [near, pair, beyond, far] = [put(1, 0), put(2, 6, 7), put(1, 12), put(1, 35)];
    expect([near, pair, beyond, far].map(({ isLinked }) => isLinked)).toEqual([true, true, false, false]);
    // Cell 13 touches both 7 and 12, so the chain goes round the wall and wakes the block on 12 as
    // well.
    const corner = put(1, 13);
    expect([beyond, corner].map(({ isLinked }) => isLinked)).toEqual([true, true]);
  });

  it('tells who wakes up in which order, and when a chain finds another window', () => {
    unlockAll();
    const news: number[][] = [];
    board().open({
      soldier: () => {},
      skill: () => {},
      buffed: () => {},
      linked: ({ awake, asleep, joined }) => news.push([awake.length, asleep.length, joined.length]),
    });
    // 7 touches no window and falls asleep; 12 and 0 each lie at a window and wake up.
    const [, second] = [put(1, 7), put(1, 12), put(1, 0)];
    // This joins everything: 6 and 7 wake together. Nothing counts as joined, because both windows
    // already had a block of their own.
    put(1, 6);
    board().drop(second, at([35]));
    expect(news).toEqual([
      [0, 1, 0],
      [1, 0, 0],
      [1, 0, 0],
      [2, 0, 0],
      [0, 1, 0],
    ]);
  });
});

function unlockAll(): void {
  for (const producer of board().producers) {
    const soldier = producer.getSoldierData() as VentrelSoldierData;
    soldier.isUseful = true;
  }
}

describe('soldiers', () => {
  const run = (seconds: number) => {
    // A producer sends at most one soldier per update, so a single long step would lose the later
    // ones.
    for (let t = 0; t < seconds * 60; t++) board().update(1 / 60);
  };

  it('come one by one: the cycle’s own at once, then those of the blocks', () => {
    const { cycle } = board().producers[0]!;
    run(cycle - 0.05);
    expect(sent).toEqual([]);
    run(0.1);
    expect(sent).toEqual([1]);
    put(2, 0, 1);
    put(2, 2, 3);
    board().strongBlockNum = 1;
    // The cycle's own soldier leaves at once. The extras only start to wait then, since `endCycle`
    // resets the sending time, so they are not out yet.
    run(cycle);
    expect(sent).toHaveLength(2);
    run(1);
    // Two blocks with 3 and 1 more each.
    expect(sent).toHaveLength(2 + 8);
  });

  it('a skill block fires with each cycle, and blocks in two chains work in both', () => {
    unlockAll();
    // A soldier block on 0 and skills on 6 and 12 form one chain that reaches the first two
    // windows.
    for (const cell of [0, 6, 12]) put(cell ? 13 : 1, cell);
    engine.random = () => 0.5;
    const [first, second] = board().producers.map(({ cycle }) => cycle);
    run(second! + 0.1);
    // The first window ends as many cycles as fit into the second's, which adds one: with 4 and 10
    // seconds that would be 2 + 1 = 3. Both skills fire in each, so 6 times.
    const cycles = Math.floor(second! / first!) + 1;
    expect(skills).toEqual(Array(2 * cycles).fill(13));
  });
});

describe('buffs', () => {
  // Ids count from 1, the rows from 0.
  const take = (id: number) => board().addBuffs([blockWorld.tables.getData().RougeBuffCfg[id - 1]!]);
  it('go where they belong', () => {
    const meat = level().getGearMuscle();
    const { cycle } = board().producers[0]!;
    for (const id of [3, 4, 5, 7, 9, 13, 15]) take(id);
    expect([board().strongBlockNum, level().getOverGoldAddition(), level().getGearMuscle() - meat]).toEqual([
      1, 0.2, 20,
    ]);
    expect(board().producers[0]!.cycle).toBeLessThan(cycle);
    // The third producer has the extra soldier too, as the buff goes to all of them. Here 13 is
    // the id of a block, which came from buff 15.
    expect([board().producers[2]!.buffSoldierNum, board().slots[0]!.blockCfg.ID]).toEqual([1, 13]);
    // Here 13 is the id of a buff. The board keeps no such buff itself and passes it to the
    // listener.
    expect([buffs, level().buffSelectMaps.get(7)]).toEqual([[[13, 0.5]], 1]);
  });
});
