import * as effects from '../../music/effects';
import { serpent } from '../../music/serpent';
import { towerEffects } from '../../music/shooters';

export default { bgm: serpent, victory: effects.victory, fail: towerEffects.fail };
