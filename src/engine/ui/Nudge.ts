import type { Node } from '../Node';

const KEYS = ['x', 'y', 'scaleX', 'scaleY'] as const;
type Place = Record<(typeof KEYS)[number], number>;

/** A passing shift of a node. Whoever else moves the node meanwhile wins: the shift then starts from the new place. */
export class Nudge {
  private rest: Place = { x: 0, y: 0, scaleX: 1, scaleY: 1 };
  private shown: Place = { x: Number.NaN, y: Number.NaN, scaleX: Number.NaN, scaleY: Number.NaN };
  private away = false;

  constructor(private readonly node: Node) {}

  set(x: number, y: number, scale: number): void {
    const neutral = x === 0 && y === 0 && scale === 1;
    if (neutral && !this.away) return;
    const { node, rest, shown } = this;
    for (const key of KEYS) if (!this.away || node[key] !== shown[key]) rest[key] = node[key];
    node.setPosition(rest.x + x, rest.y + y);
    node.setScale(rest.scaleX * scale, rest.scaleY * scale);
    this.shown = { x: node.x, y: node.y, scaleX: node.scaleX, scaleY: node.scaleY };
    this.away = !neutral;
  }
}
