import { SoldierPanel } from '../../shared/soldiers/SoldierPanel';
import { blockProfile } from '../blockProfile';

export class UIBlockEvolutionAgeInfo extends SoldierPanel {
  protected readonly world = blockProfile;
}
