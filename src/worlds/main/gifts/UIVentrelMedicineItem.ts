/*
 * Ties the shared potion item to the main world's profile.
 */
import { PotionItem } from '../../shared/gifts/PotionItem';
import { mainProfile } from '../mainProfile';

export class UIVentrelMedicineItem extends PotionItem {
  protected readonly world = mainProfile;
}
