import type { Node, Vec2 } from '@/engine';

/** A place in the world: a point, or where a node is or was. */
export class NodePosition {
  private point: Vec2 = { x: 0, y: 0 };
  private followed: Node | null = null;

  /** With `isFollowed` the place moves with the node for as long as it lives. */
  setByNode(node: Node, isFollowed: boolean): void {
    this.point = node.worldPosition;
    this.followed = isFollowed ? node : null;
  }

  set(x: number, y: number): void {
    this.point = { x, y };
    this.followed = null;
  }

  get worldPos(): Vec2 {
    if (this.followed?.isValid) this.point = this.followed.worldPosition;
    return { ...this.point };
  }

  /** The place in the node's space. */
  convertTo(node: Node): Vec2 {
    return node.toLocal(this.worldPos);
  }
}
