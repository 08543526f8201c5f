/*
 * Plays random moves on a real board and checks after every step that the blocks' total worth
 * changed only by what was added, and that cells, blocks and shop slots agree about who lies
 * where. It also counts the steps after which no move is left. The choices made here come from the
 * seed, so a failing step can be looked for again with the same seed.
 */
import { expect, it } from 'vitest';
import { seededRandom } from '@/engine';
import { BlockSquareLevelDataMgr } from '../../battle/BlockSquareLevelDataMgr';
import { blockWorld } from '../../blockWorld';
import { openBoard } from '../testing/openBoard';
import { BlockBoard } from './BlockBoard';
import type { BlockSquareGridBlockData } from './BlockSquareGridBlockData';

type Block = BlockSquareGridBlockData;

const STEPS = 1500;
const SKILLS = [7, 8, 9, 11, 12, 13];
const board = () => BlockBoard.getInstance();

/**
 * A block that were in both places would count twice and so show up in the worth.
 */
const all = (): Block[] => [...board().blockMap.values(), ...board().slots.filter((block) => block !== null)];
/** In singles, which is what they were made of; two equal blocks make one. */
const worth = (): number =>
  all().reduce((sum, { blockCfg: { ID, Type } }) => sum + (Type === 1 ? 2 ** (ID - 1) : Type === 2 ? 1000 : 0), 0);

/** Everything that is wrong with where the blocks lie. */
function faults(): string[] {
  const { map, blockMap, slots } = board();
  const found: string[] = [];
  const taken = new Set<number>();
  for (const block of blockMap.values()) {
    const { grids, blockCfg, shopFromId } = block;
    if (shopFromId) found.push('on the board and in the shop');
    if (grids.length !== blockCfg.OccPos.flat().filter(Boolean).length) found.push(`${blockCfg.ID} has lost its shape`);
    if (map.checkBlockIsSegmentation(grids)) found.push(`${blockCfg.ID} lies across a wall`);
    for (const cell of grids) {
      if (taken.has(cell) || map.getBlock(cell) !== block) found.push(`cell ${cell} belongs to two`);
      taken.add(cell);
    }
  }
  // The loop above goes from blocks to cells; this one goes from cells to blocks and finds entries
  // that no block claims.
  for (let cell = 0; cell < 36; cell++) if (map.getBlock(cell) && !taken.has(cell)) found.push(`a ghost on ${cell}`);
  slots.forEach((block, i) => {
    if (block && (block.shopFromId !== i + 1 || block.grids.length))
      found.push(`slot ${i + 1} is wrong about its block`);
  });
  return found;
}

const places = Array.from({ length: 36 }, (_, i) => ({ x: 45 + 90 * (i % 6), y: -45 - 90 * Math.floor(i / 6) }));
/**
 * Each cell's middle, and the points half a cell to the right, down and both. Shapes with an even
 * number of columns or rows have their middle there: a pair on cells 0 and 1 is centred at 90,
 * -45.
 */
const corners = places.flatMap(({ x, y }) => [0, 45].flatMap((a) => [0, 45].map((b) => ({ x: x + a, y: y - b }))));

/** Something can be bought, opened or moved. */
function hasMove(): boolean {
  if (!board().isShopFull) return true;
  const own = all().filter(({ isUnlocked }) => isUnlocked);
  return own.some(
    (block) =>
      corners.some((place) => {
        const drop = board().plan(block, place);
        // Putting a block back on cells that it already covers is no move.
        const isSame = drop.to === 'board' && drop.cells.every((cell) => block.grids.includes(cell));
        return drop.to !== 'back' && !isSame;
      }) || own.some((other) => board().isTwin(other, block)),
  );
}

it.each([1, 2, 3, 4])('whatever somebody does, no block is lost and something can be done: %d', async (seed) => {
  const random = seededRandom(seed);
  // An empty list gives undefined in spite of the type, so the callers below have a fallback or a
  // check.
  const any = <T>(list: readonly T[]): T => list[Math.floor(random() * list.length)];
  await openBoard();
  const level = BlockSquareLevelDataMgr.getInstance();
  level.data = blockWorld.tables.getLevelCfgById(6);
  board().open({ soldier: () => {}, skill: () => {}, buffed: () => {} });
  let stuck = 0;
  for (let step = 0; step < STEPS; step++) {
    const before = worth();
    let more = 0;
    // Filled up again in every step, so that spending does not add up over the run.
    level.muscle = 1e9;
    // One throw picks the action. With a full shop, a throw between 0.36 and 0.37 falls through to
    // a drop.
    const dice = random();
    if (dice < 0.35) more = board().buy() ? 1 : 0;
    else if (dice < 0.36)
      board().openBag(any([...board().blockMap.values()].filter(({ bagCfg }) => bagCfg)) ?? all()[0]);
    else if (dice < 0.37 && !board().isShopFull) {
      board().addBlockToShop(blockWorld.tables.getBlockCfg(any(SKILLS))!);
      more = 1000;
    } else {
      const block = any(all().filter(({ isUnlocked }) => isUnlocked));
      if (block) board().drop(block, any(corners), Math.floor(random() * 5));
    }
    // Runs before the check, so whatever the update does must keep the worth too.
    board().update(random());
    // Merging leaves the sum alone: two blocks of id 1 count 1 + 1, the one of id 2 that they
    // become counts 2. The step is included only to show up in a failure.
    expect([step, worth() - before, faults()]).toEqual([step, more, []]);
    if (!hasMove()) stuck++;
  }
  expect(stuck).toBe(0);
});
