import { UIMgr } from '@/framework';
import { DungeonResult } from '../../shared/dungeons/DungeonResult';
import { blockProfile } from '../blockProfile';
import { UIBlockSquaresID } from '../config/BlockSquaresConfig';

export class UIBlockDungeonResult extends DungeonResult {
  protected readonly world = blockProfile;

  /** There is nothing left to choose for. */
  override start(): void {
    UIMgr.getInstance().closeById(UIBlockSquaresID.UISelectBuff);
    super.start();
  }
}
