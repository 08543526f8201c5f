import { cardSet } from '../set';

export default { GameJsonCfg: cardSet };
