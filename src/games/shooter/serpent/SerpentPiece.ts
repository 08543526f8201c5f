import type { Vec2 } from '@/engine';
import type { SerpentBox } from './SerpentBox';

/** Drawings of a piece: four for the body, one for the tail; the head has a look of its own. */
export const TAIL = 4;
export const HEAD = -1;

/** A piece of the serpent: each finds its own way along the path. */
export class SerpentPiece {
  x = 0;
  y = 0;
  visible = true;
  /** Which way it looks: 1 is left. */
  facing: 1 | -1 = 1;
  /** The group that it belongs to. */
  box: SerpentBox | null = null;

  constructor(
    readonly path: readonly Vec2[],
    readonly look: number,
    /** Of the path's point that it is on its way to. */
    public index: number,
    /** The piece ahead of it. */
    readonly preNode: SerpentPiece | null,
  ) {}

  /** What is left of a step at a bend goes into the next stretch: after a slow frame no gap may stay. */
  crawl(way: number): void {
    let left = way;
    while (left > 0 && this.index < this.path.length) {
      const target = this.path[this.index]!;
      const dx = target.x - this.x;
      const dy = target.y - this.y;
      const distance = Math.hypot(dx, dy);
      if (dx !== 0) this.facing = dx < 0 ? 1 : -1;
      if (distance > left) {
        this.x += (dx / distance) * left;
        this.y += (dy / distance) * left;
        return;
      }
      this.x = target.x;
      this.y = target.y;
      this.index++;
      left -= distance;
    }
  }

  /** Leaves its place to the piece ahead, which leaves its own to the next one, up to the head. */
  informPre(): void {
    let place = { x: this.x, y: this.y, index: this.index };
    for (let piece = this.preNode; piece; piece = piece.preNode) {
      const own = { x: piece.x, y: piece.y, index: piece.index };
      Object.assign(piece, place);
      // A gap hands on what it was given.
      if (piece.visible) place = own;
    }
  }
}
