import { LaneGameResources } from '../lanegame/view/LaneGameResources';
import { DigEvolutionDataMgr } from './DigEvolutionDataMgr';

export class DigEvolutionBattleResMgr extends LaneGameResources {
  protected readonly tables = DigEvolutionDataMgr.getInstance();

  /** Both sides look as the table of their strength says. */
  protected override figureOf(id: number): { readonly id: number } | undefined {
    return this.tables.getEnemySoldierCfgById(id);
  }
}
