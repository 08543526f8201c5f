import { engine, type Vec2 } from '@/engine';
import { OVCMSingleBase } from '@/framework';
import { BlockSquaresPlayerMgr } from '../../BlockSquaresPlayerMgr';
import { BlockSquareLevelDataMgr } from '../../battle/BlockSquareLevelDataMgr';
import { BlockSquaresSoldierMgr } from '../../battle/BlockSquaresSoldierMgr';
import { blockWorld } from '../../blockWorld';
import { type BlockRow, BlockType, type RougeBuffRow } from '../../config/rows';
import { BlockProducer } from './BlockProducer';
import { BlockSquareGridBlockData, emBlockSquareBlockState } from './BlockSquareGridBlockData';
import { BlockSquareMapMgr } from './BlockSquareMapMgr';
import type { BlockSquareWallLine } from './BlockSquareWallLine';
import { growths } from './growth';

type Block = BlockSquareGridBlockData;

/** What becomes of a block that is dropped. */
export type Drop =
  /** It lies down on free cells. */
  | { readonly to: 'board'; readonly cells: readonly number[] }
  /** It and its twin become a larger block, which covers no cells in the shop. */
  | { readonly to: 'twin'; readonly twin: Block; readonly cells: readonly number[] }
  | { readonly to: 'slot'; readonly slot: number }
  /** It goes where it came from; a wall may have been in its way. */
  | { readonly to: 'back'; readonly wall?: BlockSquareWallLine };

/** How the chains have changed. */
export interface LinkNews {
  /** All blocks that hang on a producer now, in the order in which they were found. */
  readonly chain: readonly Block[];
  /** Those of them that did not before. */
  readonly awake: readonly Block[];
  readonly asleep: readonly Block[];
  /** Producers that have found into the chain of another. */
  readonly joined: readonly BlockProducer[];
}

/** Hears what happens on the board by itself. */
export interface BoardListener {
  /** A new block lies in the shop. */
  stocked?(block: Block): void;
  /** It had to make room for another one, and went on the board. */
  displaced?(block: Block): void;
  lost?(block: Block): void;
  linked?(news: LinkNews): void;
  /** A cycle has ended; these blocks had a share in it. */
  cycled?(producer: BlockProducer, blocks: readonly Block[]): void;
  soldier(producer: BlockProducer): void;
  skill(block: Block): void;
  /** A buff for those who fight. */
  buffed(id: number, value: number): void;
}

const TYPES = [1, 2, 3];
const SLOTS = 4;
const SINGLE = 1;
/** What buffs are for. */
const [ONCE, NEW_BLOCK, LASTING] = [1, 2, 3];
/** Those that the board keeps itself, by their ids. */
const [STRONGER_BLOCKS, RESULT_GOLD, MEAT, FASTER, MORE_SOLDIERS, MUCH_MEAT] = [3, 4, 5, 7, 9, 16];

/**
 * The rules of the block board: all that a player or a simulation can do with it. Cells are counted from 0, slots of the
 * shop from 1.
 */
export class BlockBoard extends OVCMSingleBase {
  readonly map = BlockSquareMapMgr.getInstance();
  readonly producers = TYPES.map((type) => new BlockProducer(type, this.map.getGridMap().getIndex(2 * (type - 1), 0)));
  /** All blocks on the board by their tags, bags too. */
  readonly blockMap = new Map<number, Block>();
  readonly slots: (Block | null)[] = Array<null>(SLOTS).fill(null);
  buyPrice = 0;
  buyPriceScale = 1;
  /** More soldiers from every soldier block. */
  strongBlockNum = 0;
  /** The block in the player's hand. It keeps its place until it is dropped. */
  held: Block | null = null;
  private listener: BoardListener | null = null;
  private chained: ReadonlySet<number> = new Set();

  private get level(): BlockSquareLevelDataMgr {
    return BlockSquareLevelDataMgr.getInstance();
  }

  // ---------------------------------------------------------------------------------------------- a battle

  /** A battle begins, on an empty board but for its bags and walls. */
  open(listener: BoardListener): void {
    const { map, level } = this;
    this.empty();
    this.listener = listener;
    this.placeBags();
    const fromNull = (side: readonly number[]) => side.map((cell) => cell - 1);
    for (const [side1, side2] of level.getPartitions()) map.addLine(fromNull(side1), fromNull(side2));
    const soldiers = BlockSquaresSoldierMgr.getInstance();
    for (const producer of this.producers) producer.setSoldierData(soldiers.getSoldierData(producer.type));
    const [shop] = blockWorld.tables.getData().BlockShopCfg;
    this.buyPrice = shop.MeatNum;
    this.buyPriceScale = shop.TimeMuValue;
  }

