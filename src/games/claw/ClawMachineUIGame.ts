/*
 * Binds the shared lane game screen to this game's profile and app, nothing more.
 */
import { LaneGameScreen } from '../lanegame/view/LaneGameScreen';
import { ClawMachineApp } from './ClawMachineApp';
import { clawGame } from './clawGame';

export class ClawMachineUIGame extends LaneGameScreen {
  protected readonly profile = clawGame;
  protected readonly app = ClawMachineApp.instance;
}
