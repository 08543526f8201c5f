/*
 * Lays out a fixed grid of tree items once in `start`, leaves out those under the mask, and keeps
 * the rest in a quad tree. `refreshView` asks that index for what touches the view and lets
 * `ShownTrees` bring the nodes into line. Moving the view shows nothing new by itself:
 * `refreshView` has to follow `moveTreePan`.
 */
import { hit, type Node, type Prefab, type Rect, type Vec2 } from '@/engine';
import { BaseCtrl, LogMgr } from '@/framework';
import { QuadTree } from './QuadTree';
import { ShownTrees } from './ShownTrees';

interface TreeItem extends Rect {
  name: string;
}

/** Trees on a grid; those in the rectangle of `space` are shown. */
export class TreeCtrl extends BaseCtrl {
  static override readonly props = ['xSpacing', 'ySpacing', 'rows', 'cols'];
  treePrefab!: Prefab;
  /** No tree stands here. */
  maskNode!: Node;
  /** The view. */
  space!: Node;
  xSpacing = 200;
  ySpacing = 200;
  rows = 20;
  cols = 20;
  private quadTree!: QuadTree<TreeItem>;
  private shown!: ShownTrees<TreeItem>;

  override start(): void {
    const mask = boundsOf(this.maskNode);
    const own = boundsOf(this.node);
    this.quadTree = new QuadTree(mask, 4);
    this.shown = new ShownTrees(this.treePrefab, this.node);
    for (let row = 0; row < this.rows; row++)
      for (let col = 0; col < this.cols; col++) {
        const x = own.x + col * this.xSpacing;
        // Row 0 lies on the top edge and further rows go down. A node 1334 high with its middle at
        // 0 has row 0 at 667 and row 1 at 467.
        const y = own.y + own.height - row * this.ySpacing;
        const tree = { name: `tree_${row}_${col}`, x, y, width: 1, height: 1 };
        if (!hit.rectRect(mask, { x, y, width: 0, height: 0 })) this.quadTree.insert(tree);
      }
  }

  override onDestroy(): void {
    super.onDestroy();
    // `shown` is made in `start`, so it is still undefined if the node goes before that.
    this.shown?.destroy();
  }

  refreshView(): void {
    const view = boundsOf(this.space);
    LogMgr.getInstance().info(view);
    this.shown.show(this.quadTree.retrieve(view), (node, { name, x, y, width, height }) => {
      node.name = name;
      node.setPosition(x, y);
      node.setSize(width, height);
    });
  }

  moveTreePan(place: Vec2): void {
    this.space.setPosition(place);
  }

  getMonsterLayer(): readonly Node[] {
    return this.node.children;
  }
}

/** In the space of the node's parent. */
function boundsOf({ x, y, width, height, anchorX, anchorY }: Node): Rect {
  // A node's position is that of its anchor, so the corner lies back by the anchor's share: x 0,
  // width 300 and anchor 0.5 give -150.
  return { x: x - anchorX * width, y: y - anchorY * height, width, height };
}
