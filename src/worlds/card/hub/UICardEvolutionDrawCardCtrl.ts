/*
 * Ties the shared card panel to the card world's profile.
 */
import { CardPanel } from '../../shared/cards/CardPanel';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionDrawCardCtrl extends CardPanel {
  protected readonly world = cardProfile;
}
