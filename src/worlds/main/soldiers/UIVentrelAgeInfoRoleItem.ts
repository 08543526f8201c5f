/*
 * Ties the shared soldier item to the main world's profile.
 */
import { SoldierItem } from '../../shared/soldiers/SoldierItem';
import { mainProfile } from '../mainProfile';

export class UIVentrelAgeInfoRoleItem extends SoldierItem {
  protected readonly world = mainProfile;
}
