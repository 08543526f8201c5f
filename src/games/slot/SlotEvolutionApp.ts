/*
 * Gives the shared lane game app the slot machine's profile, screens and battle view, and hands
 * out its instance under its own type for the screens.
 */
import { LaneGameApp } from '../lanegame/LaneGameApp';
import { SlotEvoluGameCtrl } from './SlotEvoluGameCtrl';
import { UISlotEvolutionCF } from './SlotEvolutionConfig';
import { slotGame } from './slotGame';

/** A machine that eats meat and gives soldiers. */
export class SlotEvolutionApp extends LaneGameApp {
  protected readonly profile = slotGame;
  protected readonly screens = UISlotEvolutionCF;
  protected readonly Ctrl = SlotEvoluGameCtrl;

  static get instance(): SlotEvolutionApp {
    return SlotEvolutionApp.getInstance();
  }
}
