import { DataMgr, Feature, type SubGameRow } from '@/player';
import { Common_PlayerMgr } from './Common_PlayerMgr';
import { UISubPlayGameView } from './UISubPlayGameView';

/** What opens the first games, in the order of their ids. */
const OPENINGS = [Feature.Game1, Feature.Game2, Feature.Game3, Feature.Game4, Feature.Game5, Feature.Game6];

/** The older launcher: six games, each of which opens as the table of the features says. */
export class subGameEnterUICtrl extends UISubPlayGameView {
  protected override games(): readonly SubGameRow[] {
    const rows = Common_PlayerMgr.getInstance().getSubGameConfigs();
    return OPENINGS.flatMap((feature, id) => {
      const row = rows.find((row) => row.id === id);
      return row ? { ...row, unlockLevel: DataMgr.getInstance().getSystemOpenCfg(feature) ?? 0 } : [];
    });
  }
}
