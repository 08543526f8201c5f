/*
 * Runs the shared card draw on the main world's profile.
 */
import { CardDraw } from '../../shared/cards/CardDraw';
import { mainProfile } from '../mainProfile';

export class UILottery extends CardDraw {
  protected readonly world = mainProfile;
}
