/*
 * Tells the shared lane game tables the bundle and the HTTP location of this game's configuration.
 */
import { LaneGameTables } from '../lanegame/LaneGameTables';

/** The tables of the claw machine. */
export class ClawMachineDataMgr extends LaneGameTables {
  protected readonly source = {
    ...{ cfgbundleName: 'ClawMachineCfgs', cfgFileName: 'GameJsonCfg' },
    ...{ httpDir: 'ClawMachine/configs', httpFileName: 'GameJsonCfg.json' },
  };
}
