/*
 * Ties the shared view of card details to the card world.
 */
import { CardInfo } from '../../shared/cards/CardInfo';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionDrawCardInfo extends CardInfo {
  protected readonly world = cardProfile;
}
