import type { Vec2 } from '@/engine';

/** What an ore does to the haul. */
export enum DigItemType {
  None,
  /** Counts together. */
  Add,
  /** Multiplies. */
  Multiple,
  Division,
  /** A chest with gifts. */
  Buff,
  /** Takes what lies below it. */
  Bomb,
  /** No ore: what gifts multiply the haul by. */
  BuffMultiple,
}

export enum DigItemColor {
  None,
  Yellow,
  Blue,
  Red,
  Purple,
  Green,
}

export enum DigItemState {
  Static = 1,
  /** Pinned to the rope's way. */
  Catch,
  /** Carried. */
  Moving,
  Complete,
}

export type Outline = readonly Readonly<Vec2>[];

export interface Shapes {
  /** By their pictures. */
  readonly ores: Readonly<Record<string, Outline>>;
  /** What the drill touches. */
  readonly drill: Outline;
  /** Whatever gets here is up. */
  readonly top: Outline;
}
