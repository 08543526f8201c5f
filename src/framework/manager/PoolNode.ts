import { type Node, stopTweens } from '@/engine';

/** A pool keeps one node more than this. */
const WATER_MARK = 50;

/** Reusable copies of one template node. */
export class PoolNode {
  private _node: Node | null = null;
  private readonly _nodes: Node[] = [];

  init(template: Node, count = 0): void {
    this._node = template;
    for (let i = 0; i < count; i++) this._nodes.push(template.clone());
  }

  getNode(): Node | null {
    return this._nodes.pop() ?? (this._node?.isValid ? this._node.clone() : null);
  }

  freeNode(node: Node | null): void {
    if (!node?.isValid || this._nodes.includes(node)) return;
    stopTweens(node);
    if (this._nodes.length > WATER_MARK) {
      node.destroy();
      return;
    }
    node.removeFromParent();
    this._nodes.push(node);
  }

  destory(): void {
    for (const node of this._nodes.splice(0)) node.destroy();
  }
}
