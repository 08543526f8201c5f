/*
 * Shows the claw's rest in the top bar on each frame, as the share of handCDMax that handCD has
 * reached.
 */
import { LaneGameTop } from '../lanegame/view/LaneGameTop';
import { ClawMachine_MachineCtrl } from './ClawMachine_MachineCtrl';
import type { ClawMachineGameData } from './ClawMachineGameData';
import { clawGame } from './clawGame';

/** Its bar tells how far the claw has rested. */
export class ClawMachineGameTopInfoCtrl extends LaneGameTop<ClawMachineGameData> {
  protected readonly profile = clawGame;

  override update(): void {
    const { handCD, handCDMax } = ClawMachine_MachineCtrl.instance!.cabinet;
    // A rest of no length also shows a full bar, so nothing is divided by zero.
    this.spExpBar.fillRange = handCD < handCDMax ? handCD / handCDMax : 1;
  }
}
