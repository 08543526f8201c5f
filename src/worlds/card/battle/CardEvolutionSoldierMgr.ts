import { OVCMSingleBase } from '@/framework';
import { VentrelSoldierMgr } from '@/gearboard';
import { CardEvolutionABCtrlMgr } from '../CardEvolutionABCtrlMgr';
import { CardEvolutionPlayerMgr } from '../CardEvolutionPlayerMgr';
import { cardWorld } from '../cardWorld';

/** Who can be bought in a battle of the card world. */
export class CardEvolutionSoldierMgr extends VentrelSoldierMgr {
  static readonly getInstance = OVCMSingleBase.getInstance;

  constructor() {
    const world = {
      tables: cardWorld.tables,
      player: CardEvolutionPlayerMgr.getInstance(),
      soldierCaps: CardEvolutionABCtrlMgr.getInstance().isUseFullGearSoldier(),
    };
    super({ world });
  }
}
