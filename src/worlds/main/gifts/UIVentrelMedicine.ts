/*
 * Opens the shared potion list with the main world's profile.
 */
import { PotionList } from '../../shared/gifts/PotionList';
import { mainProfile } from '../mainProfile';

export class UIVentrelMedicine extends PotionList {
  protected readonly world = mainProfile;
}
