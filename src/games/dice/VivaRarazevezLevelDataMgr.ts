/*
 * Keeps progress in the dice game by joining the shared progress logic to the dice tables and the
 * dice events.
 */
import { LaneGameProgress } from '../lanegame/LaneGameProgress';
import { emVivaRarazevezEvent } from './VivaRarazevezConfig';
import { VivaRarazevezDataMgr } from './VivaRarazevezDataMgr';

export class VivaRarazevezLevelDataMgr extends LaneGameProgress {
  protected readonly tables = VivaRarazevezDataMgr.getInstance();
  protected readonly events = emVivaRarazevezEvent;
}
