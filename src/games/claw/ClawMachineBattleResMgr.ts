/*
 * Lets the shared lane game resources work with the claw machine's tables.
 */
import { LaneGameResources } from '../lanegame/view/LaneGameResources';
import { ClawMachineDataMgr } from './ClawMachineDataMgr';

export class ClawMachineBattleResMgr extends LaneGameResources {
  protected readonly tables = ClawMachineDataMgr.getInstance();
}
