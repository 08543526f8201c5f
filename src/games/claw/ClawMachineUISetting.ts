/*
 * Binds the shared pause page to this game's app, and makes its debug hook show or hide the
 * testers' buttons.
 */
import { GamePause } from '../shared/GamePause';
import { ClawMachine_MachineCtrl } from './ClawMachine_MachineCtrl';
import { ClawMachineApp } from './ClawMachineApp';

export class ClawMachineUISetting extends GamePause {
  protected readonly app = ClawMachineApp.instance;

  protected override showDebug(): void {
    ClawMachine_MachineCtrl.instance?.toggleButtons();
  }
}
