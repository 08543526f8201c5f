import { CardBonuses } from '../../shared/cards/CardBonuses';
import { gooseProfile } from '../gooseProfile';

export class QQUICardBuff extends CardBonuses {
  protected readonly world = gooseProfile;
}
