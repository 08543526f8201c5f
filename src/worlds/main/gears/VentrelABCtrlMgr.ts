import { PlayerMgr } from '@/player';
import { TestGroups } from '../../shared/player/TestGroups';

export class VentrelABCtrlMgr extends TestGroups {
  protected get group(): string {
    return PlayerMgr.getInstance().getAbType();
  }
}
