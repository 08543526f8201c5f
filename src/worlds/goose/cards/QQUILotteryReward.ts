/*
 * Hands out the shared card gift under the goose world's profile.
 */
import { CardGift } from '../../shared/cards/CardDraw';
import { gooseProfile } from '../gooseProfile';

export class QQUILotteryReward extends CardGift {
  protected readonly world = gooseProfile;
}
