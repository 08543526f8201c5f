/*
 * Campaign records built on gooseWorld, with a goose key.
 */
import { type CampaignState, CampaignUserData } from '@/player';
import { GOOSE_CACHE } from '../config/QQConfig';
import { gooseWorld } from '../gooseWorld';

/** The progress in the goose world. */
export class QQGameUserData extends CampaignUserData {
  gameKey = `${GOOSE_CACHE}udata`;

  constructor() {
    super(gooseWorld);
  }

  /**
   * A fresh record is simply the inherited newState().
   */
  createData(): CampaignState {
    return this.newState();
  }
}
