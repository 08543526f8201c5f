import * as effects from '@content/music/effects';
import { serpent } from '@content/music/serpent';
import { towerEffects } from '@content/music/shooters';

export default { bgm: serpent, victory: effects.victory, fail: towerEffects.fail };
