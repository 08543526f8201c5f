/*
 * Ties the shared settings to the card world's profile.
 */
import { GameSettings } from '../../shared/settings/GameSettings';
import { cardProfile } from '../cardProfile';

export class UICardEvolutionSet extends GameSettings {
  protected readonly world = cardProfile;
}
