import type { Troop } from './Troop';

/** One side's fighting units, ordered along the lane, so that a crowd finds its opponents quickly. */
export class Front {
  readonly order: Troop[] = [];

  get size(): number {
    return this.order.length;
  }

  add(troop: Troop): void {
    this.order.push(troop);
  }

  remove(troop: Troop): void {
    const index = this.order.indexOf(troop);
    if (index >= 0) this.order.splice(index, 1);
  }

  clear(): void {
    this.order.length = 0;
  }

  /** Units change places rarely, so this is little more than one look at each. */
  sort(): void {
    const { order } = this;
    for (let i = 1; i < order.length; i++) {
      const troop = order[i];
      let j = i - 1;
      for (; j >= 0 && order[j].x > troop.x; j--) order[j + 1] = order[j];
      order[j + 1] = troop;
    }
  }

  /** The living unit nearest to a place between two borders. */
  nearest(x: number, y: number, from: number, to: number): Troop | null {
    const { order } = this;
    let best: Troop | null = null;
    let distance = Number.POSITIVE_INFINITY;
    const start = this.indexAt(x);
    for (let i = start; i < order.length; i++) {
      const troop = order[i];
      const dx = troop.x - x;
      if (dx >= distance || troop.x > to) break;
      const total = dx + Math.abs(troop.y - y);
      if (total >= distance || troop.x < from || troop.isDie()) continue;
      best = troop;
      distance = total;
    }
    for (let i = start - 1; i >= 0; i--) {
      const troop = order[i];
      const dx = x - troop.x;
      if (dx >= distance || troop.x < from) break;
      const total = dx + Math.abs(troop.y - y);
      if (total >= distance || troop.x > to || troop.isDie()) continue;
      best = troop;
      distance = total;
    }
    return best;
  }

  private indexAt(x: number): number {
    let low = 0;
    let high = this.order.length;
    while (low < high) {
      const middle = (low + high) >> 1;
      if (this.order[middle].x < x) low = middle + 1;
      else high = middle;
    }
    return low;
  }
}
