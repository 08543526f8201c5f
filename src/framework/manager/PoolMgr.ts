import type { Node } from '@/engine';
import { OVCMSingleBase } from '../ovcm/OVCMSingleBase';
import { PoolNode } from './PoolNode';

/** Pools of nodes by name: bullets, hit effects and the like are not made and destroyed again and again. */
export class PoolMgr extends OVCMSingleBase {
  private readonly pools = new Map<string, PoolNode>();

  /** A pool that has the name already is emptied first. */
  creatrePool(name: string, template: Node, count = 0): void {
    this.pools.get(name)?.destory();
    const pool = new PoolNode();
    this.pools.set(name, pool);
    pool.init(template, count);
  }

  getNode(name: string): Node | null {
    return this.pools.get(name)?.getNode() ?? null;
  }

  /** A node whose pool doesn't exist (any more) is destroyed. */
  freeNode(name: string, node: Node | null): void {
    const pool = this.pools.get(name);
    if (pool) pool.freeNode(node);
    else node?.destroy();
  }

  clearPool(): void {
    for (const pool of this.pools.values()) pool.destory();
    this.pools.clear();
  }
}
