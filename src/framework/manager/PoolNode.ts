import { type Node, stopTweens } from '@/engine';

/** Reusable copies of one template node. */
export class PoolNode {
  private _node: Node | null = null;
  private readonly _nodes: Node[] = [];
  private _warterMark = 50;
  private _createCount = 0;

  /** Copies that were made and not destroyed yet, in use or not. */
  get createCount(): number {
    return this._createCount;
  }

  init(template: Node, count = 0): void {
    this._node = template;
    for (let i = 0; i < count; i++) this._nodes.push(this.copy(template));
  }

  getNode(): Node | null {
    return this._nodes.pop() ?? (this._node?.isValid ? this.copy(this._node) : null);
  }

  /** Keeps the node while the pool holds no more than its water mark. */
  freeNode(node: Node | null): void {
    if (!node?.isValid) {
      this._createCount--;
      return;
    }
    if (this._nodes.includes(node)) return;
    stopTweens(node);
    if (this._nodes.length > this._warterMark) {
      node.destroy();
      this._createCount--;
      return;
    }
    node.removeFromParent();
    this._nodes.push(node);
  }

  setWaterMark(count: number): void {
    this._warterMark = count;
  }

  destory(): void {
    this._createCount -= this._nodes.length;
    for (const node of this._nodes.splice(0)) node.destroy();
  }

  private copy(template: Node): Node {
    this._createCount++;
    return template.clone();
  }
}
