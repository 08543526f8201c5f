import { hit, instantiate, type Node, type Prefab, type Rect, type Vec2 } from '@/engine';
import { BaseCtrl } from '@/framework';
import { MapCtrl } from '../MapCtrl';

const PER_FRAME = 10;
/** How far a tree stands from the middle of its cell, as a share of it. */
const STRAY = 0.2;

/** Numbers that are the same for the same tile, wherever the game runs. */
function tileRandom(x: number, y: number): () => number {
  let state = 10000 * Math.abs(Math.sin((Math.imul(2025, x) ^ Math.imul(806, y)) + 1));
  return () => {
    state = 10000 * Math.sin(state + 1);
    return state - Math.floor(state);
  };
}

/** A tile of the size of the window, with trees that are the same whenever it is laid out. */
export class TileCtrl extends BaseCtrl {
  treePrefab!: Prefab;
  gridSize = 100;
  PanTNum = 20;
  TinTNum = 20;
  tileX = 0;
  tileY = 0;
  isVisible = false;
  isTileInitialized = false;
  /** No tree stands here; in the tile's own space. */
  maskRects: Rect[] = [];
  treeNodes: Node[] = [];
  treePool: Node[] = [];
  private random!: () => number;
  private cells: Vec2[] = [];
  /** Trees that are still to come. */
  private left = 0;

  override onLoad(): void {
    const ground = this.node.getChildByName('bg');
    if (ground) ground.zIndex = -1;
  }

  override onDestroy(): void {
    super.onDestroy();
    for (const tree of this.treePool.splice(0)) tree.destroy();
  }

  /** The trees come over several frames. */
  resetTileAsync(x: number, y: number): void {
    this.unschedule(this.plant);
    const isSame = this.isTileInitialized && this.tileX === x && this.tileY === y;
    this.isVisible = true;
    if (isSame) return;
    this.tileX = x;
    this.tileY = y;
    this.isTileInitialized = false;
    for (const tree of this.treeNodes.splice(0)) {
      tree.removeFromParent();
      this.treePool.push(tree);
    }
    this.random = tileRandom(x, y);
    this.cells = this.freeCells();
    this.left = Math.floor(this.random() * this.PanTNum) + this.TinTNum;
    this.schedule(this.plant);
  }

  /** Their middles, column by column. */
  private freeCells(): Vec2[] {
    const { gridSize, maskRects } = this;
    const { width, height } = this.node;
    const cells: Vec2[] = [];
    for (let col = 0; col < Math.floor(width / gridSize); col++)
      for (let row = 0; row < Math.floor(height / gridSize); row++) {
        const x = (col + 0.5) * gridSize - width / 2;
        const y = (row + 0.5) * gridSize - height / 2;
        const place = { x, y, width: 0, height: 0 };
        if (!maskRects.some((mask) => hit.rectRect(mask, place))) cells.push({ x, y });
      }
    return cells;
  }

  private readonly plant = (): void => {
    const { random, gridSize } = this;
    for (let i = 0; i < PER_FRAME && this.left > 0; i++, this.left--) {
      const [cell] = this.cells.splice(Math.floor(random() * this.cells.length), 1);
      if (!cell) continue;
      const x = cell.x + STRAY * (random() - 0.5) * gridSize;
      const y = cell.y + STRAY * (random() - 0.5) * gridSize;
      this.place(x, y);
    }
    if (this.left > 0) return;
    this.unschedule(this.plant);
    this.isTileInitialized = true;
  };

  private place(x: number, y: number): void {
    const root = MapCtrl.instance.treesRoot!;
    const origin = root.toLocal(this.node.worldPosition);
    const tree = this.treePool.pop() ?? instantiate(this.treePrefab);
    tree.setPosition(origin.x + x, origin.y + y);
    root.addChild(tree, Math.floor(10000 - tree.y));
    this.treeNodes.push(tree);
  }

  getTreesNearPlayer({ x, y }: Vec2, radius = 500): Node[] {
    return this.treeNodes.filter((tree) => Math.hypot(tree.worldX - x, tree.worldY - y) <= radius);
  }
}
