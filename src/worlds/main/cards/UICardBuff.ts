/*
 * Runs the shared card bonuses on the main world's profile.
 */
import { CardBonuses } from '../../shared/cards/CardBonuses';
import { mainProfile } from '../mainProfile';

export class UICardBuff extends CardBonuses {
  protected readonly world = mainProfile;
}
