import { checkBlockSet } from '../checks';
import { blockSet } from '../set';

export default { GameJsonCfg: blockSet };

export const checks = checkBlockSet;
