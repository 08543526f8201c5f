/*
 * Supplies the shared player manager with this game's own user data.
 */
import { SubGamePlayerMgr } from '../shared/SubGamePlayerMgr';
import { RSD_UserData } from './RSD_UserData';

export class RSD_PlayerMgr extends SubGamePlayerMgr {
  protected createUserData(): RSD_UserData {
    return new RSD_UserData();
  }
}
