/*
 * Lists the shared draw chances from the goose world's profile.
 */
import { DrawChances } from '../../shared/cards/DrawChances';
import { gooseProfile } from '../gooseProfile';

export class QQUILotteryLevel extends DrawChances {
  protected readonly world = gooseProfile;
}
