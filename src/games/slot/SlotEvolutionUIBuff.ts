/*
 * Fits the shared choice of gifts to the slot machine's profile and battle view.
 */
import { LaneGameGifts } from '../lanegame/view/LaneGameGifts';
import { SlotEvoluGameCtrl } from './SlotEvoluGameCtrl';
import { slotGame } from './slotGame';

export class SlotEvolutionUIBuff extends LaneGameGifts {
  protected readonly profile = slotGame;
  protected readonly Ctrl = SlotEvoluGameCtrl;
}
