import { CardBonuses } from '../../shared/cards/CardBonuses';
import { gooseProfile } from '../gooseProfile';

export class QQUICardBuff extends CardBonuses {
  protected readonly world = gooseProfile;
  /** Not what critical hits and results gain. */
  protected override readonly kinds = 5;
}
