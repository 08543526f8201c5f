import { SoldierPanel } from '../../shared/soldiers/SoldierPanel';
import { mainProfile } from '../mainProfile';

/** The main world's soldier tab. */
export class UIVentrelAgeInfo extends SoldierPanel {
  protected readonly world = mainProfile;
}
