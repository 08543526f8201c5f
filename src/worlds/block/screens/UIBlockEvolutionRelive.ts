import { ReviveOffer } from '../../shared/battle/ReviveOffer';
import { blockProfile } from '../blockProfile';

export class UIBlockEvolutionRelive extends ReviveOffer {
  protected readonly world = blockProfile;
}
