import { CardDraw } from '../../shared/cards/CardDraw';
import { blockProfile } from '../blockProfile';

export class UIBlockLottery extends CardDraw {
  protected readonly world = blockProfile;
}
