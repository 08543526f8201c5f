import { battle } from '../../music/battle';

export default { fightBGM: battle };
