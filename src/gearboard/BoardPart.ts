import { BaseCtrl } from '@/framework';
import type { GearWorld } from './GearWorld';
import { mainGears } from './mainGears';
import { VentrelGridMgr } from './VentrelGridMgr';
import { VentrelLevelDataMgr } from './VentrelLevelDataMgr';
import { VentrelSoldierMgr } from './VentrelSoldierMgr';

/** One world's board: where it finds things, and what the parts of a battle share. */
export interface GearBoard {
  readonly world: GearWorld;
  readonly level: VentrelLevelDataMgr;
  readonly grid: VentrelGridMgr;
  readonly soldiers: VentrelSoldierMgr;
}

export const mainBoard: GearBoard = {
  world: mainGears,
  get level() {
    return VentrelLevelDataMgr.getInstance();
  },
  get grid() {
    return VentrelGridMgr.getInstance();
  },
  get soldiers() {
    return VentrelSoldierMgr.getInstance();
  },
};

/** Base of the board's components. Another world's classes override `board` and inherit the rest. */
export class BoardPart extends BaseCtrl {
  protected get board(): GearBoard {
    return mainBoard;
  }

  protected tip(text: string): void {
    this.openUI(this.board.world.screens.tips, text);
  }
}
