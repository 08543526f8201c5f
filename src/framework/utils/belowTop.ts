import { engine, type Node } from '@/engine';

/** Height over width of phones with a rounded top, and how much lower things hang there. */
const TALL = 2.1;
const LOWER = 100;

/** Height over the window's centre of what hangs this far below its upper edge, clear of rounded corners and cameras. */
export function belowTop(distance: number): number {
  const { width, height } = engine.view;
  return height / 2 - distance - (height / width >= TALL ? LOWER : 0);
}

/** Keeps a node there, whatever becomes of the window. */
export function hangBelowTop(node: Node, distance: number): void {
  const place = (): void => {
    node.y = belowTop(distance);
  };
  place();
  engine.on('resize', place, node);
}
