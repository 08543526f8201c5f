import { CardBonuses } from '../../shared/cards/CardBonuses';
import { blockProfile } from '../blockProfile';

export class UIBlockCardBuff extends CardBonuses {
  protected readonly world = blockProfile;
}
