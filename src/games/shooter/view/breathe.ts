import type { Node } from '@/engine';

const SIZE = 0.07;
const SPEED = 5;

/** Something can be used: it grows and shrinks a little, for as long as it has been ready. */
export function breathe(node: Node, seconds: number): void {
  node.scale = 1 + SIZE * Math.sin(SPEED * seconds);
}
