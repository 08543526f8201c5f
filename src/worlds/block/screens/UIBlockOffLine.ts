import { IdleReward } from '../../shared/gifts/IdleReward';
import { blockProfile } from '../blockProfile';

export class UIBlockOffLine extends IdleReward {
  protected readonly world = blockProfile;
}
