import { TrackId } from '@/player';
import { WorldHome } from '../../shared/hub/WorldHome';
import { BlockSquareABCtrlMgr } from '../BlockSquareABCtrlMgr';
import { blockProfile } from '../blockProfile';

/** The block world's home screen. */
export class UIBlockSquareHome extends WorldHome {
  protected readonly world = blockProfile;

  override start(): void {
    BlockSquareABCtrlMgr.getInstance().track(TrackId.block_enter);
    super.start();
  }
}
