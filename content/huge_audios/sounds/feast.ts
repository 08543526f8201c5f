import { feast, feastEffects } from '../../music/feast';

export default { bgm: feast, ...feastEffects };
