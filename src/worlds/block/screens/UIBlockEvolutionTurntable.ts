import { LuckyWheel } from '../../shared/gifts/LuckyWheel';
import { blockProfile } from '../blockProfile';

export class UIBlockEvolutionTurntable extends LuckyWheel {
  protected readonly world = blockProfile;
}
