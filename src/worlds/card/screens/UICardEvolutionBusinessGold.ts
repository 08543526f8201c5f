/*
 * Ties the shared gold offer to the card world's profile.
 */
import { GoldOffer } from '../../shared/offers/GoldOffer';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionBusinessGold extends GoldOffer {
  protected readonly world = cardProfile;
}
