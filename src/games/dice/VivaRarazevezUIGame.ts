/*
 * Shows the shared game screen with the dice profile and the single instance of the dice app.
 */
import { LaneGameScreen } from '../lanegame/view/LaneGameScreen';
import { diceGame } from './diceGame';
import { VivaRarazevezApp } from './VivaRarazevezApp';

export class VivaRarazevezUIGame extends LaneGameScreen {
  protected readonly profile = diceGame;
  protected readonly app = VivaRarazevezApp.instance;
}
