/*
 * Ties the shared idle reward to the card world's profile.
 */
import { IdleReward } from '../../shared/gifts/IdleReward';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionOffLine extends IdleReward {
  protected readonly world = cardProfile;
}
