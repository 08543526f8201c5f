/*
 * Lists the shared potions with the goose world's profile.
 */
import { PotionList } from '../../shared/gifts/PotionList';
import { gooseProfile } from '../gooseProfile';

export class QQUIVentrelMedicine extends PotionList {
  protected readonly world = gooseProfile;
}
