import { Component, engine, type Node } from '@/engine';
import type { TopEdge } from '../hub/TopEdge';

/** Sets pieces below each other; what a tall window has more than they need becomes air between them, up to a point. Hidden pieces take none. */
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
    const pieces = this.pieces.filter(({ active }) => active);
    above.place();
    const top = above.node.y;
    const free = top - (this.below - engine.view.height / 2) - pieces.reduce((sum, { height }) => sum + height, 0);
    const gap = Math.min(free / (pieces.length + 1), this.widest);
    let y = top - (free - gap * (pieces.length - 1)) / 2;
    for (const piece of pieces) {
      piece.y = y - piece.height / 2;
      y -= piece.height + gap;
    }
  }
}
