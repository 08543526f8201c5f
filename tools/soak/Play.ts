import type { Vec2 } from '@/engine';
import type { WorldLaneCtrl } from '@/lane';

/** Something to do, and how often somebody thinks of it. */
export type Idea = readonly [weight: number, act: () => void];

/** Fingers, in places of the window. */
export interface Hands {
  readonly random: () => number;
  /** Some play to win, some only watch. */
  readonly zeal: number;
  tap(at: Vec2): void;
  drag(from: Vec2, to: Vec2): void;
}

/** What somebody does in the battles of a world. */
export type Play = (hands: Hands, ctrl: WorldLaneCtrl) => readonly Idea[];

export const WINDOW = { x: 750, y: 1334 };
/** The buttons for pause and speed-up, where they stand in the lower corners, and where in the upper ones. */
export const LOW = { pause: { x: 66, y: 76 }, speedUp: { x: 653, y: 76 } };
export const HIGH = { pause: { x: 66, y: WINDOW.y - 70 }, speedUp: { x: 653, y: WINDOW.y - 70 } };
