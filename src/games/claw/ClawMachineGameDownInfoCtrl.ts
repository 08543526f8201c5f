import { RollPanel } from '../lanegame/view/RollPanel';
import { clawGame } from './clawGame';

/** Dice that nobody can throw here; the clock of the enemy's age is theirs. */
export class ClawMachineGameDownInfoCtrl extends RollPanel {
  protected readonly profile = clawGame;
}
