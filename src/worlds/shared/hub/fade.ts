import { type Node, stopTweens, type Tween, tween } from '@/engine';

const SECONDS = 0.18;

/** Seconds for a piece of a panel, and between two. */
const ARRIVAL = 0.12;
const BETWEEN = 0.025;

/** What stands on a panel's ground comes one after the other. */
export function arrive({ children }: Node): void {
  const pieces = children.filter(({ name }) => name !== 'ground');
  for (const [i, piece] of pieces.entries()) {
    piece.opacity = 0;
    tween(piece)
      .delay(BETWEEN * i)
      .to(ARRIVAL, { opacity: 255 })
      .start();
  }
}

/** Lets a node come or go; on its way out it is deaf already. What nobody saw before doesn't take its time to go. */
export function fade(node: Node, isShown: boolean, wasSeen = true): void {
  stopTweens(node);
  if (!isShown && !wasSeen) {
    node.opacity = 0;
    node.active = false;
    return;
  }
  if (isShown) {
    node.active = true;
    node.resumeTouches();
  } else node.pauseTouches();
  tween(node)
    .to(SECONDS, { opacity: isShown ? 255 : 0 })
    .set({ active: isShown })
    .start();
}

const waves = new WeakMap<Node, Tween>();

/** Draws the eye to something that has stood there all the time, or is just on its way to another place. */
export function wave(node: Node): void {
  waves.get(node)?.stop();
  const waving = tween(node)
    .set({ angle: 0, scale: 1 })
    .to(0.1, { angle: 9, scaleX: 1.12, scaleY: 1.12 }, { easing: 'quadOut' })
    .to(0.12, { angle: -8 })
    .to(0.1, { angle: 5 })
    .to(0.16, { angle: 0, scaleX: 1, scaleY: 1 }, { easing: 'quadOut' });
  waves.set(node, waving.start());
}
