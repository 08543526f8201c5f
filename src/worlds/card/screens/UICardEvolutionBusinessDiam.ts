/*
 * Ties the shared diamond offer to the card world's profile.
 */
import { DiamondOffer } from '../../shared/offers/DiamondOffer';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionBusinessDiam extends DiamondOffer {
  protected readonly world = cardProfile;
}
