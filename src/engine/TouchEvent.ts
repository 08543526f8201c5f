import type { Node } from './Node';

/** One finger's touch. Points are in the world, as the camera of the node's group shows it. */
export class TouchEvent {
  x = 0;
  y = 0;
  prevX = 0;
  prevY = 0;
  startX = 0;
  startY = 0;
  /** The node that took the touch. */
  target!: Node;
  /** The node whose listeners run now. */
  currentTarget!: Node;
  /** @internal */ stopped = false;
  /** @internal */ captor: Node | null = null;

  constructor(readonly id: number) {}

  get deltaX(): number {
    return this.x - this.prevX;
  }
  get deltaY(): number {
    return this.y - this.prevY;
  }

  /** Ancestors don't hear this event. */
  stopPropagation(): void {
    this.stopped = true;
  }

  /**
   * From now on the touch belongs to `node` alone; whoever had it hears a cancel. A scroll view takes a tap from its
   * items this way.
   */
  capture(node: Node): void {
    this.captor = node;
  }
}
