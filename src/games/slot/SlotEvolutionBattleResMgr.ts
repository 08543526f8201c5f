/*
 * Makes the shared lane game resources use the slot machine's own tables.
 */
import { LaneGameResources } from '../lanegame/view/LaneGameResources';
import { SlotEvolutionDataMgr } from './SlotEvolutionDataMgr';

export class SlotEvolutionBattleResMgr extends LaneGameResources {
  protected readonly tables = SlotEvolutionDataMgr.getInstance();
}
