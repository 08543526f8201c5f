/*
 * Connects the shared progress of lane games with the digging game's own tables and the events it
 * is announced by.
 */
import { LaneGameProgress } from '../lanegame/LaneGameProgress';
import { emDigEvolutionEvent } from './DigEvolutionConfig';
import { DigEvolutionDataMgr } from './DigEvolutionDataMgr';

export class DigEvolutionLevelDataMgr extends LaneGameProgress {
  protected readonly tables = DigEvolutionDataMgr.getInstance();
  protected readonly events = emDigEvolutionEvent;
}
