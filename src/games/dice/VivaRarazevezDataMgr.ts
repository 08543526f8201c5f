/*
 * Tells the shared tables where the dice configuration lies, both in a bundle and under an HTTP
 * directory.
 */
import { LaneGameTables } from '../lanegame/LaneGameTables';

/** The tables of the dice game. */
export class VivaRarazevezDataMgr extends LaneGameTables {
  protected readonly source = {
    ...{ cfgbundleName: 'DiceEvlotuionCfgs', cfgFileName: 'GameJsonCfg' },
    ...{ httpDir: 'VivaRarazevez/configs', httpFileName: 'GameJsonCfg.json' },
  };
}
