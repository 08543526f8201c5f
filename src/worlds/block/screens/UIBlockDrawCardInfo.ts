import { CardInfo } from '../../shared/cards/CardInfo';
import { blockProfile } from '../blockProfile';

export class UIBlockDrawCardInfo extends CardInfo {
  protected readonly world = blockProfile;
}
