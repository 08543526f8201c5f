import { LaneGameApp } from '../lanegame/LaneGameApp';
import { UIClawMachineCF } from './ClawMachineConfig';
import { ClawMachineGameCtrl } from './ClawMachineGameCtrl';
import { clawGame } from './clawGame';

/** A claw over a pile of toys: what it brings to the bucket walks out of our gate. */
export class ClawMachineApp extends LaneGameApp {
  protected readonly profile = clawGame;
  protected readonly screens = UIClawMachineCF;
  protected readonly Ctrl = ClawMachineGameCtrl;

  static get instance(): ClawMachineApp {
    return ClawMachineApp.getInstance();
  }
}
