/*
 * Runs the shared CappedIdleReward on the main world's profile.
 */
import { CappedIdleReward } from '../../shared/gifts/CappedIdleReward';
import { mainProfile } from '../mainProfile';

export class UIOffLineNew extends CappedIdleReward {
  protected readonly world = mainProfile;
}
