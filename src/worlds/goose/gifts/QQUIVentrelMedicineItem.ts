/*
 * Shows one entry of potions with the goose world's profile.
 */
import { PotionItem } from '../../shared/gifts/PotionItem';
import { gooseProfile } from '../gooseProfile';

export class QQUIVentrelMedicineItem extends PotionItem {
  protected readonly world = gooseProfile;
}
