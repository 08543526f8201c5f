import { PotionItem } from '../../shared/gifts/PotionItem';
import { blockProfile } from '../blockProfile';

export class UIBlockEvolutionMedicineItem extends PotionItem {
  protected readonly world = blockProfile;
}
