import { type Node, stopTweens, tween, type Vec2 } from '@/engine';
import { BaseCtrl } from '@/framework';
import { BlockSquaresPlayerMgr } from '../BlockSquaresPlayerMgr';
import { BlockType } from '../config/rows';
import type { BlockSquareGameGridsCtrl } from './BlockSquareGameGridsCtrl';
import { BlockBoard } from './rules/BlockBoard';
import type { BlockSquareGridBlockData } from './rules/BlockSquareGridBlockData';

interface Step {
  from: Vec2;
  /** Drags a block there; without it the hand taps. */
  to?: Vec2;
}

/** So many blocks hang together before the hand shows how two of them merge. */
const CHAIN = 2;
const PRESSED = 0.86;
/** The hand leaves the price free. */
const beside = ({ x, y }: Vec2): Vec2 => ({ x: x + 72, y: y - 10 });

/** A hand shows a newcomer how to buy a block, to hang it on a window and to merge two of them, until he has done so. */
export class BlockLesson extends BaseCtrl {
  grid!: BlockSquareGameGridsCtrl;
  /** Its origin is the fingertip. */
  hand!: Node;
  /** The block that it carries. */
  toy!: Node;
  private shown = '';

  override onLoad(): void {
    this.hand.active = false;
  }

  override update(): void {
    const step = this.isNeeded ? this.next() : null;
    const name = JSON.stringify(step);
    if (name === this.shown) return;
    this.shown = name;
    stopTweens(this.hand);
    this.hand.active = !!step;
    if (step) this.play(step);
  }

  private get isNeeded(): boolean {
    const isOpen = this.grid.node.activeInHierarchy && !this.grid.drageBlock;
    return isOpen && BlockSquaresPlayerMgr.getInstance().isInGuideGameShop();
  }

  private next(): Step | null {
    const board = BlockBoard.getInstance();
    const blocks = [...board.blockMap.values()];
    if (blocks.some(({ blockCfg }) => blockCfg.Type === BlockType.Soldier && blockCfg.ID > 1)) {
      BlockSquaresPlayerMgr.getInstance().getGuideData().finishedGuide();
      return null;
    }
    const toy = board.slots.find((block) => block !== null);
    if (!toy) return board.canPay ? { from: beside(this.place(this.grid.btnBuyBlock)) } : null;
    const from = this.place(this.grid.ndShopList.children[toy.shopFromId - 1]);
    const linked = blocks.filter((block) => block.isUnlocked && block.isLinked);
    const twin = linked.length >= CHAIN ? blocks.find((block) => board.isTwin(block, toy)) : undefined;
    const to = this.cells(twin?.grids ?? this.freeCells(toy));
    return to && { from, to };
  }

  private freeCells(toy: BlockSquareGridBlockData): readonly number[] {
    return BlockBoard.getInstance().findRoom(toy) ?? [];
  }

  private place(node: Node): Vec2 {
    return this.node.toLocal(node.worldPosition);
  }

  private cells(cells: readonly number[]): Vec2 | null {
    const middle = BlockBoard.getInstance().map.getGridArrCenterPoint(cells);
    return cells.length ? this.node.toLocal(this.grid.ndGridRoot.toWorld(middle)) : null;
  }

  private play({ from, to }: Step): void {
    const { hand, toy } = this;
    toy.active = !!to;
    const start = tween(hand)
      .set({ ...from, scale: 1, opacity: 255 })
      .delay(0.15)
      .to(0.12, { scale: PRESSED });
    const way = to ? start.to(0.75, to, { easing: 'sineInOut' }) : start.delay(0.06);
    way
      .to(0.12, { scale: 1 })
      .delay(0.25)
      .to(to ? 0.2 : 0.01, { opacity: to ? 0 : 255 })
      .delay(to ? 0.25 : 0.1)
      .repeatForever()
      .start();
  }
}
