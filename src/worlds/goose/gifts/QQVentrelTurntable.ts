/*
 * Turns the shared lucky wheel with the goose world's profile.
 */
import { LuckyWheel } from '../../shared/gifts/LuckyWheel';
import { gooseProfile } from '../gooseProfile';

export class QQVentrelTurntable extends LuckyWheel {
  protected readonly world = gooseProfile;
}
