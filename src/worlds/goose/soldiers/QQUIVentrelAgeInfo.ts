import { SoldierPanel } from '../../shared/soldiers/SoldierPanel';
import { gooseProfile } from '../gooseProfile';

/** The soldier tab of the geese. */
export class QQUIVentrelAgeInfo extends SoldierPanel {
  protected readonly world = gooseProfile;
}
