/*
 * Ties the shared revival offer to the card world's profile.
 */
import { ReviveOffer } from '../../shared/battle/ReviveOffer';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionRelive extends ReviveOffer {
  protected readonly world = cardProfile;
}
