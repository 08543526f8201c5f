/*
 * Tells the shared table class under which bundle, folder and file names the slot machine's tables
 * lie.
 */
import { LaneGameTables } from '../lanegame/LaneGameTables';

/** The tables of the slot machine. */
export class SlotEvolutionDataMgr extends LaneGameTables {
  protected readonly source = {
    ...{ cfgbundleName: 'SlotEvlotuionCfgs', cfgFileName: 'GameJsonCfg' },
    ...{ httpDir: 'SlotEvolution/configs', httpFileName: 'GameJsonCfg.json' },
  };
}
