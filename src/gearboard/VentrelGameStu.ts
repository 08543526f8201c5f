import type { Node, Vec2 } from '@/engine';
import type { VentrelGearCtrlData } from './VentrelGearCtrlData';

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

/** The conveyor belt in the space of the troop layer. */
export class VentrelGearTape {
  size = { width: 0, height: 0 };
  anchor: Vec2 = { x: 0.5, y: 0.5 };
  pos: Vec2 = { x: 0, y: 0 };
  /** Where riders drop off. */
  left = 0;
  /** Where riders stand. */
  top = 0;

  /** Takes the belt's place from its node. */
  measure(belt: Node, troopLayer: Node): void {
    this.size = { width: belt.width, height: belt.height };
    this.anchor = { x: belt.anchorX, y: belt.anchorY };
    this.pos = troopLayer.toLocal(belt.worldPosition);
    this.left = this.pos.x - this.size.width * this.anchor.x;
    this.top = this.pos.y + this.size.height * (1 - this.anchor.y);
  }
}

/** An enemy that waits for its turn to come out. */
export class EvolutionTroopItem {
  constructor(
    public troopID = 0,
    /** Its number in the wave. */
    public waveSoldierIndex = 0,
    public waveID = 0,
    /** Its number in the battle. */
    public soldierIndex = 0,
  ) {}
}
