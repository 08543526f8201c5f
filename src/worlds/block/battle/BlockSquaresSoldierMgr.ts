import { OVCMSingleBase } from '@/framework';
import { VentrelSoldierMgr } from '@/gearboard';
import { BlockSquareABCtrlMgr } from '../BlockSquareABCtrlMgr';
import { BlockSquaresPlayerMgr } from '../BlockSquaresPlayerMgr';
import { blockWorld } from '../blockWorld';

/** Who comes out of the windows in a battle of the block world. */
export class BlockSquaresSoldierMgr extends VentrelSoldierMgr {
  static readonly getInstance = OVCMSingleBase.getInstance;

  constructor() {
    const world = {
      tables: blockWorld.tables,
      player: BlockSquaresPlayerMgr.getInstance(),
      soldierCaps: BlockSquareABCtrlMgr.getInstance().isUseFullGearSoldier(),
    };
    super({ world });
  }
}
