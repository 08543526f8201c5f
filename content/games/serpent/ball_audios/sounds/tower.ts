import { serpent } from '@content/music/serpent';
import { towerEffects } from '@content/music/shooters';

export default { bgm: serpent, ...towerEffects };
