import { GameSettings } from '../../shared/settings/GameSettings';
import { blockProfile } from '../blockProfile';

export class UIBlockEvolutionSet extends GameSettings {
  protected readonly world = blockProfile;
}
