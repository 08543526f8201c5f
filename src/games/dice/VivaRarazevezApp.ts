import { LaneGameApp } from '../lanegame/LaneGameApp';
import { DiceEvoluGameCtrl } from './DiceEvoluGameCtrl';
import { diceGame } from './diceGame';
import { UIVivaRarazevezCF } from './VivaRarazevezConfig';

/** Soldiers sleep in three dice, until an alarm clock throws them out of bed. */
export class VivaRarazevezApp extends LaneGameApp {
  static readonly instance = new VivaRarazevezApp();

  protected readonly profile = diceGame;
  protected readonly screens = UIVivaRarazevezCF;
  protected readonly Ctrl = DiceEvoluGameCtrl;
}
