/*
 * Names the bundle and the web path the digging game's tables come from, and looks up single rows
 * of them for the rules.
 */
import { LaneGameTables } from '../lanegame/LaneGameTables';
import { emDigBundles } from './DigEvolutionConfig';
import type { DigRows, DigUnitRow, MiningRow, OreRow } from './rows';

/** The tables of the digging game. */
export class DigEvolutionDataMgr extends LaneGameTables<DigRows> {
  protected readonly source = {
    ...{ cfgbundleName: emDigBundles.configs, cfgFileName: 'GameJsonCfg' },
    ...{ httpDir: 'DigEvolution/configs', httpFileName: 'GameJsonCfg.json' },
  };

  /**
   * Goes by position, not by the row's id: 1 gives `EnemyCfg[0]`, so the rows must lie in id order
   * without gaps.
   */
  override getEnemySoldierCfgById(id: number): DigUnitRow | undefined {
    return this.tables.EnemyCfg[id - 1];
  }

  getMiningCfgById(level: number): MiningRow | null {
    return this.getCfgByPrimaryKey(this.tables.Mining, level);
  }

  getOreCfgById(id: number): OreRow | null {
    return this.getCfgByPrimaryKey(this.tables.Ore, id);
  }
}
