import { PotionList } from '../../shared/gifts/PotionList';
import { blockProfile } from '../blockProfile';

export class UIBlockEvolutionMedicine extends PotionList {
  protected readonly world = blockProfile;
}
