/*
 * Owns the climber's state, which is read as soon as the manager is built, and leaves the loading
 * of the mountain to the map manager.
 */
import { type Answer, OVCMSingleBase } from '@/framework';
import { VudUzMapMgr } from './VudUzMapMgr';
import { VudUzUserData } from './VudUzUserData';

/** What the climb needs before anybody climbs. */
export class VudUzPlayerMgr extends OVCMSingleBase {
  readonly udata = new VudUzUserData();

  constructor() {
    super();
    this.udata.getData();
  }

  preload(done: Answer<void>): void {
    VudUzMapMgr.getInstance().preload(done);
  }

  geUserData(): VudUzUserData {
    return this.udata;
  }
}
