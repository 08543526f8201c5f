import { PeopleTroops } from '../../shared/battle/PeopleTroops';
import { blockProfile } from '../blockProfile';

/** Figures for the block world's battles. */
export class BlockSquareBattleResMgr extends PeopleTroops {
  protected readonly world = blockProfile;
}
