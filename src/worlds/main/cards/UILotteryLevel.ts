/*
 * Runs the shared draw chances on the main world's profile.
 */
import { DrawChances } from '../../shared/cards/DrawChances';
import { mainProfile } from '../mainProfile';

export class UILotteryLevel extends DrawChances {
  protected readonly world = mainProfile;
}
