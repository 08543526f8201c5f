import { PeopleTroops } from '../../shared/battle/PeopleTroops';
import { gooseProfile } from '../gooseProfile';

/** Figures for the battles of the geese. */
export class QQVentrelBattleResMgr extends PeopleTroops {
  protected readonly world = gooseProfile;
}
