import { battle } from '@content/music/battle';

export default { fightBGM: battle };
