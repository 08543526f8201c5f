import { CardPanel } from '../../shared/cards/CardPanel';
import { blockProfile } from '../blockProfile';

export class UIBlockSquareDrawCardCtrl extends CardPanel {
  protected readonly world = blockProfile;
}