  close(): void {
    this.empty();
    this.buyPrice = 0;
    this.buyPriceScale = 1;
    this.level.endClear();
    for (const producer of this.producers) producer.endClear();
  }

  private empty(): void {
    this.listener = null;
    this.map.init();
    this.blockMap.clear();
    this.chained = new Set();
    this.slots.fill(null);
    this.held = null;
    this.strongBlockNum = 0;
  }

  // ---------------------------------------------------------------------------------------------- bags

  private placeBags(): void {
    const { tables } = blockWorld;
    const open = BlockSquaresPlayerMgr.getInstance().getUserData().getUnlockBags();
    for (const bag of tables.getBagCfgs()) {
      const row = tables.getBlockCfg(bag.BlockType);
      if (!row || open.includes(bag.ID)) continue;
      const block = new BlockSquareGridBlockData(row);
      const cells = bag.BlockPos.map((cell) => cell - 1);
      block.bagCfg = bag;
      this.lay(block, cells);
    }
  }

  /** Pays for a bag, which is gone for the rest of the age; false when there isn't enough meat. */
  openBag(bag: Block): boolean {
    const { bagCfg } = bag;
    if (!bagCfg || this.level.subGearMuscle(bagCfg.MeatConsume) < 0) return false;
    BlockSquaresPlayerMgr.getInstance().getUserData().addUnlockBag(bagCfg.ID);
    this.take(bag);
    return true;
  }

  // ---------------------------------------------------------------------------------------------- the shop

  get isShopFull(): boolean {
    return !this.slots.includes(null);
  }

  get meat(): number {
    return this.level.getGearMuscle();
  }

  get canPay(): boolean {
    return this.meat >= this.buyPrice;
  }

  /** Buys a single; false when there is no room for it or not enough meat. */
  buy(): boolean {
    const { buyPrice } = this;
    if (this.isShopFull || this.level.subGearMuscle(buyPrice) < 0) return false;
    this.buyPrice = Math.ceil(buyPrice * this.buyPriceScale);
    this.addBlockToShop(blockWorld.tables.getBlockCfg(SINGLE)!);
    return true;
  }

  /** In a full shop the block of the first slot makes room: it goes on the board, if it finds a place there. */
  addBlockToShop(row: BlockRow): void {
    const free = this.slots.indexOf(null);
    const slot = free >= 0 ? free : this.slots.findIndex((there) => there !== this.held);
    const old = this.slots[slot];
    const block = new BlockSquareGridBlockData(row);
    this.stock(block, slot + 1);
    if (old) this.makeRoom(old);
    this.listener?.stocked?.(block);
  }

  private makeRoom(block: Block): void {
    const cells = this.findRoom(block);
    block.shopFromId = 0;
    if (!cells) {
      this.listener?.lost?.(block);
      return;
    }
    this.lay(block, cells);
    this.listener?.displaced?.(block);
    this.updateRoleLinks();
  }

  private stock(block: Block, slot: number): void {
    block.shopFromId = slot;
    block.state = emBlockSquareBlockState.Normal;
    this.slots[slot - 1] = block;
  }

  /** Free cells for a block, those near the producers first. */
  findRoom(block: Block): readonly number[] | undefined {
    const grid = this.map.getGridMap();
    for (let col = 0; col < grid.colNum; col++) {
      for (let row = 0; row < grid.rowNum; row++) {
        const cells = this.cellsFrom(block, row, col);
        if (this.isFree(cells)) return cells;
      }
    }
    return undefined;
  }

  /** The cells under a block whose upper left corner lies there. */
  private cellsFrom({ blockCfg: { OccPos } }: Block, row: number, col: number): number[] {
    const grid = this.map.getGridMap();
    const { x, y } = grid.getPosByRowCol(row, col);
    const more = (cells: number, size: number) => ((cells - 1) * size) / 2;
    const right = more(Math.max(...OccPos.map((line) => line.length)), grid.gridWidth);
    return this.map.getFootprint({ x: x + right, y: y - more(OccPos.length, grid.gridHeight) }, OccPos);
  }

  private isFree(cells: readonly number[]): boolean {
    const { map } = this;
    return cells.every((cell) => cell >= 0 && !map.getBlock(cell)) && !map.checkBlockIsSegmentation(cells);
  }

  // ---------------------------------------------------------------------------------------------- moving

