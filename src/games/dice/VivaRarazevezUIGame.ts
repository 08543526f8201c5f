import { LaneGameScreen } from '../lanegame/view/LaneGameScreen';
import { diceGame } from './diceGame';

export class VivaRarazevezUIGame extends LaneGameScreen {
  protected readonly profile = diceGame;
}
