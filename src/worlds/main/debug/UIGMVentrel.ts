/*
 * Directs the shared gift editor at the user registered under the number given to init, or at the
 * main player's user if there is none.
 */
import { PlayerMgr, type WorldUserData } from '@/player';
import { GiftEditor } from '../../shared/debug/GiftEditor';
import { testedUsers } from '../../shared/testedUsers';

/** Helps in any world. */
export class UIGMVentrel extends GiftEditor {
  type = 0;

  override init(type = 0): void {
    super.init();
    this.type = type;
  }

  protected get user(): WorldUserData {
    return testedUsers.get(this.type)?.() ?? PlayerMgr.getInstance().getUserData();
  }
}
