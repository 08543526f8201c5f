/*
 * Pays the shared idle reward under the goose world's profile.
 */
import { IdleReward } from '../../shared/gifts/IdleReward';
import { gooseProfile } from '../gooseProfile';

export class QQUIOffLine extends IdleReward {
  protected readonly world = gooseProfile;
}
