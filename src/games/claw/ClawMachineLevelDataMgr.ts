/*
 * Binds the shared lane game progress to this game's tables and events; it adds no logic itself.
 */
import { LaneGameProgress } from '../lanegame/LaneGameProgress';
import { emClawMachineEvent } from './ClawMachineConfig';
import { ClawMachineDataMgr } from './ClawMachineDataMgr';

export class ClawMachineLevelDataMgr extends LaneGameProgress {
  protected readonly tables = ClawMachineDataMgr.getInstance();
  protected readonly events = emClawMachineEvent;
}
