import { RollPanel } from '../lanegame/view/RollPanel';
import { diceGame } from './diceGame';

/** Three dice on a bed, and an alarm clock. */
export class VivaRarazevezGameDownInfoCtrl extends RollPanel {
  protected readonly profile = diceGame;
}
