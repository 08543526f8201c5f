import { LaneGameScreen } from '../lanegame/view/LaneGameScreen';
import { clawGame } from './clawGame';

export class ClawMachineUIGame extends LaneGameScreen {
  protected readonly profile = clawGame;
}
