import { LaneGameApp } from '../lanegame/LaneGameApp';
import { SlotEvoluGameCtrl } from './SlotEvoluGameCtrl';
import { UISlotEvolutionCF } from './SlotEvolutionConfig';
import { slotGame } from './slotGame';

/** A machine that eats meat and gives soldiers. */
export class SlotEvolutionApp extends LaneGameApp {
  static readonly instance = new SlotEvolutionApp();

  protected readonly profile = slotGame;
  protected readonly screens = UISlotEvolutionCF;
  protected readonly Ctrl = SlotEvoluGameCtrl;
}
