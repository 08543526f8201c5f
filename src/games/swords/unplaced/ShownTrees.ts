/*
 * Maps each shown item to its node and keeps detached nodes in a pool for reuse. A call of `show`
 * takes the full list of what is to be seen: it first hides what the list lacks, which frees
 * nodes, and then serves the newcomers from the pool, instantiating only when that is empty.
 */
import { instantiate, type Node, type Prefab, type Rect } from '@/engine';

/** Nodes for exactly those trees that somebody sees. */
export class ShownTrees<T extends Rect> {
  readonly nodes = new Map<T, Node>();
  private readonly pool: Node[] = [];

  constructor(
    private readonly prefab: Prefab,
    private readonly layer: Node,
    /** Makes them in advance. */
    count = 0,
  ) {
    for (let i = 0; i < count; i++) this.pool.push(instantiate(prefab));
  }

  /** `place` puts a new one where it belongs. */
  show(trees: readonly T[], place: (node: Node, tree: T) => void): void {
    const seen = new Set(trees);
    // `hide` deletes from the map during this walk; a Map's iterator copes with that and still
    // reaches the remaining keys.
    for (const tree of this.nodes.keys()) if (!seen.has(tree)) this.hide(tree);
    for (const tree of trees) {
      if (this.nodes.has(tree)) continue;
      const node = this.pool.pop() ?? instantiate(this.prefab);
      place(node, tree);
      this.layer.addChild(node);
      this.nodes.set(tree, node);
    }
  }

  hide(tree: T): void {
    const node = this.nodes.get(tree);
    if (!node) return;
    this.nodes.delete(tree);
    node.removeFromParent();
    this.pool.push(node);
  }

  destroy(): void {
    for (const node of this.pool.splice(0)) node.destroy();
  }
}
