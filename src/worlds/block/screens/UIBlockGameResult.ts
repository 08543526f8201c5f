import { UIMgr } from '@/framework';
import { GameResult } from '../../shared/result/GameResult';
import { blockProfile } from '../blockProfile';
import { UIBlockSquaresID } from '../config/BlockSquaresConfig';

export class UIBlockGameResult extends GameResult {
  protected readonly world = blockProfile;

  /** There is nothing left to choose for. */
  override start(): void {
    UIMgr.getInstance().closeById(UIBlockSquaresID.UISelectBuff);
    super.start();
  }
}
