/*
 * Runs the shared GameSettings on the main world's profile.
 */
import { GameSettings } from '../../shared/settings/GameSettings';
import { mainProfile } from '../mainProfile';

export class UIVentrelSet extends GameSettings {
  protected readonly world = mainProfile;
}
