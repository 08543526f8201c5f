/*
 * Fits the dice game into the shared lane battle view. It supplies the dice profile, the class for
 * its resources and a fresh battle, and leaves the course of the fight to LaneGameCtrl.
 */
import { LaneGameCtrl } from '../lanegame/view/LaneGameCtrl';
import { DiceEvoluGameData } from './DiceEvoluGameData';
import { diceGame } from './diceGame';
import { VivaRarazevezBattleResMgr } from './VivaRarazevezBattleResMgr';
import type { VivaRarazevezGameDownInfoCtrl } from './VivaRarazevezGameDownInfoCtrl';

/** The battle view of the dice game. */
export class DiceEvoluGameCtrl extends LaneGameCtrl<DiceEvoluGameData> {
  /**
   * The result screen reads the look of the dice through this and copes with null.
   */
  static instance1: DiceEvoluGameCtrl | null = null;
  static isPlaying = false;

  declare ndGame: VivaRarazevezGameDownInfoCtrl;
  protected readonly profile = diceGame;
  protected readonly resourcesClass = VivaRarazevezBattleResMgr;

  protected createBattle(): DiceEvoluGameData {
    return new DiceEvoluGameData();
  }
}
