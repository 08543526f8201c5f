import { type Node, stopTweens, tween } from '@/engine';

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
