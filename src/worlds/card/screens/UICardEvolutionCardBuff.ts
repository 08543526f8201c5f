/*
 * Ties the shared view of card bonuses to the card world.
 */
import { CardBonuses } from '../../shared/cards/CardBonuses';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionCardBuff extends CardBonuses {
  protected readonly world = cardProfile;
}
