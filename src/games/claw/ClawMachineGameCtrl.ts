/*
 * Ties the shared lane game view to the claw machine's profile, resources and battle. A box that
 * arrives is passed on to the battle's `offerGifts`, which opens a choice or lets the box wait.
 */
import { LaneGameCtrl } from '../lanegame/view/LaneGameCtrl';
import { ClawMachineBattleResMgr } from './ClawMachineBattleResMgr';
import { ClawMachineGameData } from './ClawMachineGameData';
import { clawGame } from './clawGame';

/** The battle view of the claw machine. */
export class ClawMachineGameCtrl extends LaneGameCtrl<ClawMachineGameData> {
  static instance1: ClawMachineGameCtrl | null = null;
  static isPlaying = false;

  protected readonly profile = clawGame;
  protected readonly resourcesClass = ClawMachineBattleResMgr;

  protected createBattle(): ClawMachineGameData {
    return new ClawMachineGameData();
  }

  /** A box has arrived. */
  showBuffPage(): void {
    this.gameData.offerGifts();
  }
}
