/*
 * Offers gifts through the shared gift screen, using the dice profile and the dice battle view.
 */
import { LaneGameGifts } from '../lanegame/view/LaneGameGifts';
import { DiceEvoluGameCtrl } from './DiceEvoluGameCtrl';
import { diceGame } from './diceGame';

export class VivaRarazevezUIBuff extends LaneGameGifts {
  protected readonly profile = diceGame;
  protected readonly Ctrl = DiceEvoluGameCtrl;
}
