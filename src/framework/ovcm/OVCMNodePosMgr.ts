import type { Node, Vec2 } from '@/engine';
import { OVCMSingleBase } from './OVCMSingleBase';

/** Places in the world under names, so that something can fly to where a node was. */
export class OVCMNodePosMgr extends OVCMSingleBase {
  private readonly _glPosMap = new Map<string, Vec2>();

  static get inst(): OVCMNodePosMgr {
    return OVCMNodePosMgr.getInstance();
  }

  setPositionByNode(name: string, node: Node): void {
    this._glPosMap.set(name, node.worldPosition);
  }

  setPosition(name: string, x: number, y: number): void {
    this._glPosMap.set(name, { x, y });
  }

  getItem(name: string): Vec2 | undefined {
    return this._glPosMap.get(name);
  }

  getWorldPos(name: string): Vec2 {
    return { x: 0, y: 0, ...this._glPosMap.get(name) };
  }

  convertWorldPosToTarget(name: string, node: Node): Vec2 {
    const place = this._glPosMap.get(name);
    return place ? node.toLocal(place) : { x: 0, y: 0 };
  }

  delete(name: string): void {
    this._glPosMap.delete(name);
  }
}
