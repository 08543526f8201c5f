import { Component, engine, type Node } from '@/engine';
import type { TopEdge } from '../hub/TopEdge';

/**
 * Sets pieces below each other, or beside the one before where they stand to its right. What a tall window has more than
 * they need becomes air between them, up to a point. Hidden pieces take none.
 */
export class Spread extends Component {
  pieces: Node[] = [];
  /** Where the free room begins; it ends `below` above the window's lower edge. */
  above!: TopEdge;
  below = 0;
  widest = 0;

  override onLoad(): void {
    engine.on('resize', this.place, this);
  }

  override onEnable(): void {
    this.place();
  }

  place(): void {
    const { above } = this;
    const rows = this.rows();
    above.place();
    const top = above.node.y;
    const free = top - (this.below - engine.view.height / 2) - rows.reduce((sum, [{ height }]) => sum + height, 0);
    const gap = Math.min(free / (rows.length + 1), this.widest);
    let y = top - (free - gap * (rows.length - 1)) / 2;
    for (const row of rows) {
      const [{ height }] = row;
      for (const piece of row) piece.y = y - height / 2;
      y -= height + gap;
    }
  }

  private rows(): [Node, ...Node[]][] {
    const rows: [Node, ...Node[]][] = [];
    for (const piece of this.pieces) {
      if (!piece.active) continue;
      const row = rows.at(-1);
      if (row && piece.x > row.at(-1)!.x) row.push(piece);
      else rows.push([piece]);
    }
    return rows;
  }
}
