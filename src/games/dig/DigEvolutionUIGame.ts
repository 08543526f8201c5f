import { LaneGameScreen } from '../lanegame/view/LaneGameScreen';
import { digGame } from './digGame';

export class DigEvolutionUIGame extends LaneGameScreen {
  protected readonly profile = digGame;
}
