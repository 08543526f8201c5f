/*
 * Ties the shared potion entry to the card world's profile.
 */
import { PotionItem } from '../../shared/gifts/PotionItem';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionMedicineItem extends PotionItem {
  protected readonly world = cardProfile;
}
