/*
 * Fits the shared lane battle view to the slot machine by giving it the profile, the resources
 * class and the rules of a new battle.
 */
import { LaneGameCtrl } from '../lanegame/view/LaneGameCtrl';
import { SlotEvoluGameData } from './SlotEvoluGameData';
import { SlotEvolutionBattleResMgr } from './SlotEvolutionBattleResMgr';
import type { SlotEvolutionGameDownInfoCtrl } from './SlotEvolutionGameDownInfoCtrl';
import { slotGame } from './slotGame';

/** The battle view of the slot machine. */
export class SlotEvoluGameCtrl extends LaneGameCtrl<SlotEvoluGameData> {
  static instance1: SlotEvoluGameCtrl | null = null;
  static isPlaying = false;

  /**
   * Only narrows the type; a real field could overwrite what the parent's constructor has set.
   */
  declare ndGame: SlotEvolutionGameDownInfoCtrl;
  protected readonly profile = slotGame;
  protected readonly resourcesClass = SlotEvolutionBattleResMgr;

  protected createBattle(): SlotEvoluGameData {
    return new SlotEvoluGameData();
  }
}
