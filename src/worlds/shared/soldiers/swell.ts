import { type Node, stopTweens, tween } from '@/engine';

/** Something that has grown shows it. */
export function swell(node: Node): void {
  stopTweens(node);
  tween(node).set({ scale: 1.2 }).to(0.25, { scaleX: 1, scaleY: 1 }, { easing: 'backOut' }).start();
}
