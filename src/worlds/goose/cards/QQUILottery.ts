/*
 * Runs the shared card draw on the goose world's profile.
 */
import { CardDraw } from '../../shared/cards/CardDraw';
import { gooseProfile } from '../gooseProfile';

export class QQUILottery extends CardDraw {
  protected readonly world = gooseProfile;
}
