import { GoldOffer } from '../../shared/offers/GoldOffer';
import { blockProfile } from '../blockProfile';

export class UIBlockBusinessGold extends GoldOffer {
  protected readonly world = blockProfile;
}
