import type { Node, Vec2 } from '@/engine';
import type { LaneBattle } from './rules/LaneBattle';
import type { EvoluGameEffectCtrl } from './view/EvoluGameEffectCtrl';

/** The controller whose lane runs now, as screens, boards and small games see it: `LaneCtrl.instance`. */
export interface LaneHost {
  readonly gameData: LaneBattle;
  readonly ndEffectCtrl: EvoluGameEffectCtrl;
  /** Lane space: units, shots and effects stand in it. */
  readonly ndTroop: Node;
  /** Seconds of battle per second. */
  readonly speed: number;
  onEndGame(): void;
  onEndGame1(win?: boolean): void;
  gameOver(answer: (revived: boolean) => void): void;
  getGameGoldWpos(): Vec2;
  upGameInfo(): void;
}

/** What a lane needs of the board above it. */
export interface LaneBoard {
  /** `lane`: the node in whose space soldiers are sent out. */
  initGame(lane: Node): void;
  /** Empties the board. */
  endClear(): void;
}

export interface LaneShop {
  readonly node: Node;
  /** Stops the battle until the player goes on. */
  showShop(first: boolean): void;
}

export interface LaneInfoBar {
  readonly node: Node;
  init(gameData: { readonly goldNum: number }): void;
  setVisibleState(show: boolean): void;
  updateGold(): void;
  getGoldIconWorldPos(): Vec2;
  getMuscleIconWorldPos(): Vec2;
}
