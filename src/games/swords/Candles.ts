import { Component, type Node } from '@/engine';
import { type Edge, WAY } from './rules/Dragon';

/** Between this lap and the next. */
const BESIDE = 45;

/** A wall of candles beside the dragon's way; it grows with him, candle by candle. */
export class Candles extends Component {
  /** Two pictures of the same candles in turn. */
  rows: Node[] = [];
  /** From candle to candle. */
  gap = 40;

  /** From the corner where the edge begins. */
  show(edge: Edge, length: number): void {
    const way = WAY[edge]!;
    const inwards = WAY[(edge + 1) % 4]!;
    const start = BESIDE - this.gap / 2;
    const full = Math.max(0, Math.floor((length - 2 * BESIDE) / this.gap) + 1) * this.gap;
    for (const row of this.rows) {
      row.setPosition(way.x * start + inwards.x * BESIDE, way.y * start + inwards.y * BESIDE);
      row.setAnchor((1 - way.x) / 2, (1 - way.y) / 2);
      if (way.x) row.width = full;
      else row.height = full;
    }
  }
}
