import { SoldierItem } from '../../shared/soldiers/SoldierItem';
import { mainAges } from './mainAges';

export class UIVentrelAgeInfoRoleItem extends SoldierItem {
  protected readonly world = mainAges;
}
