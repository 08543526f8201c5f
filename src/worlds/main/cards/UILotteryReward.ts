/*
 * Runs the shared card gift on the main world's profile.
 */
import { CardGift } from '../../shared/cards/CardDraw';
import { mainProfile } from '../mainProfile';

export class UILotteryReward extends CardGift {
  protected readonly world = mainProfile;
}
