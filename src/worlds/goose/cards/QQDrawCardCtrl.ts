/*
 * Shows the shared card panel with the goose world's profile.
 */
import { CardPanel } from '../../shared/cards/CardPanel';
import { gooseProfile } from '../gooseProfile';

export class QQDrawCardCtrl extends CardPanel {
  protected readonly world = gooseProfile;
}
