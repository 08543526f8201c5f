import { street, streetEffects } from '../../music/street';

export default { bgm: street, ...streetEffects };
