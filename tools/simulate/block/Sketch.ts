import { blockWorld } from '@/worlds/block/blockWorld';
import { BlockBoard } from '@/worlds/block/board/rules/BlockBoard';
import type { BlockSquareGridBlockData } from '@/worlds/block/board/rules/BlockSquareGridBlockData';
import { BlockType } from '@/worlds/block/config/rows';

export type Block = BlockSquareGridBlockData;

/** Something that can be done with a block: it comes to lie on these cells, or it and its twin do as one. */
export interface Move {
  readonly block: Block;
  readonly cells: readonly number[];
  readonly twin?: Block;
}

interface Toy {
  extras: number;
  isSkill: boolean;
  cells: readonly number[];
}

/** What one soldier of a type is worth: the second one shoots, and needs somebody to stand before it. */
const WORTH = [3.7, 7.8, 15];
const SIDE_JOB = 0.25;
const SKILL = 5;

const board = () => BlockBoard.getInstance();
const ownBlocks = (): Block[] => [...board().blockMap.values()].filter(({ isUnlocked }) => isUnlocked);

/** The board as a player has it in mind, who weighs hundreds of moves. */
export class Sketch {
  private readonly toys = new Map<Block, Toy>();
  private readonly there: (Toy | null)[] = Array(36).fill(null);
  /** Neighbours of each cell, without those behind a wall. */
  private readonly near: number[][];

  constructor() {
    const { map } = board();
    const grid = map.getGridMap();
    this.near = this.there.map((_, cell) =>
      grid.getFourIndex(cell).filter((next) => next >= 0 && !map.isSegmentationByLineWall(cell, next)),
    );
    for (const block of ownBlocks()) this.put(block, this.toyOf(block, block.grids));
  }

  private toyOf({ blockCfg: { Type, EffectValue } }: Block, cells: readonly number[]): Toy {
    return { extras: Type === BlockType.Soldier ? EffectValue : 0, isSkill: Type === BlockType.Skill, cells };
  }

  private put(block: Block, toy: Toy | undefined): void {
    if (!toy) return;
    this.toys.set(block, toy);
    for (const cell of toy.cells) this.there[cell] = toy;
  }

  private take(block: Block): Toy | undefined {
    const toy = this.toys.get(block);
    for (const cell of toy?.cells ?? []) this.there[cell] = null;
    this.toys.delete(block);
    return toy;
  }

  /** What `value` would be after the move. */
  after<T>({ block, cells, twin }: Move, value: () => T): T {
    const [old, oldTwin] = [this.take(block), twin && this.take(twin)];
    const made = this.toyOf(block, cells);
    if (twin) made.extras = blockWorld.tables.getBlockCfg(block.blockCfg.ID + 1)!.EffectValue;
    this.put(block, made);
    const result = value();
    this.take(block);
    this.put(block, old);
    if (twin) this.put(twin, oldTwin);
    return result;
  }

  linked(type: number): Set<Toy> {
    const found = new Set<Toy>();
    const start = board().producers[type - 1]!.nearGridIndex;
    if (!this.there[start]) return found;
    const chain = new Set([start]);
    for (const cell of chain) {
      found.add(this.there[cell]!);
      for (const next of this.near[cell]!) if (this.there[next]) chain.add(next);
    }
    return found;
  }

  /** Soldiers who come with each cycle, besides the first. */
  extras(type: number): number {
    let sum = 0;
    for (const { extras } of this.linked(type)) if (extras) sum += extras + board().strongBlockNum;
    return sum;
  }

  get linkedCount(): number {
    return new Set(openTypes().flatMap((type) => [...this.linked(type)])).size;
  }

  /** Strength of what the board sends within the next seconds. */
  output(seconds = 24): number {
    const sums = [0, 0, 0];
    let skills = 0;
    for (const { type, cdTime, buffSoldierNum, cycle } of board().producers) {
      if (!openTypes().includes(type)) continue;
      const cycles = cdTime > seconds ? 0 : 1 + (seconds - cdTime) / cycle;
      let extras = 0;
      for (const toy of this.linked(type)) {
        if (toy.isSkill) skills += cycles * SKILL;
        else extras += toy.extras + board().strongBlockNum;
      }
      sums[type - 1] = cycles * (1 + buffSoldierNum + extras) * WORTH[type - 1]!;
    }
    const [wall, shots] = [sums[0]! + sums[2]!, sums[1]!];
    return Math.sqrt((wall + SIDE_JOB * shots) * (shots + SIDE_JOB * wall)) + skills;
  }
}

export const openTypes = (): number[] => board().producers.flatMap(({ isUnlocked, type }) => (isUnlocked ? type : []));

/** All free places for a block. */
export function places(block: Block): Move[] {
  const { map } = board();
  const { OccPos } = block.blockCfg;
  const [columns, rows] = [Math.max(...OccPos.map((row) => row.length)), OccPos.length];
  const moves: Move[] = [];
  for (let row = 0; row <= 6 - rows; row++) {
    for (let col = 0; col <= 6 - columns; col++) {
      const cells = OccPos.flatMap((flags, u) => flags.flatMap((flag, d) => (flag ? 6 * (row + u) + col + d : [])));
      const isFree = cells.every((cell) => !map.getBlock(cell) || map.getBlock(cell) === block);
      if (isFree && !map.checkBlockIsSegmentation(cells)) moves.push({ block, cells });
    }
  }
  return moves;
}

/** All equal blocks on which it can be dropped. */
export const merges = (block: Block): Move[] =>
  ownBlocks().flatMap((twin) => {
    const cells = twin === block ? null : board().checkBlockIsCanMergeUpgrade(twin, block);
    return cells ? { block, twin, cells } : [];
  });

/** What may be done with the blocks that lie there. */
export const changes = (mayMerge: boolean): Move[] =>
  ownBlocks().flatMap((block) => [...(mayMerge ? merges(block) : []), ...places(block)]);

/** Does it as a finger would. */
export function act({ block, cells, twin }: Move): void {
  const { map } = board();
  board().drop(block, map.getGridArrCenterPoint(twin?.grids ?? cells));
}
