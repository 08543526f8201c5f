/*
 * Runs the shared card panel on the main world's profile.
 */
import { CardPanel } from '../../shared/cards/CardPanel';
import { mainProfile } from '../mainProfile';

export class DrawCardCtrl extends CardPanel {
  protected readonly world = mainProfile;
}
