/*
 * Fits the shared top display to the slot machine's profile.
 */
import { LaneGameTop } from '../lanegame/view/LaneGameTop';
import { slotGame } from './slotGame';

export class SlotEvolutionGameTopInfoCtrl extends LaneGameTop {
  protected readonly profile = slotGame;
}
