import { DrawChances } from '../../shared/cards/DrawChances';
import { blockProfile } from '../blockProfile';

export class UIBlockLotteryLevel extends DrawChances {
  protected readonly world = blockProfile;
}
