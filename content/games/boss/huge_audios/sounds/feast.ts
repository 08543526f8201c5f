import { feast, feastEffects } from '@content/music/feast';

export default { bgm: feast, ...feastEffects };
