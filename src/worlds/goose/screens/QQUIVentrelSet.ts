/*
 * Makes the shared GameSettings work with the goose profile.
 */
import { GameSettings } from '../../shared/settings/GameSettings';
import { gooseProfile } from '../gooseProfile';

export class QQUIVentrelSet extends GameSettings {
  protected readonly world = gooseProfile;
}
