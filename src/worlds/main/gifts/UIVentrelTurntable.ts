/*
 * Opens the shared lucky wheel with the main world's profile.
 */
import { LuckyWheel } from '../../shared/gifts/LuckyWheel';
import { mainProfile } from '../mainProfile';

export class UIVentrelTurntable extends LuckyWheel {
  protected readonly world = mainProfile;
}
