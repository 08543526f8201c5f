import { DiamondOffer } from '../../shared/offers/DiamondOffer';
import { blockProfile } from '../blockProfile';

export class UIBlockBusinessDiam extends DiamondOffer {
  protected readonly world = blockProfile;
}
