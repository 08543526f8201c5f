import { LaneGameGifts } from '../lanegame/view/LaneGameGifts';
import { DiceEvoluGameCtrl } from './DiceEvoluGameCtrl';
import { diceGame } from './diceGame';

export class VivaRarazevezUIBuff extends LaneGameGifts {
  protected readonly profile = diceGame;

  protected get gameData() {
    return DiceEvoluGameCtrl.instance1!.gameData;
  }
}
