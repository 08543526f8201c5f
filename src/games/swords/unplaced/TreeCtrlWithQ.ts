/*
 * Keeps random trees for the three by three squares around the player and shows those that touch
 * the window. `refresh` runs at a fixed interval: it loads missing squares, drops distant ones and
 * passes the result of the quad tree to `ShownTrees`. `chunks` holds the very objects that were
 * inserted, which is how a square can later be taken out again. A square that was dropped gets new
 * random trees when it is loaded again.
 */
import { engine, type Node, type Prefab, type Rect } from '@/engine';
import { BaseCtrl, LogMgr } from '@/framework';
import { RoleCtrl } from '../RoleCtrl';
import { QuadTree } from './QuadTree';
import { ShownTrees } from './ShownTrees';

interface TreeItem extends Rect {
  id: number;
}

const PREPARED = 200;
const EVERY = 0.2;
const SIZE = 50;

/** Trees at random in large squares around the player; those in the window are shown. */
export class TreeCtrlWithQ extends BaseCtrl {
  static override readonly props = ['chunkSize', 'treeCountPerChunk'];
  treePrefab!: Prefab;
  mapNode!: Node;
  chunkSize = 1000;
  treeCountPerChunk = 100;
  readonly chunks = new Map<string, TreeItem[]>();
  private quadTree!: QuadTree<TreeItem>;
  private shown!: ShownTrees<TreeItem>;
  private lastId = 0;

  override start(): void {
    this.quadTree = new QuadTree(this.mapNode.worldRect(), 4);
    this.shown = new ShownTrees(this.treePrefab, this.mapNode, PREPARED);
    if (!RoleCtrl.instance?.body) {
      LogMgr.getInstance().error('角色没加载好！');
      // Returns before anything is scheduled, so without a player no trees appear later either.
      return;
    }
    this.refresh();
    this.schedule(() => this.refresh(), EVERY);
  }

  override onDestroy(): void {
    super.onDestroy();
    this.shown?.destroy();
  }

  private refresh(): void {
    const { worldX, worldY } = RoleCtrl.instance.body;
    // Rounds down, also below zero: with squares of 1000, worldX 3400 is column 3 and worldX -50
    // is column -1.
    const [col, row] = [Math.floor(worldX / this.chunkSize), Math.floor(worldY / this.chunkSize)];
    for (let x = col - 1; x <= col + 1; x++) for (let y = row - 1; y <= row + 1; y++) this.load(x, y);
    for (const key of this.chunks.keys()) {
      const [x, y] = key.split('_').map(Number);
      if (Math.abs(x! - col) > 1 || Math.abs(y! - row) > 1) this.drop(key);
    }
    const { width, height } = engine.view;
    const view = { x: worldX - width / 2, y: worldY - height / 2, width, height };
    this.shown.show(this.quadTree.retrieve(view), (node, { id, x, y }) => {
      // Items keep world coordinates, as the quad tree and the view do; only the node needs the
      // map's own space.
      node.setPosition(this.mapNode.toLocal({ x, y }));
      node.zIndex = id;
    });
  }

  private load(col: number, row: number): void {
    const key = `${col}_${row}`;
    if (this.chunks.has(key)) return;
    const { chunkSize } = this;
    const trees = Array.from({ length: this.treeCountPerChunk }, () => {
      const x = (col + engine.random()) * chunkSize;
      const y = (row + engine.random()) * chunkSize;
      return { id: this.lastId++, x, y, width: SIZE, height: SIZE };
    });
    for (const tree of trees) this.quadTree.insert(tree);
    this.chunks.set(key, trees);
  }

  private drop(key: string): void {
    for (const tree of this.chunks.get(key)!) {
      // The quad tree finds an item by its rectangle, so the coordinates of a loaded tree must not
      // change.
      this.quadTree.remove(tree);
      // Does nothing for trees of the square that are not on screen.
      this.shown.hide(tree);
    }
    this.chunks.delete(key);
  }
}
