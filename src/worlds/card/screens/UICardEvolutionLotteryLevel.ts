/*
 * Ties the shared view of draw chances to the card world.
 */
import { DrawChances } from '../../shared/cards/DrawChances';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionLotteryLevel extends DrawChances {
  protected readonly world = cardProfile;
}
