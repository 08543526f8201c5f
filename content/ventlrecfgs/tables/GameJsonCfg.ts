import type { Checks } from '../../../tools/build/types';
import { checkGearSet } from '../../configs/checks';
import { gearSet, gearVariant } from '../../configs/sets';

const google = false;

export default {
  GameJsonCfg: () => gearSet(google),
  GameJsonCfgB: () => gearVariant('B', google),
  GameJsonCfgD: () => gearVariant('D', google),
};

export const checks: Checks = (content) => checkGearSet(content, 'ventlrecfgs');
