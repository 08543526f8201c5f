/*
 * Ties the shared drawing of cards to the card world's profile.
 */
import { CardDraw } from '../../shared/cards/CardDraw';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionLottery extends CardDraw {
  protected readonly world = cardProfile;
}