  private lay(block: Block, cells: readonly number[]): void {
    block.grids = cells;
    this.map.setGridBlockInfo(cells, block);
    this.blockMap.set(block.tagId, block);
  }

  /** Off the board, or out of the shop. */
  private take(block: Block): void {
    this.map.clearGridBlockInfo(block.grids);
    block.grids = [];
    this.blockMap.delete(block.tagId);
    if (block.shopFromId > 0) this.slots[block.shopFromId - 1] = null;
    block.shopFromId = 0;
  }

  /** What would become of a block with its middle there, over a slot of the shop or over none (0). */
  plan(block: Block, middle: Vec2, slot = 0): Drop {
    const { map } = this;
    const cells = map.getFootprint(middle, block.blockCfg.OccPos);
    const isOnBoard = !cells.includes(-1);
    const wall = isOnBoard ? map.lines.find((line) => line.isSegmentationBlock(cells)) : undefined;
    const others = new Set(cells.map((cell) => map.getBlock(cell)).map((there) => (there === block ? null : there)));
    if (isOnBoard && others.size === 1) {
      const [twin] = others;
      if (!twin && !wall) return { to: 'board', cells };
      const grown = twin && this.checkBlockIsCanMergeUpgrade(twin, block);
      if (grown) return { to: 'twin', twin, cells: grown };
    }
    return this.planInShop(block, slot) ?? { to: 'back', wall };
  }

  private planInShop(block: Block, slot: number): Drop | null {
    if (!slot || slot === block.shopFromId) return null;
    const there = this.slots[slot - 1];
    if (!there) return { to: 'slot', slot };
    return this.isTwin(there, block) ? { to: 'twin', twin: there, cells: [] } : null;
  }

  /** What two equal blocks make. */
  private larger({ blockCfg: { ID, Type } }: Block): BlockRow | null {
    const row = Type === BlockType.Soldier ? blockWorld.tables.getBlockCfg(ID + 1) : null;
    return row?.Type === BlockType.Soldier ? row : null;
  }

  /** The cells that a block on the board gets when an equal one is dropped on it. */
  checkBlockIsCanMergeUpgrade(twin: Block, moved: Block): readonly number[] | null {
    const { map } = this;
    if (twin.blockCfg.ID !== moved.blockCfg.ID || !this.larger(twin)) return null;
    const isFree = (cell: number): boolean => {
      const there = map.getBlock(cell);
      return cell >= 0 && (!there || there === twin || there === moved);
    };
    const ways = growths(twin.blockCfg.ID, twin.grids, map.getGridMap());
    return ways.find((cells) => cells.every(isFree) && !map.checkBlockIsSegmentation(cells)) ?? null;
  }

  /** Whether a block can be dropped on another one, where that one lies. */
  isTwin(there: Block, moved: Block): boolean {
    if (there === moved || there.blockCfg.ID !== moved.blockCfg.ID) return false;
    return there.shopFromId > 0 ? !!this.larger(there) : !!this.checkBlockIsCanMergeUpgrade(there, moved);
  }

  /** Does what `plan` has promised. */
  drop(block: Block, middle: Vec2, slot = 0): Drop {
    const drop = this.plan(block, middle, slot);
    this.held = null;
    if (drop.to !== 'back') this.move(block, drop);
    return drop;
  }

  private move(block: Block, drop: Exclude<Drop, { to: 'back' }>): void {
    this.take(block);
    if (drop.to === 'slot') this.stock(block, drop.slot);
    else if (drop.to === 'board') this.lay(block, drop.cells);
    else this.mergeUpgrade(drop.twin, drop.cells);
    this.updateRoleLinks();
  }

  private mergeUpgrade(twin: Block, cells: readonly number[]): void {
    twin.blockCfg = this.larger(twin) ?? twin.blockCfg;
    if (!cells.length) return;
    this.map.clearGridBlockInfo(twin.grids);
    this.lay(twin, cells);
  }

  // ---------------------------------------------------------------------------------------------- chains

  /** Blocks have moved: whom does each producer reach now? */
  updateRoleLinks(): void {
    const { blockMap, chained } = this;
    const linked = new Set<number>();
    const joined = this.producers.filter((producer) => {
      const wasAlone = !producer.blockLinks.length;
      producer.blockLinks = producer.isUnlocked ? this.findLinkToRoleBlocks(producer.nearGridIndex) : [];
      const isJoined = wasAlone && producer.blockLinks.some((tag) => linked.has(tag));
      for (const tag of producer.blockLinks) linked.add(tag);
      return isJoined;
    });
    const asleep: Block[] = [];
    for (const block of blockMap.values()) {
      if (!block.isUnlocked) continue;
      const { Normal, Gray } = emBlockSquareBlockState;
      const state = linked.has(block.tagId) ? Normal : Gray;
      if (state === Gray && block.state === Normal) asleep.push(block);
      block.state = state;
    }
    const chain = [...linked].map((tag) => blockMap.get(tag)!);
    const awake = chain.filter(({ tagId }) => !chained.has(tagId));
    this.chained = linked;
    this.listener?.linked?.({ chain, awake, asleep, joined });
  }

