/*
 * Hands the goose profile to the shared CappedIdleReward it extends.
 */
import { CappedIdleReward } from '../../shared/gifts/CappedIdleReward';
import { gooseProfile } from '../gooseProfile';

export class QQUIOffLineNew extends CappedIdleReward {
  protected readonly world = gooseProfile;
}
