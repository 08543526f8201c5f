/*
 * Ties the shared top bar to the profile of the dice game.
 */
import { LaneGameTop } from '../lanegame/view/LaneGameTop';
import { diceGame } from './diceGame';

export class VivaRarazevezGameTopInfoCtrl extends LaneGameTop {
  protected readonly profile = diceGame;
}
