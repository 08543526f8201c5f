import { checkGearSet } from '@content/main/configs/checks';
import { gearSet, gearVariant } from '@content/main/configs/sets';
import type { Checks } from '@tools/build/types';

const google = false;

export default {
  GameJsonCfg: () => gearSet(google),
  GameJsonCfgB: () => gearVariant('B', google),
  GameJsonCfgD: () => gearVariant('D', google),
};

export const checks: Checks = (content) => checkGearSet(content, 'ventlrecfgs');