  /** Some toys reach no producer. */
  get hasSleepers(): boolean {
    return [...this.blockMap.values()].some((block) => block.isUnlocked && !block.isLinked);
  }

  /** From cell to cell, and never through a wall: the tags of the blocks that hang together with a cell. */
  findLinkToRoleBlocks(start: number, excluded: readonly number[] = []): number[] {
    const { map } = this;
    const tags = new Set<number>();
    const chain = new Set<number>();
    const visit = (cell: number, from: number): void => {
      const block = map.getBlock(cell);
      if (!block?.isUnlocked || chain.has(cell) || excluded.includes(cell)) return;
      if (map.isSegmentationByLineWall(from, cell)) return;
      chain.add(cell);
      tags.add(block.tagId);
      for (const next of map.getGridMap().getFourIndex(cell)) visit(next, cell);
    };
    visit(start, start);
    return [...tags];
  }

  /** Whether a block on these cells would hang on a chain. */
  wouldLink(block: Block, cells: readonly number[]): boolean {
    const { map } = this;
    const isPort = (cell: number) => this.producers.some((one) => one.isUnlocked && one.nearGridIndex === cell);
    return cells.some(
      (cell) =>
        isPort(cell) ||
        map
          .getGridMap()
          .getFourIndex(cell)
          .some((next) => {
            const there = map.getBlock(next);
            const isChained = there !== block && this.chained.has(there?.tagId ?? 0);
            return isChained && !map.isSegmentationByLineWall(cell, next);
          }),
    );
  }

  // ---------------------------------------------------------------------------------------------- soldiers and skills

  /** Seconds of the battle. At most one soldier leaves each producer. */
  update(dt: number): void {
    for (const producer of this.producers) {
      if (!producer.isUnlocked) continue;
      producer.updateDeltaTime(dt);
      if (producer.isCDTimeDown) this.endCycle(producer);
      else if (producer.isSoldierDue) {
        producer.sendSoldierNum--;
        this.listener?.soldier(producer);
        producer.resetSendSoldierTime();
      }
    }
  }

  private endCycle(producer: BlockProducer): void {
    const blocks = producer.blockLinks.flatMap((tag) => this.blockMap.get(tag) ?? []);
    let extras = producer.buffSoldierNum;
    producer.resetCD();
    for (const block of blocks) {
      const { Type, EffectValue, Odds } = block.blockCfg;
      if (Type === BlockType.Skill) this.listener?.skill(block);
      else if (engine.random() < Odds) extras += EffectValue + this.strongBlockNum;
    }
    this.listener?.cycled?.(producer, blocks);
    this.listener?.soldier(producer);
    if (extras > 0) producer.addSoldierNum(extras);
    producer.resetSendSoldierTime();
  }

  // ---------------------------------------------------------------------------------------------- buffs

  /** What the player has chosen at a new level of the battle. */
  addBuffs(buffs: readonly RougeBuffRow[]): void {
    for (const { ID = 0, BuffType = 0, Value = 0 } of buffs) {
      this.level.addBuffToMap(ID);
      if (BuffType === ONCE) this.useOnce(ID, Value);
      else if (BuffType === NEW_BLOCK) this.giveBlock(Value);
      else if (BuffType === LASTING) this.keep(ID, Value);
    }
  }

  private useOnce(id: number, value: number): void {
    if (id === RESULT_GOLD) this.level.addOverGoldAddition(value);
    else if (id === MEAT || id === MUCH_MEAT) this.level.addGearMuscle(value);
  }

  private giveBlock(id: number): void {
    const row = blockWorld.tables.getBlockCfg(id);
    if (row) this.addBlockToShop(row);
  }

  private keep(id: number, value: number): void {
    const { producers } = this;
    if (id === STRONGER_BLOCKS) this.strongBlockNum = Math.floor(this.strongBlockNum + value);
    else if (id === FASTER) for (const producer of producers) producer.reduceCDTime += value;
    else if (id === MORE_SOLDIERS) for (const producer of producers) producer.buffSoldierNum += value;
    else this.listener?.buffed(id, value);
  }
}
