import { serpent } from '../../music/serpent';
import { towerEffects } from '../../music/shooters';

export default { bgm: serpent, ...towerEffects };
