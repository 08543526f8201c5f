/*
 * Gives the shared player manager the rescue's own kind of user data.
 */
import { SubGamePlayerMgr } from '../shared/SubGamePlayerMgr';
import { BTY_UserData } from './BTY_UserData';

export class BTY_PlayerMgr extends SubGamePlayerMgr {
  protected createUserData(): BTY_UserData {
    return new BTY_UserData();
  }
}
