/*
 * Keeps the slot machine's progress with the shared lane game code, using its own tables and
 * events.
 */
import { LaneGameProgress } from '../lanegame/LaneGameProgress';
import { emSlotEvolutionEvent } from './SlotEvolutionConfig';
import { SlotEvolutionDataMgr } from './SlotEvolutionDataMgr';

export class SlotEvolutionLevelDataMgr extends LaneGameProgress {
  protected readonly tables = SlotEvolutionDataMgr.getInstance();
  protected readonly events = emSlotEvolutionEvent;
}
