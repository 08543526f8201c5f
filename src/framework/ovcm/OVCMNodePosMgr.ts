import type { Node, Vec2 } from '@/engine';
import { NodePosition } from './NodePosition';
import { OVCMSingleBase } from './OVCMSingleBase';

/** Places in the world under names, so that something can fly to where a node was. */
export class OVCMNodePosMgr extends OVCMSingleBase {
  private readonly _glPosMap = new Map<string, NodePosition>();

  static get inst(): OVCMNodePosMgr {
    return OVCMNodePosMgr.getInstance();
  }

  /** With `isFollowed` the place moves with the node. */
  setPositionByNode(name: string, node: Node, isFollowed = false): void {
    this.itemOf(name).setByNode(node, isFollowed);
  }

  setPosition(name: string, x: number, y: number): void {
    this.itemOf(name).set(x, y);
  }

  getItem(name: string): NodePosition | undefined {
    return this._glPosMap.get(name);
  }

  getWorldPos(name: string): Vec2 {
    return this.getItem(name)?.worldPos ?? { x: 0, y: 0 };
  }

  convertWorldPosToTarget(name: string, node: Node): Vec2 {
    return this.getItem(name)?.convertTo(node) ?? { x: 0, y: 0 };
  }

  delete(name: string): void {
    this._glPosMap.delete(name);
  }

  private itemOf(name: string): NodePosition {
    const item = this.getItem(name) ?? new NodePosition();
    this._glPosMap.set(name, item);
    return item;
  }
}
