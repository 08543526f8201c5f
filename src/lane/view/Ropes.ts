import { engine, type Node, stopTweens, tween } from '@/engine';

/** So far below the window's centre reaches the machine's spout; the way takes so long, and the ropes give so much. */
const DROP = { spout: 130, seconds: 0.3, sag: 24 };

/** The machine hangs on them: it comes into the window for a battle, and goes when that is over. */
export class Ropes {
  /** Heights at which the parts come to rest. */
  private readonly rest = new Map<Node, number>();

  /** They come from above (1), or from below (-1). */
  constructor(private readonly side: 1 | -1) {}

  /** At once in their places, for whoever measures there. */
  settle(parts: readonly Node[]): void {
    for (const node of parts) {
      stopTweens(node);
      Object.assign(node, { active: true, y: this.rest.get(node) ?? node.y });
    }
  }

  /** Into the window, or out of it. */
  pull(parts: readonly Node[], isIn: boolean): void {
    for (const node of parts) {
      const y = this.rest.get(node) ?? node.y;
      this.rest.set(node, y);
      const away = y + this.side * (engine.view.height / 2 + DROP.spout);
      stopTweens(node);
      node.active = true;
      if (isIn) {
        tween(node)
          .set({ y: away })
          .to(DROP.seconds, { y: y - this.side * DROP.sag }, { easing: 'quadOut' })
          .to(DROP.seconds / 2, { y }, { easing: 'quadInOut' })
          .start();
      } else tween(node).to(DROP.seconds, { y: away }, { easing: 'quadIn' }).set({ active: false }).start();
    }
  }
}
