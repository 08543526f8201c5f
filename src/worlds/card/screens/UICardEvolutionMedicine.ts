/*
 * Ties the shared list of potions to the card world's profile.
 */
import { PotionList } from '../../shared/gifts/PotionList';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionMedicine extends PotionList {
  protected readonly world = cardProfile;
}
