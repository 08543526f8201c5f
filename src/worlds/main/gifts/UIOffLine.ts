/*
 * Opens the shared idle reward with the main world's profile.
 */
import { IdleReward } from '../../shared/gifts/IdleReward';
import { mainProfile } from '../mainProfile';

export class UIOffLine extends IdleReward {
  protected readonly world = mainProfile;
}
