import { type Node, stopTweens, tween } from '@/engine';

const SECONDS = 0.18;

/** Lets a node come or go; on its way out it is deaf already. */
export function fade(node: Node, isShown: boolean): void {
  stopTweens(node);
  if (isShown) {
    node.active = true;
    node.resumeTouches();
  } else node.pauseTouches();
  tween(node)
    .to(SECONDS, { opacity: isShown ? 255 : 0 })
    .set({ active: isShown })
    .start();
}
