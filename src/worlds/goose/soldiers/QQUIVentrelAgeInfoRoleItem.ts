/*
 * One shared SoldierItem that works with the goose world's profile.
 */
import { SoldierItem } from '../../shared/soldiers/SoldierItem';
import { gooseProfile } from '../gooseProfile';

export class QQUIVentrelAgeInfoRoleItem extends SoldierItem {
  protected readonly world = gooseProfile;
}
