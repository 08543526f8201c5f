import type { Checks } from '@tools/build/types';
import { checkMainSet } from '../checks';
import { subGameCfg } from '../features';
import { mainSet } from '../sets';

export default { GameJsonCfg: mainSet, SubGameJsonCfg: { SubGameCfg: subGameCfg } };

export const checks: Checks = (content) => checkMainSet(content, 'configs');
