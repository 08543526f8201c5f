import { LaneGameApp } from '../lanegame/LaneGameApp';
import { DiceEvoluGameCtrl } from './DiceEvoluGameCtrl';
import { diceGame } from './diceGame';
import { UIVivaRarazevezCF } from './VivaRarazevezConfig';

/** Soldiers sleep in three dice, until an alarm clock throws them out of bed. */
export class VivaRarazevezApp extends LaneGameApp {
  protected readonly profile = diceGame;
  protected readonly screens = UIVivaRarazevezCF;
  protected readonly Ctrl = DiceEvoluGameCtrl;

  static get instance(): VivaRarazevezApp {
    return VivaRarazevezApp.getInstance();
  }
}
