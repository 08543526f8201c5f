import { street, streetEffects } from '@content/music/street';

export default { bgm: street, ...streetEffects };
