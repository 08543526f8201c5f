import { type Label, tween } from '@/engine';
import { TimeUtils } from '@/framework';
import { laneSound } from './laneSound';

/** Seconds in which it ticks, and the plate swells. */
const HURRY = 5;

/** Time until the enemy's next age, on a plate that is hidden when there is none. */
export function showClock(label: Label, seconds: number): void {
  const plate = label.node.parent!;
  plate.active = seconds !== -1;
  const text = TimeUtils.SecondToMin(Math.max(0, Math.floor(seconds)));
  if (text === label.text) return;
  label.text = text;
  if (!plate.active || seconds >= HURRY) return;
  laneSound('tick');
  tween(plate).set({ scale: 1.12 }).to(0.3, { scale: 1 }).start();
}
