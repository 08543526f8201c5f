import { type Node, stopTweens, tween } from '@/engine';
import { Utils } from './Utils';

const STAGGER = 0.04;

/**
 * The holder's children burst out of its middle, hang for a moment and fly to the goal one after the other, which swells
 * with each. Those that still fly start anew.
 */
export function flyPieces(holder: Node, goal: Node, onArrival: () => void = () => {}): void {
  const pieces = holder.children;
  pieces.forEach((piece, i) => {
    const wait = STAGGER * i;
    const direction = (Utils.randomRang(0, 360) * Math.PI) / 180;
    const distance = Utils.randomRang(60, 110);
    const away = { x: Math.cos(direction) * distance, y: Math.sin(direction) * distance };
    const fly = (): void => {
      const place = holder.toLocal(goal.worldPosition);
      tween(piece)
        .to(0.05 + STAGGER * pieces.length, place, { easing: 'quadIn' })
        .set({ active: false })
        .call(() => {
          swell(goal);
          onArrival();
        })
        .start();
    };
    stopTweens(piece);
    Object.assign(piece, { active: false, x: 0, y: 0, scale: 0.5 });
    tween(piece)
      .delay(wait)
      .set({ active: true })
      .to(0.2, away, { easing: 'quadOut' })
      .to(0.05, { scale: 1 })
      .delay(0.08 + wait)
      .call(fly)
      .start();
  });
}

function swell(icon: Node): void {
  stopTweens(icon);
  tween(icon).set({ scale: 1 }).to(0.05, { scale: 1.5 }).to(0.1, { scale: 1 }).start();
}
