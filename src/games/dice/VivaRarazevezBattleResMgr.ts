/*
 * Gives the shared battle resources the one set of dice tables to read from.
 */
import { LaneGameResources } from '../lanegame/view/LaneGameResources';
import { VivaRarazevezDataMgr } from './VivaRarazevezDataMgr';

export class VivaRarazevezBattleResMgr extends LaneGameResources {
  protected readonly tables = VivaRarazevezDataMgr.getInstance();
}
