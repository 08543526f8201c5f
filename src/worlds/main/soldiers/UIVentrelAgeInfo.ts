import { SoldierPanel } from '../../shared/soldiers/SoldierPanel';
import { mainAges } from './mainAges';

/** The main world's soldier tab. */
export class UIVentrelAgeInfo extends SoldierPanel {
  protected readonly world = mainAges;
}
