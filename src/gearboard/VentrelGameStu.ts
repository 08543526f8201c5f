import type { Node, Vec2 } from '@/engine';
import type { VentrelGearCtrlData } from './rules/VentrelGearCtrlData';

export enum emRotationDir {
  Clockwise = 1,
  AntiClockwise = -1,
}

/** Side by side one gear stands straight and the next turned by half a tooth, so that they mesh. */
export enum emGearSkewState {
  None,
  Skew,
}

/** How a gear came on the board. */
export enum emGridBornState {
  /** Bought, merged or added; only these merge. */
  Normal,
  /** Waits for a rewarded video and does nothing until then. */
  Video,
  /** Stands there from the start; the player can't move it. */
  LevelConfig,
}

export enum emGearState {
  Playing,
  Pause,
}

export enum emMoveType {
  MoveToNewPos,
  Merge,
  BackToOrigin,
}

/** A cell of the board. */
export class VentrelGridData {
  gear: VentrelGearCtrlData | null = null;

  constructor(
    /** Counted from 1. */
    readonly index: number,
    /** The cell's middle, seen from the board's upper left corner. */
    readonly pos: Vec2,
  ) {}

  get ndGear(): Node | null {
    return this.gear?.node ?? null;
  }
}
