import { SoldierItem } from '../../shared/soldiers/SoldierItem';
import { blockProfile } from '../blockProfile';

export class UIBlockEvolutionAgeInfoRoleItem extends SoldierItem {
  protected readonly world = blockProfile;
}
